using static Pitchvane.Game.PVXUser.UserRole;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Squads;

/// <summary>What a user does with his squad and his manager between two matches.</summary>
public sealed class SquadWorkTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);

    public SquadWorkTests()
    {
        SquadWorld.FillSquad(ours);
        SquadWorld.FillSquad(theirs);
        SquadWorld.Start(ours);
        User._coins = 100_000;
    }

    private static PVXUser User => DataManager.CurrentUser!;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(70, 1, 500)]
    [InlineData(74, 2, 300)]
    [InlineData(75, 3, 0)]
    [InlineData(null, 1, 500)]
    public void A_good_scout_saves_the_price_of_a_full_report(int? rating, int score, int price)
    {
        ours._clubRating = 75;
        if (rating is { } known)
            ours._staffController._allStaff[(int)StaffType.HeadScout] = new Staff
            {
                _position = StaffType.HeadScout,
                _currentClub = ours,
                _rating = (sbyte)known,
                _attribute1 = known,
                _attribute2 = known,
                _attribute3 = known,
                _attribute4 = known,
                _attribute5 = known,
            };
        var report = new OpponentReport(theirs);
        Assert.Equal((score, price, score > 1, score > 2),
            (report.Score, report.GetFullScoutReportCost(), report.Stars.Count == 2, report.Strength is not null));
        Assert.Equal(price > 0, report.Purchase());
        Assert.Equal((3, 100_000 - price), (new OpponentReport(theirs).Score is var after && price > 0 ? after : 3, User._coins));
    }

    /// <summary>Their manager has to put somebody in a place that isn't his, and their best man is hurt.</summary>
    [Fact]
    public void A_report_names_men_who_will_play_and_changes_nothing_in_them()
    {
        var players = theirs._squadController._allPlayers;
        foreach (var player in players.Where(x => x._position == PlayingPosition.RB)) player._position = PlayingPosition.CB;
        foreach (var player in players) player._activeRating = 1;
        players[^1]._matchRating[0] = 990;
        players[^1].InjurePlayer(InjuryData.GetRandomInjury(mildOnly: true));
        User.userMessageData.fullScoutReportPurchased = true;
        var report = new OpponentReport(theirs);
        Assert.Equal((2, false), (report.Stars.Count, report.Stars.Contains(players[^1])));
        Assert.All(players, x => Assert.Equal(1, x._activeRating));
    }

    /// <summary>After a load nobody knows of it any more.</summary>
    [Fact]
    public void Who_is_expected_to_play_has_nothing_to_do_with_the_last_match()
    {
        var squad = theirs._squadController;
        foreach (var player in squad._allPlayers.Where(x => x._position == PlayingPosition.RB)) player._position = PlayingPosition.CB;
        var expected = squad.GetPredictedFormation();
        squad._matchSquad._manager = new Staff { _preferredFormation = FormationID.Preset_352 };
        foreach (var player in squad._allPlayers) player._statModifier = expected.Contains(player) ? 0.5f : 1;
        Assert.Equal(expected, squad.GetPredictedFormation());
    }

    [Theory]
    [InlineData(Manager, 5, null, true)]
    [InlineData(Director, 2, ManagerForceTacticsAgree, true)]
    [InlineData(Director, 4, ManagerForceTacticsDisagree, false)]
    [InlineData(Director, 5, ManagerForceTacticsDisagree, false)]
    public void In_the_boardroom_a_managers_pride_decides_over_his_tactics(
        PVXUser.UserRole role, int personality, Kind? answer, bool adopts)
    {
        User.userRole = role;
        var manager = ours.GetStaffMember(StaffType.Manager)!;
        manager._personality = (sbyte)personality;
        var proposal = new TacticsProposal(manager)
        {
            Formation = FormationID.Preset_433,
            Mentality = Mentality.Attacking,
            Defending = DefensiveTactic.DropOff,
            Shooting = ShootingTactic.Patient,
            FinalThird = Final3rdTactic.CrossEarly,
            Exploit = ExploitTactic.LeftSide,
        };
        proposal.Submit();
        Assert.Equal(answer is { } said ? [said] : [], TickerTapeList.Messages.Select(x => x.panelType));
        Assert.Equal(adopts ? (FormationID.Preset_433, ExploitTactic.LeftSide) : (FormationID.Preset_442, ExploitTactic.Balanced),
            (manager._preferredFormation, manager._exploitTactic));
        if (personality == 4) Assert.Equal(new(FormationID.Preset_433, Mentality.Attacking, DefensiveTactic.DropOff, ShootingTactic.Patient,
            Final3rdTactic.CrossEarly, ExploitTactic.LeftSide), TacticsWish.Of(TickerTapeList.Messages[0]));
        Assert.Equal(role == Manager ? FormationID.Preset_433 : default, User.userFormation);
    }

    [Theory]
    [InlineData(26, 0, 13_200)]
    [InlineData(21, 3, 4_500)]
    [InlineData(15, 0, 1_200)]
    [InlineData(14, 0, 1_200)]
    public void Learning_a_position_costs_more_with_age_and_never_nothing(int age, int place, int price) =>
        Assert.Equal(price, Retraining.GetRetrainingCost(SquadWorld.AddPlayer(ours, PlayingPosition.CM, age: age), place));

    [Theory]
    [InlineData(32, 40, 10, true)]
    [InlineData(33, 90, 10, false)]
    [InlineData(25, 39.9f, 10, false)]
    [InlineData(25, 90, 6, false)]
    public void Only_the_young_and_content_go_back_to_school(int age, float morale, int month, bool isWilling)
    {
        DateManager.SetDate(new DateTime(2024, month, 15));
        var player = SquadWorld.AddPlayer(ours, PlayingPosition.CM, age: age);
        player._morale = morale;
        Assert.Equal(isWilling, Retraining.IsWilling(player));
        Assert.Equal(!isWilling, TickerTapeList.Messages.Any());
        if (!isWilling) return;
        var course = Retraining.GetCourses(player).First();
        Assert.True(Retraining.Begin(player, course));
        Assert.Equal((100_000 - course.Price, (short)Retraining.Days),
            (User._coins, User.GetPlayerRetrainingTimer(player._pID)!.countdown));
        Assert.False(Retraining.CanBeAsked(player));
    }

    [Fact]
    public void The_second_formation_is_played_by_the_same_men()
    {
        var advice = new SquadAdvice(ours);
        var wanted = Names(advice.Eleven, advice.Reserves);
        var (eleven, reserves) = advice.Rearrange(FormationID.Preset_433);
        Assert.Equal(wanted, Names(eleven, reserves));
        Assert.Equal(FormationManager.GetRoleForPos(FormationID.Preset_433, 10), eleven[10].Need);

        static IEnumerable<int> Names(IEnumerable<SquadAdvice.Place> eleven, IEnumerable<SquadAdvice.Place> reserves) =>
            eleven.Concat(reserves).Select(x => x.Player).OfType<Player>().Select(x => (int)x._pID).Order();
    }

    /// <summary>His next words in a sour room are that one or two should be sold.</summary>
    [Theory, InlineData(10, "ManagersAdvProspects5"), InlineData(95, "ManagersAdvProspects3")]
    public void A_manager_wants_to_keep_everybody_only_where_they_get_on(int character, string thought)
    {
        foreach (var player in ours._squadController._allPlayers)
            (player._personality, player._overall, player._dob) = ((byte)character, 60, new DateTime(1998, 1, 1));
        Assert.Equal(thought, new SquadAdvice(ours).SecondThought.Key);
    }

    [Theory]
    [InlineData(6, 6, 1)]
    [InlineData(6, 7, 0)]
    [InlineData(3, 31, 0)]
    public void Scholars_are_recommended_before_they_would_have_to_go(int month, int day, int count)
    {
        DateManager.SetDate(new DateTime(2025, month, day));
        YouthManager.GenerateYouthAtNewClub();
        ours._staffController._allStaff[(int)StaffType.AcademyManager] =
            new Staff { _position = StaffType.AcademyManager, _currentClub = ours };
        foreach (var scholar in YouthManager.secondYearScholars) scholar!._behaviour = 50;
        YouthManager.secondYearScholars[0]!._behaviour = 51;
        YouthManager.secondYearScholars[0]!._baseLevel = 90;
        Assert.Equal(count, YouthManager.GetRecommendedScholars().Count);
    }

    [Fact]
    public void Only_second_years_are_promoted_and_they_sign_for_a_year()
    {
        YouthManager.GenerateYouthAtNewClub();
        var (first, second) = (YouthManager.firstYearScholars[0]!, YouthManager.secondYearScholars[0]!);
        YouthManager.Promote(first, (1_200, 6_000));
        YouthManager.Promote(second, (1_200, 6_000));
        Assert.Equal((null, ours, 1_200, DateManager.gameDate.Year + 1),
            (first._currentClub, second._currentClub, second._wage, second.GetContractExpiryYear()));
        Assert.DoesNotContain(second, YouthManager.secondYearScholars);
        Assert.True(Assert.Single(TransferMarket.transferHistory).IsFromAcademy);
    }

    [Fact]
    public void Cup_goals_and_idle_players_do_not_lead_a_league()
    {
        var (scorer, cupHero) = (theirs._squadController._allPlayers[3], ours._squadController._allPlayers[5]);
        (scorer._seasonStats._leagueGoals, scorer._seasonStats._matchesPlayed) = (4, 8);
        (cupHero._seasonStats._nlGoals, cupHero._seasonStats._matchesPlayed) = (9, 3);
        Assert.Equal(scorer, PlayerRanking.Of(Country.England, 1, PlayerRanking.StatType.Goals)[0]);
        Assert.Equal([scorer, cupHero], PlayerRanking.Of(Country.England, 1, PlayerRanking.StatType.GoalsPerGame)[..2]);
        Assert.Equal(PlayerRanking.Places, PlayerRanking.Of(Country.England, 1, PlayerRanking.StatType.Played).Count);
    }
}
