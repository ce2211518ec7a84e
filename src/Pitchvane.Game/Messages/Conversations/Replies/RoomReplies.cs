using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Conversations that end in another room: whoever speaks wants something to be seen.</summary>
internal static class RoomReplies
{
    public static readonly Reply[] Rows =
    [
        new(AcademyFacilitiesPoor, ManagerTrainingGroundPoor, ManagerYouthFacToPoor, PlayerDoesntLikeTrainingGround, BoardUpgradeAdvice,
            ManagerUpgradeRequest, Boardurgesimprovements, UpgradeFacReq) { Leads = Room(Destination.Stadium) },
        new(DatapackMessage) { Leads = Room(Destination.Editor) },
        new(ManagerSquadBelow, SquadMoraleHigh, SquadMoraleLow, PlayerSquadNotStrongEnough, ScoutPotentialReport, PlayerMoansAboutPlayer,
            PlayerComplainsTeam) { Leads = Room(Destination.Squad) },
        new(ManagersSquadReport) { Leads = Room(Destination.SquadReport) },
        new(ManagerTargetsToHard) { Leads = Room(Destination.Board) },
        new(OverBudget1, OverBudgetAvailableFunds) { Leads = Room(Destination.Finances) },
        new(Setticketpriceing) { Leads = Room(Destination.Commerce) },
        new(ScoutSearchResults, ScoutAssignmentEnded) { Leads = Room(Destination.Targets) },
        new(ManagementChangesNeeded) { Leads = Room(Destination.StaffRoom) },
        new(BoardInvestmentReq) { Leads = Room(Destination.Investors) },
        new(BoardFinancespoor, AdvisorOverdraft, OverdraftEnds, AdministrationWarning, ClubAdministration)
            { Leads = Room(Destination.RaiseFinance) },
        new(AdvisorSetBudgets) { Leads = Room(Destination.Budgets) },
        new(Hints) { Leads = Room(Destination.Hints) },
        new(YouthIntake) { Leads = Room(Destination.Academy) },
        new(CoachThemeRequest) { Leads = Room(Destination.TrainingSchedule) },
        new(CoachSessionPlanned) { Leads = Room(Destination.TrainingPlanner) },
        new(PlanForNextMonth) { Leads = _ => new(Destination.Diary, Value: 1) },
        new(ScoutRequestInfo) { Leads = talk => new(Destination.ScoutSearch, Staff: talk.GetMsgStaff()) },

        new(ManagersMoodNotHelping, ManagerIntroduction, ManagerQuestionsYourAbility, ManagerSameGoodTactics, ManagerSameTactics,
            ManagerNewTacticsToImprove, ManagerContractUp) { Leads = _ => ToStaff(StaffAt(StaffType.Manager)) },
        new(SSSquadAdvice) { Leads = _ => ToStaff(StaffAt(StaffType.SportsScientist)) },
        new(AcademyManagerRemind) { Leads = _ => ToStaff(StaffAt(StaffType.AcademyManager)) },
        new(PromoteAssistantManagerToManager) { Leads = talk => ToStaff(StaffAt(Post.Of(talk))) },
        new(PlayerDislikesManager) { Leads = _ => Talk.User.InBoardroom ? ToStaff(StaffAt(StaffType.Manager)) : null },
        new(PlayerDislikesCoach) { Leads = _ => ToLasting(StaffType.HeadCoach) },
        new(ComManagerIntroduction, FanBoostRequest) { Leads = _ => ToLasting(StaffType.CommercialManager) },
        new(ScoutIntroduction) { Leads = _ => ToLasting(StaffType.HeadScout) },
        new(ManagerMoanInjuries, SquadRehab) { Leads = _ => ToLasting(StaffType.Physiotherapist) },
        new(PhysioPlayerReturn) { Answers = talk => [AfterRecovery(talk)] },
        new(ManagerDontSellPlayer, ManagerDontSellPlayerRes, ManagerPlayerNotInPlans, AcademyManagerRecommend)
            { Leads = talk => talk.AboutPlayer is { } player ? new(Destination.Player, player) : null },
    ];

    /// <summary>To the others who are hurt; when there are none, to whoever is well again.</summary>
    private static Answer AfterRecovery(TickerTapeEntry talk)
    {
        if (talk.backBtnText.IsNothing || talk.AboutPlayer is not { } player) return Ends(talk.Yes);
        var areOthersHurt = MyClub?._squadController._allPlayers.Exists(x => x != player && x.IsInjured()) == true;
        return areOthersHurt
            ? Replies.Leads(talk.Yes, ToLasting(StaffType.Physiotherapist)) : Replies.Leads("ViewProfile", new(Destination.Player, player));
    }

    private static Func<TickerTapeEntry, Way?> Room(Destination to) => _ => new(to);

    private static Way? ToStaff(Staff? member) => member is null ? null : new(Destination.Staff, Staff: member);

    /// <summary>Nobody needs to meet a caretaker.</summary>
    private static Way? ToLasting(StaffType post) => StaffAt(post) is var member && Staff.IsReal(member) ? ToStaff(member) : null;
}
