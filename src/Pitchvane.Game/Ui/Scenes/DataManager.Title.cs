namespace Pitchvane.Game;

/// <summary>What the title and the settings ask for: a career, and how the game is to be shown.</summary>
public static partial class DataManager
{
    /// <summary>The window stands wide; upright otherwise.</summary>
    public static bool Landscape => !Ui.IsUpright;

    /// <summary>From the title into a slot's career, or into the account's copy of one.</summary>
    public static void PostLogin(bool loadLocal, int saveSlot) => WorldLoader.Start(LoadData1(loadLocal, saveSlot));

    /// <summary>Offers a new career in place of one that cannot be read.</summary>
    public static void RestartLoadProcess() => BeginCareer(currentSaveSlot);

    /// <summary>Into the world of a new game, where somebody asks who the user is.</summary>
    /// <param name="cast">One of two, who play and work for the same clubs.</param>
    public static void BeginCareer(int saveSlot, int cast = 1)
    {
        if (SetDataSet(cast) is { } trouble)
        {
            PanelManager.Get<LoadSaveGamePanel>()?.OnLoadFailed(LoadSaveGamePanel.Describe(trouble));
            return;
        }
        LoadingScene.Open(SceneID.PostLogin);
        WorldLoader.Start(LoadNewGame(saveSlot));
    }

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
