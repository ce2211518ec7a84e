using static Pitchvane.Game.FinanceController;

namespace Pitchvane.Game;

/// <summary>Contracts, fines, camps, money and trophies.</summary>
public static partial class MoraleManager
{
    private const float contractMoraleChange = 30;

    public static void UpdateConfidenceImmediatlyAfterPromotion()
    {
        UpdateBoardConfidenceInManager(50);
        UpdateFansConfidenceInManager(50);
        UpdateBoardConfidenceInYou(InBoardroom ? 25 : 50);
        UpdateFansConfidenceInYou(InBoardroom ? 25 : 50);
    }

    public static void UpdateConfidenceImmediatlyAfterWinningCompetition()
    {
        UpdateBoardConfidenceInManager(20);
        UpdateFansConfidenceInManager(20);
        UpdateBoardConfidenceInYou(20);
        UpdateFansConfidenceInYou(20);
    }

    public static void UpdateStaffMoraleAfterRefusedTransferOrContract(Staff? staff) =>
        UpdateStaffMorale(staff, GetManagerOf(staff), -contractMoraleChange);

    public static void UpdateStaffMoraleAfterGettingNewContract(Staff? staff)
    {
        UpdateStaffMorale(staff, GetManagerOf(staff), contractMoraleChange);
        if (staff?.GetStaffRole(true) != StaffType.Manager) return;
        UpdateFansConfidenceInManager(15);
        UpdateBoardConfidenceInManager(15);
    }

    public static void UpdateStaffMoraleAfterTrainingComplete(Staff? staff)
    {
        if (staff?.GetStaffRole(true) == StaffType.Manager) UpdateBoardConfidenceInManager(10);
    }

    public static void UpdatePlayerMoraleAfterRefusedTransferOrContract(Player? player) =>
        AdjustPlayersMorale(player, -contractMoraleChange);

    public static void UpdatePlayerMoraleAfterGettingNewContract(Player? player) => AdjustPlayersMorale(player, contractMoraleChange);

    public static void AdjustMoraleAfterForcingPlayStyle(Staff? staff) =>
        UpdateStaffMorale(staff, GetManagerOf(staff), -0.25f * (staff?.morale ?? 0));

    public static void AdjustMoraleAfterForcingTactics(Staff? staff) =>
        UpdateStaffMorale(staff, GetManagerOf(staff), -0.1f * (staff?.morale ?? 0));

    /// <summary>In points, whatever the name says; so for players.</summary>
    public static void AdjustStaffMoraleByPercentage(Club? club, StaffType staffType, float percentage) =>
        UpdateStaffMorale(club?.GetStaffMember(staffType), club?.GetStaffMember(StaffType.Manager), percentage);

    /// <summary>The manager moves by points, the others by a part of their morale.</summary>
    public static void AdjustAllStaffMoraleByPercentage(Club? club, float percentage)
    {
        if (club?.GetStaffMember(StaffType.Manager) is not { } manager) return;
        UpdateStaffMorale(manager, manager, percentage);
        foreach (var member in club._staffController._allStaff)
            if (member != null && member != manager) UpdateStaffMorale(member, manager, percentage / 100 * member.morale);
    }

    public static void AdjustAllPlayersMoraleByPrecentage(Club? club, float percentage)
    {
        if (club != null) MovePlayers(club, percentage);
    }

    public static void AdjustPlayersMorale(Player? player, float amount) =>
        UpdatePlayersMorale(player, player?._currentClub?.GetStaffMember(StaffType.Manager), amount);

    public static void UpdateMoraleAfterBonusRequest(float moraleAdjustment)
    {
        if (MyClub is not { } club || MyManager is not { } manager) return;
        UpdateStaffMorale(manager, manager, manager.morale * moraleAdjustment);
        foreach (var member in club._staffController._allStaff)
            if (member != null && member != manager) UpdateStaffMorale(member, manager, member.morale * moraleAdjustment);
        foreach (var player in club._squadController._allPlayers) UpdatePlayersMorale(player, manager, player._morale * moraleAdjustment);
    }

    public static void IncreaseMoraleAfterInvestment(InvestmentType type)
    {
        var change = type switch { InvestmentType.Billionaire => 30, InvestmentType.MultiMillionaire => 0, _ => 20 };
        if (change == 0) return;
        UpdateBoardConfidenceInYou(change);
        UpdateFansConfidenceInYou(change);
    }

    public static void OnAcceptPlayerFine(Player player, int defaultMoraleLoss) => SettleQuarrel(player, 5, 2, defaultMoraleLoss, 0.15f);

    public static void OnRejectPlayerFine(Player player, int defaultMoraleLoss) =>
        SettleQuarrel(player, -10, -5, defaultMoraleLoss * 0.25f, 0.3f);

    public static void OnPlayerManagerBustUp(Player player, int defaultMoraleLoss) =>
        SettleQuarrel(player, -15, 0, defaultMoraleLoss, 0.1f);

    public static void AdvanceDay()
    {
        if (DataManager.UserMoraleData() is not { } trust) return;
        trust.playersLostToday = 0;
        if (MyClub is { } club) trust.FormOpinions(club);
    }

    /// <summary>A day off for the manager.</summary>
    public static void SendManagerAway() => UpdateStaffMorale(MyManager, MyManager, 30);

    /// <summary>The mood to be expected after a day off.</summary>
    public static string GetManagerMoraleStringAfterSendManagerAway() => MyManager is { } manager
        ? Utils.GetMoraleString(GetNewMoraleAfterMoraleChange(manager, manager.morale * 0.5f))
        : "";

    private static Staff? GetManagerOf(Staff? staff) => staff?._currentClub?.GetStaffMember(StaffType.Manager);

    /// <summary>His team-mates feel a part of it.</summary>
    private static void SettleQuarrel(Player player, float toManager, float toBoard, float toPlayer, float othersShare)
    {
        if (MyClub is not { } club) return;
        AdjustStaffMoraleByPercentage(club, StaffType.Manager, toManager);
        if (toBoard != 0) UpdateBoardConfidenceInYou(toBoard);
        foreach (var member in club._squadController._allPlayers)
            AdjustPlayersMorale(member, member == player ? toPlayer : toPlayer * othersShare);
    }
}
