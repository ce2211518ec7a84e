using static Pitchvane.Game.CompetitionManager.InternationalType;
using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.PremiumAdvertisingType;
using static Pitchvane.Game.SponsorshipType;
using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Tests.Messages;

public sealed class MailContentTests
{
    /// <summary>The numbers of a letter stand where they have stood in every save; some kinds have an order of their own.</summary>
    private static readonly (Kind Kind, int[] Numbers, IMailContent Content, Func<Mail, IMailContent> Of)[] letters =
    [
        (TransferAgreePayement, [900, 7, 2, 600, 800], new Bid(900, Wage: 7, OfferType: 2, Opening: 600, Price: 800), Bid.Of),
        (StaffWantsDealDir, [900, 7, 9, 1], new StaffBid(900, Wage: 7, WageToStay: 9, YearsToStay: 1), StaffBid.Of),
        (ContractNotAgreedHC, [7, 3, 50], new ContractTerms(7, Years: 3, SigningOnFee: 50), ContractTerms.Of),
        (ContractRenewalAccepted, [3, 7], new ContractTerms(7, Years: 3), ContractTerms.Of),
        (SponsorOfferGood, [1, 12, 900, 3, 4], new SponsorTerms(ShirtS, Sponsor: 12, AWeek: 900, Years: 3, OffersLeft: 4), SponsorTerms.Of),
        (SponsorRenewal, [1, 900, 3], new SponsorTerms(ShirtS, Sponsor: -1, AWeek: 900, Years: 3), SponsorTerms.Of),
        (PremiumAdvertisingOffer, [12, 900, 1], new BoardTerms(12, AWeek: 900, DigitalPartner), BoardTerms.Of),
        (ScoreboardOrDigitalPartner, [1], new BoardTerms(BoardTerms.Nobody, BigBoard: DigitalPartner), BoardTerms.Of),
        (NamingRightsOffer, [12, 900, 2026], new NamingTerms(12, Price: 900, EndYear: 2026), NamingTerms.Of),
        (SquadAnnounced, [(int)Country.Wales, 2], new NationalTournament(EuroChamps, Country.Wales), NationalTournament.Of),
        (QualifiedTeams, [2], new NationalTournament(EuroChamps), NationalTournament.Of),
        (QtrBudgetReview, [90, 70, 30, -10, 1], new BudgetReview(90, Wages: 70, Transfers: 30, Left: -10, IsCut: true), BudgetReview.Of),
        (QtrBudgetReview, [90, 70, 10, 10, 6], new BudgetReview(90, 70, 10, 10, IsCut: false, MoneyOutlook.Weaker), BudgetReview.Of),
        (QtrBudgetReviewCM, [90, 70, -30, 20], new BalanceForecast(90, 70, -30, Overdraft: 20, Short: 0), BalanceForecast.Of),
        (AgentJobFind, [1, 0], new JobWishes(AreBetter: true, AreAtHome: false), JobWishes.Of),
    ];

    [Fact]
    public void Letters_of_every_save_mean_what_they_meant()
    {
        foreach (var (kind, numbers, content, of) in letters)
        {
            var saved = $"\"_mailType\":{(int)kind}}}";
            var values = string.Concat(numbers.Select((x, i) => x == 0 ? "" : $"\"_value{i + 1}\":{x},"));
            Assert.Equal(content, of(Json.Read<Mail>("{" + values + saved)!));
            Assert.EndsWith(values + saved, Json.Write(new Mail(kind, "x", 7, carries: content)));
        }
    }
}
