using static Pitchvane.Game.Mail;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>The user sells his players, or doesn't.</summary>
internal static class SaleRules
{
    private const int SmallestSquad = 18;
    private const float AgentsShare = 0.2f;

    private static Phrase Board => MailManager.GetFromMyClubAddress();

    private static bool IsInBoardroom => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Director or PVXUser.UserRole.Chairman };

    /// <summary>What a bidder pays when the user simply says yes.</summary>
    public static int GetPrice(Mail bid)
    {
        var price = TransferMarket.GetTransferNegotiationPayement(bid._mailType, bid._value1, bid._value3);
        return price > 0 ? price : TransferTalks.RoundTransferFee(bid._value1);
    }

    /// <summary>What the player's agent wants for a wage that is too low.</summary>
    public static int GetAgentsShare(Mail mail) => (int)(mail._value5 * AgentsShare);

    /// <summary>He goes, unless he is needed or wants more than he is offered.</summary>
    public static void Accept(Mail bid) => Accept(bid, GetPrice(bid), bid._value1);

    /// <param name="named">What the bidder has said that he would pay.</param>
    public static void Accept(Mail bid, int price, int named, int term = -1)
    {
        if (MyClub is not { } club || bid.GetPlayer() is not { } player || bid.GetClub() is not { } bidder) return;
        if (!CanSpare(player))
        {
            var kind = DataManager.CurrentUser?.userRole == PVXUser.UserRole.Director ? MailType.TransferBlocked : MailType.TransferBlockedChairman;
            MailManager.AddMail(kind, Board, 14, 0, WantsAttention, player, club: club);
            return;
        }
        if (TransferTalks.GetPlayerAcceptedWage(player) > bid._value2)
        {
            MailManager.AddMail(MailType.TransferAgreePayement, Utils.GetAgentName(player, false), 7, 0, DecideNow, player, club: bidder,
                value1: named, value2: bid._value2, value3: bid._value3, value4: bid._value4, value5: price);
            return;
        }
        if (IsInBoardroom) LetManagerObject(club, player, bidder, price);
        Sell(bid, TransferTalks.RoundTransferFee(price), term: term);
    }

    /// <summary>Enough others are left, and he is not somebody else's for the time being.</summary>
    public static bool CanSpare(Player player) => MyClub?._squadController.GetPlayerCount() > SmallestSquad && !player.IsOnLoan();

    /// <summary>A board in money trouble may sell him all the same.</summary>
    public static void Refuse(Mail bid) => Refuse(bid, bid._value1);

    public static void Refuse(Mail bid, int offer)
    {
        if (TransferMarket.IsOpen() && bid.GetPlayer() is { } player && bid.GetClub() is { } bidder)
            TransferMarket.AreBoardSellingPlayer(bidder, player, offer, bid._value2);
    }

    public static void PayAgent(Mail mail)
    {
        if (MyClub is not { } club || mail.GetPlayer() is not { } player) return;
        var agent = Utils.GetAgent(player);
        Sell(mail, mail._value5);
        club._financeController.PayTransferFee(null, GetAgentsShare(mail), agent, false);
    }

    public static void CallOff(Mail mail) =>
        MailManager.AddMail(MailType.TransferCancelled, Board, 4, 0, Done, mail.GetPlayer(), club: mail.GetClub());

    /// <summary>The bidder signs him for the wage that the mail names.</summary>
    public static void Sell(Mail mail, int fee, int mailDelay = 0, int term = -1)
    {
        if (mail.GetPlayer() is not { } player || mail.GetClub() is not { } buyer) return;
        buyer._squadController.Hire(player, mail._value2, fee, term, -1);
        MailManager.AddMail(MailType.TransferCompleted, Board, 7, mailDelay, Done, player, club: buyer, value1: fee);
    }

    /// <summary>The bank's arithmetic has convinced the chairman.</summary>
    public static void SellForTheAccount(Mail mail)
    {
        if (mail.GetPlayer() is not { } player || mail.GetClub() is not { } buyer) return;
        buyer._squadController.Hire(player, mail._value2, mail._value1, -1, -1);
        MailManager.AddMail(MailType.TransferCompletedBoard, Board, 14, 0, WantsAttention, player, club: buyer, value1: mail._value1,
            value2: mail._value2);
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
            PanelManager.ShowTickerTapeMessage(manager, complaint, null, "ButtonOkay", 1, player._pID, bidder._clubID);
    }
}
