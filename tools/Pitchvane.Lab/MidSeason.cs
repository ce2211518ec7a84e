namespace Pitchvane.Lab;

/// <summary>A world in October, for screens that live from results.</summary>
public static class MidSeason
{
    private static readonly DateTime october = new(2023, 10, 14);

    /// <summary>The user has just taken over the best club of a division.</summary>
    public static Club Open(Country country = Country.England, int tier = 1,
        DateTime? day = null, PVXUser.UserRole role = PVXUser.UserRole.Manager)
    {
        var today = day ?? october;
        NewWorld.Open();
        Season.Begin(country);
        Season.PlayUntil(today);
        DateManager.SetDate(today);
        var club = DataManager.Clubs.Where(x => x._countryID == country && x._tier == tier).MaxBy(x => x.GetClubRating())!;
        foreach (var player in club._squadController._allPlayers) player.UpdateFitnessLevelAndSharpness();
        var user = DataManager.CurrentUser!;
        (user._coins, user._directorsPoints) = (41_200, 12);
        (user._firstName, user._lastName, user._nationality) = ("Maximilian", "Featherstonehaugh", $"{Country.England}");
        (user.managerialRating, user.userXP, user.PreferredPlaystyle, user.agentContractExpireYear) =
            (58, 4_200, club._playingStyle, today.Year + 1);
        GameController.Instance!._currentUser = user;
        GameController.Instance.SetClub(club, 3, customClub: false, anyClubMode: false, role);
        club._squadController.UpdateSquadStatuses(setSquadNumbers: true);
        NewCareer.Answer();
        TickerTapeList.ClearAllMessages();
        RewardsList.HardReset();
        (Palette.Club1, Palette.Club2) = club.Colours;
        user.diary.PlanWeekAhead(today.AddDays(-(int)today.DayOfWeek));
        return club;
    }

    /// <summary>All fees are spent, and the season will end in this debt.</summary>
    public static void LeadIntoDebt(Club club, int debt)
    {
        var money = club._financeController;
        money._transferBudget -= money.GetRemainingTransferBudget(excludeWitheld: true);
        money._balance -= money.GetForecast().ClosingBalance + debt;
    }
}
