namespace Pitchvane.Game;

/// <summary>
/// Earlier games saved no name of a step but the line of code that did its work, and five of these lines stood in more than
/// one. Their careers go on at the same step all the same.
/// </summary>
internal static class FormerSteps
{
    /// <summary>In the order of the day.</summary>
    private static readonly (string Line, string Name)[] names =
    [
        ("TransferMarket.CheckShortlistOnWIndowOpening", "shortlist"),
        ("x => x.SeasonContractUpdates()", "contracts end"),
        ("_ => CompetitionManager.CheckInternationalSchedule(Today)", "national teams"),
        ("x => x.ProcessTeamFitness(Today)", "rest before matches"),
        ("x => x.ProcessMatches(Today)", "matches"),
        ("x => x._staffController.FinalStaffContractsExpiringReminder()", "last call for staff contracts"),
        ("x => x.BeginNewSeason()", "new season"),
        ("x => x._squadController.FinalPlayerContractsExpiringReminder()", "last call for player contracts"),
        ("x => x._staffController.RetireRetirees(IsFirstYear)", "season ticket price"), // staff stay as long as their contracts
        ("staff retire", "season ticket price"),
        ("MyClubDays.AskForSeasonTicketPrice", "season ticket price"),
        ("x => x._staffController.RenegotiateContractsAndDetermineRetirees(IsFirstYear)", "staff contracts"),
        ("_ => MyClubDays.TakeInYouth()", "youth intake"),
        ("FinaliseSeasonTicketSales", "season ticket sales"),
        ("_ => StaffTransferMarket.LookForApplicants()", "summer applicants"),
        ("x => x._staffController.ProcessSearchRequests()", "summer searches"),
        ("_ => StaffTransferMarket.LookForApplicants()", "more summer applicants"),
        ("x => x._staffController.ProcessSearchRequests()", "more summer searches"),
        ("StaffTransferMarket.ProcessOffers", "summer staff offers"),
        ("_ => StaffTransferMarket.LookForApplicants()", "staff applicants"),
        ("StaffTransferMarket.ProcessOffers", "staff offers"),
        ("PlanNextMonth", "plan of July"),
        ("PlanNextMonth", "plan of next month"),
        ("EndPreSeason", "end of pre-season"),
        ("MyClubDays.RemindChairmanOfBudget", "budget reminder"),
        ("x => x.ApplyGrowth()", "growth"),
        ("CloseMonth", "clubs' month"),
        ("x => x.CheckForJobOfferAfterErraticSackings()", "job offers after sackings"),
        ("MoraleManager.UpdateMoraleBoardReview", "board review"),
        ("x => x._squadController.CheckOnYouthContracts(Today.Month)", "youth contracts"),
        ("x => x.SendManagerOfTheMonthAndTopScorersEmails(x.AwardsCountry, Today.Month == May)", "awards of the month"),
        ("x => x._financeController.UpdateMonthlyFinances()", "monthly finances"),
        ("x => x.CheckForMonthlyMessages()", "monthly messages"),
        ("MyClubDays.AskToShare", "request to share"),
        ("x => x.CheckAgentRecommendations(Today)", "agents' recommendations"),
        ("MyClubDays.InviteToCommunity", "invitation to the community"),
        ("MyClubDays.SeeWhetherClubIsSold", "sale of the club"),
        ("_ => MyClubDays.PayUser()", "user's pay"),
        ("x => DataManager.CurrentUser?.campaignController.MonthlyUpdate(x._myClub)", "campaigns' month"),
        ("MyClubDays.ShowSeasonAwards", "season awards"),
        ("x => x._squadController.CheckPlayerWages()", "player wages"),
        ("x => x.CloseBooksOfMay()", "books of May"),
        ("x => x.PreventRelegationFromBottomLeague()", "last place"),
        ("x => x.EndOfSeason()", "end of season"),
        ("x => x.CheckForStaffAndPlayerRumours(Today)", "rumours"),
        ("x => x.WeeklyUpdate()", "clubs' week"),
        ("x => x._squadController.ExtendTopPlayerDeals()", "longer deals for the best"),
        ("x => x.CheckManagersTacticsStartOfSeason()", "tactics for the season"),
        ("x => x.CheckManagersTacticsMidSeason()", "tactics at mid-season"),
        ("MyClubDays.PointToLoans", "word about loans"),
        ("x => x.CheckAllLastWeeksFixturesArePlayed(Today)", "missed matches"),
        ("_ => MyClubDays.SendYearsAccounts()", "year's accounts"),
        ("MoraleManager.UpdateMoraleBiWeekly", "morale"),
        ("x => x._squadController.UpdateDressingRoom()", "dressing room"),
        ("x => x.CheckForBiWeeklyFeedbackMessages(TransferMarket.IsOpen())", "feedback"),
        ("x => x.CheckTrainingFocus(FixtureManager.GetNextFixtureForClub(x))", "training focus"),
        ("_ => TransferMarket.FindYouthPlayerToRecommend()", "youth worth a look"),
        ("_ => TransferMarket.FindLoaneeOffer()", "loan on offer"),
        ("x => x.FindLoanTargetsForProspects()", "loans for prospects"),
        ("x => x.CalculateTeamOfTheWeek(x._myClub)", "team of the week"),
        ("MyClubDays.HearU23Manager", "under-23 manager"),
        ("x => x.DailyUpdate(Today.DayOfWeek)", "clubs' day"),
        ("TransferMarket.UpdateScoutReports", "scout reports"),
        ("Heal", "recovery"),
        ("MyClubDays.ReportOnSquad", "summer squad report"),
        ("MyClubDays.ReportOnSquad", "winter squad report"),
        ("x => x.CheckForJobOfferFromTeamBelowExpectations()", "job offer from a disappointed club"),
        ("x => x.CheckForAgentJobOffers()", "job offers through the agent"),
        ("x => x._squadController.MidSeasonCOntractReminder()", "contracts at mid-season"),
        ("x => x.CheckForTelevisedFixtureTomorrow(Today)", "television"),
        ("x => x.CheckForLoanRecalls(Today)", "loan recalls"),
        ("x => x.ProcessTransferWindow(Today)", "transfer window"),
        ("x => x._squadController.GenerateYouthToFillSearchRequests()", "youth for open searches"),
        ("() => DataManager.TrimFreeAgentPlayersInOverwhelmedRoles(fullTrim: false)", "surplus free agents"),
        ("x => DataManager.CurrentUser?.campaignController.DailyUpdate(x._myClub)", "campaigns' day"),
        ("x => x.AdvanceDate()", "midnight"),
    ];

    private static readonly ILookup<string, Step> steps = names.ToLookup(x => x.Line, x => Timetable.Get(x.Name));

    /// <summary>Clubs look for staff twice a day in summer; what they offer the first time is settled by night.</summary>
    private static bool HaveClubsMadeOffers => StaffTransferMarket.ActiveOffers.Values.Any(x => x.offers.Exists(y => y._club != MyClub));

    /// <summary>
    /// Null when no game saved such a line. Where it stood in several steps, today's date tells which was meant, or the staff market.
    /// </summary>
    public static string? GetName(string line)
    {
        var meant = steps[line].ToList();
        if (meant.FindAll(x => x.IsDue()) is { Count: > 0 } due) meant = due;
        return (HaveClubsMadeOffers ? meant.LastOrDefault() : meant.FirstOrDefault())?.Name;
    }
}
