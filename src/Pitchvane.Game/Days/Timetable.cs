namespace Pitchvane.Game;

/// <summary>
/// What happens on which day: every rule of the game that goes by the calendar, from the morning to midnight. Clubs and
/// players have their turns in the order of the world.
/// </summary>
internal static class Timetable
{
    internal const int January = 1, February = 2, March = 3, April = 4, May = 5, June = 6, July = 7, August = 8, September = 9, October = 10,
        November = 11, December = 12;

    private const int balancedTraining = 1;

    internal static readonly Days daily = new(_ => true);
    private static readonly Days weekly = new(_ => DateManager.IsWeeklyProcessDay());
    private static readonly Days monthly = new(x => x.AddDays(1).Day == 1);
    internal static readonly Days mondays = On(DayOfWeek.Monday);
    private static readonly Days summerBreak = daily.From(1, 23, June);
    private static readonly Days staffSummer = daily.From(8, 30, June);

    public static readonly Step[] Steps =
    [
        // In the morning.
        On(30, June).Do(TransferMarket.CheckShortlistOnWIndowOpening),
        On(30, June).Run(x => x.SeasonContractUpdates()),
        daily.Run(_ => CompetitionManager.CheckInternationalSchedule(Today)),

        // The matches. When the user's club has one, the day waits here until it is played.
        daily.Except(summerBreak).Run(x => x.ProcessTeamFitness(Today)),
        daily.Except(summerBreak).Run(x => x.ProcessMatches(Today)),

        // The summer break.
        On(7, June).ForMyClub(x => x._staffController.FinalStaffContractsExpiringReminder()),
        On(7, June).LaterYears.Run(x => x.BeginNewSeason()),
        On(7, June).ForMyClub(x => x._squadController.FinalPlayerContractsExpiringReminder()),
        On(8, June).ForMyClub(x => x._staffController.RetireRetirees(IsFirstYear)),
        On(9, June).InBoardroom.ForMyClub(MyClubDays.AskForSeasonTicketPrice),
        On(9, June).WhileEmployed.ForClubs(x => x._staffController.RenegotiateContractsAndDetermineRetirees(IsFirstYear)),
        On(15, June).ForMyClub(_ => MyClubDays.TakeInYouth()),
        On(15, June).WhileEmployed.ForClubs(FinaliseSeasonTicketSales),

        // The staff market.
        staffSummer.Run(_ => StaffTransferMarket.LookForApplicants()),
        staffSummer.ForOtherClubs(x => x._staffController.ProcessSearchRequests()),
        staffSummer.Run(_ => StaffTransferMarket.LookForApplicants()),
        staffSummer.ForOtherClubs(x => x._staffController.ProcessSearchRequests()),
        staffSummer.Do(StaffTransferMarket.ProcessOffers),
        daily.Except(staffSummer).And(_ => DateManager.dayIndex % 3 != 0).Run(_ => StaffTransferMarket.LookForApplicants()),
        daily.Except(staffSummer).And(_ => DateManager.dayIndex % 3 == 0).Do(StaffTransferMarket.ProcessOffers),

        // The user's plans.
        On(15, June).Do(PlanNextMonth),
        daily.NotIn(May, June).And(x => x.Day == DateTime.DaysInMonth(x.Year, x.Month) - 8).Do(PlanNextMonth),
        mondays.From(1, 7, July).Do(EndPreSeason),
        On(25, June).ForMyClub(MyClubDays.RemindChairmanOfBudget),

        // A month ends.
        monthly.ForPlayers(x => x.ApplyGrowth()),
        monthly.ForClubs(CloseMonth),
        monthly.In(November).Do(x => x.CheckForJobOfferAfterErraticSackings()),
        monthly.In(November, December, January, May).Do(MoraleManager.UpdateMoraleBoardReview),
        monthly.In(March, April).ForMyClub(x => x._squadController.CheckOnYouthContracts(Today.Month)),
        monthly.NotIn(June, July).Do(x => x.SendManagerOfTheMonthAndTopScorersEmails(x.AwardsCountry, Today.Month == May)),
        monthly.ForMyClub(x => x._financeController.UpdateMonthlyFinances()),
        monthly.NotIn(May, June).ForMyClub(x => x.CheckForMonthlyMessages()),
        monthly.In(May).ForMyClub(MyClubDays.AskToShare),
        monthly.In(June, December, April).ForMyClub(x => x.CheckAgentRecommendations(Today)),
        monthly.In(January).ForMyClub(MyClubDays.InviteToCommunity),
        monthly.ForMyClub(MyClubDays.SeeWhetherClubIsSold),
        monthly.ForMyClub(_ => MyClubDays.PayUser()),
        monthly.Do(x => DataManager.CurrentUser?.campaignController.MonthlyUpdate(x._myClub)),

        // The eve of the season's last day, and a new window's wages.
        On(DayOfWeek.Thursday).And(x => IsLastWeek(x.AddDays(1))).ForMyClub(MyClubDays.ShowSeasonAwards),
        On(2, July).LaterYears.ForMyClub(x => x._squadController.CheckPlayerWages()),

        // A week ends; the last week of the season ends the day as well.
        weekly.From(24, 30, May).Run(x => x.CloseBooksOfMay()),
        weekly.From(24, 30, May).Do(x => x.PreventRelegationFromBottomLeague()),
        weekly.And(IsLastWeek).Run(x => x.EndOfSeason()),
        weekly.Do(x => x.CheckForStaffAndPlayerRumours(Today)),
        weekly.ForClubs(x => x.WeeklyUpdate()),
        weekly.From(12, 18, June).ForClubs(x => x._squadController.ExtendTopPlayerDeals()),
        weekly.From(24, 30, June).LaterYears.InBoardroom.ForMyClub(x => x.CheckManagersTacticsStartOfSeason()),
        weekly.From(1, 7, January).InBoardroom.ForMyClub(x => x.CheckManagersTacticsMidSeason()),
        weekly.From(8, 14, August).ForMyClub(MyClubDays.PointToLoans),
        weekly.Run(x => x.CheckAllLastWeeksFixturesArePlayed(Today)),

        // Every day, and some days of the week.
        On(DayOfWeek.Saturday).From(25, 31, May).ForMyClub(_ => MyClubDays.SendYearsAccounts()),
        On(DayOfWeek.Sunday).And(IsOddWeek).Do(MoraleManager.UpdateMoraleBiWeekly),
        mondays.And(IsOddWeek).NotIn(June).ForMyClub(x => x._squadController.UpdateDressingRoom()),
        mondays.ForMyClub(x => x.CheckForBiWeeklyFeedbackMessages(TransferMarket.IsOpen())),
        mondays.ForMyClub(x => x.CheckTrainingFocus(FixtureManager.GetNextFixtureForClub(x))),
        mondays.From(12, 18, January).ForMyClub(_ => TransferMarket.FindYouthPlayerToRecommend()),
        mondays.From(12, 18, July).ForMyClub(_ => TransferMarket.FindLoaneeOffer()),
        mondays.In(July, January).And(x => x.Day is (>= 2 and <= 8) or (>= 16 and <= 22)).ForMyClub(x => x.FindLoanTargetsForProspects()),
        mondays.Do(x => x.CalculateTeamOfTheWeek(x._myClub)),
        daily.ForMyClub(MyClubDays.HearU23Manager),
        daily.ForClubs(x => x.DailyUpdate(Today.DayOfWeek)),
        daily.Do(TransferMarket.UpdateScoutReports),
        daily.ForPlayers(Heal),
        On(30, June).ForMyClub(MyClubDays.ReportOnSquad),
        On(31, December).ForMyClub(MyClubDays.ReportOnSquad),
        On(14, December).WhileEmployed.Do(x => x.CheckForJobOfferFromTeamBelowExpectations()),
        On(14, December).WhileEmployed.Do(x => x.CheckForAgentJobOffers()),
        On(15, December).ForMyClub(x => x._squadController.MidSeasonCOntractReminder()),
        daily.Do(x => x.CheckForTelevisedFixtureTomorrow(Today)),
        daily.Do(x => x.CheckForLoanRecalls(Today)),
        daily.Run(x => x.ProcessTransferWindow(Today)),
        On(1, September).ForOtherClubs(x => x._squadController.GenerateYouthToFillSearchRequests()),
        On(1, September).Do(() => DataManager.TrimFreeAgentPlayersInOverwhelmedRoles(fullTrim: false)),
        daily.Do(x => DataManager.CurrentUser?.campaignController.DailyUpdate(x._myClub)),

        // Midnight.
        daily.Run(x => x.AdvanceDate()),
    ];

    private static DateTime Today => DateManager.gameDate;

    private static bool IsFirstYear => Today.Year == DateManager.startYear;

    internal static Days On(int day, int month) => new(x => x.Day == day && x.Month == month);

    internal static Days On(DayOfWeek day) => new(x => x.DayOfWeek == day);

    private static bool IsOddWeek(DateTime day) => DateManager.GetWeek() % 2 == 1;

    private static bool IsLastWeek(DateTime day) => day is { Month: May, Day: 31 } or { Month: June, Day: <= 6 };

    private static void PlanNextMonth() => DataManager.CurrentUser?.diary.SetupNextMonthsDiary(Today);

    /// <summary>The hardest weeks are over, also for whoever takes over his first squad later.</summary>
    private static void EndPreSeason()
    {
        if (DataManager.CurrentUser is { } user) user.trainingIntensity = balancedTraining;
    }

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
