namespace Pitchvane.Game;

/// <summary>Six sponsors at the most, by <see cref="SponsorshipType"/>.</summary>
public sealed partial class FinanceController
{
    /// <summary>Places in the list of sponsors; -1 for none.</summary>
    public readonly int[] _sponsorshipIds = [-1, -1, -1, -1, -1, -1];

    /// <summary>The deals end on 30 June; -1 without one.</summary>
    public readonly int[] _sponsorshipExpiryYears = [-1, -1, -1, -1, -1, -1];

    /// <summary>For the stadium's name it is what the whole deal is worth.</summary>
    public readonly int[] _sponsorshipRevenueWeekly = new int[(int)SponsorshipType.max];

    public int GetSponsor(SponsorshipType type) => _sponsorshipIds[(int)type];

    public DateTime GetSponsorExpiry(SponsorshipType type) => new(Math.Clamp(_sponsorshipExpiryYears[(int)type], 1, 9999), 6, 30);

    /// <summary>A sponsor of -1 empties the slot.</summary>
    public void UpdateSponsorship(SponsorshipType type, int sponsor, int expiryYear, int revenue)
    {
        SetSponsorship(type, sponsor, expiryYear, revenue);
        if (sponsor == -1) return;
        if (_parentClub == MyClub) MailManager.ClearSponsorFarewells(type);
        var yearly = revenue;
        if (type != SponsorshipType.NamingRights)
        {
            yearly *= weeksInYear;
            CheckForSponsorshipAchievements(yearly);
        }
        if (type is SponsorshipType.Kit or SponsorshipType.ShirtS or SponsorshipType.NamingRights
            && GetBaseSponsorshipAmount(type, true) < yearly)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.MajorSponorshipDeal, new(type));
    }

    public static void CheckForSponsorshipAchievements(int totalRevenue)
    {
        if (totalRevenue >= 10_000_000) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Sign10MillSponsorshipDeal);
        if (totalRevenue > 99_999_999) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Sign100MillSponsorshipDeal);
    }

    /// <summary>The user finds five sponsors at his new club, whose deals end in different years. He has signed none of them.</summary>
    public void SetSponsorsForNewManager()
    {
        var today = DateManager.gameDate;
        var year = today.Year;
        var first = today.Month > 6 ? year + 1 : year;
        List<int> expiries = today.Month < 6
            ? [year, year + 1, year + 2, year + 1, year + 3]
            : [year + 1, first, year + 1, year + 2, year + 3];
        for (var type = SponsorshipType.Kit; type <= SponsorshipType.Partner3; type++)
        {
            var drawn = Rng.Next(0, expiries.Count);
            SetSponsorship(type, SponsorshipManager.GenerateRandomSponsor(_parentClub), expiries[drawn],
                GetBaseSponsorshipAmount(type, false));
            expiries.RemoveAt(drawn);
        }
    }

    private void SetSponsorship(SponsorshipType type, int sponsor, int expiryYear, int revenue)
    {
        _sponsorshipIds[(int)type] = sponsor;
        _sponsorshipExpiryYears[(int)type] = expiryYear;
        _sponsorshipRevenueWeekly[(int)type] = revenue;
    }
}
