using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Buys somebody out of his contract with another club, at the price that it names.</summary>
public sealed class CompensationBid(Staff member, Club club)
{
    private const int mostLead = 10, mailDays = 7;
    private const float overspend = 0.05f, overspendInJune = 0.2f;

    public int Amount { get; } = GetPrice(member, club);

    /// <summary>His club would rather keep him, and asks more.</summary>
    public bool IsUnwelcome { get; } = member.GetCompensationValue(club, out _) != Staff.StaffCompensationResponse.AcceptOffer;

    /// <summary>He may think himself too good for the club, and the board the price too high.</summary>
    public void Submit()
    {
        TransferMarket.PlayerOrStaffOfferMade();
        var role = member.GetStaffRole(true);
        var isAccepted = false;
        if (IsBeneathHim(role)) Write(MailType.NewContractOfferRejected, Utils.GetAgentName(member, dodgyAgent: false));
        else if (IsBlocked(role)) Write(MailType.StaffTransferBlocked, MailManager.GetFromMyClubAddress());
        else
        {
            isAccepted = true;
            Write(MailType.StaffOfferAccepted, member._currentClub?._clubName ?? "", member._currentClub);
            Write(MailType.ContractOfferInterested, Utils.GetAgentName(member, dodgyAgent: false));
        }
        StaffTransferMarket.PlayerBidMade(member, Amount, isAccepted);
        PanelManager.ShowNotification(Texts.Get(MailManager.GetFromMyClubAddress()), Texts.Get("Offerreceived"), doWaitForDismiss: false);
    }

    /// <summary>A good club makes up for a caretaker, or for a user who is only learning to be its manager.</summary>
    private bool IsBeneathHim(StaffType role)
    {
        if (DataManager.CurrentUser?.HasPaidToApproachPlayerStaff(member._staffID) == true) return false;
        var manager = role == StaffType.Manager ? null : club.GetStaffMember(StaffType.Manager);
        return Math.Max(club.GetClubRating(), manager?.GetRating() ?? 0) + mostLead < member.GetRating();
    }

    /// <summary>For an empty post the budget may be stretched a little.</summary>
    private bool IsBlocked(StaffType role)
    {
        if (DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman) return false;
        var left = club._financeController.GetRemainingTransferBudget(excludeWitheld: true) - Amount;
        if (Staff.IsReal(club.GetStaffMember(role))) return left < 0;
        return left < -(DateManager.gameDate.Month == 6 ? overspendInJune : overspend) * club._financeController._transferBudget;
    }

    private void Write(MailType kind, Phrase sender, Club? from = null) =>
        MailManager.AddMail(kind, sender, mailDays, 0, Done, staff: member, club: from);

    private void Write(MailType kind, string sender, Club? from = null) => Write(kind, Phrase.Plain(sender), from);

    private static int GetPrice(Staff member, Club club)
    {
        member.GetCompensationValue(club, out var price);
        return price;
    }
}
