using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.PVXUser.UserRole;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Tests.Voices.VoiceWorld;

namespace Pitchvane.Tests.Voices;

/// <summary>What a result brings up.</summary>
public sealed partial class AfterMatchTests
{
    private static readonly DateTime autumn = new(2023, 10, 20);

    [Theory]
    [InlineData("WWWL", 0)]
    [InlineData("WWWWL", 4)]
    [InlineData("WWWWWL", 0)]
    [InlineData("WWWWWWL", 6)]
    public void Papers_count_wins_by_twos(string results, int wins)
    {
        using var world = new VoiceWorld(Manager, autumn);
        End(results);
        Assert.Equal(wins, Story.newspaperData.Find(x => x.PendingNewsPaperHeadline == WinStreak)?.Topic.Number ?? 0);
        Assert.Equal(wins == 0, Pages.Contains(Win)); // one page a match
        Assert.Equal(results.IndexOf('L'), DataManager.CurrentUser!._currentClubRecords!.longestwinningStreak);
        Assert.Equal(results.IndexOf('L'), DataManager.CurrentUser!._currentClubRecords!.longestUnbeatenStreak);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void A_run_is_the_users_from_his_first_match_on(int played, bool isHis)
    {
        using var world = new VoiceWorld(Manager, autumn);
        DataManager.CurrentUser!._currentClubRecords!._played = played;
        End("WWWWWL");
        Assert.Equal(isHis, AchievementManager.ClaimReward(AchievementManager.Achievement.Win3GamesInARow));
        Assert.Equal(played, DataManager.CurrentUser!._currentClubRecords!.longestwinningStreak);
    }

    [Theory]
    [InlineData("LDLLDW", 5)]
    [InlineData("LDLLDLW", 0)]
    [InlineData("LDLLDLLLW", 8)]
    public void And_those_without_one_by_threes(string results, int matches)
    {
        using var world = new VoiceWorld(Manager, autumn);
        End(results);
        Assert.Equal(matches, Story.newspaperData.Find(x => x.PendingNewsPaperHeadline == WinlessRun)?.Topic.Number ?? 0);
    }

    [Theory]
    [InlineData("W", 1)]
    [InlineData("D", 0)]
    public void A_win_is_paid_at_the_whistle(string result, int bonuses)
    {
        using var world = new VoiceWorld(Manager, autumn);
        var user = DataManager.CurrentUser!;
        user.winBonus = 120;
        var (coins, experience) = (user._coins, user.userXP);
        End(result);
        Assert.Equal((coins + 120 * bonuses, experience + 100 * bonuses), (user._coins, user.userXP));
        Assert.DoesNotContain(Reward.RewardType.MatchWin, RewardsList.Unpaid);
    }

    /// <summary>
    /// Twelve points of six matches are worth a word, but not on the evening of a defeat. A cup has no points, but a defeat there is
    /// one.
    /// </summary>
    [Theory]
    [InlineData("WLWWWD", null, true)]
    [InlineData("WLWWWD", 2, false)]
    [InlineData("WLWLWWWD", 3, false)]
    [InlineData("LWWWWD", null, false)]
    public void Every_eighth_match_the_board_looks_back(string results, int? cup, bool isPleased)
    {
        using var world = new VoiceWorld(Manager, autumn);
        DataManager.CurrentUser!._currentClubRecords!._startDate = "10/20/2022";
        Ours._seasonStats.played = 8;
        foreach (var (i, match) in FixtureManager.GetLastXFixturesForClub(Ours._clubID, 8).Index())
            (match._fixtureType, match._compID) = i == cup
                ? (FixtureType.Euro, Catalogue.EuropaLeague.ID) : (FixtureType.League, Ours._currentLeague!._compID);
        End(results);
        Assert.Equal(isPleased, Talks.Contains(BoardPleasedWithForm));
    }

    [Theory, InlineData("WLLLLLLL", false), InlineData("DLLLLLLL", true)]
    public void On_the_evening_of_a_win_nobody_asks_for_one(string results, bool isAsked)
    {
        using var world = new VoiceWorld(Manager, autumn);
        DataManager.CurrentUser!._currentClubRecords!._startDate = "10/20/2022";
        Ours._seasonStats.played = 8;
        foreach (var match in FixtureManager.GetLastXFixturesForClub(Ours._clubID, 8))
            (match._fixtureType, match._compID) = (FixtureType.League, Ours._currentLeague!._compID);
        End(results);
        Assert.Equal((isAsked, isAsked), (Talks.Contains(BoardConcernedWithForm), Pages.Contains(FansUnrest)));
    }

    [Theory, InlineData(1, false), InlineData(4, true)]
    public void Only_who_has_waited_for_a_win_breathes_out(int played, bool isRelieved)
    {
        using var world = new VoiceWorld(Manager, autumn);
        (Ours._seasonStats.won, Ours._seasonStats.played) = (1, (sbyte)played);
        End("WL");
        Assert.Equal(isRelieved, Talks.Contains(FirstWin));
    }

    [Fact]
    public void Of_two_scorers_the_better_man_is_the_hero()
    {
        using var world = new VoiceWorld(Manager, autumn);
        PlayEvenly(FixtureManager.GetLastXFixturesForClub(Ours._clubID, 1)[0]);
        var men = Ours._squadController._lastStartingEleven;
        foreach (var (man, rating) in men[8..].Zip<Player, short>([750, 760, 740]))
            (man._lastMatchStats, man._matchRating[0]) = (new() { _goals = 1 }, rating);
        End("WL");
        Assert.Equal(men[9], Story.newspaperData.Find(x => x.PendingNewsPaperHeadline == Win)?.Topic.Hero);
    }

    [Fact]
    public void In_the_morning_a_plain_score_is_no_news()
    {
        using var world = new VoiceWorld(Manager, autumn);
        End("WL");
        Assert.Contains(Win, Pages);
        Newspaper.AdvanceDay();
        Assert.DoesNotContain(Win, Pages);
    }

    [Fact]
    public void Friendlies_make_no_run()
    {
        using var world = new VoiceWorld(Manager, autumn);
        foreach (var match in FixtureManager.GetLastXFixturesForClub(Ours._clubID, 4)[2..]) match._compID = Catalogue.Friendly;
        End("WWWWL");
        Assert.DoesNotContain(WinStreak, Pages);
    }

    [Theory, InlineData(Director, false, false), InlineData(Director, true, true), InlineData(Chairman, false, true)]
    public void An_erratic_board_gives_a_new_manager_his_time_and_asks_an_owner(PVXUser.UserRole role, bool isNew, bool stays)
    {
        using var world = new VoiceWorld(role, new DateTime(2024, 1, 20));
        (Ours._boardStyle, Ours._expectedRank, Story.ManagerHiredMidSeason) = (5, 1, isNew);
        var manager = Ours.GetStaffMember(StaffType.Manager)!;
        manager.morale = 90;
        for (var i = 0; i < 40 && manager._currentClub == Ours; i++)
        {
            (Ours._leagueRank, Trust.boardConfidenceInManager) = (20, 10);
            End("LD");
        }
        Assert.Equal(stays, manager._currentClub == Ours);
    }

    /// <summary>However much the papers have to tell of others on the last day of a season.</summary>
    [Fact]
    public void Champions_are_told_so_and_paid()
    {
        using var world = new VoiceWorld(Manager, new DateTime(2024, 5, 12));
        (Ours._currentLeague!.matchesRemaining, Ours._leagueRank) = (0, 1);
        for (var i = 0; i < 3; i++) Newspaper.SetPendingNewspaper(BigSigning);
        End("W");
        Assert.Equal([TeamwinsLeague, BigSigning], Pages);
        Assert.Equal(Ours, Story.newspaperData[0].Topic.Club);
        Assert.Contains(Reward.RewardType.WinLeague, RewardsList.Unpaid);
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void Only_who_has_gone_down_is_shown_the_line(int above, bool isDown)
    {
        using var world = new VoiceWorld(Manager, new DateTime(2024, 5, 12));
        var league = Ours._currentLeague!;
        (league.matchesRemaining, Ours._leagueRank) = (0, (sbyte)(league._teamCount - league._automaticRelegation + 1 - above));
        End("L");
        Assert.Equal(isDown, RewardsList.Unpaid.Contains(Reward.RewardType.Relegation));
    }

    [Fact]
    public void Of_all_champions_that_of_his_own_league_comes_first()
    {
        using var world = new VoiceWorld(Manager, new DateTime(2024, 5, 12));
        var own = Ours._currentLeague!;
        own._teams.Sort((x, y) => (x == Ours).CompareTo(y == Ours));
        foreach (var league in CompetitionManager.Leagues.Where(x => x._country == own._country).OrderBy(x => x == own))
        {
            league.matchesRemaining = 0;
            league.CheckForLeagueTableHeadlines(new Fixture { _compID = league._compID });
        }
        // Those of lower leagues stand in the news.
        Assert.Equal((own._tier == 1 ? 1 : 2, own._compID), (Pages.Count(x => x == TeamwinsLeague), Story.newspaperData[0].Topic.Words));
    }

    [Theory]
    [InlineData(1, true, 10, -40)]
    [InlineData(3, false, 40, -10)]
    public void A_target_for_six_matches_is_judged_by_points(int difficulty, bool isMet, int met, int missed)
    {
        using var world = new VoiceWorld(Director, autumn);
        var manager = Ours.GetStaffMember(StaffType.Manager)!;
        manager.morale = 50;
        (Story.MatchesRemainingForSetTarget, Story.SetTargetDifficulty, Story.PtsPerGameSetTarget) = (1, (sbyte)difficulty, isMet ? 1 : 3);
        End("DDDDDDD");
        Assert.Contains(isMet ? SixGameTargetAchieved : SixGameTargetFailed, Talks);
        Assert.Equal(50 + MoraleManager.GetAdjustedMoraleChange(50, isMet ? met : missed), manager.morale, 3);
    }

    [Fact]
    public void After_the_last_match_of_a_season_nobody_comes_to_talk_about_it()
    {
        using var world = new VoiceWorld(Director, autumn);
        foreach (var club in DataManager.Clubs) club._leagueRank = 15;
        Ours._leagueRank = 1;
        DateManager.SetDate(new DateTime(DateManager.gameDate.Year + 1, 5, 4));
        FixtureManager.GetAllFixturesForClub(Ours._clubID).ForEach(x => x._played = true);
        End("LLLLLLL");
        Assert.DoesNotContain(ManagerNotHappyWithPerformance, Talks);
    }

    [Fact]
    public void Six_matches_are_six_though_somebody_else_speaks_after_the_last()
    {
        using var world = new VoiceWorld(Director, autumn);
        foreach (var club in DataManager.Clubs) club._leagueRank = 15;
        Ours._leagueRank = 1;
        (Story.MatchesRemainingForSetTarget, Story.SetTargetDifficulty, Story.PtsPerGameSetTarget) = (1, 1, 3);
        End("LLLLLLL");
        Assert.Contains(ManagerNotHappyWithPerformance, Talks);
        Assert.Contains(SixGameTargetFailed, Talks);
    }

    [Fact]
    public void Players_complain_of_the_weakest_who_played_badly()
    {
        using var world = new VoiceWorld(Manager, autumn);
        PlayEvenly(FixtureManager.GetLastXFixturesForClub(Ours._clubID, 1)[0]);
        var men = Ours._squadController._lastStartingEleven;
        for (var i = 0; i < men.Count; i++) (men[i]._overall, men[i]._matchRating[0]) = (50 + i, (short)(i == 2 ? 500 : 700));
        for (var seed = 0; seed < 40 && !Talks.Contains(PlayerMoansAboutPlayer); seed++)
        {
            Rng.Seed(seed);
            End("L");
        }
        Assert.Same(men[2], TickerTapeList.Messages.First(x => x.panelType == PlayerMoansAboutPlayer).AboutPlayer);
    }

    [Fact]
    public void Whoever_was_the_worst_himself_blames_nobody()
    {
        using var world = new VoiceWorld(Manager, autumn);
        PlayEvenly(FixtureManager.GetLastXFixturesForClub(Ours._clubID, 1)[0]);
        Ours._squadController._lastStartingEleven.ForEach(x => x._matchRating[0] = 440);
        for (var seed = 0; seed < 40; seed++)
        {
            Rng.Seed(seed);
            End("L");
        }
        Assert.DoesNotContain(Talks, x => x is PlayerComplainsTeam or PlayerMoansAboutPlayer);
    }

    [Fact]
    public void Whoever_is_left_out_complains_once_and_two_at_a_time()
    {
        using var world = new VoiceWorld(Manager, autumn);
        foreach (var player in Ours._squadController._allPlayers)
            (player._seasonStats._matchesAvailableForSelection, player._seasonStats._matchesPlayed, player._matchSharpness) = (10, 1, 50);
        var cameOn = Ours._squadController._allPlayers.Except(Ours._squadController._lastStartingEleven).First();
        cameOn._lastClubMatchStartTime = 60;
        Ours._squadController._lastStartingSubs = [cameOn];
        End("D");
        End("D");
        var complaints = TickerTapeList.Messages.Where(x => x.panelType == PLLowGames).Select(x => x.GetMsgPlayer()).ToList();
        Assert.Equal(4, complaints.Count);
        Assert.Equal(4, complaints.Distinct().Count());
        Assert.DoesNotContain(cameOn, complaints);
    }

    [Fact]
    public void A_manager_who_is_meddled_with_threatens_to_go_and_his_caretaker_knows_nothing_of_it()
    {
        using var world = new VoiceWorld(Director, autumn);
        var (manager, user) = (Ours.GetStaffMember(StaffType.Manager)!, DataManager.CurrentUser!);
        manager._personality = 5;
        for (var i = 0; i < 2; i++) End("D", meddling: 20);
        Assert.DoesNotContain(ManagerQuitThreatInterference, Talks);   // 32 of 40
        End("D", meddling: 20);
        Assert.Contains(ManagerQuitThreatInterference, Talks);
        End("D");
        Assert.Equal(48 - 12, user.TeamMeddlingCostToDate);

        user.userMessageData.ManagerQuitThreatInterferenceIssued = true;
        user.TeamMeddlingCostToDate = 200;
        Ours._staffController.Fire(manager, severance: false, retiring: false, firedByBoard: false);
        End("D", meddling: 20);
        Assert.DoesNotContain(ManagerQuitsInterference, Talks);
    }

    /// <summary>What is said of tomorrow's opponent holds for tomorrow; what the director has ordered, until he says otherwise.</summary>
    [Theory]
    [InlineData(false, SquadController.SelectionPreference.None)]
    [InlineData(true, SquadController.SelectionPreference.RestPlayers)]
    public void Regulars_are_rested_for_one_match(bool isOrdered, SquadController.SelectionPreference later)
    {
        using var world = new VoiceWorld(Director, autumn);
        var manager = Ours.GetStaffMember(StaffType.Manager)!;
        (manager._personality, manager._selection) = (1, (sbyte)SquadController.SelectionPreference.Default);
        Replies.Say(manager, ManagerSelectionQ, "Cancel", "ButtonOkay");
        Replies.To(TickerTapeList.Messages.First(x => x.panelType == ManagerSelectionQ)).Last().Choose();
        Assert.Equal(SquadController.SelectionPreference.RestPlayers, Story.OverrideSelectionPref);
        if (isOrdered) Assert.True(ManagerDealings.ChangeSelection(SquadController.SelectionPreference.RestPlayers));
        End("W");
        Assert.Equal(later, Story.OverrideSelectionPref);
    }

    /// <summary>The newest result is the match that has just ended.</summary>
    private static void End(string results, int meddling = 0)
    {
        SetResults(results);
        var match = FixtureManager.GetLastXFixturesForClub(Ours._clubID, 1)[0];
        GameController.Instance!._todaysFixture = match;
        Ours.CheckForPostMatchMessages(match.GetWinner() == Ours ? 1 : match.GetLoser() == Ours ? -1 : 0, meddling);
    }
}
