using static Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Game;

/// <summary>The front pages of a match that the user's club has played.</summary>
public sealed partial class Club
{
    /// <summary>Leagues and domestic cups know best what a result means; the two great continental nights are told here.</summary>
    public void CheckForCompetitionMessages(int result, Fixture? fixture, int ourRank, Club? opponent, int opponentRank)
    {
        if (fixture is null || opponent is null) return;
        if (fixture._fixtureType is not (FixtureType.Champs or FixtureType.Copa))
        {
            CompetitionManager.CheckForCompetitionMessages(result, fixture, ourRank, opponent, opponentRank);
            return;
        }
        var roundsLeft = CompetitionManager.GetRoundCount(fixture._compID) - fixture._round;
        if (roundsLeft == 0)
        {
            if (result < 0) Print(CupFinalLoss, opponent);
            if (result > 0) Print(TeamWinsCups, this);
        }
        else if (FixtureManager.GetLinked(fixture) is { } first && ContinentalCompetition.GetTieWinner(first, fixture) != this)
        {
            if (roundsLeft == 1) Print(TeamLosesInSemiFinalOfAnyCup);
            else if (ourRank < opponentRank - 10) Print(TeamLosesCupGameToLowRankedTeam);
        }

        void Print(Newspaper.NewsPaperHeadline page, Club? about = null) => Newspaper.SetOwnNewspaper(page, new(about, fixture._compID));
    }

    /// <summary>The plain report, unless the papers have something better.</summary>
    public void CheckForBasicMatchHeadline(int result, Fixture fixture, Club opponent, List<Player> lastEleven)
    {
        if (Newspaper.HasOwnNews) return;
        var scorer = result > 0
            ? lastEleven.Where(x => x._lastMatchStats?._goals > 0)
                .MaxBy(x => (x._lastMatchStats!._goals, SquadController.GetPlayerMatchPoints(x)))
            : null;
        Newspaper.SetPendingNewspaper(result switch { > 0 => Win, 0 => Draw, _ => Loss }, PageTopic.Result(fixture, opponent, scorer));
    }
}
