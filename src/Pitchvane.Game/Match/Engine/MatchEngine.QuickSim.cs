namespace Pitchvane.Game;

public partial class MatchEngine
{
    /// <summary>Plays a fixture to its end and reports it; false when the result was only made up.</summary>
    [NotYet("plays the match tick by tick")]
    public bool QuickSimFixture(Fixture fixture, bool forceLoss, bool forceDebugSkip, bool simmingMissedFixture)
    {
        var gap = fixture._homeTeam!.GetClubRating() - fixture._awayTeam!.GetClubRating();
        fixture._homeScore = (byte)Rng.Next(0, gap > 0 ? 4 : 3);
        fixture._awayScore = (byte)Rng.Next(0, gap > 0 ? 3 : 4);
        if (CompetitionManager.GoToExtraTime(fixture)) fixture._homeScore++;
        fixture._played = true;
        CompetitionManager.ReportMatchResult(fixture, true);
        return false;
    }
}
