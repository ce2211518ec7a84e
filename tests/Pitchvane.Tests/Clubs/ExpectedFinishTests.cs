namespace Pitchvane.Tests.Clubs;

public sealed class ExpectedFinishTests : IDisposable
{
    private readonly MoneyWorld world = new(20);

    public ExpectedFinishTests()
    {
        for (var i = 0; i < 24; i++)
            DataManager.Clubs.Add(new Club { _clubID = (short)(100 + i), _countryID = Country.England, _tier = 2 });
        MoneyWorld.AddLeague(2, 24);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1, 1, ExpectedFinish.Win, 1)]
    [InlineData(1, 4, ExpectedFinish.TopFour, 4)]
    [InlineData(1, 7, ExpectedFinish.QualifyEuropa, 7)]
    [InlineData(1, 12, ExpectedFinish.MidTable, 12)]
    [InlineData(1, 13, ExpectedFinish.LowerMid, 16)]
    [InlineData(1, 18, ExpectedFinish.AvoidRelegation, 17)]
    [InlineData(2, 2, ExpectedFinish.Promotion, 2)]
    [InlineData(2, 9, ExpectedFinish.UpperMid, 10)]
    [InlineData(2, 14, ExpectedFinish.MidTable, 14)]
    [InlineData(2, 21, ExpectedFinish.AvoidRelegation, 21)]
    [InlineData(3, 1, ExpectedFinish.UpperMid, 9)]
    public void A_rank_belongs_to_a_band(int tier, int rank, ExpectedFinish band, int bound)
    {
        Assert.Equal(band, Club.GetExpectedFinish(rank, tier, Country.England));
        Assert.Equal(bound, Club.GetExpectedFinishLowerBound(band, tier, Country.England));
    }

    [Theory]
    [InlineData(1, 1, 1, 4)]
    [InlineData(1, 6, 4, 12)]
    [InlineData(1, 12, 7, 16)]
    [InlineData(1, 16, 12, 16)]
    [InlineData(1, 17, 16, 16)]
    [InlineData(2, 2, 1, 6)]
    [InlineData(2, 6, 2, 10)]
    [InlineData(2, 11, 10, 20)]
    public void Boards_raise_and_lower_their_sights(int tier, int rank, int higher, int lower)
    {
        Assert.Equal(higher, Club.GetNextHighestExpectedRank(rank, Country.England, tier));
        Assert.Equal(lower, Club.GetNextLowestExpectedRank(rank, Country.England, tier));
    }

    [Theory]
    [InlineData(1, new[] { 1, 4, 7, 12 })]
    [InlineData(7, new[] { 1, 4, 7, 12 })]
    [InlineData(16, new[] { 4, 7, 12, 16 })]
    public void The_user_may_propose_neighbours(int rank, int[] options) =>
        Assert.Equal(options, Club.GetExpectedFinishOptions(rank, Country.England, 1));

    [Theory]
    [InlineData(1, "1st")]
    [InlineData(11, "11th")]
    [InlineData(22, "22nd")]
    [InlineData(112, "112th")]
    public void Positions_read_well(int position, string text) => Assert.Equal(text, Club.GetPositionString(position));

    /// <summary>Ceilings: 10th who came 3rd is expected 6th, 3rd who came 10th is expected 6th.</summary>
    [Theory]
    [InlineData(10, 3, 6)]
    [InlineData(3, 10, 6)]
    public void Other_clubs_expect_half_the_way_to_where_they_finished(sbyte expected, sbyte finished, int next)
    {
        var club = MoneyWorld.Rival;
        (club._expectedRank, club._leagueRank) = (expected, finished);
        club.FinalWeeklyUpdate();
        Assert.Equal(next, club._expectedRank);
    }

    /// <summary>It never expects less than three places below those of its squad.</summary>
    [Theory]
    [InlineData(10, 3, 9, 3)]
    [InlineData(4, 10, 9, 7)]
    [InlineData(4, 10, 2, 6)]
    public void The_users_board_wants_what_he_has_shown_but_learns_from_a_failure(sbyte expected, sbyte finished, int better, int next)
    {
        var club = MoneyWorld.Club;
        LetBeBetter(better);
        (club._expectedRank, club._leagueRank, club._financeController._balance) = (expected, finished, 900_000_000);
        club.FinalWeeklyUpdate();
        Assert.Equal(next, club._expectedRank);
    }

    /// <summary>The tenth best squad of its league.</summary>
    [Theory]
    [InlineData(1, 4)]
    [InlineData(12, 12)]
    [InlineData(17, 13)] // it has gone up with a squad that needn't fear for its place
    public void A_board_sees_what_its_squad_is_good_for_among_its_rivals(sbyte wanted, int asked)
    {
        var club = MoneyWorld.Club;
        LetBeBetter(9);
        club._expectedRank = wanted;
        club.LookAtRivals();
        Assert.Equal(asked, club._expectedRank);
    }

    private static void LetBeBetter(int rivals)
    {
        var club = MoneyWorld.Club;
        foreach (var (i, rival) in club._currentLeague!._teams.Where(x => x != club).Index()) rival._clubRating = i < rivals ? 70 : 50;
        club._clubRating = 60;
    }
}
