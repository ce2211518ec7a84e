namespace Pitchvane.Tests.Match;

public sealed class CupStakesTests : IDisposable
{
    private readonly ClubWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>The sixth round of the league cup is played twice, at home and away; the seventh is its final.</summary>
    [Theory]
    [InlineData("E_C2", FixtureType.DomCup, 5, "Win, and you are through", "Through", "Out")]
    [InlineData("E_C2", FixtureType.DomCup, 6, "League Cup · Semi-finals", "Won", "Lost")]
    [InlineData("E_C2", FixtureType.DomCup, 7, "Win, and it is yours", "The cup is ours", "Lost")]
    [InlineData("ES", FixtureType.WinnersCup, 1, "Win, and it is yours", "The cup is ours", "Lost")]
    public void A_match_is_worth_what_its_round_is(
        string competition, FixtureType type, byte round, string stake, string won, string lost)
    {
        var match = new Fixture { _fixtureType = type, _compID = competition, _round = round, _homeScore = 1 };
        match.SetClubs(DataManager.Clubs[0], DataManager.Clubs[1]);
        Assert.Equal(stake, Stakes.Headline(match, match._homeTeam!));
        match._played = true;
        Assert.Equal((won, lost), (Stakes.Outcome(match, match._homeTeam!), Stakes.Outcome(match, match._awayTeam!)));
    }

    /// <summary>After a first leg nobody is out, and after a final no round is left to be paid for.</summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    [InlineData(7, false)]
    public void The_board_misses_the_next_round_where_there_was_one(byte round, bool isThere)
    {
        using var career = new CareerWorld("Solmouth");
        var ours = TestWorld.Find("Solmouth");
        var match = new Fixture { _fixtureType = FixtureType.DomCup, _compID = "E_C2", _round = round, _awayScore = 1, _played = true };
        match.SetClubs(ours, TestWorld.Find("Selchester"));
        match.SetFirst();
        CompetitionManager.CheckForCompetitionMessages(-1, match, 1, match._awayTeam!, 20);
        Assert.Equal(isThere, TickerTapeList.Messages.Any(x =>
            x.panelType == TickerTapeEntry.TickerTapePanelType.BoardDisapointedCupExit));
    }

    /// <summary>Whoever wins the second leg of a semi-final by too little has nothing to celebrate.</summary>
    [Theory]
    [InlineData(2, 1, true)]
    [InlineData(2, 0, true)]
    [InlineData(2, 3, false)]
    public void After_two_legs_it_counts_who_goes_on(byte theirLead, byte ourLead, bool isOut)
    {
        using var career = new CareerWorld("Solmouth");
        var (ours, theirs) = (TestWorld.Find("Solmouth"), TestWorld.Find("Selchester"));
        var first = new Fixture { _fixtureType = FixtureType.DomCup, _compID = "E_C2", _round = 6, _homeScore = theirLead, _played = true };
        first.SetClubs(theirs, ours);
        FixtureManager.AddFixture(first, false);
        var second = new Fixture { _fixtureType = FixtureType.DomCup, _compID = "E_C2", _round = 6, _homeScore = ourLead, _played = true };
        second.SetReturnOf(first);
        CompetitionManager.CheckForCompetitionMessages(ourLead > 0 ? 1 : 0, second, ourRank: 40, theirs, opponentRank: 20);
        Assert.Equal(!isOut, TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.BoardDelightedCupWin));
    }

    /// <summary>Nobody pays for it, but it is a title like others.</summary>
    [Theory]
    [InlineData(2, true)]
    [InlineData(0, false)]
    public void A_super_cup_won_lies_before_the_user(byte goals, bool isOurs)
    {
        using var career = new CareerWorld("Solmouth");
        var match = new Fixture
        {
            _fixtureType = FixtureType.WinnersCup,
            _compID = "ES",
            _homeScore = goals,
            _awayScore = 1,
            _played = true,
        };
        match.SetClubs(TestWorld.Find("Solmouth"), TestWorld.Find("Selchester"));
        CompetitionManager.ReportMatchResult(match, skipChecks: true);
        Assert.Equal(isOurs, RewardsList.GetNextEntry() is { IsTitle: true, extraRewardInfoString: "ES" });
    }
}
