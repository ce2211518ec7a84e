namespace Pitchvane.Game;

/// <summary>Offers for the boards and for the stadium's name.</summary>
public sealed partial class FinanceController
{
    // Still to come this season.
    public int _remainingStadiumAdvertisingOffers;
    public int _remainingStadiumNamingRightsOffers;
    public int _remainingStadiumScoreboardPartnerOffers;
    public int _remainingStadiumDigitalPartnerOffers;

    public void UseAdvertisingOffer()
    {
        if (_remainingStadiumAdvertisingOffers > 0) _remainingStadiumAdvertisingOffers--;
    }

    public void SetRemainingAdvertisingOffers(PremiumAdvertisingType type, int amount)
    {
        if (type == PremiumAdvertisingType.ScoreboardPartner) _remainingStadiumScoreboardPartnerOffers = amount;
        else if (type == PremiumAdvertisingType.DigitalPartner) _remainingStadiumDigitalPartnerOffers = amount;
    }

    public int GetRemainingPremiumAdvertisingOffers(PremiumAdvertisingType type) => type switch
    {
        PremiumAdvertisingType.ScoreboardPartner => _remainingStadiumScoreboardPartnerOffers,
        PremiumAdvertisingType.DigitalPartner => _remainingStadiumDigitalPartnerOffers,
        _ => 0,
    };

    /// <summary>A renewal counts the empty boards; a new season asks how good the commercial manager is.</summary>
    public int RecalculateRemainingAdvertisingOffers(bool renewal)
    {
        var boards = GetNumStadiumAdvertisingSlots();
        float offers;
        if (renewal) offers = 4 * GetStadiumAdvertisingSlotsAvailable();
        else if (CommercialManager is { } seller) offers = (seller.GetRating() - _parentClub.GetClubRating()) * 0.5f + 2 * boards;
        else return 0;
        return _remainingStadiumAdvertisingOffers = (int)Math.Clamp(offers, boards, 3 * boards);
    }

    public void StartSeasonSponsorship()
    {
        ClearAllAdvertiseringSlots();
        if (CommercialManager is not null)
        {
            var perBoard = RecalculateRemainingAdvertisingOffers(false) / (float)GetNumStadiumAdvertisingSlots();
            _remainingStadiumScoreboardPartnerOffers = _remainingStadiumDigitalPartnerOffers = 0;
            if (UserDecides)
            {
                var outlook = perBoard switch
                {
                    > 2.3f => Mail.MailType.AdvertisingEmailGreat,
                    > 1.4f => Mail.MailType.AdvertisingEmailGood,
                    _ => Mail.MailType.AdvertisingEmailBad,
                };
                Write(outlook, 7, 0, Mail.WantsAttention);
            }
        }
        if (GetSponsor(SponsorshipType.NamingRights) != -1)
            _twSponsorshipIncome += GetSponsorshipRevenue(SponsorshipType.NamingRights, true);
    }

    /// <summary>
    /// Every day. In a season's last week there is nothing left to pay for, and a letter would be answered in the next one.
    /// </summary>
    public void UpdateStadiumAdvertoserEmails()
    {
        if (CommercialManager is not { } seller || DateManager.GetWeeksUntilEndOfSeason() == 0) return;
        if (_remainingStadiumAdvertisingOffers > 0 && IsStadiumAdvertisingSlotAvailable()
            && !MailManager.DoesMailExist(Mail.MailType.AdvertisingOffer)
            && !MailManager.DoesMailExist(Mail.MailType.AdvertisingOfferIncrease) && SomebodyCalls())
            OfferForBoards(seller);
        if (OfferForBigBoard(PremiumAdvertisingType.ScoreboardPartner) || OfferForBigBoard(PremiumAdvertisingType.DigitalPartner)) return;
        if (_remainingStadiumNamingRightsOffers >= 1 && GetSponsor(SponsorshipType.NamingRights) == -1
            && !MailManager.DoesMailExist(Mail.MailType.NamingRightsOffer) && SomebodyCalls())
            OfferForName();
    }

    private static bool SomebodyCalls() => Rng.Next(0, 100) <= 10;

    /// <summary>The user is asked once about the best that the season brings; for anybody else the staff let board after board.</summary>
    private void OfferForBoards(Staff seller)
    {
        if (UserDecides && DataManager.CurrentUser is { leaveAddBoardsToStaff: false })
        {
            List<BoardTerms> offers = [];
            for (; _remainingStadiumAdvertisingOffers > 0; UseAdvertisingOffer()) offers.Add(DrawAdvertiser(seller));
            Write(Mail.MailType.AdvertisingOffer, 7, 0, Mail.DecideNow, new BoardOffers([.. offers.OrderByDescending(x => x.AWeek)
                .DistinctBy(x => x.Sponsor).Take(GetStadiumAdvertisingSlotsAvailable())]));
            return;
        }
        UseAdvertisingOffer();
        var (sponsor, amount, _) = DrawAdvertiser(seller);
        UpdateStadiumAdvertiser(sponsor, amount);
        if (!UserDecides) return;
        Write(Mail.MailType.CommManagerAgreesAdvertisingOffer, 7, 0, Mail.WantsAttention, new BoardTerms(sponsor, amount));
        if (_remainingStadiumAdvertisingOffers == 0 && IsStadiumAdvertisingSlotAvailable() && AdvertisingSales.AreBoardsWorthOffering)
            Write(Mail.MailType.AdvertisingSpaceAvailable, 7, 2, Mail.WantsAttention,
                new Amount(StoreManager.GetBasePrice(StoreManager.PurchaseID.StadiumAdvertisingPush)));
    }

    private BoardTerms DrawAdvertiser(Staff seller)
    {
        var sponsor = SponsorshipManager.GenerateRandomSponsor(_parentClub);
        var amount = Rounded(seller.GetRating() / 100f * Rng.Next(0.8f, 1.2f)
            * GetBaseSponsorshipAmount(SponsorshipType.max, false) * 0.05f);
        return new(sponsor, amount < 1 ? 10 : amount);
    }

    private bool OfferForBigBoard(PremiumAdvertisingType type)
    {
        if (GetRemainingPremiumAdvertisingOffers(type) < 1 || GetStadiumAdvertiser(type) != -1
            || MailManager.DoesMailExist(Mail.MailType.PremiumAdvertisingOffer) || !SomebodyCalls()) return false;
        var amount = Rounded(GetPremiumSponsorshipAmount(type, false) * Rng.Next(0.8f, 1.2f));
        Write(Mail.MailType.PremiumAdvertisingOffer, 7, 0, Mail.DecideNow,
            new BoardTerms(SponsorshipManager.GenerateRandomSponsor(_parentClub), amount, type));
        return true;
    }

    /// <summary>For the whole deal, which runs to the end of the second season after this one.</summary>
    private void OfferForName()
    {
        var amount = Rounded(GetBaseSponsorshipAmount(SponsorshipType.NamingRights, true) * Rng.Next(0.8f, 1.2f));
        var endYear = DateManager.gameDate.Year + (DateManager.gameDate.Month < 6 ? 2 : 3);
        Write(Mail.MailType.NamingRightsOffer, 7, 0, Mail.DecideNow,
            new NamingTerms(SponsorshipManager.GenerateRandomSponsor(_parentClub), amount, endYear));
    }
}
