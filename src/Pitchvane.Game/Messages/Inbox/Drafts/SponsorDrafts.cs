using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Talk;

namespace Pitchvane.Game;

/// <summary>The commercial manager on sponsors and boards. Deals are kept by the week and spoken of by the year.</summary>
internal static class SponsorDrafts
{
    private const int WeeksAYear = 52;

    public static readonly Draft[] Rows =
    [
        new(SponsorOfferGood)
        {
            Header = "EH_Re-{0}",
            About = m => [Space(m)],
            Text = "E_SponsorOfferGoodNEW",
            Says = m => [Space(m), AYear(m._value3), m._value4, HopedFor(m)],
            Sponsor = m => m._value2,
        },
        new(SponsorOfferNotGood)
        {
            Header = "EH_Re-{0}",
            About = m => [Space(m)],
            Text = "E_SponsorOfferNotGoodNEW",
            Says = m => [Space(m), AYear(m._value3), m._value4, HopedFor(m)],
            Sponsor = m => m._value2,
        },
        new(SponsorOfferAgreed, SponsorOfferFinal, SponsorshipDealAgreed)
            { Header = "EH_Re-{0}", About = m => [Space(m)], Says = m => [Space(m), AYear(m._value3), m._value4], Sponsor = m => m._value2 },
        new(SponsorRenewal)
        {
            Header = "EH_Re-{0}",
            About = m => [Space(m)],
            Says = m => [Space(m), AYear(m._value2), m._value3,
                m.GetClub() is { } club ? Money(club._financeController.GetSponsorshipRevenue((SponsorshipType)m._value1, true)) : null],
            Sponsor = CurrentSponsor,
        },
        new(SponsorshipRenewalAgreed)
            { Header = "EH_Re-{0}", About = m => [Space(m)], Says = m => [Space(m), AYear(m._value2), m._value3], Sponsor = CurrentSponsor },
        new(SponsorNoRenewal, SponsorNoRenewalTargetsHit, SponsorshipExpired)
        {
            Header = "EH_Re-{0}",
            About = m => [Space(m)],
            TextForVacancy = "E_SponsorLeavesNoSeller",
            Says = m => [Space(m)],
            Sponsor = m => m._value2,
        },
        new(BoardLikesSponsorDeal) { Header = "EH_Re-{0}", About = m => [Space(m)], Says = m => [Space(m)], Sponsor = m => m._value2 },
        new(BoardSponsorExpectations) { Header = "EH_Re-{0}", About = m => [Space(m)], Says = m => [Space(m), Money(m._value2)] },

        new(AdvertisingEmailGreat, AdvertisingEmailGood, AdvertisingEmailBad, StadiumNamingRights) { Header = "EH_StadiumAdvertising" },
        new(AdvertisingOffer) { Header = "EH_StadiumAdvertising", Says = m => [Seller(m)?._name, ForTheSeason(m._value2)], Sponsor = m => m._value1 },
        new(AdvertisingOfferIncrease) { Header = "EH_StadiumAdvertising", Says = m => [ForTheSeason(m._value2)], Sponsor = m => m._value1 },
        new(AdvertisingOfferNotInterested) { Header = "EH_StadiumAdvertising", Sponsor = m => m._value1 },
        new(CommManagerAgreesAdvertisingOffer)
        {
            Header = "EH_StadiumAdvertising",
            Says = m => [SponsorshipManager.GetSponsorName(m._value1), ForTheSeason(m._value2)],
            Sponsor = m => m._value1,
        },
        new(AdvertisingSpaceAvailable) { Header = "EH_StadiumAdvertising", Says = m => [Locale.Number(m._value1)] },
        new(ScoreboardOrDigitalPartner) { Header = "EH_StadiumAdvertising", Says = m => [PremiumSpace(m._value1)] },
        new(PremiumAdvertisingOffer)
            { Header = "EH_StadiumAdvertising", Says = m => [ForTheSeason(m._value2), PremiumSpace(m._value3)], Sponsor = m => m._value1 },
        new(NamingRightsOffer)
        {
            Header = "EH_StadiumAdvertising",
            Says = m => [Money(m._value2), $"{m._value3 - 1}/{m._value3}", SponsorshipManager.GetSponsorName(m._value1)],
            Sponsor = m => m._value1,
        },

        new(CampaignReport) { Header = "EH_Re-{0}", About = m => [Campaign(m)], Says = m => [Campaign(m), Locale.Number(m._value2)] },
    ];

    /// <summary>Whoever sells the boards beside the pitch.</summary>
    public static Staff? Seller(Mail mail) => mail.GetStaff() ?? mail.GetClub()?.GetStaffMember(StaffType.CommercialManager);

    private static string Space(Mail mail) => SponsorshipManager.GetSponsorShipTypeString(mail._value1);

    private static string PremiumSpace(int space) => SponsorshipManager.GetPremiumAdTypeString((PremiumAdvertisingType)space);

    private static int CurrentSponsor(Mail mail) => mail.GetClub()?._financeController.GetSponsor((SponsorshipType)mail._value1) ?? -1;

    private static string AYear(int aWeek) => Money((long)aWeek * WeeksAYear);

    private static string ForTheSeason(int aWeek) => Money((long)aWeek * DateManager.GetWeeksUntilEndOfSeason());

    private static string HopedFor(Mail mail) =>
        Money(MyClub is { } club ? (long)(club._financeController.GetBoardExpectations((SponsorshipType)mail._value1) * WeeksAYear) : 0);

    private static string Campaign(Mail mail) => FanbaseCampaignController.GetName((FanbaseCampaignController.CampaignType)mail._value1);
}
