namespace Pitchvane.Game;

/// <summary>The season's ceremony waits until the player has a moment for it, also when he closes the game before it has ended.</summary>
public static class SeasonAwards
{
    public static bool ArePending => DataManager.CurrentUser is { areSeasonAwardsPending: true };

    public static void Announce() => Keep(arePending: true);

    public static void End() => Keep(arePending: false);

    private static void Keep(bool arePending)
    {
        if (DataManager.CurrentUser is { } user) user.areSeasonAwardsPending = arePending;
    }
}
