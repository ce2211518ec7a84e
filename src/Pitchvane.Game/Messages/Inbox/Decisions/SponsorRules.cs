using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Sponsors and the boards beside the pitch.</summary>
internal static class SponsorRules
{
    /// <summary>A weaker offer than this part of what a sponsor is worth is raised when it is refused.</summary>
    private const float PoorOffer = 0.05f, Raise = 1.05f;

    /// <summary>The mail has the space, what it brings a week and for how many years.</summary>
    public static void Renew(Mail mail)
    {
        if (mail.GetClub()?._financeController is not { } money) return;
        var space = (SponsorshipType)mail._value1;
        money.UpdateSponsorship(space, money.GetSponsor(space), DateManager.gameDate.Year + mail._value3, mail._value2);
        Announce(mail, MailType.SponsorshipRenewalAgreed);
    }

    /// <summary>The mail has the space, the sponsor, what it brings a week and for how many years. Other offers for the space go.</summary>
    public static void Sign(Mail mail)
    {
        mail.GetClub()?._financeController.UpdateSponsorship((SponsorshipType)mail._value1, mail._value2,
            DateManager.gameDate.Year + mail._value4, mail._value3);
        Announce(mail, MailType.SponsorshipDealAgreed, mail._value4);
        MailManager.DestroyMail(mail);
        MailManager.ClearMailWithArg(MailType.SponsorOfferGood, mail._value1);
        MailManager.ClearMailWithArg(MailType.SponsorOfferNotGood, mail._value1);
    }

    public static void LetBoard(Mail mail)
    {
        if (mail.GetClub()?._financeController is not { } money) return;
        money.UpdateStadiumAdvertiser(mail._value1, mail._value2);
        OfferPush(mail, money);
    }

    public static void RefuseBoard(Mail mail)
    {
        if (mail.GetClub()?._financeController is not { } money || SponsorDrafts.Seller(mail) is not { } seller) return;
        if (money.GetBaseSponsorshipAmount(SponsorshipType.max, false) * PoorOffer > mail._value2)
        {
            Write(mail, seller, MailType.AdvertisingOfferIncrease, 1, DecideNow, mail._value1, (int)(mail._value2 * Raise));
            money.UseAdvertisingOffer();
            return;
        }
        Write(mail, seller, MailType.AdvertisingOfferNotInterested, 1, WantsAttention, mail._value1);
        OfferPush(mail, money);
    }

    /// <summary>For coins the commercial manager finds new names to ring.</summary>
    public static Outcome BuyPush(Mail mail)
    {
        if (!StoreManager.PurchaseAdvertisingPush()) return Replies.NotEnoughCoins;
        if (mail.GetClub() is { } club)
        {
            club._financeController.RecalculateRemainingAdvertisingOffers(renewal: true);
            if (SponsorDrafts.Seller(mail) is { } seller)
                MailManager.AddMail(MailType.AdvertisingEmailGreat, seller._name, 14, 0, WantsAttention, staff: seller);
        }
        MailManager.DestroyMail(mail);
        return Outcome.Settled;
    }

    public static void LetBigBoard(Mail mail) => mail.GetClub()?._financeController
        .UpdatePremiumStadiumAdvertiser((PremiumAdvertisingType)mail._value3, mail._value1, mail._value2);

    /// <summary>The first of three parts is paid at once.</summary>
    public static void SellName(Mail mail)
    {
        if (mail.GetClub()?._financeController is not { } money) return;
        money.UpdateSponsorship(SponsorshipType.NamingRights, mail._value1, mail._value3, mail._value2);
        money.RecieveSponshordhipBonus(mail._value2 / 3);
    }

    /// <summary>No more offers this season, but an empty board.</summary>
    private static void OfferPush(Mail mail, FinanceController money)
    {
        if (money._remainingStadiumAdvertisingOffers == 0 && money.IsStadiumAdvertisingSlotAvailable() && SponsorDrafts.Seller(mail) is { } seller)
            Write(mail, seller, MailType.AdvertisingSpaceAvailable, 2, WantsAttention,
                StoreManager.GetBasePrice(StoreManager.PurchaseID.StadiumAdvertisingPush));
    }

    private static void Write(Mail about, Staff seller, MailType kind, int delay, int requiresAction, int value1, int value2 = 0) =>
        MailManager.AddMail(kind, seller._name, 7, delay, requiresAction, staff: seller, club: about.GetClub(), value1: value1, value2: value2);

    private static void Announce(Mail mail, MailType kind, int value4 = 0) => MailManager.AddMail(kind,
        MailManager.GetFromMyClubAddress(mail.GetClub()?.GetStaffMember(StaffType.CommercialManager)), 7, 1, WantsAttention,
        club: mail.GetClub(), value1: mail._value1, value2: mail._value2, value3: mail._value3, value4: value4);
}
