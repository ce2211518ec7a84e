namespace Pitchvane.Game;

/// <summary>Bought boosts, which fade week by week, and the bank's grip on a chairman's money.</summary>
public sealed partial class UserMessageData
{
    public const sbyte inAdministration = 3;

    private const int clubRepBoostDays = 56, ticketDemandBoostDays = 70;

    /// <summary>How deep the bank lets a club go for a player, in thresholds.</summary>
    private const float bankFloor = -2.5f;

    /// <summary>The bank has taken over, and sells what it can.</summary>
    public bool InAdministration => OverdraftDefaultStatus == inAdministration;

    /// <summary>The bank remembers an administration until the second season after it.</summary>
    public bool HasDefaulted => OverdraftDefaultStatus > 0;

    public void OnPurchaseClubRepBoost() => clubRepBoostDaysRemaining = clubRepBoostDays;

    public void OnPurchaseTicketSalesBoost() => ticketDemandBoostDaysRemaining = ticketDemandBoostDays;

    public float GetClubRepBoostPoints() => 0.25f * WeeksLeft(clubRepBoostDaysRemaining);

    public float GetTicketSalesBoostMultiplier() => 1 + 0.01f * WeeksLeft(ticketDemandBoostDaysRemaining);

    public bool IsSpendingLocked() => DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman
        && (OverdraftWarningsTriggered > 1 || InAdministration);

    public static bool WillBankSanctionSpendingOnPlayers(int amount) =>
        GetChairmansMoney() is not var (left, threshold) || left - amount >= bankFloor * threshold;

    public static bool WillBankSanctionSpendingOnFacilities(int amount) =>
        amount == 0 || GetChairmansMoney() is not var (left, _) || left >= amount;

    public bool HasPlayerHadPsychologyBoostsThisSeason(int playerID) => PlayerPsychologyBoostsThisSeason.Contains(playerID);

    /// <summary>Directors and chairmen decide about transfers; a manager must have his board's trust, a coach his director's.</summary>
    public bool WillClubLetPlayerManagerHandleTransaction()
    {
        if (DataManager.CurrentUser is not { } user) return false;
        if (user.InBoardroom) return true;
        if (MyClub is not { } club) return false;
        var (style, factor) = user.userRole == PVXUser.UserRole.Manager ? (club._boardStyle, 1.25f) : (user.sportingDirectorStyle, 1);
        return factor * user.userMoraleData.boardConfidenceInYou >= style * 6 + 15;
    }

    /// <summary>What the chairman's club can still spend; nothing when the bank has no say.</summary>
    private static (long Left, int Threshold)? GetChairmansMoney() =>
        MyClub is { } club && DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman }
            ? (new Purse(club)[Pocket.Fees], club._financeController.GetThreshold())
            : null;

    private static int WeeksLeft(int days) => Math.Max(0, (days + 6) / 7);
}
