namespace Pitchvane.Game;

/// <summary>When the people at the user's club are heard.</summary>
public sealed partial class Club
{
    public void CheckDailyMessage() => new ClubDay(this).Run();

    public void CheckForBiWeeklyFeedbackMessages(bool inTransferWindow) => new Fortnight(this, inTransferWindow).Run();

    public void CheckForMonthlyMessages() => new MonthEnd(this).Run();

    /// <summary>After a competitive match; the result is 1, 0 or -1.</summary>
    public void CheckForPostMatchMessages(int result, int matchLength, int meddlingCost)
    {
        if (GameController.Instance?._todaysFixture is { } match && match.Involves(this)) new AfterMatch(this, match, result, meddlingCost).Run();
    }

    /// <summary>Matches that counted.</summary>
    public int GetGamesPlayed() => _seasonStats.played;

    [NotYet("players and staff say in early summer that they will stop")]
    public void CheckForRetiringPlayersAndStaffMessages(DateTime today) { }

    [NotYet("the board chooses what the squad works on before the next match")]
    public void CheckTrainingFocus(Fixture? nextFixture) { }

    [NotYet("the manager looks over his tactics in summer")]
    public void CheckManagersTacticsStartOfSeason() { }

    [NotYet("the manager looks over his tactics in winter")]
    public void CheckManagersTacticsMidSeason() { }
}
