namespace Pitchvane.Tests.Clubs;

public sealed class ClubSeasonTests : IDisposable
{
    private readonly MoneyWorld world = new(20);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1, 10_000_000)]
    [InlineData(10, 5_500_000)]
    [InlineData(20, 500_000)]
    public void Television_pays_by_the_table(int rank, int amount)
    {
        MoneyWorld.Money._tvMoney = 10_000_000;
        Assert.Equal(amount, MoneyWorld.Club.GetTVRewardMoney(rank));
    }

    [Theory]
    [InlineData(3, 2, 1_000_000, 1_600_000)]
    [InlineData(3, 2, 3_600_000, 4_896_000)]
    [InlineData(5, 4, 500_000, 700_000)]
    [InlineData(2, 1, 1_000_000, 1_800_000)]
    public void Promotion_brings_the_users_club_many_fans(sbyte from, sbyte to, int fans, int after)
    {
        var club = MoneyWorld.Club;
        foreach (var other in DataManager.Clubs) other._fanbase = 1_500_000;
        CompetitionManager.GetLeague(Country.England, 1)!._teams.Remove(club);
        (club._tier, club._fanbase) = (from, fans);
        club.Promote(to);
        Assert.Equal((after, 50, to), (club._fanbase, club._lastSeasonRank, club._tier));
    }

    [Fact]
    public void Relegation_softens_the_fall_with_money()
    {
        var club = MoneyWorld.Rival;
        club._financeController._tvMoney = 40_000_000;
        club.Relegate(false);
        Assert.Equal((2, 0, 900_000, 24_000_000f),
            (club._tier, club._lastSeasonRank, club._fanbase, club._financeController._supplementaryMoney));
    }

    [Fact]
    public void Crowds_and_goals_are_counted()
    {
        var club = MoneyWorld.Club;
        club.UpdateSeasonStats(1, 20_000, true, 3, "E_1");
        club.UpdateSeasonStats(-1, 90_000, false, 0, "E_1");
        club.UpdateSeasonStats(0, 12_000, true, 2, "E_1");
        var stats = club._seasonStats;
        Assert.Equal((3, 1, 1, 1), (stats.played, stats.won, stats.drawn, stats.lost));
        Assert.Equal((20_000, 12_000, 5), (stats.highestAttendance, stats.lowestAttendance, stats.goalsScored["E_1"]));
    }

    [Theory]
    [InlineData(2, 2_000_000, 78)]
    [InlineData(1, 200_000, 75)]
    [InlineData(8, 100_000, 66)]
    public void Size_counts_within_reach_of_the_squad(sbyte tier, int fans, float size)
    {
        var club = MoneyWorld.Rival;
        (club._clubRating, club._tier, club._fanbase) = (70, tier, fans);
        Assert.Equal(size, club.GetClubSizeRating(), 3);
    }

    [Fact]
    public void A_good_physio_and_hard_training_heal_faster()
    {
        MoneyWorld.Hire(StaffType.Physiotherapist, 80);
        MoneyWorld.Club._medicalLevel = 3;
        MoneyWorld.User.trainingIntensity = 0;
        Assert.Equal(1.172f, MoneyWorld.Club.GetHealingModifier(), 4);
    }

    /// <summary>Below the limit one more may come; at the limit only those who don't count.</summary>
    [Theory]
    [InlineData(Country.Argentina, 8, Utils.ForeignPlayerPolicy.Max8Foreign)]
    [InlineData(Country.Mexico, 10, Utils.ForeignPlayerPolicy.Max10Foreign)]
    [InlineData(Country.France, 6, Utils.ForeignPlayerPolicy.Max6NonEU)]
    [InlineData(Country.Spain, 8, Utils.ForeignPlayerPolicy.Max8NonEU)]
    public void Leagues_limit_foreign_players(Country country, int most, Utils.ForeignPlayerPolicy rule)
    {
        var club = MoneyWorld.Rival;
        club._countryID = country;
        var players = club._squadController._allPlayers;
        for (var i = 0; i < players.Count; i++) players[i]._countryID = i < most - 1 ? Country.Chile : country;
        var foreigner = new Player { _countryID = Country.Peru };
        Assert.Equal(Utils.ForeignPlayerPolicy.NoRestriction, club.CanClubSignPlayer(foreigner));
        players[most]._countryID = Country.Chile;
        Assert.Equal(rule, club.CanClubSignPlayer(foreigner));
        Assert.Equal(Utils.ForeignPlayerPolicy.NoRestriction, club.CanClubSignPlayer(players[20]));
    }
}
