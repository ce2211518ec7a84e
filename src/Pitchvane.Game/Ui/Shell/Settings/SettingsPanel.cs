/*
 * Fills the settings screen from stored settings and the current user, and writes each change back
 * as soon as it is made. Fill runs over the controls that Layout built; the OnChange methods are
 * called by those controls, and ActivePanelUpdate keeps the key caps and the time of the last save
 * current. The audio switch is kept in Settings and saved at once, while speed, highlights and
 * country are only set on the user here.
 */
using System.Numerics;

namespace Pitchvane.Game;

/// <summary>How the game speaks, sounds and stands on the screen, how matches are shown, and the ways to its makers.</summary>
public sealed partial class SettingsPanel : BasePanel
{
    private List<Vector2> windowSizes = [];

    private static bool HasUser => DataManager.CurrentUser is not null;

    protected override void Fill()
    {
        // Goes before ShowVolumes, which reads the switch to enable the faders. Without a stored
        // value audio counts as on.
        audio.Show(Settings.GetInt("playAudio", 1) == 1);
        ShowVolumes();
        ShowWindow();
        countries?.Show(DataManager.CurrentUser?._prefCountry ?? Country.England);
        // The controls below exist only with a career, hence the return.
        if (DataManager.CurrentUser is not { } user) return;
        // The enum's number is the tile's position, so the tiles in Speed must keep the order of
        // MatchSpeed.
        speed!.Selected = (int)user.matchSpeed;
        highlights!.Selected = (int)user.highlightMode;
        ShowLastSave();
    }

    protected override void ActivePanelUpdate()
    {
        keys.Follow();
        if (lastSave is not null) ShowLastSave();
    }

    private void OnChangeAudio(bool on)
    {
        Log.Info(on ? "Audio On" : "Audio Off");
        Settings.SetInt("playAudio", on ? 1 : 0);
        Settings.Save();
        SoundManager.Get()?.ToggleSFX(on);
        SoundManager.Get()?.ToggleMusic(on);
        ShowVolumes();
    }

    private void OnChangeWindow(int chosen)
    {
        // Full screen is left before the window is turned; choosing full screen keeps the
        // orientation.
        Window.IsFullScreen = chosen == 2;
        if (chosen < 2) DataManager.SwitchOrientation(landscape: chosen == 0);
        ShowWindow();
    }

    private static void OnChangePrefferedCountry(Country country)
    {
        if (DataManager.CurrentUser is { } user) user._prefCountry = country;
    }

    private static void OnChangeGameSpeed(int chosen) => DataManager.CurrentUser!.matchSpeed = (MatchSpeed)chosen;

    private static void OnChangeHighlights(int chosen) =>
        DataManager.CurrentUser!.highlightMode = (ActiveMatch_Panel.HighlightMode)chosen;

    private static IEnumerable<(Phrase Caption, Action Go)> FindHelp()
    {
        (Phrase Caption, string Address, string Opens)[] all =
        [
            ("UI_WriteToSupport", Addresses.Support, SupportMail.Address), ("UI_Feedback", Addresses.Feedback, SupportMail.Feedback),
            ("UI_Community", Addresses.Community, Addresses.Community), ("UI_News", Addresses.News, Addresses.News),
            ("UI_Forum", Addresses.Forum, Addresses.Forum), ("UI_Privacy", Addresses.Privacy, Addresses.Privacy),
        ];
        // The address only decides whether an entry appears; what gets opened is the third value,
        // which comes from SupportMail for support and feedback.
        foreach (var (caption, address, opens) in all)
            if (address.Length > 0) yield return (caption, () => Open(opens));
        if (Debugger.IsOn && HasUser) yield return ("UI_Developers", PanelManager.Show<DebugPanel>);
    }

    /// <summary>Where nothing opens links, the address can at least be read.</summary>
    private static void Open(string address)
    {
        if (Links.Open(address)) return;
        // Cut down for reading: mailto:name?subject=x becomes name.
        var shown = address.Split('?')[0].Replace("mailto:", "");
        PanelManager.ShowNotification(Texts.Get("UI_NoLinks", shown), "", doWaitForDismiss: false);
    }

    private static void OnDeleteUserData() =>
        Question_Panel.Ask("UI_DeleteData", "DeleteDataMsg", "AGREE", GameReplies.DeleteData, "UI_DeleteDataKept");

    private static void OnSaveAndQuit() => PanelManager.Get<Leave_Panel>()?.SaveAndGoToTitle();
}
