using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>The commercial manager on sponsors and boards. Deals are kept by the week and spoken of by the year.</summary>
internal static class SponsorDrafts
{
    public static readonly Draft[] Rows =
    [
        new(SponsorOfferGood, SponsorOfferNotGood)
        {
            Header = "EH_SponsorPays",
            About = SpaceAndSum,
            Text = Phrase.Plain("{0}"),
            Says = m => [TellOffer(m)],
            Sponsor = Sponsor,
        },
        new(SponsorOfferAgreed, SponsorOfferFinal, SponsorshipDealAgreed, SponsorshipRenewalAgreed)
        {
            Header = "EH_SponsorPays",
            About = SpaceAndSum,
            Says = Terms,
            Sponsor = Sponsor,
        },
        new(SponsorRenewal)
        {
            Header = "EH_SponsorPays",
            About = SpaceAndSum,
            Text = Phrase.Plain("{0}"),
            Says = m => [TellRenewal(m)],
            Sponsor = Sponsor,
        },
        new(SponsorNoRenewal, SponsorNoRenewalTargetsHit)
        {
            Header = "EH_SponsorLeaves",
            About = m => [Space(m)],
            TextForVacancy = "E_SponsorLeavesNoSeller",
            Says = m => [Space(m)],
            Sponsor = Sponsor,
        },
        new(SponsorshipExpired)
        {
            Header = "EH_SpaceFree",
            About = m => [Space(m)],
            TextForVacancy = "E_SponsorshipExpiredNoSeller",
            Says = m => [Space(m)],
            Sponsor = Sponsor,
        },
        new(BoardLikesSponsorDeal) { Header = "EH_Re-{0}", About = m => [Space(m)], Says = m => [Space(m)], Sponsor = Sponsor },
        new(BoardSponsorExpectations) { Header = "EH_Re-{0}", About = m => [Space(m)], Says = m => [Space(m), HopedFor(m)] },

        new(AdvertisingEmailGreat, AdvertisingEmailGood, AdvertisingEmailBad, StadiumNamingRights) { Header = "EH_StadiumAdvertising" },
        new(AdvertisingOffer)
        {
            Header = "EH_AdvertisingFor",
            About = m => [ForTheSeason(m, BoardOffers.Of(m).AWeek)],
            Says = m => [Advertisers(m), ForTheSeason(m, BoardOffers.Of(m).AWeek)],
            Sponsor = m => BoardOffers.Of(m).Boards[0].Sponsor,
        },
        new(AdvertisingOfferIncrease)
        {
            Header = "EH_AdvertisingFor",
            About = m => [ForTheSeason(m, BoardOffers.Of(m).AWeek)],
            Says = m => [ForTheSeason(m, BoardOffers.Of(m).AWeek)],
            Sponsor = m => BoardOffers.Of(m).Boards[0].Sponsor,
        },
        new(AdvertisingOfferNotInterested) { Header = "EH_StadiumAdvertising", Sponsor = m => BoardOffers.Of(m).Boards[0].Sponsor },
        new(CommManagerAgreesAdvertisingOffer)
        {
            Header = "EH_AdvertisingFor",
            About = m => [ForTheSeason(m)],
            Says = m => [SponsorshipManager.GetSponsorName(BoardTerms.Of(m).Sponsor), ForTheSeason(m)],
            Sponsor = m => BoardTerms.Of(m).Sponsor,
        },
        new(AdvertisingSpaceAvailable) { Header = "EH_StadiumAdvertising", Says = m => [Locale.Number(Amount.Of(m))] },
        new(ScoreboardOrDigitalPartner) { Header = "EH_StadiumAdvertising", Says = m => [BigBoard(m)] },
        new(PremiumAdvertisingOffer)
        {
            Header = "EH_AdvertisingFor",
            About = m => [ForTheSeason(m)],
            Says = m => [ForTheSeason(m), BigBoard(m)],
            Sponsor = m => BoardTerms.Of(m).Sponsor,
        },
        new(NamingRightsOffer)
        {
            Header = "EH_StadiumAdvertising",
            Says = m => Name(NamingTerms.Of(m)),
            Sponsor = m => NamingTerms.Of(m).Sponsor,
        },

        new(CampaignReport)
        {
            Header = "EH_FansWon",
            About = m => [Campaign(m), Locale.Number(CampaignResult.Of(m).Fans)],
            Says = m => [Campaign(m), Locale.Number(CampaignResult.Of(m).Fans)],
        },
    ];

    /// <summary>Whoever sells the boards beside the pitch.</summary>
    public static Staff? Seller(Mail mail) => mail.GetStaff() ?? mail.GetClub()?.GetStaffMember(StaffType.CommercialManager);

    private static string Space(Mail mail) => SponsorshipManager.GetSponsorShipTypeString((int)SponsorTerms.Of(mail).Space);

    private static string[] SpaceAndSum(Mail mail) => [Space(mail), AYear(SponsorTerms.Of(mail).AWeek)];

    private static int Sponsor(Mail mail) => SponsorTerms.Of(mail).Sponsor;

    private static object?[] Terms(Mail mail) => [Space(mail), AYear(SponsorTerms.Of(mail).AWeek), SponsorTerms.Of(mail).Years];

    private static object?[] Name(NamingTerms terms) =>
        [Money(terms.Price), $"{terms.EndYear - 1}/{terms.EndYear}", SponsorshipManager.GetSponsorName(terms.Sponsor)];

    private static string BigBoard(Mail mail) => SponsorshipManager.GetPremiumAdTypeString(BoardTerms.Of(mail).BigBoard);

    private static string AYear(int aWeek) => Money((long)aWeek * weeksInYear);

    private static string ForTheSeason(Mail mail) => ForTheSeason(mail, BoardTerms.Of(mail).AWeek);

    private static string ForTheSeason(Mail mail, int aWeek) =>
        Money((long)aWeek * DateManager.GetWeeksUntilEndOfSeason(mail._appearDate));

    private static string Advertisers(Mail mail) => Locale.ListWithinSentence(BoardOffers.Of(mail).Boards
        .Select(x => $"{SponsorshipManager.GetSponsorName(x.Sponsor)} ({ForTheSeason(mail, x.AWeek)})"));

    /// <summary>Some have no other terms than before.</summary>
    private static string TellRenewal(Mail mail) => PaidSoFar(mail) is var before && before == AYear(SponsorTerms.Of(mail).AWeek)
        ? Texts.Get("E_SponsorRenewalSame", Terms(mail))
        : Texts.Get("E_SponsorRenewal", [.. Terms(mail), before]);

    private static string? PaidSoFar(Mail mail) =>
        mail.GetClub() is { } club ? Money(club._financeController.GetSponsorshipRevenue(SponsorTerms.Of(mail).Space, true)) : null;

    /// <summary>What the club hopes for changes with it, also while the letter lies there.</summary>
    private static string TellOffer(Mail mail) => Texts.Get(
        (long)SponsorTerms.Of(mail).AWeek * weeksInYear >= GetHopes(mail) ? "E_SponsorOfferGoodNEW" : "E_SponsorOfferNotGoodNEW",
        [.. Terms(mail), HopedFor(mail)]);

    private static string HopedFor(Mail mail) => Money(GetHopes(mail));

    private static long GetHopes(Mail mail) =>
        MyClub is { } club ? (long)(club._financeController.GetBoardExpectations(SponsorTerms.Of(mail).Space) * weeksInYear) : 0;

    private static string Campaign(Mail mail) => FanbaseCampaignController.GetName(CampaignResult.Of(mail).Campaign);
}
