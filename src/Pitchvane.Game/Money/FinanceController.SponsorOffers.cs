namespace Pitchvane.Game;

/// <summary>
/// Sponsors come and go at the user's club. A director or chairman decides himself; for a manager or coach the commercial
/// manager signs.
/// </summary>
public sealed partial class FinanceController
{
    private const int daysToRenew = 7;

    private static bool UserDecides => DataManager.CurrentUser is { InBoardroom: true };

    private Staff? CommercialManager => _parentClub.GetStaffMember(StaffType.CommercialManager);

    /// <summary>Every day.</summary>
    public void CheckSponsorshipRenewals()
    {
        for (var type = SponsorshipType.Kit; type <= SponsorshipType.NamingRights; type++)
        {
            if (GetSponsor(type) == -1) LookForSponsor(type);
            else if (_sponsorshipExpiryYears[(int)type] >= 0) CheckRenewal(type, (GetSponsorExpiry(type) - DateManager.gameDate.Date).Days);
        }
    }

    public void GenerateNewSponsorshipOffers(SponsorshipType type, bool finalOffer)
    {
        if (CommercialManager is not { } seller) return;
        var least = seller.GetRating() switch { > 84 => 5, > 69 => 4, > 54 => 3, _ => 2 };
        var numOffers = Rng.Next(least, least + 3);
        CreateSponsorOffer(type, SponsorshipManager.GenerateRandomSponsor(_parentClub), numOffers, finalOffer, 0);
    }

    /// <summary>A final offer is taken as it comes.</summary>
    public void CreateSponsorOffer(SponsorshipType type, int startSponsor, int numOffers, bool finalOffer, int mailDelay)
    {
        if (!IsMyClub || CommercialManager is null) return;
        var usual = GetBaseAmountForNewContract(type);
        var year = DateManager.gameDate.Year;
        if (finalOffer)
        {
            var last = RoundSponsorship(usual);
            UpdateSponsorship(type, startSponsor, year + 1, last);
            if (UserDecides)
                Write(Mail.MailType.SponsorOfferFinal, 2, mailDelay, Mail.WantsAttention, new SponsorTerms(type, startSponsor, last, 1));
            return;
        }
        var offer = RoundSponsorship(usual * (1 + Rng.Next(0f, 0.3f)));
        var years = Rng.Next(1, 3);
        if (UserDecides)
        {
            var kind = offer >= 1.15f * usual ? Mail.MailType.SponsorOfferGood : Mail.MailType.SponsorOfferNotGood;
            Write(kind, 2, mailDelay, Mail.DecideNow, new SponsorTerms(type, startSponsor, offer, years, numOffers));
            return;
        }
        UpdateSponsorship(type, startSponsor, year + years, offer);
        Write(Mail.MailType.SponsorshipDealAgreed, 7, 1, Mail.WantsAttention, new SponsorTerms(type, startSponsor, offer, years));
    }

    /// <summary>Nobody buys the stadium's name unasked.</summary>
    private void LookForSponsor(SponsorshipType type)
    {
        if (type == SponsorshipType.NamingRights) return;
        if (DateManager.gameDate is { Month: 7, Day: 3 }) GenerateNewSponsorshipOffers(type, false);
        else if (DateManager.gameDate is { Month: 9, Day: 30 }) GenerateNewSponsorshipOffers(type, true);
    }

    /// <summary>Whoever has come to the club after a deal's last day is rid of it the day after.</summary>
    private void CheckRenewal(SponsorshipType type, int daysLeft)
    {
        if (daysLeft <= 0) EndSponsorship(type);
        else if (daysLeft == daysToRenew && type != SponsorshipType.NamingRights) AskForRenewal(type);
    }

    private void EndSponsorship(SponsorshipType type)
    {
        var sponsor = GetSponsor(type);
        UpdateSponsorship(type, -1, DateManager.gameDate.Year, 0);
        if (type == SponsorshipType.NamingRights)
        {
            _remainingStadiumNamingRightsOffers = 0;
            return;
        }
        MailManager.ClearSponsorFarewells(type);
        if (UserDecides) Write(Mail.MailType.SponsorshipExpired, 7, 0, Mail.WantsAttention, new SponsorTerms(type, sponsor));
        GenerateNewSponsorshipOffers(type, false);
    }

    /// <summary>Sponsors look at the table: far below the board's target they leave, a little below they pay less.</summary>
    private void AskForRenewal(SponsorshipType type)
    {
        var placesBehind = _parentClub._leagueRank - _parentClub._expectedRank;
        if (placesBehind > 6)
        {
            if (UserDecides) Write(Mail.MailType.SponsorNoRenewal, 7, 0, Mail.WantsAttention, new SponsorTerms(type, GetSponsor(type)));
            return;
        }
        if (placesBehind < 1 && Rng.Next(0, 100) < 60)
        {
            if (UserDecides)
                Write(Mail.MailType.SponsorNoRenewalTargetsHit, 7, 0, Mail.WantsAttention, new SponsorTerms(type, GetSponsor(type)));
            return;
        }
        var change = placesBehind < 1 ? Rng.Next(0.9f, 1.05f) : Rng.Next(0.7f, 0.9f);
        var amount = RoundSponsorship(change * _sponsorshipRevenueWeekly[(int)type]);
        var years = Rng.Next(1, 3);
        if (UserDecides)
        {
            Write(Mail.MailType.SponsorRenewal, 2, 0, Mail.DecideNow, new SponsorTerms(type, GetSponsor(type), amount, years));
            return;
        }
        UpdateSponsorship(type, GetSponsor(type), DateManager.gameDate.Year + years, amount);
        Write(Mail.MailType.SponsorshipRenewalAgreed, 7, 1, Mail.WantsAttention, new SponsorTerms(type, GetSponsor(type), amount, years));
    }

    /// <summary>A mail from the commercial manager.</summary>
    private void Write(Mail.MailType type, int expiry, int delay, int requiresAction, IMailContent? carries = null) =>
        MailManager.AddMail(type, MailManager.GetFromMyClubAddress(CommercialManager), expiry, delay, requiresAction,
            staff: CommercialManager, club: _parentClub, carries: carries);
}
