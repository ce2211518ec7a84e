using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Sponsors and the boards beside the pitch.</summary>
internal static class SponsorRules
{
    /// <summary>A weaker offer than this part of what a sponsor is worth is raised, once, when it is refused.</summary>
    private const float PoorOffer = 0.05f, Raise = 1.05f;

    public static void Renew(Mail mail) => Agree(mail, MailType.SponsorshipRenewalAgreed);

    /// <summary>Other offers for the space go.</summary>
    public static void Sign(Mail mail)
    {
        Agree(mail, MailType.SponsorshipDealAgreed);
        MailManager.ClearSponsorOffers(SponsorTerms.Of(mail).Space);
    }

    public static void LetBoards(Mail mail)
    {
        if (mail.GetClub()?._financeController is not { } money) return;
        foreach (var board in BoardOffers.Of(mail).Boards) money.UpdateStadiumAdvertiser(board.Sponsor, board.AWeek, mail._appearDate);
        OfferPush(mail, money);
    }

    public static void RefuseBoards(Mail mail)
    {
        if (mail.GetClub()?._financeController is not { } money || SponsorDrafts.Seller(mail) is not { } seller) return;
        var offers = BoardOffers.Of(mail);
        if (mail._mailType == MailType.AdvertisingOffer
            && money.GetBaseSponsorshipAmount(SponsorshipType.max, false) * PoorOffer > offers.Boards[0].AWeek)
        {
            Write(mail, seller, MailType.AdvertisingOfferIncrease, 1, DecideNow,
                new BoardOffers([.. offers.Boards.Select(x => x with { AWeek = (int)(x.AWeek * Raise) })]));
            return;
        }
        Write(mail, seller, MailType.AdvertisingOfferNotInterested, 1, WantsAttention, offers);
        OfferPush(mail, money);
    }

    /// <summary>For coins the commercial manager finds new names to ring.</summary>
    public static Outcome BuyPush(Mail mail)
    {
        if (!StoreManager.PurchaseAdvertisingPush(Amount.Of(mail))) return Replies.NotEnoughCoins;
        if (mail.GetClub() is { } club)
        {
            club._financeController.RecalculateRemainingAdvertisingOffers(renewal: true);
            if (SponsorDrafts.Seller(mail) is { } seller)
                MailManager.AddMail(MailType.AdvertisingEmailGreat, seller._name, 14, 0, WantsAttention, staff: seller);
        }
        MailManager.DestroyMail(mail);
        return Outcome.Settled;
    }

    public static void LetBigBoard(Mail mail)
    {
        var (sponsor, aWeek, board) = BoardTerms.Of(mail);
        mail.GetClub()?._financeController.UpdatePremiumStadiumAdvertiser(board, sponsor, aWeek, mail._appearDate);
    }

    /// <summary>The first of three parts is paid at once.</summary>
    public static void SellName(Mail mail)
    {
        if (mail.GetClub()?._financeController is not { } money) return;
        var (sponsor, price, endYear) = NamingTerms.Of(mail);
        money.UpdateSponsorship(SponsorshipType.NamingRights, sponsor, endYear, price);
        money.RecieveSponshordhipBonus(price / 3);
    }

    /// <summary>No more offers this season, but an empty board.</summary>
    private static void OfferPush(Mail mail, FinanceController money)
    {
        if (money._remainingStadiumAdvertisingOffers == 0 && money.IsStadiumAdvertisingSlotAvailable()
            && AdvertisingSales.AreBoardsWorthOffering && SponsorDrafts.Seller(mail) is { } seller)
            Write(mail, seller, MailType.AdvertisingSpaceAvailable, 2, WantsAttention,
                new Amount(StoreManager.GetBasePrice(StoreManager.PurchaseID.StadiumAdvertisingPush)));
    }

    private static void Write(Mail about, Staff seller, MailType kind, int delay, int requiresAction, IMailContent carries) =>
        MailManager.AddMail(kind, seller._name, 7, delay, requiresAction, staff: seller, club: about.GetClub(), carries: carries);

    private static void Agree(Mail mail, MailType news)
    {
        if (mail.GetClub() is not { } club) return;
        var terms = SponsorTerms.Of(mail);
        club._financeController.UpdateSponsorship(terms.Space, terms.Sponsor, DateManager.gameDate.Year + terms.Years, terms.AWeek);
        MailManager.AddMail(news, MailManager.GetFromMyClubAddress(club.GetStaffMember(StaffType.CommercialManager)), 7, 1, WantsAttention,
            club: club, carries: terms);
    }
}
