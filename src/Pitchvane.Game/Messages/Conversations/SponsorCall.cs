using static Pitchvane.Game.SponsorCall.SponsorshipNegiationState;

namespace Pitchvane.Game;

/// <summary>A sponsor who was turned down rings and haggles. When nothing comes of it, another one writes in some days.</summary>
public sealed class SponsorCall : PhoneCall
{
    public enum SponsorshipNegiationState { bestOffer, offerAccepted, increasedOffer, pullOut, ultimatum, increasedOffer2, increasedOffer3 }

    private const int daysToNextLetter = 5;

    private readonly Manner manner = new();
    private readonly Club club;
    private readonly int bestOffer, written;
    private SponsorshipNegiationState sponsorNegState;
    private int currentOffer, remainingOffers;
    private bool isTurnedDown;

    public SponsorCall(Club club, SponsorTerms terms)
        : base(new(SponsorshipManager.GetSponsorAgentName(terms.Sponsor) ?? "", SponsorshipManager.GetSponsorName(terms.Sponsor) ?? "",
            Person.Of(SponsorshipManager.GetSponsorAgentAvatar(terms.Sponsor), Trade.Investor), null, terms.Sponsor))
    {
        var (type, _, offer, years, offersLeft) = terms;
        (this.club, Type, Years, remainingOffers, written) = (club, type, years, offersLeft, offer);
        var skill = club.GetStaffMember(StaffType.CommercialManager) is { } seller
            ? (seller.GetRating() - club.GetClubRating()) * 0.05f + 1 : 2;
        bestOffer = (int)(club._financeController.GetBaseAmountForNewContract(type) * Math.Clamp(skill, 0.75f, 1.5f));
        (sponsorNegState, currentOffer) = (SponsorshipNegiationState.bestOffer, offer);
        if (offer < bestOffer) (sponsorNegState, OfferBefore, currentOffer) = (increasedOffer, AnnualOffer, Raise(offer));
        Log.Info($"Sponsor call  remainingOffers = {remainingOffers}, maxOffer (annual) = {bestOffer * weeksInYear}");
    }

    public SponsorshipType Type { get; }

    public int Years { get; }

    public long AnnualOffer => (long)WeeklyOffer * weeksInYear;

    public long? OfferBefore { get; private set; }

    public override string Words => sponsorNegState switch
    {
        SponsorshipNegiationState.bestOffer =>
            Texts.Get(manner.Of("PC_SponsorOfferBest", "PC_SponsorOfferBest2", "PC_SponsorOfferBest3"), FirstName),
        offerAccepted =>
            Texts.Get(manner.Of("PC_SponsorOfferAccepted", "PC_SponsorOfferAccepted2", "PC_SponsorOfferAccepted3")),
        increasedOffer => Texts.Get("PC_SponsorOffer", FirstName, Money(AnnualOffer), Years),
        increasedOffer2 => Texts.Get("PC_SponsorNeg2", FirstName, Money(AnnualOffer), Years),
        increasedOffer3 => Texts.Get("PC_SponsorNeg3", FirstName, Money(AnnualOffer), Years),
        ultimatum => Texts.Get("PC_SponsorUltimatum", Money(AnnualOffer), Years),
        _ => Texts.Get("PC_SponsorNoDeal"),
    };

    /// <summary>What stands in his letter holds to the pound; what he adds to it is round.</summary>
    private int WeeklyOffer => currentOffer == written ? written : (int)Utils.RoundToSignificantFigure(currentOffer);

    private static string FirstName => DataManager.CurrentUser!._firstName;

    /// <summary>His letter has been answered, whatever came of it. Only then the next one is written: it lies in the same place.</summary>
    public override void End()
    {
        MailManager.ClearSponsorOffers(Type);
        if (isTurnedDown) AskNextSponsor();
    }

    protected override void Accept()
    {
        (sponsorNegState, IsOver) = (offerAccepted, true);
        club._financeController.UpdateSponsorship(Type, Caller.Sponsor, DateManager.gameDate.Year + Years, WeeklyOffer);
    }

    /// <summary>Who has named his last price has nothing to add.</summary>
    protected override void Refuse()
    {
        remainingOffers--;
        if (sponsorNegState == increasedOffer && currentOffer < bestOffer)
        {
            OfferBefore = AnnualOffer;
            (sponsorNegState, currentOffer) = (increasedOffer2, Raise(currentOffer));
        }
        else if (sponsorNegState == increasedOffer2) sponsorNegState = increasedOffer3;
        else if (sponsorNegState == increasedOffer && Rng.Next(0, 100) < 51) sponsorNegState = ultimatum;
        else
        {
            if (sponsorNegState == increasedOffer) sponsorNegState = pullOut;
            IsOver = isTurnedDown = true;
        }
    }

    /// <summary>By so much that it also reads as more.</summary>
    private static int Raise(int offer)
    {
        var factor = Rng.Next(1.04f, 1.1f);
        while (offer > 0 && Utils.RoundToSignificantFigure((int)(factor * offer)) == Utils.RoundToSignificantFigure(offer)) factor += 0.1f;
        return (int)(factor * offer);
    }

    private void AskNextSponsor()
    {
        var next = SponsorshipManager.GetNextRandomSponsor(club, Caller.Sponsor);
        var isLast = remainingOffers < 2;
        club._financeController.CreateSponsorOffer(Type, next, isLast ? 0 : remainingOffers - 1, isLast, daysToNextLetter);
    }
}
