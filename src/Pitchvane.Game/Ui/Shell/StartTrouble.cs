namespace Pitchvane.Game;

/// <summary>Tells the player why there is no game, where nothing of it can be drawn.</summary>
public static class StartTrouble
{
    /// <summary>False when something is missing; he then knows what, and what to do.</summary>
    public static bool IsFolderWhole()
    {
        if (Assets.FindMissing() is not { } missing) return true;
        Languages.Speak();
        Alert.Show(Texts.Get("UI_FolderIncomplete", missing));
        return false;
    }

    public static void TellBreakdown() => Alert.Show(Texts.Get("UI_BrokeDown", Path.Combine(Files.ShownFolder, "log.txt")));
}
