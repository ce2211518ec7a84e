using static Pitchvane.Game.Mail;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>The user sells his players, or doesn't.</summary>
internal static class SaleRules
{
    private const float AgentsShare = 0.2f;

    private static Phrase Board => MailManager.GetFromMyClubAddress();

    private static bool IsInBoardroom => DataManager.CurrentUser is { InBoardroom: true };

    /// <summary>What a letter bids for one of the user's players, at first less than the bidder would pay; 0 for all others.</summary>
    public static int GetOffer(Mail mail) => mail._mailType switch
    {
        MailType.TransferOfferReceived1 when mail.GetPlayer() is { } player && mail.GetClub() is { } bidder =>
            TransferTalks.GetOpening(player, bidder, Bid.Of(mail)),
        MailType.TransferOfferReceived2 or MailType.TransferOfferReceived3 or MailType.OfferWithNoFee => GetPrice(mail),
        MailType.TransferAgreePayement => Bid.Of(mail).Price,
        MailType.TransferCompletedAdvisor => Bid.Of(mail).Fee,
        _ => 0,
    };

    /// <summary>What a sale leaves in the purse; null for letters about anything else.</summary>
    public static PurseChange? GetChange(Mail mail) => GetOffer(mail) is > 0 and var fee && mail.GetPlayer() is { } player
        ? new Purse(MyClub!).IfSold(player, fee, mail._mailType == MailType.TransferAgreePayement ? GetAgentsShare(mail) : 0)
        : null;

    /// <summary>What a bidder pays when the user simply says yes.</summary>
    public static int GetPrice(Mail mail)
    {
        var (fee, _, offerType, _, _) = Bid.Of(mail);
        var price = TransferMarket.GetTransferNegotiationPayement(mail._mailType, fee, offerType);
        return price > 0 && mail.GetClub() is { } bidder && TransferTalks.CanPay(bidder, price)
            ? price
            : TransferTalks.RoundTransferFee(fee);
    }

    /// <summary>What the player's agent wants for a wage that is too low.</summary>
    public static int GetAgentsShare(Mail mail) => (int)(Bid.Of(mail).Price * AgentsShare);

    /// <summary>He goes, unless he is needed or wants more than he is offered.</summary>
    public static void Accept(Mail mail) => Accept(mail, GetPrice(mail), Bid.Of(mail).Fee);

    /// <param name="named">What the bidder has said that he would pay.</param>
    public static void Accept(Mail mail, int price, int named, int term = -1)
    {
        if (MyClub is not { } club || mail.GetPlayer() is not { } player || mail.GetClub() is not { } bidder) return;
        if (!CanSpare(player))
        {
            var kind = DataManager.CurrentUser?.userRole == PVXUser.UserRole.Director
                ? MailType.TransferBlocked
                : MailType.TransferBlockedChairman;
            MailManager.AddMail(kind, Board, 14, 0, WantsAttention, player, club: club);
            return;
        }
        var bid = Bid.Of(mail);
        if (TransferTalks.GetPlayerAcceptedWage(player) > bid.Wage)
        {
            MailManager.AddMail(MailType.TransferAgreePayement, Utils.GetAgentName(player, false), 7, 0, DecideNow, player, club: bidder,
                carries: bid with { Fee = named, Price = price });
            return;
        }
        if (IsInBoardroom) LetManagerObject(club, player, bidder, price);
        Sell(mail, TransferTalks.RoundTransferFee(price), term: term);
    }

    /// <summary>Enough others are left, and he is not somebody else's for the time being.</summary>
    public static bool CanSpare(Player player) => MyClub is { _squadController.CanSpareSomebody: true } && !player.IsOnLoan();

    /// <summary>A board in money trouble may sell him all the same.</summary>
    public static void Refuse(Mail mail) => Refuse(mail, Bid.Of(mail).Fee);

    public static void Refuse(Mail mail, int offer)
    {
        if (TransferMarket.IsOpen() && mail.GetPlayer() is { } player && mail.GetClub() is { } bidder)
            TransferMarket.AreBoardSellingPlayer(bidder, player, offer, Bid.Of(mail).Wage);
    }

    public static void PayAgent(Mail mail)
    {
        if (MyClub is not { } club || mail.GetPlayer() is not { } player) return;
        var agent = Utils.GetAgent(player);
        if (Sell(mail, Bid.Of(mail).Price)) club._financeController.PayTransferFee(null, GetAgentsShare(mail), agent, false);
    }

    public static void CallOff(Mail mail) =>
        MailManager.AddMail(MailType.TransferCancelled, Board, 4, 0, Done, mail.GetPlayer(), club: mail.GetClub());

    /// <summary>The bidder signs him for the wage that the mail names, unless it has spent the money elsewhere.</summary>
    public static bool Sell(Mail mail, int fee, int mailDelay = 0, int term = -1)
    {
        if (mail.GetPlayer() is not { } player || mail.GetClub() is not { } buyer
            || MyClub?._financeController is not { } money) return false;
        if (!TransferTalks.CanPay(buyer, fee))
        {
            TransferMarket.TellOfWithdrawal(player, buyer);
            return false;
        }
        var costs = money._twOperatingCosts;
        buyer._squadController.Hire(player, Bid.Of(mail).Wage, fee, term, -1);
        MailManager.AddMail(MailType.TransferCompleted, Board, 7, mailDelay, Done, player, club: buyer,
            carries: new Sale(fee, money._twOperatingCosts - costs));
        return true;
    }

    /// <summary>The bank's arithmetic has convinced the chairman.</summary>
    public static void SellForTheAccount(Mail mail)
    {
        if (mail.GetPlayer() is not { } player || mail.GetClub() is not { } buyer) return;
        var bid = Bid.Of(mail);
        if (!TransferTalks.CanPay(buyer, bid.Fee))
        {
            TransferMarket.TellOfWithdrawal(player, buyer);
            return;
        }
        buyer._squadController.Hire(player, bid.Wage, bid.Fee, -1, -1);
        MailManager.AddMail(MailType.TransferCompletedBoard, Board, 14, 0, WantsAttention, player, club: buyer, carries: bid);
    }

    private static void LetManagerObject(Club club, Player player, Club bidder, int price)
    {
        if (club.GetStaffMember(StaffType.Manager) is not { } manager) return;
        var value = player.GetGenericPlayerValuation();
        if (player._squadStatus == SquadStatus.FirstString && value * 3.5f >= price) Object(TickerTapePanelType.ManagerUnhappyWithSale);
        else if (player._squadStatus is SquadStatus.SecondString or SquadStatus.Reserves && value * 2.5f >= price
            && player.GetRoundedOverallRating() > club.GetClubRating() - 4)
            Object(TickerTapePanelType.ManagerUnhappyWithSaleRes);

        void Object(TickerTapePanelType complaint) =>
            PanelManager.ShowTickerTapeMessage(manager, complaint, null, "ButtonOkay", 1, new PlayerMove(player, bidder));
    }
}
