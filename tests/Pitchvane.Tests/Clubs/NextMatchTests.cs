using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Tests.Clubs;

/// <summary>What the next match brings up as soon as the last one is over, and the goals a season is remembered by.</summary>
public sealed class NextMatchTests : IDisposable
{
    private readonly CareerWorld world = new("Calderport");
    private readonly Club ours = TestWorld.Find("Calderport"), theirs = TestWorld.Find("Vauxley");

    public void Dispose() => world.Dispose();

    /// <summary>An English cup has its rounds counted from the end.</summary>
    [Theory]
    [InlineData(0, true, true)]
    [InlineData(2, false, true)]
    [InlineData(2, true, false)]
    [InlineData(3, false, false)]
    public void Managers_want_luxury_before_a_final_or_late_away_ties(int roundsLeft, bool atHome, bool asks)
    {
        var next = Prepare(PVXUser.UserRole.Director, atHome);
        (next._compID, next._fixtureType) = ("E_1C", FixtureType.DomCup);
        next._round = (byte)(CompetitionManager.GetRoundCount("E_1C") - roundsLeft);
        ours.CheckForNextFixtureMessages();
        Assert.Equal(asks, TickerTapeList.Messages.Any(x => x.panelType == TickerTapePanelType.ManagerRequestsLuxuryStay));
    }

    [Fact]
    public void Managers_want_luxury_before_a_play_off_away_from_home()
    {
        List<string> errors = [];
        Log.Written += Note;
        Prepare(PVXUser.UserRole.Director, atHome: false)._fixtureType = FixtureType.Playoffs;
        ours.CheckForNextFixtureMessages();
        Log.Written -= Note;
        Assert.Contains(TickerTapeList.Messages, x => x.panelType == TickerTapePanelType.ManagerRequestsLuxuryStay);
        Assert.Empty(errors);

        void Note(LogLevel level, string text)
        {
            if (level == LogLevel.Error) errors.Add(text);
        }
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Manager, Destination.SquadReport), InlineData(PVXUser.UserRole.Director, Destination.Fixtures)]
    public void The_next_match_leads_whoever_manages_to_the_scouts_report(PVXUser.UserRole role, Destination room)
    {
        var match = Prepare(role, atHome: true);
        ours._staffController._allStaff[(int)StaffType.HeadScout] = new Staff { _name = "S.Scout" };
        ours.CheckForNextFixtureMessages();
        Assert.Equal(room, Way.ToMatch(match).To);
        Assert.Equal(room == Destination.SquadReport, MailManager.DoesMailExist(Mail.MailType.ScoutReport));
        Assert.InRange(Club.GetAITacticsAndTacticalEffectiveness(DiarySession.highPress), 0.93f, 1.2f);
    }

    [Theory, InlineData(FixtureType.League, 4), InlineData(FixtureType.Friendly, 0)]
    public void Goals_of_friendlies_make_no_record(FixtureType type, int goals)
    {
        var match = Prepare(PVXUser.UserRole.Manager, atHome: true);
        foreach (var fixture in FixtureManager.GetAllFixturesForClub(ours)!) (fixture._homeScore, fixture._awayScore) = (0, 0);
        (match._fixtureType, match._homeScore, match._awayScore) = (type, 4, 1);
        ours.GetGoalsScoredAndConceededThisSeason(out var scored, out var conceded);
        Assert.Equal((goals, goals / 4), (scored, conceded));
    }

    private Fixture Prepare(PVXUser.UserRole role, bool atHome)
    {
        DataManager.CurrentUser!.userRole = role;
        var fixtures = FixtureManager.GetAllFixturesForClub(ours)!;
        var next = fixtures.Find(x => x._fixtureType == FixtureType.League)!;
        foreach (var fixture in fixtures) fixture._played = fixture != next;
        next.SetClubs(atHome ? ours : theirs, atHome ? theirs : ours);
        DateManager.SetDate(next._matchDate.AddDays(-1));
        return next;
    }
}
