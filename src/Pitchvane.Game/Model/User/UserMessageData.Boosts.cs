namespace Pitchvane.Game;

/// <summary>Bought boosts, which fade week by week, and the bank's grip on a chairman's money.</summary>
public sealed partial class UserMessageData
{
    public const sbyte inAdministration = 3;

    public float GetClubRepBoostPoints() => 0.25f * WeeksLeft(clubRepBoostDaysRemaining);

    public float GetTicketSalesBoostMultiplier() => 1 + 0.01f * WeeksLeft(ticketDemandBoostDaysRemaining);

    public bool IsSpendingLocked() => DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman
        && (OverdraftWarningsTriggered > 1 || OverdraftDefaultStatus == inAdministration);

    /// <summary>Directors and chairmen decide about transfers; a manager must have his board's trust, a coach his director's.</summary>
    public bool WillClubLetPlayerManagerHandleTransaction()
    {
        if (DataManager.CurrentUser is not { } user) return false;
        if (user.userRole <= PVXUser.UserRole.Chairman) return true;
        if (GameController.Instance?._myClub is not { } club) return false;
        var (style, factor) = user.userRole == PVXUser.UserRole.Manager ? (club._boardStyle, 1.25f) : (user.sportingDirectorStyle, 1);
        return factor * user.userMoraleData.boardConfidenceInYou >= style * 6 + 15;
    }

    private static int WeeksLeft(int days) => Math.Max(0, (days + 6) / 7);
}
