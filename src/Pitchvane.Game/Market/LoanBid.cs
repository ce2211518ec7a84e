using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Game;

/// <summary>Clubs that would borrow one of the user's players, and what he says to them.</summary>
public sealed record LoanBid(LoanOffer Offer, Player Player, Club Borrower)
{
    /// <summary>He would start there.</summary>
    public bool IsKeyPlayer => Player.GetRoundedOverallRating() >= Borrower.GetClubRating();

    /// <summary>What is paid for the loan itself, above the whole of his wage.</summary>
    public int Fee => Math.Max(Offer.baseWage - Player._wage, 0);

    public int Months => (Offer.expiryMonth - DateManager.gameDate.Month + 12) % 12;

    /// <summary>Whoever has left in the meantime cannot be lent any more.</summary>
    public static List<LoanBid> All
    {
        get
        {
            List<LoanBid> bids = [];
            foreach (var offer in DataManager.CurrentUser?.loanOffers ?? [])
            {
                if (!offer.IsOpen || DataManager.GetPlayer(offer.playerID) is not { } player
                    || DataManager.GetClub(offer.clubID) is not { } borrower) continue;
                if (player._currentClub is null || player._currentClub != MyClub || player.IsOnLoan()) continue;
                if (offer.baseWage == 0)
                    offer.baseWage = AgentTerms.Rounded(
                        PhoneCallPopUp.GetLoanFeeBaseOffer(player, borrower, out offer.increments, out offer.maxOffer));
                bids.Add(new(offer, player, borrower));
            }
            return bids;
        }
    }

    public void Accept()
    {
        if (!All.Contains(this)) return;
        PanelManager.ShowLoanedOutMessage(Player, Borrower);
        Borrower._squadController.Loan(Player, Offer.baseWage, canRecall: true, optionToBuy: false, Offer.expiryMonth);
    }

    /// <summary>Their manager rings, and the offer is what is said on the phone from now on.</summary>
    public void Negotiate()
    {
        Reject();
        PhoneCallPopUp.StartPhoneCall(this);
    }

    public void Reject() => DataManager.CurrentUser?.RemoveLoanOffer(Player, Borrower);
}
