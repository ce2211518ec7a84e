namespace Pitchvane.Game;

/// <summary>
/// What happens on which day: every rule of the game that goes by the calendar, from the morning to midnight. Clubs and
/// players have their turns in the order of the world. A save made in the middle of a day knows the step by its name, so a name
/// stays what it is.
/// </summary>
internal static class Timetable
{
    internal const int
        January = 1, February = 2, March = 3, April = 4, May = 5, June = 6,
        July = 7, August = 8, September = 9, October = 10, November = 11, December = 12;

    internal static readonly Days daily = new(_ => true);
    private static readonly Days weekly = new(_ => DateManager.IsWeeklyProcessDay());
    private static readonly Days monthly = new(x => x.AddDays(1).Day == 1);
    internal static readonly Days mondays = On(DayOfWeek.Monday);
    private static readonly Days summerBreak = daily.From(1, 23, June);
    private static readonly Days staffSummer = daily.From(8, 30, June);

    public static readonly Step[] Steps =
    [
        // In the morning.
        On(30, June).Do("shortlist", TransferMarket.CheckShortlistOnWIndowOpening),
        On(30, June).Run("contracts end", x => x.SeasonContractUpdates()),
        daily.Run("national teams", _ => CompetitionManager.CheckInternationalSchedule(Today)),

        // The matches. When the user's club has one, the day waits here until it is played.
        daily.Except(summerBreak).Run("rest before matches", x => x.ProcessTeamFitness(Today)),
        daily.Except(summerBreak).Run("matches", x => x.ProcessMatches(Today)),

        // The summer break.
        On(7, June).ForMyClub("last call for staff contracts", x => x._staffController.RemindOfEndingContracts()),
        On(7, June).LaterYears.Run("new season", x => x.BeginNewSeason()),
        On(8, June).ForMyClub("last call for player contracts", x => x._squadController.RemindOfEndingContracts()),
        On(9, June).InBoardroom.ForMyClub("season ticket price", MyClubDays.AskForSeasonTicketPrice),
        On(9, June).ForClubs("staff contracts",
            x => x._staffController.RenegotiateContractsAndDetermineRetirees(IsFirstYear)),
        On(15, June).ForMyClub("youth intake", _ => MyClubDays.TakeInYouth()),
        On(15, June).ForClubs("season ticket sales", FinaliseSeasonTicketSales),

        // The staff market.
        staffSummer.Run("summer applicants", _ => StaffTransferMarket.LookForApplicants()),
        staffSummer.ForOtherClubs("summer searches", x => x._staffController.ProcessSearchRequests()),
        staffSummer.Run("more summer applicants", _ => StaffTransferMarket.LookForApplicants()),
        staffSummer.ForOtherClubs("more summer searches", x => x._staffController.ProcessSearchRequests()),
        staffSummer.Do("summer staff offers", StaffTransferMarket.ProcessOffers),
        daily.Except(staffSummer).And(_ => DateManager.dayIndex % 3 != 0).Run("staff applicants",
            _ => StaffTransferMarket.LookForApplicants()),
        daily.Except(staffSummer).And(_ => DateManager.dayIndex % 3 == 0).Do("staff offers", StaffTransferMarket.ProcessOffers),

        // The user's plans.
        On(15, June).Do("plan of July", PlanNextMonth),
        daily.NotIn(May, June).And(x => x.Day == DateTime.DaysInMonth(x.Year, x.Month) - 8).Do("plan of next month", PlanNextMonth),
        mondays.From(1, 7, July).Do("end of pre-season", EndPreSeason),
        On(25, June).ForMyClub("budget reminder", MyClubDays.RemindChairmanOfBudget),

        // A month ends.
        monthly.ForPlayers("growth", x => x.ApplyGrowth()),
        monthly.ForClubs("clubs' month", CloseMonth),
        monthly.In(November).Do("job offers after sackings", x => x.CheckForJobOfferAfterErraticSackings()),
        monthly.In(November, December, January, May).Do("board review", MoraleManager.UpdateMoraleBoardReview),
        monthly.In(March, April).ForMyClub("youth contracts", x => x._squadController.CheckOnYouthContracts(Today.Month)),
        monthly.NotIn(June, July).Do("awards of the month",
            x => x.SendManagerOfTheMonthAndTopScorersEmails(x.AwardsCountry)),
        monthly.NotIn(May, June).ForMyClub("monthly messages", x => x.CheckForMonthlyMessages()),
        monthly.ForMyClub("monthly finances", x => x._financeController.UpdateMonthlyFinances()),
        monthly.In(May).ForMyClub("request to share", MyClubDays.AskToShare),
        monthly.In(June, December, April).ForMyClub("agents' recommendations", x => x.CheckAgentRecommendations(Today)),
        monthly.In(January).ForMyClub("invitation to the community", MyClubDays.InviteToCommunity),
        monthly.ForMyClub("sale of the club", MyClubDays.SeeWhetherClubIsSold),
        monthly.ForMyClub("user's pay", _ => MyClubDays.PayUser()),
        monthly.Do("campaigns' month", x => DataManager.CurrentUser?.campaignController.MonthlyUpdate(x._myClub)),

        // The eve of the season's last day, and a new window's wages.
        On(DayOfWeek.Thursday).And(x => IsLastWeek(x.AddDays(1))).ForMyClub("season awards", MyClubDays.ShowSeasonAwards),
        On(2, July).LaterYears.ForMyClub("player wages", x => x._squadController.CheckPlayerWages()),

        // A week ends; the last week of the season ends the day as well.
        weekly.From(24, 30, May).Do("last place", x => x.PreventRelegationFromBottomLeague()),
        weekly.From(24, 30, May).Run("books of May", x => x.CloseBooksOfMay()),
        weekly.And(IsLastWeek).Run("end of season", x => x.EndOfSeason()),
        weekly.Do("rumours", x => x.CheckForStaffAndPlayerRumours(Today)),
        weekly.ForClubs("clubs' week", x => x.WeeklyUpdate()),
        weekly.From(12, 18, June).ForClubs("longer deals for the best", x => x._squadController.ExtendTopPlayerDeals()),
        weekly.From(24, 30, June).LaterYears.InBoardroom.ForMyClub("tactics for the season", x => x.CheckManagersTacticsStartOfSeason()),
        weekly.From(1, 7, January).InBoardroom.ForMyClub("tactics at mid-season", x => x.CheckManagersTacticsMidSeason()),
        weekly.From(8, 14, August).ForMyClub("word about loans", MyClubDays.PointToLoans),
        weekly.Run("missed matches", x => x.CheckAllLastWeeksFixturesArePlayed(Today)),

        // Every day, and some days of the week.
        On(DayOfWeek.Saturday).From(25, 31, May).ForMyClub("year's accounts", _ => MyClubDays.SendYearsAccounts()),
        On(DayOfWeek.Sunday).And(IsOddWeek).Do("morale", MoraleManager.UpdateMoraleBiWeekly),
        mondays.And(IsOddWeek).NotIn(June).ForMyClub("dressing room", x => x._squadController.UpdateDressingRoom()),
        mondays.ForMyClub("feedback", x => x.CheckForBiWeeklyFeedbackMessages(TransferMarket.IsOpen())),
        mondays.ForMyClub("training focus", x => x.CheckTrainingFocus(FixtureManager.GetNextFixtureForClub(x))),
        mondays.From(12, 18, January).ForMyClub("youth worth a look", _ => TransferMarket.FindYouthPlayerToRecommend()),
        mondays.From(12, 18, July).ForMyClub("loan on offer", _ => TransferMarket.FindLoaneeOffer()),
        mondays.In(July, January).And(x => x.Day is (>= 2 and <= 8) or (>= 16 and <= 22)).ForMyClub("loans for prospects",
            x => x.FindLoanTargetsForProspects()),
        mondays.Do("team of the week", x => x.CalculateTeamOfTheWeek(x._myClub)),
        daily.ForMyClub("under-23 manager", MyClubDays.HearU23Manager),
        daily.ForClubs("clubs' day", x => x.DailyUpdate(Today.DayOfWeek)),
        daily.Do("scout reports", TransferMarket.UpdateScoutReports),
        daily.ForPlayers("recovery", Heal),
        On(24, June).ForMyClub("costliest places before summer", x => x.NameCostliestPlaces()),
        On(24, December).ForMyClub("costliest places before winter", x => x.NameCostliestPlaces()),
        On(30, June).ForMyClub("summer squad report", MyClubDays.ReportOnSquad),
        On(31, December).ForMyClub("winter squad report", MyClubDays.ReportOnSquad),
        On(14, December).WhileEmployed.Do("job offer from a disappointed club", x => x.CheckForJobOfferFromTeamBelowExpectations()),
        On(14, December).WhileEmployed.Do("job offers through the agent", x => x.CheckForAgentJobOffers()),
        On(15, December).ForMyClub("contracts at mid-season", x => x._squadController.MidSeasonCOntractReminder()),
        daily.In(March, April, May).And(x => x.Day == 1).ForMyClub("ending contracts", x => x._squadController.RemindOfEndingContracts()),
        On(15, February).ForMyClub("staff contracts in winter", x => x._staffController.RemindOfEndingContracts()),
        On(15, May).ForMyClub("staff contracts in spring", x => x._staffController.RemindOfEndingContracts()),
        daily.Do("television", x => x.CheckForTelevisedFixtureTomorrow(Today)),
        daily.Do("loan recalls", x => x.CheckForLoanRecalls(Today)),
        daily.Run("transfer window", x => x.ProcessTransferWindow(Today)),
        On(1, September).ForOtherClubs("youth for open searches", x => x._squadController.GenerateYouthToFillSearchRequests()),
        On(1, September).Do("surplus free agents", () => DataManager.TrimFreeAgentPlayersInOverwhelmedRoles()),
        daily.Do("campaigns' day", x => DataManager.CurrentUser?.campaignController.DailyUpdate(x._myClub)),

        // Whoever looks for a club doesn't sleep through the vacancies.
        monthly.OutOfWork.Do("a month without a club", x => x.HaltAdvance()),
        On(DayOfWeek.Sunday).OutOfWork.Do("new vacancies", x => x.WatchVacancies()),

        // Midnight.
        daily.Run("midnight", x => x.AdvanceDate()),
    ];

    private static readonly Dictionary<string, int> places = Steps.Index().ToDictionary(x => x.Item.Name, x => x.Index);

    private static DateTime Today => DateManager.gameDate;

    private static bool IsFirstYear => Today.Year == DateManager.startYear;

    /// <summary>The place of the step with which a saved day goes on; the first when there is none.</summary>
    public static int Find(string savedStep) => places.GetValueOrDefault(FormerSteps.GetName(savedStep) ?? savedStep);

    public static Step Get(string name) => Steps[places[name]];

    internal static Days On(int day, int month) => new(x => x.Day == day && x.Month == month);

    internal static Days On(DayOfWeek day) => new(x => x.DayOfWeek == day);

    private static bool IsOddWeek(DateTime day) => DateManager.GetWeek() % 2 == 1;

    private static bool IsLastWeek(DateTime day) => day is { Month: May, Day: 31 } or { Month: June, Day: <= 6 };

    private static void PlanNextMonth() => DataManager.CurrentUser?.diary.SetupNextMonthsDiary(Today);

    /// <summary>The hardest weeks are over, also for whoever takes over his first squad later.</summary>
    private static void EndPreSeason() => DataManager.CurrentUser?.TrainAsHardAs(PVXUser.BalancedTraining);

    private static void FinaliseSeasonTicketSales(Club club)
    {
        if (club._currentLeague != null) club._financeController.FinaliseSeasonTicketSales();
    }

    private static void CloseMonth(Club club)
    {
        club._squadController.RetrieveLoans(endOfSeason: false);
        club.MonthlyUpdate();
    }

    private static void Heal(Player player)
    {
        if (player.IsInjured()) player.UpdateRecovery();
    }
}
