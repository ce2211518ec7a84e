namespace Pitchvane.Game;

/// <summary>The office: every screen between two matches. One of the main screens is shown at a time, pop-ups lie above.</summary>
public static class HubScene
{
    public static void Open()
    {
        WearClubColours();
        var home = new HomeScreen_Panel();
        PanelManager.Open(home,
            GameScenes.Screens(home, new SettingsPanel(), new SquadList_Panel(), new PlayerInfo_Panel(), new MailBox_Panel(), new CompetitionDisplay_Panel(),
                new DiaryPanel(), new TrainingSchedulePanel(), new TrainingPlannerPanel(), new TacticalEffectivenessPanel(),
                new FixturesResultsDisplay_Panel(), new JobsScreen_Panel(), new TrophyCabinetPanel(), new RecordsPanel(),
                new MonthlyAwardsPanel(), new InternationalSquadPanel(), new ClubOverviewPanel(), new InterviewPanel(), new MyProfilePanel(), new AchievementPanel(),
                new HintsAndTipsPanel(), new TransferMarket_Panel(),
                new TransferMarketMain_Panel(), new ScoutHubPanel(), new ScoutSearch_Panel(), new TransferMarketShortlist_Panel(), new LoanOffersPanel(),
                new LoanWatchPanel(), new Staff_Panel(), new MyStaffDataCard(), new StaffTransferMarket_Panel(),
                new ManagerAdvice_Panel(), new OpponentReport_Panel(), new YouthAcademyPanel(), new SquadDisplay_Panel(), new Stadium_Panel(),
                new StadiumFacilities_Panel(), new PlayerStatsPanel(),
                new ClubCreation_Panel(), new EditorMain(), new ClubOverviewEditorPanel(), new AvatarCreationPanel_3D(),
                new FinancesPanel(), new FinancialBreakdown_Panel(), new BudgetsPanel(), new CommercialSponsorshipPanel(), new MatchdayRevenuePanel(),
                new RaiseFinanceScreenUtil(), new BoardOfDirectorsPanel(), new UpgradesPanel(), new LeaderboardPanel(), new SocialMediaNewsPanel(),
                new EarnCoins_Panel()),
            GameScenes.PopUps(new CalendarDisplay(), new ProcessingPanel(), new SeasonFailed(), new TransferRules(), new TickerTapePopUp(),
                new FriendlyTeamSelect(), new PlayersSelectPopUp(),
                new Newspaper_Panel(), new PhoneCall_Panel(), new RewardsPopUp(), new BadgeAchievementRewardPopUp(),
                new StaffRenewContractPopUp(), new NewSigningPanel(), new SeasonAwardsPanel(), new TextEntryPopUp(), new TransfersRecieveOfferPopUp(),
                new TransfersMakeOfferPopUp(),
                new LoanAgreement_Popup(), new TransferListPlayerPopUp(), new HireAgentPopUp(), new StaffSearchDataCard(),
                new ForceTacticsPopUp(), new PlayerRetraining_Popup(), new PurchasePopup(), new FacilitiesUpgradePopUp(), new NotEnoughFundsPopUp(),
                new StaffAgreeCompensationPopUp(), new StaffTerminateContractPopUp(), new ScoutSpeedupPurchase_Popup(),
                new KitEditor(), new EditorImport(), new SetTicketPricePopUp(), new RateAppPopUp(), new DebugPanel()),
            GameScenes.Notices());
        SoundManager.PlayAmbience("");
        SoundManager.PlayTrack("office");
    }

    /// <summary>Somebody without a club goes in plain ink.</summary>
    internal static void WearClubColours() => (Palette.Club1, Palette.Club2) = MyClub?.Colours ?? (Palette.Ink, Palette.InkSoft);
}
