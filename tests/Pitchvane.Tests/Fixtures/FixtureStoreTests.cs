namespace Pitchvane.Tests;

public class FixtureStoreTests
{
    [Fact]
    public void Queries_agree_with_a_search_of_the_whole_store()
    {
        using var world = new ClubWorld(seed: 3);
        ClubWorld.PlayUntil(new DateTime(2024, 1, 20));
        FixtureManager.RemoveFixture(FixtureManager.GetFixture(5)!);
        var all = FixtureManager.AllFixtures;
        foreach (var clubID in (int[])[36, 90, 24, -1])
        {
            var games = all.Where(x => x.Involves(clubID)).ToList();
            Assert.Equal(games, FixtureManager.GetAllFixturesForClub(clubID).Distinct());
            Assert.Equal(games.Find(x => !x._played), FixtureManager.GetNextFixtureForClub(clubID));
        }
        for (var day = new DateTime(2024, 1, 1); day.Month == 1; day = day.AddDays(1))
            Assert.Equal(all.Where(x => x._matchDate.Date == day), FixtureManager.GetFixturesForDate(day));
        Assert.Equal(all.Where(x => x._compID == "E_1C"), FixtureManager.GetAllFixturesForCompetition("E_1C"));
        Assert.Equal(all.Count, all.Select(x => x._gameID).Distinct().Count());

        var last = FixtureManager.GetLastXFixturesForClub(36, 3);
        Assert.Equal(3, last.Count);
        Assert.Equal(FixtureManager.GetLastXFixturesForClub(36, -1).Max(x => x._matchDate), last[0]._matchDate);
    }

    [Fact]
    public void A_record_is_thirty_bytes_for_a_friendly_and_keeps_everything_but_the_time_of_day()
    {
        var fixture = new Fixture
        {
            _compID = "F",
            _gameID = 70_000,
            _round = 3,
            _replay = 12,
            _played = true,
            _homeScore = 5,
            _awayScore = 4,
            _homePenalties = 4,
            _awayPenalties = 3,
            _homeTeamID = -1,
            _awayTeamID = 960,
            _fixtureType = FixtureType.Euro,
            _matchDate = new DateTime(2024, 2, 29, 19, 45, 0),
        };
        var read = new Fixture();
        Assert.Equal(30, read.Deserialize(fixture.Serialize()));
        fixture._matchDate = fixture._matchDate.Date;
        Assert.Equivalent(fixture, read, strict: true);
    }

    [Fact]
    public void A_damaged_file_is_refused_and_leaves_the_store_alone()
    {
        using var world = new ClubWorld();
        byte[] good = [.. FixtureManager.AllFixtures.Take(50).SelectMany(x => x.Serialize())];
        var count = FixtureManager.AllFixtures.Count;
        Assert.Throws<InvalidDataException>(() => FixtureManager.LoadFixtures(Array.Empty<byte>()));
        for (var length = 1; length < good.Length; length += 7)
        {
            if (length % 30 != 0) Assert.Throws<InvalidDataException>(() => FixtureManager.LoadFixtures(good[..length]));
        }
        Assert.Throws<InvalidDataException>(() => FixtureManager.LoadFixtures([.. good, .. good]));
        Assert.Equal(count, FixtureManager.AllFixtures.Count);

        var random = new Random(5);
        for (var i = 0; i < 200; i++)
        {
            var scrambled = good.ToArray();
            for (var n = 0; n < 20; n++) scrambled[random.Next(scrambled.Length)] = (byte)random.Next(256);
            try
            {
                FixtureManager.LoadFixtures(scrambled);
            }
            catch (InvalidDataException)
            {
            }
        }
    }

    [Theory]
    [InlineData(1, 1, 4, 3, "home")]
    [InlineData(2, 1, 0, 0, "home")]
    [InlineData(0, 1, 0, 0, "away")]
    [InlineData(5, 4, 3, 4, "away")]
    [InlineData(2, 2, 0, 0, "nobody")]
    public void The_winner_is_ahead_on_goals_or_penalties(byte home, byte away, byte homePenalties, byte awayPenalties, string expected)
    {
        var fixture = new Fixture
        {
            _homeScore = home,
            _awayScore = away,
            _homePenalties = homePenalties,
            _awayPenalties = awayPenalties,
            _homeTeam = new Club { _clubName = "home" },
            _awayTeam = new Club { _clubName = "away" },
        };
        Assert.Null(fixture.GetWinner());
        fixture._played = true;
        Assert.Equal(expected, fixture.GetWinner()?._clubName ?? "nobody");
        Assert.Equal(expected switch { "home" => "away", "away" => "home", _ => null }, fixture.GetLoser()?._clubName);
    }

    [Fact]
    public void Crowds_depend_on_the_game_and_its_ground()
    {
        using var world = new ClubWorld();
        var game = new Fixture { _compID = "E_1", _fixtureType = FixtureType.League };
        game.SetClubs(DataManager.GetClub(36)!, DataManager.GetClub(90)!);
        game._homeTeam!._stadiumLevel = 30;
        var crowd = game.GetAttendance(false);
        Assert.InRange(crowd, 20_000, game._homeTeam.GetCapacity(true));
        game._homeTeam._stadiumLevel = 1;
        Assert.Equal(game._homeTeam.GetCapacity(true), game.GetAttendance(false));
        foreach (var own in (Club[])[game._awayTeam!, game._homeTeam])
        {
            GameController.Create()._myClub = own;
            game.GetAttendance(true);
            var soldOut = DataManager.CurrentUser!.achievementProgress[(int)AchievementManager.Achievement.StadiumSellOut];
            Assert.Equal(own == game._homeTeam, soldOut is { completed: true });
        }

        (game._compID, game._fixtureType) = ("U23", FixtureType.U23);
        game._homeTeam._stadiumLevel = 30;
        Assert.InRange(game.GetAttendance(false), 1, crowd / 8);
        (game._compID, game._fixtureType, game._round) = ("E_2_P", FixtureType.Playoffs, 2);
        Assert.Equal(100_000, game.GetAttendance(false));
        game._homeTeam._fanbase = game._awayTeam!._fanbase = 0;
        Assert.Equal(15_000, game.GetAttendance(false));
        game._round = 1;
        Assert.Equal(0, game.GetAttendance(false));
    }
}
