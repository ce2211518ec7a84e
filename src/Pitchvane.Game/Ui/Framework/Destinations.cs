namespace Pitchvane.Game;

/// <summary>Which screen serves which room that rules can send the player to. A new screen is one line here.</summary>
public static class Destinations
{
    private static readonly Dictionary<Destination, Action<Way>> rooms = new()
    {
        [Destination.Player] = way => Open<PlayerInfo_Panel>(x => x.SetPlayer(way.Player!)),
        [Destination.Staff] = way => Open<MyStaffDataCard>(x => x.SetStaff(way.Staff!)),
        [Destination.StaffRoom] = way => Open<Staff_Panel>(x => x.SetUpForClub(way.Club ?? MyClub)),
        [Destination.Squad] = way => Open<SquadList_Panel>(x => x.SetClub(way.Club ?? MyClub)),
        [Destination.SquadReport] = way => Open(way.Club),
        [Destination.Stadium] = _ => PanelManager.Show<Stadium_Panel>(),
        [Destination.Academy] = _ => PanelManager.Show<YouthAcademyPanel>(),
        [Destination.ForceTactics] = way => Open<ForceTacticsPopUp>(x => x.SetStaff(way.Staff!)),
        [Destination.Inbox] = way => Open<MailBox_Panel>(x => x.SetMailOnLoad(way.Mail)),
        [Destination.Home] = _ => PanelManager.Show<HomeScreen_Panel>(),
        [Destination.You] = _ => PanelManager.Show<MyProfilePanel>(),
        [Destination.Settings] = _ => PanelManager.Show<SettingsPanel>(),
        [Destination.Leagues] = _ => PanelManager.Show<CompetitionDisplay_Panel>(),
        [Destination.Fixtures] = _ => PanelManager.Show<FixturesResultsDisplay_Panel>(),
        [Destination.Diary] = way => Open<DiaryPanel>(x => x.SetDiaryMonth(next: way.Value == 1)),
        [Destination.TrainingSchedule] = _ => PanelManager.Show<TrainingSchedulePanel>(),
        [Destination.TrainingPlanner] = _ => PanelManager.Show<TrainingPlannerPanel>(),
        [Destination.U23Squad] = _ => PanelManager.Show<PlayersSelectPopUp>(),
        [Destination.U23Match] = _ => GameController.Instance?.GoToU23Match(),
        [Destination.ContractTalks] = TalkTerms,
        [Destination.Renewal] = TalkTerms,
        [Destination.Approach] = GoOnAsking,
        [Destination.ManagersTerms] = way => TalkTerms(way.Staff, (PVXUser.ManagerControl)way.Value),
        [Destination.PlayerBid] = way => Open<TransfersMakeOfferPopUp>(x => x.SetPlayer(way.Player!)),
        [Destination.BidTalks] = way => Open<TransfersRecieveOfferPopUp>(x => x.SetupTransferNegotiation(way.Mail!)),
        [Destination.ScoutSearch] = way => Open<ScoutSearch_Panel>(x => x.SetStaff(way.Staff)),
        [Destination.Scouting] = _ => PanelManager.Show<ScoutHubPanel>(),
        [Destination.Targets] = _ => PanelManager.Show<TransferMarketShortlist_Panel>(),
        [Destination.AskingPrice] = way => Open<TransferListPlayerPopUp>(x => x.SetPlayer(way.Player!)),
        [Destination.Agents] = _ => PanelManager.Show<HireAgentPopUp>(),
        [Destination.LoanOffers] = _ => PanelManager.Show<LoanOffersPanel>(),
        [Destination.LoanTalks] = way => Open<LoanAgreement_Popup>(x => x.SetPlayer(way.Player!)),
        [Destination.LoanWatch] = _ => PanelManager.Show<LoanWatchPanel>(),
        [Destination.Hints] = _ => PanelManager.Show<HintsAndTipsPanel>(),
        [Destination.Awards] = way => Open<MonthlyAwardsPanel>(x => x.SetLetter(way.Mail!)),
        [Destination.NationalSquad] = way => Open<InternationalSquadPanel>(x => x.SetCountry(NationalTournament.Of(way.Mail!).Nation)),
        [Destination.Jobs] = way => Open(way.Mail),
        [Destination.Interview] = way => OpenInterview(way),
        [Destination.SponsorCall] = way => PhoneCallPopUp.StartPhoneCall(SponsorTerms.Of(way.Mail!)),
        [Destination.Finances] = _ => PanelManager.Show<FinancesPanel>(),
        [Destination.Ledger] = _ => PanelManager.Show<FinancialBreakdown_Panel>(),
        [Destination.Budgets] = _ => PanelManager.Show<BudgetsPanel>(),
        [Destination.Sponsors] = _ => PanelManager.Show<CommercialSponsorshipPanel>(),
        [Destination.Commerce] = _ => PanelManager.Show<MatchdayRevenuePanel>(),
        [Destination.RaiseFinance] = _ => PanelManager.Show<RaiseFinanceScreenUtil>(),
        [Destination.Investors] = _ => PanelManager.Show<RaiseFinanceScreenUtil>(),
        [Destination.TicketPrices] = way =>
            Open<SetTicketPricePopUp>(x => x.Answer(way.Mail)),
        [Destination.Board] = _ => PanelManager.Show<BoardOfDirectorsPanel>(),
        [Destination.Boosts] = _ => PanelManager.Show<UpgradesPanel>(),
        [Destination.Editor] = _ => PanelManager.Show<EditorMain>(),
        [Destination.TransferMarket] = _ => PanelManager.Show<TransferMarketMain_Panel>(),
        [Destination.NewCareer] = way => Restart.RestartCareer(keepReputation: way.Value == 1),
    };

    public static void Go(Way way)
    {
        if (rooms.TryGetValue(way.To, out var open)) open(way);
    }

    /// <summary>What the agent was asked for stands in his letter.</summary>
    private static void Open(Mail? search)
    {
        if (search is null) PanelManager.Show<JobsScreen_Panel>();
        else PanelManager.Get<JobsScreen_Panel>()?.OnAgentMode(JobWishes.Of(search));
    }

    /// <summary>After a letter from the club, or once the user has left his own for it.</summary>
    private static void OpenInterview(Way way)
    {
        if ((way.Mail?.GetClub() ?? way.Club) is not { } club) return;
        var isWelcome = DataManager.CurrentUser!.CanApplyForJob(club);
        PanelManager.Get<InterviewPanel>()?.StartInterview(club,
            way.Mail is { } letter ? JobInterview.TypeOf(letter)
                : isWelcome ? InterviewPanel.InterviewType.Standard : InterviewPanel.InterviewType.AnyClub, way.Value);
    }

    /// <summary>Whoever was paid for listens now, his club too.</summary>
    private static void GoOnAsking(Way way)
    {
        if (way.Staff is { } member) Open<MyStaffDataCard>(x => x.GoOnWith(member, (StaffType)way.Value));
        else if (way.Player is { } player) Open<PlayerInfo_Panel>(x =>
        {
            x.SetPlayer(player);
            x.OnClickMakeApproach();
        });
    }

    /// <summary>
    /// With one of the staff about the post in question, or else about his own; which other one he wants has to be found out.
    /// </summary>
    private static void TalkTerms(Way way)
    {
        if (way is { To: Destination.Renewal, Staff: { } willing, Value: 1 })
        {
            Open<MyStaffDataCard>(x => x.GoOnWith(willing, DataManager.CurrentUser!.roleToApproachFor));
            return;
        }
        Open<StaffRenewContractPopUp>(x =>
        {
            if (way.Player is { } player) x.SetPlayer(player);
            else if (way.Staff is { } member)
                x.SetStaffMember(member, way.To == Destination.ContractTalks ? (StaffType)way.Value : member.GetStaffRole(true));
        });
    }

    /// <summary>What he may decide himself is part of his contract.</summary>
    private static void TalkTerms(Staff? manager, PVXUser.ManagerControl control)
    {
        if (manager is null) return;
        DataManager.CurrentUser!.managerInterviewConditions = control;
        Open<StaffRenewContractPopUp>(x => x.SetStaffMember(manager, StaffType.Manager));
    }

    /// <summary>Of our own squad the manager speaks, of another one our scout.</summary>
    private static void Open(Club? club)
    {
        if (club is null || club == MyClub) PanelManager.Show<ManagerAdvice_Panel>();
        else Open<OpponentReport_Panel>(x => x.SetUpForClub(club));
    }

    private static void Open<T>(Action<T> prepare) where T : BasePanel => PanelManager.Show(prepare);
}
