/*
 * Runs the game's calendar without its screens: Start sets up user, game and fixtures, and each
 * call of Play then lives through one date. Play does the dated and monthly work first, then the
 * weekly work, then PlayDay with injuries and the transfer market, and moves the date last. The
 * state lives in the game's static managers, and the steps choose their work by the current date,
 * so their order matters. Closing the season is the exception: it jumps to 7 June by itself, where
 * PrepareSeason opens the next one.
 */
namespace Pitchvane.Lab;

/// <summary>Lets the clubs of the world live from day to day, in the order in which the game does it, with or without a user.</summary>
public sealed class WorldDays(GameController game)
{
    /// <summary>
    /// ForEach and foreach over this list throw if a step adds or removes a club meanwhile.
    /// </summary>
    private static List<Club> Clubs => DataManager.Clubs;

    private static DateTime Today => DateManager.gameDate;

    /// <summary>
    /// Read from the game each time, so a change of job is followed; null means that the user only
    /// looks on, and his steps are skipped.
    /// </summary>
    private Club? MyClub => game._myClub;

    /// <summary>A new game, in which the user is the director of a club or looks on.</summary>
    public static WorldDays Start(Club? myClub)
    {
        // CurrentUser and GameController.Instance are both set before the season is built, so that
        // code reaching for them finds this game and not an earlier one.
        var user = DataManager.CurrentUser = new PVXUser
        {
            _club = myClub?._clubID ?? PVXUser.OutOfWork,
            dirChairReputation = 70,
            managerialRating = 60,
            recievePlayerRecommendations = true,
            transferOfferCutOffVal = TransferMarket.transferOfferCutOff,
        };
        user.userMoraleData.ResetConfidenceForNewJob();
        var game = GameController.Instance = new GameController { _myClub = myClub };
        user.competitionHistoryManager.SetupHistoryForNewGame();
        DataManager.EnsureSquadSizesOnSeasonStart(true);
        FixtureManager.GenerateFixtures(firstSeason: true);
        StartContinentalSeason();
        return new WorldDays(game);
    }

    public void Play()
    {
        var today = Today;
        if (today is { Month: 6, Day: 30 }) UpdateContracts();
        CompetitionManager.CheckInternationalSchedule(today);
        if (today is { Month: 6, Day: < 24 }) PlayOffSeasonDay();
        else MadeUpMatches.Play(today);
        PlayStaffMarket();
        // Asking whether tomorrow is the first finds the last day of a month of any length. On 31
        // May this comes before the season can close, so May still gets its month's end.
        if (today.AddDays(1).Day == 1) CloseMonth();
        if (today is { Year: > 2023, Month: 7, Day: 2 }) MyClub?._squadController.CheckPlayerWages();
        if (DateManager.IsWeeklyProcessDay())
        {
            // Seven dates in a row hold each weekday once, so a weekly step on a fixed weekday
            // meets this range once a year. The ranges below work the same way.
            if (today is { Month: 5, Day: >= 24 and < 31 }) Clubs.ForEach(x => x.AwardFinalTvMoney());
            if (today is { Month: 5, Day: 31 } or { Month: 6, Day: < 7 })
            {
                CloseSeason();
                // CloseSeason has already moved the date to 7 June. Going on to AdvanceDate would
                // make it the 8th, and PrepareSeason would be missed.
                return;
            }
            Clubs.ForEach(x => x.WeeklyUpdate());
            if (today is { Month: 6, Day: >= 12 and <= 18 }) Clubs.ForEach(x => x._squadController.ExtendTopPlayerDeals());
        }
        PlayDay();
        DateManager.AdvanceDate();
    }

    private void PlayDay()
    {
        var today = Today;
        // Read once, before PlayMarket opens or closes anything, so the whole day goes by the same
        // answer.
        var open = TransferMarket.IsOpen();
        if (today.DayOfWeek == DayOfWeek.Sunday && DateManager.GetWeek() % 2 == 1) MoraleManager.UpdateMoraleBiWeekly();
        if (today.DayOfWeek == DayOfWeek.Monday && MyClub != null)
        {
            if (DateManager.GetWeek() % 2 == 1 && today.Month != 6) MyClub._squadController.UpdateDressingRoom();
            if (today is { Month: 1, Day: >= 12 and <= 18 }) TransferMarket.FindYouthPlayerToRecommend();
            if (today is { Month: 7, Day: >= 12 and <= 18 }) TransferMarket.FindLoaneeOffer();
            if (today is { Month: 1 or 7, Day: (>= 2 and <= 8) or (>= 16 and <= 22) }) MyClub.FindLoanTargetsForProspects();
        }
        // The better the coach is for his club, the shorter the wait between tips. Club 70 and
        // coach 75 give 9 days, club 80 and coach 60 give 34; the floor of 8 also keeps the
        // divisor above zero.
        if (DataManager.CurrentUser is { recievePlayerRecommendations: true } && MyClub?.GetStaffMember(StaffType.U23Manager) is { } coach
            && DateManager.dayIndex % Math.Max(8, MyClub.GetClubRating() - coach.GetRating() + 14) == 0)
            TransferMarket.FindU23PlayerToRecommend(open);
        Clubs.ForEach(x => x.DailyUpdate(today.DayOfWeek));
        TransferMarket.UpdateScoutReports();
        foreach (var player in DataManager.Players)
            if (player.IsInjured()) player.UpdateRecovery();
        game.CheckForLoanRecalls(today);
        PlayMarket(today, open);
        // What follows happens once a year, on 1 September: the other clubs fill their gaps with
        // youth before surplus free agents are trimmed.
        if (today is not { Month: 9, Day: 1 }) return;
        foreach (var club in Clubs)
            if (club != MyClub) club._squadController.GenerateYouthToFillSearchRequests();
        DataManager.TrimFreeAgentPlayersInOverwhelmedRoles(false);
    }

    private void PlayMarket(DateTime today, bool open)
    {
        var tomorrow = today.AddDays(1);
        // The window is opened on the eve, 31 December or 30 June, so that it is ready when the
        // first day begins.
        var opens = tomorrow is { Month: 1 or 7, Day: 1 };
        if (opens)
        {
            game.OpenTransferWindow(tomorrow);
            if (tomorrow.Month == 7) MyClub?.TransferWindowOpenCheckManagersThoughts();
        }
        // The closing day gets no window update: it falls through to the last lines and is treated
        // like a day outside the window. Other open days return early.
        if (today == TransferMarket.GetSummerWindowEndDate() || today == TransferMarket.GetWinterWindowEndDate()) game.CloseTransferWindow();
        else if (open)
        {
            // Three rounds a day in the first week of January and July, one a day afterwards.
            for (var steps = today is { Month: 1 or 7, Day: <= 7 } ? 3 : 1; steps > 0; steps--) TransferMarket.TransferWindowUpdate();
            if (TransferMarket.GetDaysLeftOfTransferWindow() == 2) game.WarnAboutClosingTransferWindow();
            TransferMarket.RecommendOverseasPlayer();
            return;
        }
        if (opens) TransferMarket.RecommendOverseasPlayer();
        else TransferMarket.OutOfTransferWindowUpdate();
    }

    private void PlayStaffMarket()
    {
        // From 8 to 30 June searches run twice and offers once every day. Otherwise they take
        // turns by dayIndex: 7 and 8 search, 9 handles offers.
        if (Today is { Month: 6, Day: >= 8 })
        {
            for (var pass = 0; pass < 2; pass++)
            {
                StaffTransferMarket.ProcessSearches();
                foreach (var club in Clubs)
                    if (club != MyClub) club._staffController.ProcessSearchRequests();
            }
            StaffTransferMarket.ProcessOffers();
        }
        else if (DateManager.dayIndex % 3 != 0) StaffTransferMarket.ProcessSearches();
        else StaffTransferMarket.ProcessOffers();
    }

    private void PlayOffSeasonDay()
    {
        switch (Today.Day)
        {
            // The first summer is left out because Start has already made its fixtures and
            // continental cups.
            case 7 when Today.Year > 2023:
                PrepareSeason();
                break;
            case 8:
                MyClub?._staffController.RetireRetirees(Today.Year == 2023);
                break;
            case 9:
                Clubs.ForEach(x => x._staffController.RenegotiateContractsAndDetermineRetirees(Today.Year == 2023));
                break;
            case 15:
                if (MyClub != null) YouthManager.GenerateNewYouthAtStartOfSeason();
                foreach (var club in Clubs)
                    if (club._currentLeague != null) club._financeController.FinaliseSeasonTicketSales();
                break;
        }
    }

    /// <summary>
    /// Runs on 30 June, before that day's CloseMonth and the opening of the window. The user's club
    /// gets no manager forced on it.
    /// </summary>
    private void UpdateContracts()
    {
        TransferMarket.CheckShortlistOnWIndowOpening();
        Clubs.ForEach(x => x._squadController.ResolveRemainingContracts());
        if (Today.Year > 2023) MyClub?._squadController.SeeIfAnyPlayersWantToSignForLife();
        foreach (var club in Clubs)
            if (club != MyClub) club._staffController.ForceHireManagerIfPositionVacant();
    }

    private void CloseMonth()
    {
        // Growth is applied before loans are retrieved and the clubs' monthly updates run.
        DataManager.Players.ForEach(x => x.ApplyGrowth());
        foreach (var club in Clubs)
        {
            club._squadController.RetrieveLoans(false);
            club.MonthlyUpdate();
        }
        if (Today.Month is 1 or 5 or 11 or 12) MoraleManager.UpdateMoraleBoardReview();
        if (Today.Month is 3 or 4) MyClub?._squadController.CheckOnYouthContracts(Today.Month);
        MyClub?._financeController.UpdateMonthlyFinances();
    }

    private void CloseSeason()
    {
        CompetitionManager.UpdateClubRanks();
        // Offers are handled before the search requests are cleared, and both before the clubs'
        // year-end updates.
        StaffTransferMarket.ProcessOffers();
        StaffTransferMarket.ClearSearchRequests();
        foreach (var club in Clubs)
        {
            club.FinalWeeklyUpdate();
            club.EndOfYearUpdate();
        }
        // The check comes after the step because 31 is not below 7: from 31 May a plain while
        // would not move at all. From any start between 31 May and 6 June it stops on 7 June, and
        // the days between are not played.
        do DateManager.AdvanceDate();
        while (Today.Day < 7);
    }

    private void PrepareSeason()
    {
        MoraleManager.UpdateMoraleAfterSeasonFinish();
        FixtureManager.GenerateFixtures(firstSeason: false);
        StartContinentalSeason();
        foreach (var club in Clubs)
        {
            club.ResetSeasonStats();
            club._financeController.CalculateBudgets(true, false);
        }
        DataManager.CurrentUser?.competitionHistoryManager.StartNewSeason();
        DataManager.UserMsgData()?.PrepareNewSeason();
        // Both lists are copies taken before StartOfSeasonUpdate, so whoever is released during it
        // does not face the retirement check this summer.
        var freePlayers = DataManager.Players.FindAll(x => x._clubID == Club.FREE_AGENT);
        var freeStaff = DataManager.Staffs.FindAll(x => x._clubID == Club.FREE_AGENT);
        Clubs.ForEach(x => x.StartOfSeasonUpdate());
        // Counted once, so that each free agent is judged by the same answer, however many retire
        // in the loop. Exactly 25,000 is not yet crowded.
        var crowded = DataManager.Players.Count(x => x._clubID > 0) > 25_000;
        foreach (var player in freePlayers) player.FreeAgentRetirementCheck(crowded);
        foreach (var staff in freeStaff)
            if (staff.RetirementRoll()) staff.Retire();
        DataManager.StaffAndPlayerRecycling();
        DataManager.EnsureSquadSizesOnSeasonStart(false);
        // Comes after recycling and filling the squads, so it reaches the players as those steps
        // leave them.
        DataManager.Players.ForEach(x => x.NewSeason());
        YouthManager.ReleaseAllYouth(2, true);
        TransferMarket.ClearTransferHistory();
        MyClub?._financeController.StartSeasonSponsorship();
    }

    private static void StartContinentalSeason()
    {
        CompetitionManager.Copa.Initialise();
        CompetitionManager.ChampsLeague.Initialise();
        CompetitionManager.EuroLeague.InitialiseQualifiers();
    }
}
