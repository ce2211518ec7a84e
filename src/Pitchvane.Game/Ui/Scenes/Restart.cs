namespace Pitchvane.Game;

/// <summary>
/// The scene between the end of a career and the title: it empties the world, and keeps what the user takes along when he is to
/// begin anew.
/// </summary>
public sealed class Restart : Component
{
    /// <summary>The next career begins with the reputation and ratings of this one.</summary>
    public static bool preserveRep;

    /// <summary>Where the next one begins.</summary>
    public static int saveSlot;

    /// <summary>Ends the career; its slot is offered to the next one.</summary>
    public static void RestartCareer(bool keepReputation)
    {
        (preserveRep, saveSlot) = (keepReputation, DataManager.currentSaveSlot);
        Scenes.Load(SceneName.Restart);
    }

    /// <summary>As the career is on the disk it waits there.</summary>
    public static void GoToTitle()
    {
        LoadSaveGamePanel.restartCycle = LoadSaveGamePanel.RestartCycle.GameReload;
        Scenes.Load(SceneName.Restart);
    }

    protected override void Started()
    {
        if (LoadSaveGamePanel.restartCycle == LoadSaveGamePanel.RestartCycle.GameReload) GoBackToTitleScreen();
        else RestartGame(preserveRep, saveSlot);
    }

    private static void GoBackToTitleScreen()
    {
        DataManager.ResetDataForRestart();
        DestroyAll();
        Scenes.Load(SceneName.Startup);
    }

    private static void RestartGame(bool backUpRep, int saveSlot)
    {
        DataManager.Restart(backUpRep, saveSlot);
        DestroyAll();
        LoadSaveGamePanel.restartCycle = LoadSaveGamePanel.RestartCycle.GameRestart;
        Scenes.Load(SceneName.Startup);
    }

    private static void DestroyAll()
    {
        foreach (var thing in Objects.WithTag("DestroyOnRestart")) Objects.Destroy(thing);
    }
}
