namespace Pitchvane.Game;

/// <summary>When the people at the user's club are heard.</summary>
public sealed partial class Club
{
    public void CheckDailyMessage() => new ClubDay(this).Run();

    public void CheckForBiWeeklyFeedbackMessages(bool inTransferWindow) => new Fortnight(this, inTransferWindow).Run();

    public void CheckForMonthlyMessages() => new MonthEnd(this).Run();

    /// <summary>After a competitive match; the result is 1, 0 or -1.</summary>
    public void CheckForPostMatchMessages(int result, int meddlingCost)
    {
        if (GameController.Instance?._todaysFixture is { } match && match.Involves(this))
            new AfterMatch(this, match, result, meddlingCost).Run();
    }

    /// <summary>Matches that counted.</summary>
    public int GetGamesPlayed() => _seasonStats.played;
}
