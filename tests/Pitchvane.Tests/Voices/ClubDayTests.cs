using static Pitchvane.Game.PVXUser.UserRole;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Tests.Voices.VoiceWorld;

namespace Pitchvane.Tests.Voices;

/// <summary>Everybody speaks on his day, and only to those whom it concerns.</summary>
public sealed class ClubDayTests
{
    [Theory]
    [InlineData("2023-07-25", Director, ManagerRequestsBonus, true)]
    [InlineData("2023-07-26", Director, ManagerRequestsBonus, false)]
    [InlineData("2023-07-31", Coach, Hints, true)]
    [InlineData("2023-06-30", Manager, PlayersPreseason, true)]
    [InlineData("2023-06-29", Manager, CoachTrainingInfo, true)]
    public void Some_days_belong_to_somebody(string day, PVXUser.UserRole role, TickerTapeEntry.TickerTapePanelType matter, bool isSaid)
    {
        using var world = new VoiceWorld(role, DateTime.Parse(day));
        Ours.CheckDailyMessage();
        Assert.Equal(isSaid, Talks.Contains(matter));
    }

    [Theory]
    [InlineData(Director, 4, 10, BoardProgressPleasedDec)]
    [InlineData(Manager, 15, 10, BoardProgressConcernsDec)]
    [InlineData(Manager, 13, 10, null)] // neither far below nor where it was agreed
    [InlineData(Manager, 12, 10, BoardProgressSatisfiedDec)]
    [InlineData(Manager, 7, 10, BoardProgressSatisfiedDec)]
    [InlineData(Chairman, 4, 10, null)]
    public void The_board_judges_the_table_in_December(
        PVXUser.UserRole role, int rank, int expected, TickerTapeEntry.TickerTapePanelType? verdict)
    {
        using var world = new VoiceWorld(role, new DateTime(2023, 12, 2));
        (Ours._leagueRank, Ours._expectedRank) = ((sbyte)rank, (sbyte)expected);
        Ours.CheckDailyMessage();
        Assert.Equal(verdict is { } said ? [said] : [],
            Talks.Where(x => x is BoardProgressPleasedDec or BoardProgressConcernsDec or BoardProgressSatisfiedDec));
    }

    [Theory]
    [InlineData("11/20/2023", 15, null)]
    [InlineData("11/20/2023", 4, BoardProgressPleasedDec)]
    [InlineData("10/20/2023", 15, BoardProgressConcernsDec)]
    public void Whoever_has_only_just_come_hears_nothing_bad_of_the_table(
        string start, int rank, TickerTapeEntry.TickerTapePanelType? verdict)
    {
        using var world = new VoiceWorld(Manager, new DateTime(2023, 12, 2));
        DataManager.CurrentUser!._currentClubRecords!._startDate = start;
        (Ours._leagueRank, Ours._expectedRank) = ((sbyte)rank, 10);
        Ours.CheckDailyMessage();
        Assert.Equal(verdict is { } said ? [said] : [],
            Talks.Where(x => x is BoardProgressPleasedDec or BoardProgressConcernsDec or BoardProgressSatisfiedDec));
    }

    /// <summary>Breaks and nights out lift any squad.</summary>
    [Theory, InlineData(1, "LLW", true), InlineData(1, "LDL", false), InlineData(20, "WLL", false)]
    public void Nobody_sings_at_the_bottom_of_the_table(int place, string results, bool isTold)
    {
        using var world = new VoiceWorld(Manager, new DateTime(2023, 10, 20));
        SetResults(results);
        (Ours._leagueRank, Ours._leagueInfo.played) = ((sbyte)place, 8);
        Ours._squadController._allPlayers.ForEach(x => x._morale = 95);
        MoraleManager.CheckAverageSquadMorale(Ours);
        Assert.Equal(isTold, Talks.Contains(SquadMoraleHigh));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Nobody_fears_for_his_place_where_nobody_goes_down(bool isInDanger)
    {
        using var world = new VoiceWorld(Manager, new DateTime(2024, 1, 14));
        Ours._currentLeague = DataManager.Clubs.Select(x => x._currentLeague).First(x => x?.GetRelegationCount(true) > 0 == isInDanger);
        Ours._leagueRank = 20;
        Ours.CheckDailyMessage();
        Assert.Equal(isInDanger, Pages.Contains(Newspaper.NewsPaperHeadline.ManagerAdmitsWeInDogFight));
    }

    [Theory, InlineData("2024-04-12", true), InlineData("2024-05-25", false)]
    public void After_the_last_match_the_season_is_over(string day, bool isOn)
    {
        using var world = new VoiceWorld(Manager, DateTime.Parse(day));
        Assert.Equal(isOn, FixtureManager.AnyRemainingSeasonFixturesForClub(Ours._clubID));
        foreach (var fixture in FixtureManager.GetAllFixturesForClub(Ours._clubID)) fixture._played = true;
        Assert.False(FixtureManager.AnyRemainingSeasonFixturesForClub(Ours._clubID));
    }

    [Theory, InlineData("2023-10-04", true), InlineData("2024-05-25", false)]
    public void A_chairman_without_key_staff_is_reminded_until_the_manager_wants_to_go(string date, bool isSeasonOn)
    {
        using var world = new VoiceWorld(Chairman, DateTime.Parse(date));
        Ours._staffController._allStaff[(int)StaffType.HeadCoach] = null;
        List<(int, TickerTapeEntry.TickerTapePanelType)> said = [];
        for (var day = 1; day <= 56; day++)
        {
            Listen();
            Ours.CheckDailyMessage();
            said.AddRange(Talks.Where(x => x is KeyStaffInPlace or KeyStaffNotInPlacePlayer or ManagerQuitsNoStaff).Select(x => (day, x)));
        }
        // The players only miss a coach while there is a season to train for.
        (int, TickerTapeEntry.TickerTapePanelType)[] captain = isSeasonOn ? [(28, KeyStaffNotInPlacePlayer)] : [];
        Assert.Equal([(14, KeyStaffInPlace), .. captain, (42, KeyStaffInPlace), (56, ManagerQuitsNoStaff)], said);
    }

    [Theory]
    [InlineData(Manager, -25)]
    [InlineData(Coach, -10)]
    public void A_week_before_the_window_closes_the_board_loses_faith_in_whoever_overspends(PVXUser.UserRole role, int change)
    {
        using var world = new VoiceWorld(role, new DateTime(2023, 8, 24));
        (Story.DaysOverTransferBudget, Trust.boardConfidenceInYou) = (1, 70);
        Ours.CheckDailyMessage();
        Assert.Equal(70 + change, Trust.boardConfidenceInYou);
        Assert.Contains(OverBudgetAvailableFunds2, Talks);
    }

    /// <summary>In 75 weeks.</summary>
    [Theory, InlineData(0, 18), InlineData(1, 8), InlineData(2, 3)]
    public void The_harder_they_train_the_more_are_hurt(sbyte intensity, int injuries)
    {
        using var world = new VoiceWorld(Director, new DateTime(2023, 10, 19));
        DataManager.CurrentUser!.trainingIntensity = intensity;
        var hurt = 0;
        for (var week = 0; week < 75 * 60; week++)
        {
            Listen();
            Ours._squadController._allPlayers.ForEach(x => x._injuryIndex = -1);
            Ours.CheckDailyMessage();
            hurt += Ours._squadController.GetNumInjuredPlayers();
        }
        Assert.InRange(hurt / 60f, injuries - 2, injuries + 2);
    }

    [Fact]
    public void The_second_team_has_its_week()
    {
        using var world = new VoiceWorld(Director, new DateTime(2023, 10, 8));
        DataManager.CurrentUser!.U23OpponentClubID = TestWorld.Find("Vauxley")._clubID;
        Ours.CheckDailyMessage();
        Assert.Equal(-1, DataManager.CurrentUser.U23OpponentClubID);   // Sunday
    }
}
