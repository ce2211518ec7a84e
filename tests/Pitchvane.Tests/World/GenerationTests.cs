namespace Pitchvane.Tests.TheWorld;

/// <summary>People grow old and others take their places.</summary>
public sealed class GenerationTests
{
    [Fact]
    public void Twelve_years_leave_the_world_as_full_as_it_was()
    {
        using var world = new TestWorld();
        for (var year = 2024; year < 2036; year++)
        {
            DateManager.SetDate(new DateTime(year, 6, 7));
            foreach (var player in DataManager.Players.FindAll(x => x.IsProfessional && x.GetAge() > 35)) player.Retire();
            foreach (var staff in DataManager.Staffs.FindAll(x => x.IsFreeAgent && x.GetAge() > 60)) staff.Retire();
            LongWork.Finish(DataManager.StaffAndPlayerRecycling());
            LongWork.Finish(DataManager.EnsureSquadSizesOnSeasonStart(firstSeason: false));
        }
        var players = DataManager.Players;
        Assert.InRange(players.Count(x => x.IsProfessional), 22_000, 26_000);
        Assert.InRange(players.Max(x => x._pID), 1, 26_500);
        Assert.Distinct(players.Select(x => x._pID));
        Assert.Distinct(DataManager.Staffs.Select(x => x._staffID));
        var trades = DataManager._managersOrdered.CountBy(x => x._position).ToDictionary();
        Assert.InRange(trades[StaffType.Manager], 1100, 1218);
        Assert.InRange(trades[StaffType.HeadCoach], 800, 900);
        Assert.InRange(trades[StaffType.U23Manager], 400, 476);
        Assert.All(DataManager.Clubs, x => Assert.InRange(x._squadController._allPlayers.Count, 11, 70));
    }

    [Fact]
    public void Newcomers_are_named_as_people_are_at_home_and_play_where_they_are_wanted()
    {
        using var world = new TestWorld();
        var known = DataManager.Players.Where(x => x._countryID == Country.Germany).Select(x => x._playerName[2..]).ToHashSet();
        var club = DataManager.Clubs.Find(x => x._countryID == Country.Germany)!;
        PlayingPosition[] wings = [PlayingPosition.LB, PlayingPosition.RB, PlayingPosition.LW, PlayingPosition.RW];
        var newcomers = Enumerable.Range(0, 200)
            .Select(x => (Wanted: wings[x % 4], Player: club._squadController.PromoteYouthPlayer(wings[x % 4], false, 17))).ToList();
        var germans = newcomers.FindAll(x => x.Player._countryID == Country.Germany);
        Assert.InRange(germans.Count(x => known.Contains(x.Player._playerName[2..])), germans.Count * 0.8, germans.Count);
        Assert.InRange(newcomers.Count(x => x.Player._position == x.Wanted), 190, 200);
    }

    [Fact]
    public void Retired_records_come_back_as_newcomers_of_their_nation()
    {
        using var world = new TestWorld();
        var known = DataManager.Players.Count;
        var record = DataManager.GetEmptyPlayer(Country.Portugal);
        Assert.Equal((Country.Portugal, known), (record._countryID, DataManager.Players.Count));
        Assert.DoesNotContain(record, DataManager.EmptyPlayers);

        var shares = DataManager.GetPlayersInPositionsAsPrecentageOfOverall();
        DataManager.GenerateAsNewPlayer(record, shares);
        Assert.True(record.IsFreeAgent);
        Assert.InRange(record.GetAge(), 17, 30);

        DataManager.EmptyPlayers.Clear();
        var fresh = DataManager.GetEmptyPlayer(Country.Max);
        Assert.Same(fresh, DataManager.GetPlayer(DataManager.Players.Max(x => x._pID)));
        Assert.Equal(known + 1, DataManager.Players.Count);
    }

    [Fact]
    public void A_newcomer_shares_nothing_with_the_man_whose_record_he_got()
    {
        using var world = new TestWorld();
        string[] newBeforeEveryMatch =
        [
            "_squadRef", "_lastActiveIndex", "_lastActiveRole", "_activeRating", "_statModifier", "_fitnessDecrement",
            "matchForm", "earned",
        ];
        var fields = new EveryField(5, ["_pID", "_currentClub", .. newBeforeEveryMatch]);
        var newcomer = Generate(new Player());
        for (var i = 0; i < 4; i++) Assert.Equal("", string.Join(", ", Generate((Player)fields.Fill(typeof(Player))).Except(newcomer)));

        string[] Generate(Player player)
        {
            Rng.Seed(3);
            player.BecomeSomebodyElse(Country.England, PlayingPosition.CM);
            player.GenerateAsNewPlayer(70, PlayingPosition.CM, Country.England, 20, myClub: false);
            return fields.Describe(player).Split('\n');
        }
    }
}
