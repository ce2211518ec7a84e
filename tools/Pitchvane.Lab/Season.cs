namespace Pitchvane.Lab;

/// <summary>
/// The world's football without anybody at the game: every match on its day, and the turn of the season between. A user, where there
/// is one, skips his matches.
/// </summary>
public static class Season
{
    /// <summary>Draws up the first season. With a country, the domestic matches of all others are made up, as in a career there.</summary>
    public static void Begin(Country? country)
    {
        DataManager.CurrentUser = new PVXUser();
        DataManager.CurrentUser.competitionHistoryManager.SetupHistoryForNewGame();
        if (country is not null) GameController.Create()._myClub = DataManager.Clubs.FindLast(x => x._countryID == country);
        DataManager.CurrentUser.diary.Prepare(isNew: true);
        FixtureManager.GenerateFixtures(firstSeason: true);
    }

    /// <summary>Plays from today to the end of May.</summary>
    public static void Play() => PlayUntil(new DateTime(DateManager.gameDate.Year + 1, 6, 1));

    public static void PlayUntil(DateTime end)
    {
        var round = new MatchRound();
        for (var today = DateManager.gameDate; today < end; today = today.AddDays(1))
        {
            DateManager.SetDate(today);
            LongWork.Finish(CompetitionManager.CheckInternationalSchedule(today));
            var games = FixtureManager.GetFixturesForDate(today)
                .FindAll(x => x is { _played: false, _homeTeam: not null, _awayTeam: not null });
            var users = GameController.Instance?._myClub;
            LongWork.Finish(round.Play(games.FindAll(x => !x.Involves(users))));
            foreach (var match in games.Where(x => x.Involves(users))) SkippedMatch.Play(match, users!);
            foreach (var player in DataManager.Players)
                if (player.IsInjured()) player.UpdateRecovery();
            if (today.AddDays(1).Day == 1)
                foreach (var player in DataManager.Players) player.ApplyGrowth();
            if (today is { Month: 6, Day: 30 })
                foreach (var club in DataManager.Clubs) club._squadController.ResolveRemainingContracts();
        }
    }

    public static void Change()
    {
        CompetitionManager.UpdateClubRanks();
        foreach (var club in DataManager.Clubs)
        {
            club.FinalWeeklyUpdate();
            club.EndOfYearUpdate();
        }
        DateManager.SetDate(DateManager.GetEndOfSeasonDate());
        FixtureManager.GenerateFixtures(firstSeason: false);
        foreach (var club in DataManager.Clubs)
        {
            club.ResetSeasonStats();
            club._financeController.CalculateBudgets(true, false);
        }
        DataManager.CurrentUser!.competitionHistoryManager.StartNewSeason();
        foreach (var club in DataManager.Clubs) club.StartOfSeasonUpdate();
        foreach (var player in DataManager.Players) player.NewSeason();
    }
}
