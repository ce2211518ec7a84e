using static Pitchvane.Game.Decisions;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>Sponsors and advertisers.</summary>
internal static class SponsorDecisions
{
    public static readonly Decision[] Rows =
    [
        new(SponsorRenewal) { Left = Ends("Reject"), Right = Ends("Accept", SponsorRules.Renew) },
        new(SponsorOfferGood, SponsorOfferNotGood)
        {
            Left = Leads("NegotiateOffer", Destination.SponsorCall),
            Right = Ends("Accept", SponsorRules.Sign),
        },
        new(AdvertisingOffer, AdvertisingOfferIncrease)
        {
            Left = Ends("Decline", SponsorRules.RefuseBoards),
            Right = Ends("Accept", SponsorRules.LetBoards),
        },
        new(AdvertisingSpaceAvailable)
        {
            Left = Ends("Decline"),
            Right = m => new("Accept", () => SponsorRules.BuyPush(m)) { Coins = Amount.Of(m) },
        },
        new(PremiumAdvertisingOffer) { Left = Ends("Decline"), Right = Ends("Accept", SponsorRules.LetBigBoard) },
        new(NamingRightsOffer) { Left = Ends("Decline"), Right = Ends("Accept", SponsorRules.SellName) },
    ];
}
