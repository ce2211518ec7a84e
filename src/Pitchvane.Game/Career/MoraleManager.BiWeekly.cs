namespace Pitchvane.Game;

/// <summary>Every fortnight of the season the state of the club leaves its mark on everybody.</summary>
public static partial class MoraleManager
{
    // The season proper, and the part of it in which a league table means something.
    private static readonly DayMonthType startAddingBiWeeklyMorale = new(1, 8), stopAddingBiWeeklyMorale = new(31, 5);
    private static readonly DayMonthType startAddingExpectationMorale = new(1, 10), stopAddingExpectationMorale = new(31, 5);

    public static void UpdateMoraleBiWeekly()
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user) return;
        if (!IsDateValidForBiWeeklyChecks(DateManager.gameDate, startAddingBiWeeklyMorale, stopAddingBiWeeklyMorale)) return;

        Staff? manager = MyManager, coach = club.GetStaffMember(StaffType.HeadCoach), assistant = club.GetAssistantManager();
        float rating = club.GetClubRating();
        float mood = InBoardroom && manager != null ? 5 * (manager.morale / 20 - 3) : 0;
        var managers = InBoardroom ? GetQuality(manager) : 0;
        float coaches = GetQuality(coach), assistants = GetQuality(assistant);

        float training = GetFacility(club, club._trainingLevel);
        var facilities = training + GetFacility(club, club._youthLevel) + GetFacility(club, club._facilitiesLevel);
        var finance = club._financeController;
        float health = finance.IsWeak ? -1 : 1;
        var expectation = !IsDateValidForBiWeeklyChecks(DateManager.gameDate, startAddingExpectationMorale, stopAddingExpectationMorale) ? 0
            : club._leagueRank > club._expectedRank ? -1 : 1;
        var (squadRank, strength, wageRank) = CompareWithLeague(club);
        var intensity = user.trainingIntensity switch { PVXUser.HardTraining => -0.5f, PVXUser.EasyTraining => 0.5f, _ => 0 };
        var users = (user.GetRating() + 10 - rating) / 30 + user._coins switch { > 1_000_000 => -10, > 400_000 => -2, _ => 0 };

        UpdateStaffMorale(manager, manager, coaches + assistants + Agree(manager, coach?._preferredPlaystyle, 0.5f)
            + Agree(manager, assistant?._preferredPlaystyle, 0.5f) + facilities + expectation + health + squadRank + strength + users);
        foreach (var member in club._staffController._allStaff)
            if (member != null && member != manager)
                UpdateStaffMorale(member, manager,
                    managers + mood + Agree(manager, member._preferredPlaystyle, 1) + facilities + expectation + health + users);
        var most = IsLosing(club) ? 0 : float.MaxValue;
        foreach (var player in club._squadController._allPlayers)
            UpdatePlayersMorale(player, manager, Math.Min(most,
                managers + mood + assistants + coaches + Agree(manager, player._preferredPlaystyle, 1)
                + Agree(coach, player._preferredPlaystyle, 0.5f) + Agree(assistant, player._preferredPlaystyle, 0.5f)
                + (player.IsInjured() ? -2 : 0) + training + intensity + strength + users));

        var money = (6 - finance._financialHealth) * 0.25f - 0.75f;
        UpdateFansConfidenceInYou(facilities + squadRank + money + users);
        UpdateFansConfidenceInManager(expectation + squadRank + Agree(manager, club._playingStyle, 1) + managers);
        UpdateBoardConfidenceInManager(expectation + wageRank + managers);
        UpdateBoardConfidenceInFinances(money + (finance.GetProjectedSurplusDeficit() >= 1 ? 1 : -1));
        var staff = (club._staffController.GetWeightedStaffRating() - rating) * 0.2f;
        var toUser = managers + facilities + expectation + staff + squadRank + wageRank
            + (finance.GetFinancialConfidence() - 75) / 100f + users;
        UpdateBoardConfidenceInYou(InBoardroom ? toUser : toUser * 0.8f);
        PostMoraleUpdateChecks();

        float GetQuality(Staff? member) => member == null ? 0 : (member.GetRating() - rating) * 0.5f;
    }

    /// <summary>For spans that begin late in a year and end early in the next; one without a day or month never ends.</summary>
    public static bool IsDateValidForBiWeeklyChecks(DateTime checkDate, DayMonthType start, DayMonthType stop)
    {
        if (start.day == 0 || start.month == 0 || stop.day == 0 || stop.month == 0) return true;
        var day = (checkDate.Month, checkDate.Day);
        return day.CompareTo((stop.month, stop.day)) <= 0 || day.CompareTo((start.month, start.day)) >= 0;
    }

    private static float Agree(Staff? with, int? playStyle, float strength) => with == null || playStyle == null ? 0
        : with._preferredPlaystyle == playStyle ? strength : -strength;

    private static int GetFacility(Club club, int level) => level < club.GetStadiumTier() && level < Club.GetMaxFacilityTier() ? -1 : 1;

    /// <summary>How squad and wages stand among the rivals', against the place that the board expects.</summary>
    private static (float SquadRank, float Strength, float WageRank) CompareWithLeague(Club club)
    {
        if (club._currentLeague is not { _teams: { Count: > 0 } table }) return (0, 0, 0);
        var rating = club.GetClubRating();
        var better = table.OrderByDescending(x => x.GetClubRating()).ToList().IndexOf(club);
        var squadRank = better < 0 ? 0 : better < club._expectedRank ? 0.25f : -0.25f;
        var strength = DateManager.gameDate.Month is > 6 or <= 2
            ? Math.Clamp((rating - (float)table.Average(x => x.GetClubRating())) / 10, -0.4f, 0.4f)
            : 0;
        var richer = table.OrderByDescending(x => x._financeController._wageBudget).ToList().IndexOf(club) + 1;
        return (squadRank, strength, (richer - club._expectedRank) / 20f);
    }
}
