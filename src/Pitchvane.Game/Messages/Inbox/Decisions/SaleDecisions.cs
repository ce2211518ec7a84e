using static Pitchvane.Game.Decisions;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Clubs want the user's players.</summary>
internal static class SaleDecisions
{
    public static readonly Decision[] Rows =
    [
        new(TransferOfferReceived1)
        {
            Left = Ends("NotForSale", SaleRules.Refuse),
            Right = Leads("Negotiate", Destination.BidTalks),
            IsAboutOurs = true,
        },
        new(TransferOfferReceived2, TransferOfferReceived3)
            { Left = Ends("Reject", SaleRules.Refuse), Right = Ends("Accept", SaleRules.Accept), IsAboutOurs = true },
        new(OfferWithNoFee) { Left = Ends("Reject", LastMonthsRules.Refuse), Right = Ends("Accept", SaleRules.Accept), IsAboutOurs = true },
        new(TransferAgreePayement)
        {
            Left = Ends("Decline", SaleRules.CallOff),
            Right = Ends("AGREE", SaleRules.PayAgent),
            IsAboutOurs = true,
        },
        new(TransferCompletedAdvisor) { Left = Ends("Reject"), Right = Ends("Accept", SaleRules.SellForTheAccount), IsAboutOurs = true },
        new(TransferOfferDirectorAsk)
        {
            Left = Ends("Reject", m => SaleRules.Refuse(m, Bid.Of(m).Opening)),
            Right = Ends("Negotiate", DirectorRules.Negotiate),
            IsAboutOurs = true,
        },
        new(TransferOfferDirectorNegAsk)
        {
            Left = Ends("Reject"),
            Right = Ends("Sell Player", m => SaleRules.Sell(m, Bid.Of(m).Fee)),
            IsAboutOurs = true,
        },
        new(LoanOffers)
        {
            Left = Ends("Reject", _ => DataManager.CurrentUser?.RefuseLoanOffers()),
            Right = Leads("Negotiate", Destination.LoanOffers, mailWaits: true),
        },
    ];
}
