using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The last weeks, as board and press see them.</summary>
internal sealed partial class AfterMatch
{
    private const int pressWeek = 20, weeksBetweenPages = 6, formMatches = 6, thrashing = 3;

    /// <summary>In the middle of the season, and from then on every six weeks of winter.</summary>
    private static bool IsPressWeek => Week == pressWeek
        || (Week > pressWeek && (Week - pressWeek) % weeksBetweenPages == 0 && Today.Month is <= 3 or >= 10);

    private void PraiseForm(int wins)
    {
        if (!IsPressWeek || (Week != pressWeek && wins < 2) || !IsFarAhead) return;
        var page = SuperPerformance + Rng.Next(0, ManagementAndPlayersFocused - SuperPerformance + 1);
        Print(page, opponent);
        if (page == PlayersAndManagementDeserveCredit) Question(PressConfQ5);
    }

    private bool IsFarAhead => Club.GetExpectedFinish() switch
    {
        ExpectedFinish.AvoidRelegation => Rank < Expected - 10,
        ExpectedFinish.MidTable => Rank < Expected - 6,
        ExpectedFinish.Playoffs => Rank <= 3,
        ExpectedFinish.Promotion => Rank <= 2,
        _ => false,
    };

    /// <summary>After every eighth match in the league: a cup has no points to give.</summary>
    private void ReviewForm()
    {
        var played = Club.GetGamesPlayed();
        if (played > 0 && played % 8 == 0 && match._fixtureType == FixtureType.League && IsFormHisOwn && isSeasonOn
            && Club.GetPointsEarnedInLastXGames(formMatches, leagueOnly: true) is >= 0 and var points)
            JudgeForm(points);
        if (played < 11 || Rank <= Expected) return;
        var last = FixtureManager.GetLastXFixturesForClub(Club._clubID, 10);
        if (last.Count == 10 && last.Sum(x => x._homeTeam == Club ? x.HomeGoals : x.AwayGoals) <= 7
            && IsTimeFor(ref Story.BoringFootballHeadline, 9))
            Print(BoringFootball);
    }

    /// <summary>Whoever came last month has no six matches to be praised or blamed for.</summary>
    private bool IsFormHisOwn =>
        FixtureManager.GetLastXFixturesForClubAndCompetition(Club._clubID, match._compID!, formMatches) is [.., var first]
        && (Today - first._matchDate).Days < User.GetTimeInCurrentJob();

    /// <summary>A cup has no points to give, but a defeat there is remembered like any other.</summary>
    private bool IsFormFlawed => Results.Take(formMatches).Where(HasLost).ToList() is { Count: > 1 } or [{ Margin: >= thrashing }];

    private void JudgeForm(int points)
    {
        if (!IsChairman && points >= 12)
        {
            if (!IsLost && !IsFormFlawed) Tell(Club, BoardPleasedWithForm);
            return;
        }
        // On the evening of a win nobody asks when there will be one.
        if (IsWon) return;
        if (!IsChairman && points <= 5) Tell(Club, BoardConcernedWithForm);
        if (points > 7 || Rank < Expected - 3) return;
        Question(points <= 4 && InBoardroom ? Points2 : Rng.Next(1, 100) > 50 ? Points3 : Points1);
        if (points <= 4) Print(FansUnrest);
    }
}
