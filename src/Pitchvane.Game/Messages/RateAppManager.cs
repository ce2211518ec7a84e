namespace Pitchvane.Game;

/// <summary>
/// Asks happy players once how they like the game. It waits for its turn among the other messages, and comes only where the
/// answer can lead somewhere.
/// </summary>
public static class RateAppManager
{
    private const int gamesBeforeAsking = 10;
    private const string answeredKey = "RatedApp", reminderKey = "RateAppReminder";

    /// <summary>Where players rate the game; nowhere as long as it is empty.</summary>
    public static string RatingPage { get; set; } = Addresses.Rating;

    public static bool IsRatingPending { get; private set; }

    /// <summary>Somebody who hardly knows the game, has answered before or wants to be asked later is left in peace.</summary>
    public static bool CanRateOurApp() => RatingPage.Length > 0 && Settings.GetInt(answeredKey) == 0
        && DataManager.CurrentUser?.GetCareerGamesPlayed() >= gamesBeforeAsking
        && !(DateTime.TryParse(Settings.GetString(reminderKey), DataManager.DateCulture, out var later) && DateManager.gameDate < later);

    /// <summary>At a happy moment.</summary>
    public static void RateOurApp()
    {
        if (CanRateOurApp()) IsRatingPending = true;
    }

    /// <summary>He is being asked.</summary>
    public static void DoRateOurApp() => IsRatingPending = false;

    /// <summary>Whatever he said, he has been asked.</summary>
    public static void Remember() => Settings.SetInt(answeredKey, 1);

    public static void HardReset() => IsRatingPending = false;
}
