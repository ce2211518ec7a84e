namespace Pitchvane.Game;

/// <summary>The office: every screen between two matches. One of the main screens is shown at a time, pop-ups lie above.</summary>
public static class HubScene
{
    /// <summary>Not while somebody still chooses his first club.</summary>
    public static bool IsOpen => PanelManager.Get<HomeScreen_Panel>() is not null;

    public static void Open()
    {
        WearClubColours();
        var home = new HomeScreen_Panel();
        PanelManager.Open(home,
            GameScenes.Rooms(home, new SettingsPanel(), new MailBox_Panel(), new HintsAndTipsPanel(), new SocialMediaNewsPanel(),
                new MyProfilePanel(), new AchievementPanel(), new TrophyCabinetPanel(), new RecordsPanel(), new LeaderboardPanel(),
                new SquadList_Panel(), new PlayerInfo_Panel(), new PlayerStatsPanel(), new SquadDisplay_Panel(), new YouthAcademyPanel(),
                new ManagerAdvice_Panel(), new OpponentReport_Panel(), new TacticalEffectivenessPanel(), new InternationalSquadPanel(),
                new DiaryPanel(), new TrainingSchedulePanel(), new TrainingPlannerPanel(),
                new CompetitionDisplay_Panel(), new FixturesResultsDisplay_Panel(), new MonthlyAwardsPanel(),
                new JobsScreen_Panel(), new ClubOverviewPanel(), new InterviewPanel(),
                new TransferMarketMain_Panel(), new TransferMarket_Panel(), new TransferMarketShortlist_Panel(), new ScoutHubPanel(),
                new ScoutSearch_Panel(), new LoanOffersPanel(), new LoanWatchPanel(),
                new Staff_Panel(), new MyStaffDataCard(), new StaffTransferMarket_Panel(),
                new Stadium_Panel(), new StadiumFacilities_Panel(),
                new FinancesPanel(), new FinancialBreakdown_Panel(), new BudgetsPanel(), new CommercialSponsorshipPanel(),
                new MatchdayRevenuePanel(), new RaiseFinanceScreenUtil(), new BoardOfDirectorsPanel(),
                new UpgradesPanel(), new EarnCoins_Panel(),
                new ClubCreation_Panel(), new EditorMain(), new ClubOverviewEditorPanel(), new AvatarCreationPanel_3D()),
            GameScenes.PopUps(new ProcessingPanel(), new SeasonFailed(),
                new FirstEvening_Panel(), new TickerTapePopUp(), new Newspaper_Panel(), new PhoneCall_Panel(),
                new RewardsPopUp(), new BadgeAchievementRewardPopUp(), new SeasonAwardsPanel(),
                new FriendlyTeamSelect(), new PlayersSelectPopUp(), new PlayerRetraining_Popup(), new ForceTacticsPopUp(),
                new TransfersRecieveOfferPopUp(), new TransfersMakeOfferPopUp(), new TransferListPlayerPopUp(), new LoanAgreement_Popup(),
                new TransferRules(), new HireAgentPopUp(), new ScoutSpeedupPurchase_Popup(), new NewSigningPanel(),
                new StaffSearchDataCard(), new StaffRenewContractPopUp(), new StaffAgreeCompensationPopUp(),
                new StaffTerminateContractPopUp(),
                new PurchasePopup(), new FacilitiesUpgradePopUp(), new NotEnoughFundsPopUp(), new SetTicketPricePopUp(),
                new KitEditor(), new EditorImport(), new TextEntryPopUp(), new RateAppPopUp(), new DebugPanel()),
            GameScenes.Notices());
        MeetSomebody();
        SoundManager.LeaveStands();
        SoundManager.PlayAmbience("");
        SoundManager.PlayTrack("office");
    }

    /// <summary>
    /// The first figure of all takes longer than a frame may, so it is drawn unseen while the office opens, not when the first
    /// visitor stands there.
    /// </summary>
    private static void MeetSomebody()
    {
        if ((MyClub?.GetStaffMember(StaffType.Manager) ?? DataManager.Staffs.FirstOrDefault()) is not { } somebody) return;
        Picture.Paint(1, 1, canvas => new FigureDrawing(Person.Of(somebody)).Paint(canvas, Pose.Standing)).Dispose();
    }

    /// <summary>Somebody without a club goes in plain ink.</summary>
    internal static void WearClubColours() => (Palette.Club1, Palette.Club2) = MyClub?.Colours ?? (Palette.Ink, Palette.InkSoft);
}
