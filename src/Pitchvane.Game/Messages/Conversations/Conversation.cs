using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>A conversation as it is held: who speaks, what he says, and what can be answered.</summary>
public sealed record Conversation(TickerTapeEntry Talk, SpeakerData? Speaker, string Text)
{
    /// <summary>What may cost the user his job or his club he is told to his face.</summary>
    private static readonly HashSet<Kind> grave =
    [
        Kind.BoardConfidenceInYou, Kind.AdministrationWarning, Kind.ClubAdministration, Kind.OverBudgetAvailableFunds2,
        Kind.ManagerQuestionsYourAbility, Kind.PlayerRetiresDueToInjury,
    ];

    /// <summary>Null when it has lost its point: somebody it speaks of is gone, or has another job.</summary>
    public static Conversation? Of(TickerTapeEntry talk) => talk.GetMessage() is { } text ? new(talk, SpeakerData.Of(talk), text) : null;

    /// <summary>With the prices of the moment. Where they fail there are none, and the user can go.</summary>
    public IReadOnlyList<Answer> Answers
    {
        get
        {
            try
            {
                return Replies.To(Talk);
            }
            catch (Exception e)
            {
                Log.Error($"Nothing can be answered to {Talk.panelType}: {e}");
                return [];
            }
        }
    }

    /// <summary>What is only true, or only of use, on the day itself.</summary>
    private static readonly HashSet<Kind> ofToday =
    [
        Kind.ManagerDontSellPlayer, Kind.ManagerDontSellPlayerRes, Kind.PlayerUrgesClubToAcceptOffer, Kind.ScoutSearchResults,
        Kind.ScoutAssignmentEnded, Kind.OverBudget1, Kind.OverBudget2, Kind.OverBudgetAvailableFunds, Kind.AdvisorSetBudgets,
        Kind.AdvisorBudgetDeadline, Kind.PlayersPreseason, Kind.AcademyManagerRemind,
    ];

    /// <summary>He wants an answer, but not today: he asks when the days stop anyway.</summary>
    private static readonly HashSet<Kind> patient =
    [
        Kind.TalkToManagerMonthly, Kind.ManagerStaffNotWanted, Kind.ManagerRequestPlayerRehab, Kind.ManagerPlayerTerminateRequest,
        Kind.ManagerRequestsBonus, Kind.StaffWantsTraining, Kind.StaffTrainingComplete,
    ];

    /// <summary>What is said of the week's training is of that day as well, but nobody has to stop for it.</summary>
    private static readonly HashSet<Kind> routine =
    [
        Kind.SSSquadAdvice, Kind.SportsScientistPlayerFitnessLow, Kind.ManagerConcernsSportsS,
        Kind.CoachThemeRequest, Kind.CoachSessionPlanned, Kind.CoachTrainingInfo, Kind.AssistantExplainsDefeats,
    ];

    /// <summary>"Two days to the match" is wrong a day later.</summary>
    private static readonly HashSet<Kind> countingDays =
        [Kind.SSSquadAdvice, Kind.SportsScientistPlayerFitnessLow, Kind.ManagerConcernsSportsS, Kind.PlayersPreseason];

    /// <summary>He only takes note of what the user has just said to him.</summary>
    private static readonly HashSet<Kind> echoes =
    [
        Kind.ManagerThanksSupport, Kind.ManagerNothing, Kind.ManagerNotHappyNoBonus, Kind.ManagerAdoptPlaystyleYes,
        Kind.ManagerAdoptPlaystyleNo, Kind.CoachAdoptPlaystyleYes, Kind.CoachAdoptPlaystyleNo, Kind.ManagerStaffTerminationRejected,
        Kind.SixGameTargetGood, Kind.SixGameTargetMed, Kind.SixGameTargetHard, Kind.SelectionChangeOkay, Kind.SelectionChangeNotHappy,
        Kind.TalkToManagerPraisePerformanceAbove, Kind.TalkToManagerPraisePerformanceBelow,
        Kind.TalkToManagerPraiseDemandImprovementsAbove, Kind.TalkToManagerPraiseDemandImprovementsBelowWageLower,
        Kind.TalkToManagerPraiseDemandImprovementsBelowWageHigher, Kind.TalkToManagerDiscipline, Kind.TalkToManagerMatchPlaystyle,
        Kind.PLAResponsePos, Kind.PLAResponseBal, Kind.PLAResponseNeg, Kind.StaffTrainingConfirm, Kind.ExtendPlayerDealAsCoachAgree,
        Kind.BoardTargetsAgreed, Kind.BoardPhilosopyResponse1, Kind.BoardPhilosopyResponse2, Kind.BoardBackMe, Kind.MTB_BackManager,
        Kind.ContractOfferAcceptance, Kind.ContractOfferDeclineUnderContract, Kind.AgentConfirm, Kind.AgentYes, Kind.AgentNo,
    ];

    /// <summary>Nothing is asked: he needs no answer, whatever can be pressed.</summary>
    public bool OnlyTells => !grave.Contains(Talk.panelType) && Speaker is not null && !Replies.MindsRefusal(Talk)
        && (Replies.IsNews(Talk) || Answers.All(x => x.ChangesNothing));

    public bool CountsDays => countingDays.Contains(Talk.panelType);

    public bool IsEcho => echoes.Contains(Talk.panelType);

    public bool IsOfToday => ofToday.Contains(Talk.panelType) || routine.Contains(Talk.panelType);

    /// <summary>It is as true in a few days as it is now, or can be read then.</summary>
    public bool CanWait => patient.Contains(Talk.panelType) || OnlyTells && !ofToday.Contains(Talk.panelType);

    /// <summary>The way out; null for somebody who insists on an answer.</summary>
    public Answer? Back => Talk.backBtnText.IsNothing ? null : new(Talk.backBtnText, () =>
    {
        var club = MyClub;
        Replies.Decline(Talk);
        return MyClub == club ? Outcome.Settled : Outcome.To(Destination.Home); // it is not his office any more
    });
}
