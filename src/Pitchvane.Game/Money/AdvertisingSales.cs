using static Pitchvane.Game.PremiumAdvertisingType;

namespace Pitchvane.Game;

/// <summary>The user pays to have his empty boards, his screen and his ground's name offered round. Who comes writes a letter.</summary>
public static class AdvertisingSales
{
    private const int daysToRead = 14, leastWeeks = 4;

    /// <summary>Boards are let until the season ends, and it takes days until somebody writes.</summary>
    public static bool AreBoardsWorthOffering => DateManager.GetWeeksUntilEndOfSeason() >= leastWeeks;

    public static bool AreAdvertisingOffersPending() => MyClub is { _financeController: var money }
        && (money._remainingStadiumAdvertisingOffers > 0 || MailManager.DoesMailExist(Mail.MailType.AdvertisingOffer)
            || MailManager.DoesMailExist(Mail.MailType.AdvertisingOfferIncrease));

    public static bool ArePremiumAdvertisingOffersPending(PremiumAdvertisingType slot) => MyClub is { _financeController: var money }
        && (money.GetRemainingPremiumAdvertisingOffers(slot) >= 1 || MailManager.DoesAdvertisingOfferExistForTypeMailExist(slot));

    public static bool AreNamingRightsOffersPending() => MyClub?._financeController._remainingStadiumNamingRightsOffers > 0;

    /// <summary>All of them at once, whichever the user has pointed at.</summary>
    public static bool OfferBoards()
    {
        if (MyClub is not { _financeController: var money } || !money.IsStadiumAdvertisingSlotAvailable() || AreAdvertisingOffersPending()
            || !AreBoardsWorthOffering || !StoreManager.PurchaseAdvertisingPush()) return false;
        money.RecalculateRemainingAdvertisingOffers(renewal: true);
        MailManager.ClearMailOfType(Mail.MailType.AdvertisingSpaceAvailable); // what it offers has been bought
        Tell(Mail.MailType.AdvertisingEmailGreat);
        return true;
    }

    public static bool OfferPremium(PremiumAdvertisingType slot)
    {
        if (MyClub is not { _financeController: var money } || money.GetPremiumStadiumAdvertiser(slot) != -1
            || ArePremiumAdvertisingOffersPending(slot) || !AreBoardsWorthOffering
            || !(slot == DigitalPartner ? StoreManager.PurchaseDigitalPartner() : StoreManager.PurchaseScoreboardPartner())) return false;
        money.SetRemainingAdvertisingOffers(slot, 1);
        Tell(Mail.MailType.ScoreboardOrDigitalPartner, new(BoardTerms.Nobody, BigBoard: slot));
        return true;
    }

    public static bool OfferName()
    {
        if (MyClub is not { _financeController: var money } || AreNamingRightsOffersPending()
            || money.GetSponsor(SponsorshipType.NamingRights) != -1
            || !StoreManager.PurchaseNamingRights()) return false;
        Tell(Mail.MailType.StadiumNamingRights);
        money._remainingStadiumNamingRightsOffers = 1;
        return true;
    }

    private static void Tell(Mail.MailType type, BoardTerms? board = null)
    {
        if (MyClub is { } club && club.GetStaffMember(StaffType.CommercialManager) is { } seller)
            MailManager.AddMail(type, seller._name, daysToRead, 0, Mail.WantsAttention, staff: seller, club: club, carries: board);
    }
}
