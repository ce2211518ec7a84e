using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Clubs want the user's players.</summary>
internal static class TransferDrafts
{
    public static readonly Draft[] Rows =
    [
        new(TransferOfferReceived1)
        {
            Header = "EH_Bid",
            About = m => [m.PlayerName, Money(SaleRules.GetOffer(m))],
            Says = m => [m.ClubName, Money(SaleRules.GetOffer(m))],
            OtherWords = 5,
            ShowsPerson = true,
        },
        new(TransferOfferReceived2)
        {
            Header = "EH_BidRaised",
            About = m => [m.PlayerName, Money(SaleRules.GetPrice(m))],
            Says = m => [Money(SaleRules.GetPrice(m)), m.PlayerName],
            ShowsPerson = true,
        },
        new(TransferOfferReceived3)
        {
            Header = "EH_BidLast",
            About = m => [m.PlayerName, Money(SaleRules.GetPrice(m))],
            Says = m => [Money(SaleRules.GetPrice(m))],
            ShowsPerson = true,
        },
        new(OfferWithNoFee)
        {
            Header = "EH_Bid",
            About = m => [m.PlayerName, Money(SaleRules.GetPrice(m))],
            Says = m => [m.PlayerName, Money(SaleRules.GetPrice(m))],
            ShowsPerson = true,
        },
        new(TransferAgreePayement)
        {
            Header = "EH_Re-{0}",
            Says = m => [m.ClubName, Money(SaleRules.GetAgentsShare(m))],
            ShowsPerson = true,
        },
        new(TransferOfferWithdrawn) { Header = "EH_BidGone", ShowsPerson = true },
        new(TransferCancelled) { Header = "EH_TransferOff-{0}", ShowsPerson = true },
        new(TransferOfferAccepted) { Header = "EH_TransferOffer-{0}", Says = m => [m.ClubName, m.PlayerName], ShowsPerson = true },
        new(TransferCompleted)
        {
            Header = "EH_Sold",
            About = m => [m.PlayerName, Money(Sale.Of(m).Fee)],
            Says = m => [m.ClubName, Money(Sale.Of(m).Fee), Upkeep(Sale.Of(m))],
            Beside = Letter.Enclosure.SoldPlayer,
        },

        new(TransferCompletedAdvisor)
        {
            Header = "EH_BidLast",
            About = m => [m.PlayerName, Fee(m)],
            Says = m => [Fee(m)],
            ShowsPerson = true,
        },
        new(TransferCompletedBoard) { Header = "EH_Sold", About = m => [m.PlayerName, Fee(m)], Says = m => [Fee(m)] },
        new(PlayerSoldByBoard)
        {
            Header = "EH_Sold",
            About = m => [m.PlayerName, Money(TransferTalks.RoundTransferFee(Bid.Of(m).Fee))],
            Says = m => [m.ClubName, m.PlayerName, Money(TransferTalks.RoundTransferFee(Bid.Of(m).Fee))],
            Beside = Letter.Enclosure.SoldPlayer,
        },

        new(TransferOfferDirectorAsk)
        {
            Header = "EH_Bid",
            About = m => [m.PlayerName, Money(Bid.Of(m).Opening)],
            Says = m => [m.ClubName, Money(Bid.Of(m).Opening)],
            OtherWords = 5,
            ShowsPerson = true,
        },
        new(TransferOfferDirectorSold)
        {
            Header = "EH_Sold",
            About = m => [m.PlayerName, Fee(m)],
            Says = m => [m.ClubName, Fee(m)],
            Beside = Letter.Enclosure.SoldPlayer,
        },
        new(TransferOfferDirectorNotSold, TransferOfferDirectorNegSold, TransferOfferDirectorNegAsk)
            { Header = "EH_TransferOffer-{0}", Says = m => [m.ClubName, Fee(m)], ShowsPerson = true },
        new(TransferOfferDirectorNegNotagreed) { Header = "EH_TransferOffer-{0}", Says = m => [m.ClubName], ShowsPerson = true },

        new(TransferListRemoval, TransferListAccepted) { Header = "EH_TransferStatus-{0}", Says = m => [m.PlayerName] },
        new(TransferListBlocked) { Header = "EH_TransferStatus-{0}" },
        new(TransferBlocked, TransferBlockedChairman) { Header = "EH_TransferBlocked-{0}", ShowsPerson = true },
        new(PlayerTransferRequest) { Header = "EH_TransferRequest-{0}" },
        new(PlayerUnhappyListed) { Header = "EH_NotHappy" },
        new(ManagerEnquiryPlayer) { Header = "EH_{0}-Availability", Says = m => [m.ClubName, m.PlayerName], ShowsPerson = true },
    ];

    private static string Upkeep(Sale sale) => sale.Upkeep > 0 ? Texts.Get("SaleUpkeep", Money(sale.Upkeep)) : "";

    private static string Fee(Mail mail) => Money(Bid.Of(mail).Fee);
}
