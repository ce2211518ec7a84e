using System.Text;

namespace Pitchvane.Tests;

public class CompetitionTests
{
    [Fact]
    public void Every_cup_round_has_as_many_places_as_clubs()
    {
        using var world = new ClubWorld();
        Assert.Equal(35, CompetitionManager.Leagues.Count);
        Assert.Equal((18, 109), (CompetitionManager.Cups.Count, CompetitionManager.Cups.Sum(x => x._rounds.Count)));
        foreach (var cup in CompetitionManager.Cups)
        {
            var winners = 0;
            foreach (var round in cup._rounds)
            {
                Assert.Equal(2 * round._matchCount, winners + (round._addParticipants?.Sum(x => x._count) ?? 0));
                Assert.Equal(round._roundType == CupData.RoundType.TwoLeg ? 2 : 1, round._targetDates.Length);
                winners = round._matchCount;
            }
            Assert.Equal(1, winners);
        }
    }

    [Theory]
    [InlineData("E_2_P", FixtureType.Playoffs, "E_2")]
    [InlineData("ROW_P", FixtureType.Playoffs, "W_2")]
    [InlineData("E_2", FixtureType.League, "E_2")]
    [InlineData("E_C4", FixtureType.DomCup, "E_C4")]
    [InlineData("AS", FixtureType.WinnersCup, null)]
    [InlineData("U23", FixtureType.Friendly, null)]
    public void An_id_tells_its_competition(string id, FixtureType type, string? owner)
    {
        using var world = new ClubWorld();
        Assert.Equal(type, CompetitionManager.GetCompetitionType(id));
        Assert.Equal(owner, CompetitionManager.GetCompetition(id)._compID);
        Assert.Throws<ArgumentException>(() => CompetitionManager.GetCompetition(id + "?"));
    }

    [Fact]
    public void Who_goes_up_or_down_knows_where_he_will_play()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        List<(Club Club, int Tier)> told = [];
        (int, int, bool)[] moves = [(5, 21, false), (5, 22, false), (5, 23, false), (5, 24, false), (6, 1, true), (7, 1, true)];
        foreach (var (tier, rank, isUp) in moves)
        {
            var league = CompetitionManager.GetLeague(Country.England, tier)!;
            told.Add((league.GetLeagueTable()[rank - 1], league.GetNextLeague(rank, isUp)!._tier));
        }
        CompetitionManager.HandlePromotionRelegation();
        Assert.Equal([7, 6, 7, 6, 5, 5], told.Select(x => x.Tier));
        Assert.All(told, x => Assert.Equal(x.Tier, x.Club._tier));
    }

    /// <summary>Some have won a playoff to stay where they are.</summary>
    [Fact]
    public void After_a_playoff_it_is_said_who_is_up_who_is_down_and_who_is_safe()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        foreach (var match in FixtureManager.AllFixtures.Where(x => x is { _fixtureType: FixtureType.Playoffs, _played: true }))
            foreach (var club in new[] { match._homeTeam!, match._awayTeam! }.Where(x => x._currentLeague is not null))
            {
                var said = Stakes.Outcome(match, club);
                var (isUp, isDown) = (club.CheckForPromotion(), club.CheckForRelegation());
                Assert.NotEmpty(said);
                if (said.StartsWith(club._clubName))
                    Assert.Equal(isUp ? "are up" : isDown ? "are down" : "are safe", said[(club._clubName.Length + 1)..]);
            }
    }

    /// <summary>Germany's last division plays for a place against a club from outside.</summary>
    [Fact]
    public void An_owners_club_stays_in_the_leagues_when_it_has_lost_the_playoff_too()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 5, 24));
        var games = FixtureManager.AllFixtures.Where(x => x._compID == "G_3_P").OrderBy(x => x._matchDate).ToList();
        (games[0]._homeScore, games[0]._awayScore, games[1]._homeScore, games[1]._awayScore) = (3, 0, 0, 3);
        var (game, club) = (GameController.Create(), games[0]._awayTeam!);
        (game._myClub, DataManager.CurrentUser!.userRole) = (club, PVXUser.UserRole.Chairman);
        game.PreventRelegationFromBottomLeague();
        game.PreventRelegationFromBottomLeague(); // once more before the next season
        Assert.False(club.CheckForRelegation());
        Assert.Single(TickerTapeList.Messages);
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        ClubWorld.ChangeSeason();
        Assert.Equal((3, 20), (club._tier, CompetitionManager.GetLeague(Country.Germany, 3)!.GetTeamCount()));
    }

    /// <summary>On the day of the last match, wherever he works by the summer.</summary>
    [Fact]
    public void A_season_belongs_to_whoever_led_the_side_in_it()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 4, 10));
        var (game, user) = (GameController.Create(), DataManager.CurrentUser!);
        var champion = game._myClub = CompetitionManager.GetLeague(Country.England, 4)!.GetLeagueTable()[0];
        champion.SetPoints(200);
        user._currentClubRecords = new() { _clubID = champion._clubID, _played = 46 };
        ClubWorld.PlayUntil(new DateTime(2024, 5, 30));
        Assert.Equal(("E_4", 2024), user.trophiesWon.Select(x => (x.competitionID, x.year)).Single());
        champion.SettleSeason(user);
        game._myClub = CompetitionManager.GetLeague(Country.England, 3)!.GetLeagueTable()[0];
        user._club = game._myClub._clubID;
        user.ClearCurrentClubRecords();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        ClubWorld.ChangeSeason();
        Assert.Equal((1, 1, 1), (user.GetCareerTrophies(), user.trophiesWon.Count, CareerRecords.GetTotal(user).promotions));
    }

    /// <summary>Its last matches are played, and the season has been closed.</summary>
    [Fact]
    public void Whoever_buys_a_club_between_two_seasons_does_not_lose_it_the_day_after()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        var club = CompetitionManager.GetLeague(Country.Portugal, 2)!.GetLeagueTable()[^1];
        var game = GameController.Create();
        (game._myClub, DataManager.CurrentUser!.userRole) = (club, PVXUser.UserRole.Chairman);
        var work = game.PrepareNewSeason();
        while (FixtureManager.GetFixturesFromDate(DateManager.gameDate).Count == 0) Assert.True(work.MoveNext());
        Assert.Equal(2, club._tier);
    }

    /// <summary>He would be out of work again when the next season is drawn up.</summary>
    [Fact]
    public void No_club_that_drops_out_of_the_leagues_hires_anybody_for_its_last_days()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        var user = DataManager.CurrentUser!;
        var hiring = DataManager.Clubs.FindAll(x => user.CanTakeJobAtThisStageOfSeason(x) || user.MayApplyAt(x));
        Assert.NotEmpty(hiring);
        ClubWorld.ChangeSeason();
        Assert.DoesNotContain(hiring, x => x.IsDummy());
    }

    /// <summary>Boards judge a season before anybody has moved, whatever kind of playoff has decided.</summary>
    [Fact]
    public void Who_is_said_to_go_up_or_down_does_so()
    {
        using var world = new ClubWorld();
        for (var year = 2024; year <= 2027; year++)
        {
            ClubWorld.PlayUntil(new DateTime(year, 6, 6));
            var clubs = CompetitionManager.Leagues.SelectMany(x => x._teams).ToList();
            var told = clubs.ConvertAll(x => (Club: x, Tier: x._tier, Move: x.CheckForPromotion() ? -1 : x.CheckForRelegation() ? 1 : 0));
            ClubWorld.ChangeSeason();
            Assert.All(told, x => Assert.Equal(x.Move, Math.Sign(x.Club._tier - x.Tier)));
        }
    }

    /// <summary>Whether it has six places in the play-offs or none, and whether anybody goes down.</summary>
    [Fact]
    public void Every_league_has_four_targets_to_choose_between()
    {
        using var world = new ClubWorld();
        foreach (var league in CompetitionManager.Leagues)
            for (var rank = 1; rank <= league.GetTeamCount(); rank++)
            {
                var finishes = Club.GetExpectedFinishOptions(rank, league._country, league._tier)
                    .Select(x => Club.GetExpectedFinish(x, league._tier, league._country)).ToList();
                Assert.Equal(4, finishes.Distinct().Count());
                if (league.GetRelegationCount(automaticOnly: false) == 0) Assert.DoesNotContain(ExpectedFinish.AvoidRelegation, finishes);
            }
    }

    /// <summary>All summer there is nothing newer to show, also after a load.</summary>
    [Fact]
    public void The_final_tables_are_known_until_the_next_season_begins()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        var league = CompetitionManager.GetLeague(Country.England, 3)!;
        var (table, points) = (league.GetLeagueTable(), league._teams.ConvertAll(x => x._leagueInfo.points));
        Assert.False(league.IsBetweenSeasons);
        CompetitionManager.HandlePromotionRelegation();
        Assert.True(league.IsBetweenSeasons);
        Assert.Equal(table, LastSeason.GetTable(table[0]));
        var loaded = new Club();
        loaded.Deserialize(table[^1].Serialize());
        Assert.Equal((3, table.Count, points[^1]), (loaded.LastSeason.Tier, loaded.LastSeason.Place, loaded.LastSeason.Points));
        league._teams[0].AddLeagueResult(1, 0);
        Assert.False(league.IsBetweenSeasons);
    }

    [Fact]
    public void Playoffs_take_their_clubs_from_the_final_tables()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        AssertGame("E_2_P", 0, "E_2", 6, "E_2", 3);
        AssertGame("E_2_P", 1, "E_2", 5, "E_2", 4);
        AssertGame("E_5_P", 0, "E_5", 4, "E_5", 7);
        AssertGame("E_5_P", 1, "E_5", 5, "E_5", 6);
        AssertGame("G_1_P", 0, "G_2", 3, "G_1", 16);
        AssertGame("SC2_P", 0, "SC1", 11, "SC2", 4);
        AssertGame("SC2_P", 1, "SC2", 2, "SC2", 3);
        Assert.Equal(4, FixtureManager.GetAllFixturesForCompetition("G_3_P")[0]._homeTeam!._tier);

        static void AssertGame(string playoff, int index, string homeLeague, int home, string awayLeague, int away)
        {
            var games = FixtureManager.GetAllFixturesForCompetition(playoff);
            Assert.Equal(CompetitionManager.GetLeagueByID(homeLeague)!._teams[home - 1], games[index]._homeTeam);
            Assert.Equal(CompetitionManager.GetLeagueByID(awayLeague)!._teams[away - 1], games[index]._awayTeam);
        }
    }

    [Fact]
    public void Playoffs_are_called_by_name_and_their_finals_are_nobodys_home_match()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        Assert.Equal(["Play-off semi-final", "Play-off final Neutral"], Name("E_2_P"));
        Assert.Equal(["Play-off first round", "Play-off semi-final", "Play-off final Neutral"], Name("E_5_P"));
        Assert.Equal(["Play-off"], Name("G_1_P"));
        Assert.Equal(["Play-off semi-final", "Play-off final Neutral"], Name("SC2_P"));
        Assert.Equal("", CompetitionManager.GetRoundName("E_2", 1));

        static IEnumerable<string> Name(string playoff) => FixtureManager.GetAllFixturesForCompetition(playoff).OrderBy(x => x._round)
            .Select(x => CompetitionManager.GetRoundName(playoff, x._round) + Place(x)).Distinct();

        static string Place(Fixture match) => match.IsOnNeutralGround ? $" {Texts.Get(match.GetPlaceFor(match._homeTeam))}" : "";
    }

    /// <summary>Both legs together decide it, and everybody can read how.</summary>
    [Fact]
    public void The_second_leg_of_a_playoff_tells_what_the_first_one_left()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        var games = FixtureManager.GetAllFixturesForCompetition("E_2_P");
        var second = games.Find(x => x.IsReturn)!;
        var first = games.Find(x => x._gameID == second._replay)!;
        (first._homeScore, first._awayScore, first._homePenalties, first._awayPenalties) = (3, 1, 0, 0);
        (second._homeScore, second._awayScore, second._homePenalties, second._awayPenalties) = (8, 5, 5, 4);
        second._homeTeam!._clubName = "Ashby";
        second._awayTeam!._clubName = "Tolcarne";
        Assert.Equal("Ashby 3-1 Tolcarne, 4-4 on aggregate, 5-4 on penalties", Scoreline.WithClubs(second));
        Assert.Equal(("1-3 on aggregate", ""), (Scoreline.OfBothLegs(second, 0, 0), Scoreline.OfBothLegs(first)));
        (second._homeScore, second._awayScore, second._homePenalties, second._awayPenalties) = (2, 0, 0, 0); // as it can end in Europe
        Assert.Equal("3-3 on aggregate, decided on away goals", Scoreline.OfBothLegs(second));
        second._played = false;
        Assert.Equal("3-3 on aggregate", Scoreline.OfBothLegs(second));
    }

    /// <summary>Either every league moves its clubs or none does.</summary>
    [Fact]
    public void A_season_that_cannot_end_moves_nobody()
    {
        using var world = new ClubWorld();
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        var tiers = DataManager.Clubs.ConvertAll(x => x._tier);
        FixtureManager.GetAllFixturesForCompetition("ROW_P").Last()._played = false;
        Assert.Throws<InvalidOperationException>(CompetitionManager.HandlePromotionRelegation);
        Assert.Equal(tiers, DataManager.Clubs.ConvertAll(x => x._tier));
    }

    /// <summary>
    /// Another game than the one that began the season may plan larger or smaller leagues. Friendlies and cups then make do with the
    /// clubs that there are.
    /// </summary>
    [Theory, InlineData(Country.France, 2, -2, 2), InlineData(Country.England, 0, 0, 0, 0, -2, 1, 1)]
    [InlineData(Country.England, 0, -2, 0, -2), InlineData(Country.Other, 4, -4)]
    public void A_new_size_of_a_league_waits_for_a_new_season(Country country, params int[] changes)
    {
        using var world = new ClubWorld();
        var before = Sizes();
        for (var i = 0; i < changes.Length; i++)
        {
            var old = CompetitionManager.GetLeague(country, i + 1)!;
            CompetitionManager.Leagues[CompetitionManager.Leagues.IndexOf(old)] =
                new League(old.Plan with { Clubs = old.Plan.Clubs + changes[i] });
        }
        Assert.Equal(before, Sizes());
        ClubWorld.PlayUntil(new DateTime(2024, 6, 6));
        ClubWorld.ChangeSeason();
        Assert.Equal(before.Zip(changes, (x, change) => x + change), Sizes().Take(changes.Length));
        Assert.Empty(ClubWorld.FindClubsThatPlayTwiceADay());
        Assert.All(CompetitionManager.Leagues.SelectMany(x => x._teams),
            x => Assert.InRange(FixtureManager.GetAllFixturesForClubInCompetition(x._clubID, "F").Count, 3, 4));
        ClubWorld.PlayUntil(new DateTime(2025, 6, 6));
        Assert.DoesNotContain(FixtureManager.AllFixtures, x => !x._played);

        List<int> Sizes() => [.. CompetitionManager.Leagues.Where(x => x._country == country).Select(x => x._teamCount)];
    }

    [Fact]
    public void A_drawn_cup_tie_is_replayed_three_days_later()
    {
        using var world = new ClubWorld();
        var tie = FixtureManager.GetAllFixturesForCompetition("F_1C")[0];
        tie._played = true;
        CompetitionManager.ReportMatchResult(tie, false);
        var replay = FixtureManager.AllFixtures[^1];
        Assert.Equal((tie._gameID, tie._awayTeam, tie._homeTeam), (replay._replay, replay._homeTeam, replay._awayTeam));
        Assert.True(replay._matchDate >= tie._matchDate.AddDays(3));
        Assert.Equal(32, CompetitionManager.Cups.Find(x => x._compID == "F_1C")!.GetRound(1)!._matchesRemaining);
        Assert.True(CompetitionManager.GoToExtraTime(replay));
        Assert.False(CompetitionManager.GoToExtraTime(tie));
    }

    [Theory]
    [InlineData(1, 10, 10, 1, 1_800_000)]
    [InlineData(1, 9, 10, -1, 450_000)]
    [InlineData(2, 6, 7, -1, 0)]
    [InlineData(3, 6, 6, -1, 25_000)]
    [InlineData(1, 1, 10, 1, 18_000)]
    [InlineData(4, 1, 8, 1, 1_000)]
    [InlineData(1, 1, 10, 0, 0)]
    public void Domestic_prizes(int tier, int round, int rounds, int result, int expected) =>
        Assert.Equal(expected, CompetitionManager.GetDomesticCupAwardMoney(tier, round, rounds, result));

    /// <summary>However many replays the round has by the evening, and whoever has been bought since the letter.</summary>
    [Fact]
    public void Television_pays_for_the_ties_that_it_has_picked()
    {
        using var world = new ClubWorld();
        var ties = FixtureManager.GetAllFixturesForCompetition("F_1C").FindAll(x => x._round == 1);
        var picked = ties.FindAll(x => CompetitionManager.WillFixtureBeTelevised(x, null));
        MailManager.AddMail(Mail.MailType.CupGameTV, "", 7, 0, Mail.WantsAttention, carries: new NextMatch(picked[0]));
        picked[0]._homeTeam!._clubRating = picked[0]._awayTeam!._clubRating;
        foreach (var tie in ties.OrderBy(picked.Contains))
        {
            tie._played = true;
            CompetitionManager.ReportMatchResult(tie, false);
        }
        Assert.Equal(4, picked.Count);
        Assert.All(picked, x => Assert.Equal(CompetitionManager.GetTVShare(x), x._homeTeam!._financeController._twTVIncome));
    }

    [Theory]
    [InlineData("F_1C", 0, 2_000_000)]
    [InlineData("N_1C", 0, 1_000_000)]
    [InlineData("E_1C", 9, 0)]
    [InlineData("E_1C", 8, 75_000)]
    [InlineData("E_C3", 0, 150_000)]
    [InlineData("E_C3", 1, 0)]
    public void Television_pays_by_round_and_market(string cup, int beforeFinal, int expected)
    {
        using var world = new ClubWorld();
        var country = CompetitionManager.GetCompetition(cup)._country;
        var fixture = new Fixture
        {
            _compID = cup,
            _fixtureType = FixtureType.DomCup,
            _round = (byte)(CompetitionManager.GetRoundCount(cup) - beforeFinal),
            _homeTeam = DataManager.Clubs.Find(x => x._countryID == country),
        };
        Assert.Equal(expected, CompetitionManager.GetBroadcastMatchTVMoney(fixture));
    }

    [Fact]
    public void Names_travel_in_packs()
    {
        using var world = new ClubWorld();
        string[] ids = ["UEFA_1", "COPA_1", "A_1", "E_1", "E_2_P", "E_C4", "SC1", "W_1C", "AS"];
        Assert.Equal([0, 2, 3, 18, 19, 28, 46, 55, -1], ids.Select(CompetitionManager.GetCompetitionIndex));
        CompetitionManager.SetCompetitionName("E_1", "Prem League");
        Assert.Equal("Prem League", CompetitionManager.GetCompetitionName("E_1"));
        Assert.Equal(18, CompetitionManager.SerialiseCompetitionName("E_1", 18).Length);

        CompetitionManager.SetCompetitionName("E_1", new string('ä', 300));
        Assert.Equal(200, Encoding.UTF8.GetByteCount(CompetitionManager.GetCompetitionName("E_1")));
        var pack = CompetitionManager.SerialiseCompetitionNames();
        CompetitionManager.SetCompetitionName("E_1", "");
        var records = 0;
        for (var index = 0; index < pack.Length; records++) index = CompetitionManager.DeserializeCompetitionName(pack, index);
        Assert.Equal(56, records);
        Assert.Equal(new string('ä', 100), CompetitionManager.GetCompetitionName("E_1"));
        Assert.Throws<InvalidDataException>(() => CompetitionManager.DeserializeCompetitionName(pack[..9], 0));
    }

    [Fact]
    public void History_starts_with_its_seeds_and_survives_a_save()
    {
        using var world = new ClubWorld();
        var history = DataManager.CurrentUser!.competitionHistoryManager;
        Assert.Equal(9, history.GetLeagueIdx("E_1"));
        Assert.Equal((10, 20, -1), (history.GetCupIdx("E_C2"), history.GetCupIdx("W_1C"), history.GetCupIdx("ES")));
        Assert.Equal((31, 130), (history.GetLeagueWinners("E_1")!.Count, history.GetCupWinners("E_1C")!.Count));
        Assert.Equal(7064, history.Serialize().Length);

        history.AddCupWinner("UEFA_1", 36, true);
        var read = new CompetitionHistoryManager();
        var bytes = history.Serialize();
        Assert.Equal(bytes.Length, read.Deserialize(bytes));
        Assert.Equivalent(history, read, strict: true);
        for (var cut = 0; cut < bytes.Length; cut += 97)
            Assert.Throws<InvalidDataException>(() => new CompetitionHistoryManager().Deserialize(bytes[..cut]));
    }
}
