namespace Pitchvane.Game;

/// <summary>Bought boosts, which fade week by week, and the bank's grip on a chairman's money.</summary>
public sealed partial class UserMessageData
{
    public const sbyte inAdministration = 3;

    public float GetClubRepBoostPoints() => 0.25f * WeeksLeft(clubRepBoostDaysRemaining);

    public float GetTicketSalesBoostMultiplier() => 1 + 0.01f * WeeksLeft(ticketDemandBoostDaysRemaining);

    public bool IsSpendingLocked() => DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman
        && (OverdraftWarningsTriggered > 1 || OverdraftDefaultStatus == inAdministration);

    private static int WeeksLeft(int days) => Math.Max(0, (days + 6) / 7);
}
