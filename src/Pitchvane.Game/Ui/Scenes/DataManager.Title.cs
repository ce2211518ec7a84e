namespace Pitchvane.Game;

/// <summary>What the title and the settings ask for: a career, and how the game is to be shown.</summary>
public static partial class DataManager
{
    /// <summary>The window stands wide; upright otherwise.</summary>
    public static bool Landscape => !Ui.IsUpright;

    /// <summary>From the title into a slot's career, or into the account's copy of one.</summary>
    public static void PostLogin(bool loadLocal, int saveSlot) => WorldLoader.Start(LoadData1(loadLocal, saveSlot));

    /// <summary>Offers a new career in place of one that cannot be read.</summary>
    public static void RestartLoadProcess() => PanelManager.Get<SelectDataSetPanel>()?.Show(currentSaveSlot);

    /// <summary>Turns the window, now and at every start.</summary>
    public static void SwitchOrientation(bool landscape)
    {
        WindowShape.Turn(upright: !landscape);
        Settings.SetInt("Orientation", landscape ? 0 : 1);
        Settings.Save();
    }

    /// <summary>At the start.</summary>
    public static void SetupLanguage() => Languages.SetUp();
}
