namespace Pitchvane.Game;

/// <summary>How the game speaks, sounds and stands on the screen, how matches are shown, and the ways to its makers.</summary>
public sealed partial class SettingsPanel : BasePanel
{
    private static bool HasUser => DataManager.CurrentUser is not null;

    protected override void Fill()
    {
        audio.Show(Settings.GetInt("playAudio", 1) == 1);
        ShowVolumes();
        fullScreen.Show(Window.IsFullScreen);
        ShowWindowSizes();
        countries?.Show(DataManager.CurrentUser?._prefCountry ?? Country.England);
        if (DataManager.CurrentUser is not { } user) return;
        speed!.Selected = (int)user.matchSpeed;
        highlights!.Selected = (int)user.highlightMode;
        ShowLastSave();
    }

    protected override void ActivePanelUpdate()
    {
        if (lastSave is not null) ShowLastSave();
    }

    internal override void Dismiss(bool calledByManager)
    {
        base.Dismiss(calledByManager);
        Settings.SetInt("playAudio", audio.IsOn ? 1 : 0);
        Settings.Save();
    }

    private void OnChangeAudio(bool on)
    {
        Log.Info(on ? "Audio On" : "Audio Off");
        SoundManager.Get()?.ToggleSFX(on);
        SoundManager.Get()?.ToggleMusic(on);
        ShowVolumes();
    }

    private static void OnChangePrefferedCountry(Country country)
    {
        if (DataManager.CurrentUser is { } user) user._prefCountry = country;
    }

    private static void OnChangeGameSpeed(int chosen) => DataManager.CurrentUser!.matchSpeed = (MatchSpeed)chosen;

    private static void OnChangeHighlights(int chosen) =>
        DataManager.CurrentUser!.highlightMode = (ActiveMatch_Panel.HighlightMode)chosen;

    /// <summary>Where nothing opens links, the address can at least be read.</summary>
    private void Open(string address)
    {
        if (Links.Open(address)) return;
        (noLink.Visible, noLink.Value) = (true, Texts.Get("UI_NoLinks", address.Split('?')[0].Replace("mailto:", "")));
    }

    private static void OnDeleteUserData() =>
        Question_Panel.Ask("UI_DeleteData", "DeleteDataMsg", "AGREE", GameReplies.DeleteData, "UI_DeleteDataKept");

    private static void OnSaveAndQuit() => PanelManager.Get<Leave_Panel>()?.SaveAndGoToTitle();
}
