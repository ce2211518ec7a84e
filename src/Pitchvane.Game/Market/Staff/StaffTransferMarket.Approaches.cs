using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>How the user's approaches stand: first the club's price, then the man's wage.</summary>
public static partial class StaffTransferMarket
{
    private const int DaysToAnswer = 3;

    public static void PlayerBidMade(Staff staff, int fee, bool accepted)
    {
        var bid = GetOrAddBid(staff);
        bid.state = accepted ? StaffTransferState.feeAccepted : StaffTransferState.none;
        if (accepted) StaffCompensationAgreed?.Invoke();
        bid.timeStamp = DateManager.gameDate;
        bid.fee = fee;
        bid.numBids++;
        bid.role = StaffType.Max;
    }

    public static void PlayerWagesProposed(Staff staff, bool rejectedOutright, StaffType forRole)
    {
        var bid = GetOrAddBid(staff);
        if (bid.state == StaffTransferState.feeAccepted)
        {
            bid.state = StaffTransferState.wagesProposed;
        }
        else if (bid.state == StaffTransferState.none)
        {
            bid.timeStamp = DateManager.gameDate;
            bid.fee = 0;
            bid.numBids++;
            bid.role = forRole;
            if (!rejectedOutright) bid.state = StaffTransferState.wagesProposed;
        }
    }

    public static void PlayerWagesRejected(Staff staff)
    {
        if (IsPlayerBidOpen(staff, out var state) && state == StaffTransferState.wagesProposed)
            openPlayerBids[staff._staffID].state =
                staff._currentClub == null ? StaffTransferState.none : StaffTransferState.feeAccepted;
    }

    /// <summary>Nobody answers an offer that the user was still talking about when he left the game: he can make it again.</summary>
    public static void EndBrokenTalks()
    {
        foreach (var staffID in openPlayerBids.Keys)
            if (ActiveOffers.GetValueOrDefault(staffID)?.offers.Exists(x => x._club == MyClub) != true
                && DataManager.GetStaff(staffID) is { } staff) PlayerWagesRejected(staff);
    }

    public static int GetNumPlayerBids(Staff staff) => openPlayerBids.GetValueOrDefault(staff._staffID)?.numBids ?? 0;

    public static bool HasHadBidAccepted(Staff staff) => IsPlayerBidOpen(staff, out _);

    public static int GetLastPlayerBidAmount(Staff? staff) =>
        staff == null ? 0 : openPlayerBids.GetValueOrDefault(staff._staffID)?.fee ?? 0;

    public static bool IsPlayerBidOpen(Staff staff, out StaffTransferState bidState)
    {
        bidState = openPlayerBids.GetValueOrDefault(staff._staffID)?.state ?? StaffTransferState.none;
        return bidState != StaffTransferState.none;
    }

    public static void ClearPlayerBid(Staff staff)
    {
        // Who still holds the record sees that it is over.
        if (openPlayerBids.Remove(staff._staffID, out var bid)) bid.state = StaffTransferState.none;
        MailManager.ClearMailForStaff(MailType.ContractOfferInterested, staff);
    }

    /// <summary>Drops approaches that have gone stale, and tells the user of those who joined somebody else.</summary>
    public static void UpdatePlayerBids()
    {
        if (openPlayerBids.Count == 0) return;
        var today = DateManager.gameDate;
        foreach (var (staffID, bid) in openPlayerBids.ToArray())
        {
            if (bid.state == StaffTransferState.none || (today - bid.timeStamp).Days <= DaysToAnswer
                || DataManager.GetStaff(staffID) is not { } staff || HasOfferBeenMadeForStaffMember(staff))
                continue;
            if (staff._currentClub == null)
            {
                if (IsStillNeeded(staff, bid.role)) continue;
            }
            else if (staff._currentClub != MyClub)
            {
                AgentWrites(MailType.StaffTransferFailed, staff, 14, Done);
            }
            ClearPlayerBid(staff);
        }
    }

    /// <summary>Whether the user's club has a post left for a free agent.</summary>
    private static bool IsStillNeeded(Staff staff, StaffType role)
    {
        if (MyClub is not { } club) return false;
        var slots = club._staffController.GetAllStaff();
        if (role != StaffType.Max) return !Staff.IsReal(slots[(int)role]);
        return staff.GetPotentialRolesForStaff()?.Any(x => !Staff.IsReal(slots[(int)x])) ?? false;
    }

    private static StaffBidDetails GetOrAddBid(Staff staff)
    {
        if (openPlayerBids.TryGetValue(staff._staffID, out var bid)) return bid;
        return openPlayerBids[staff._staffID] = new StaffBidDetails();
    }
}
