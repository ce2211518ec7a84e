namespace Pitchvane.Lab;

/// <summary>The same day with the same luck on two roads: for whoever has stayed, and for whoever has left and come back.</summary>
internal static class DayAfterLoad
{
    private static string SettingsFile => Files.DataFolder + "/settings.json";

    /// <summary>
    /// Both have to find the same. Then he plays on from the last save, which has to be of this moment, as if neither day had been.
    /// </summary>
    public static void Compare(Hand hand)
    {
        var (luck, settings) = (Rng.Next(0, int.MaxValue), Files.ReadText(SettingsFile));
        // With a screen before him, what it shows would change which words come next.
        foreach (var thing in Stage.Roots.Where(x => x != GameController.Instance!.Owner).ToList()) Objects.Destroy(thing);
        var stayed = PassDay(luck);
        GoBack();
        NewCareer.Load();
        if (PassDay(luck).FindChange(stayed) is { Length: > 0 } change)
            throw new PlayFailure($"The day after a load is not the one that would have come without it: {change}");
        GoBack();
        hand.Wait();
        while (GameController.Instance is null) hand.GoOn();

        // The settings name the good save, and the newer ones lie in the other folder.
        void GoBack()
        {
            Files.WriteText(SettingsFile, settings);
            hand.StartAgain();
        }
    }

    private static SavedFiles PassDay(int luck)
    {
        Rng.Seed(luck);
        NewCareer.PassDay();
        return SavedFiles.Write();
    }
}
