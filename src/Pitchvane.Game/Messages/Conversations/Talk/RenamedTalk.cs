using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Fixed sentences whose text is not called like their kind.</summary>
internal static class RenamedTalk
{
    private static readonly (Kind Kind, string Key)[] keys =
    [
        (WarnManagerForceHire, "InterviewCurrentManagerNone"),
        (TalkToBoardIntro, "TB_Intro"),
        (TalkToBoardIncreaseFunds, "TB_Fundsintro"),
        (TalkToBoardIncreaseFundsReply, "TB_FundsEnd"),
        (TalkToBoardIncreaseFundsAlreadyAsked, "TB_FundsEndAlreadyAsked"),
        (TalkToBoardAvailableFundsQ1, "TB_FundsQ1"),
        (TalkToBoardNewContract, "TB_ContractResponse"),
        (TalkToManagerIntro, "TM_Intro"),
        (TalkToManagerPerformance, "TM_PerformIntro"),
        (TalkToManagerPraisePerformanceAbove, "TM_PraisePerf1"),
        (TalkToManagerPraisePerformanceBelow, "TM_PraisePerf2"),
        (TalkToManagerPraiseDemandImprovementsAbove, "TM_PraisePerf3"),
        (TalkToManagerPraiseDemandImprovementsBelowWageLower, "TM_PraisePerf4"),
        (TalkToManagerPraiseDemandImprovementsBelowWageHigher, "TM_PraisePerf5"),
        (TalkToManagerDiscipline, "TM_PoorDiscipline1"),
        (TalkToManagerMonthly, "TM_IntroMonthly"),
        (BoardSacksYou, "E_BoardSacksYou"),
        (U23ManagerHired, "u23ManagerHired"),
        (ManagerUnhappyAtYou, "ManagerUnhappyatyou"),
        (ManagerNotImpressedWithSquadInvestment, "ManagerNotimpressedwithsquadinvestment"),
        (ManagerQuitsNoInvestmentAndBehindTarget, "ManagerQuitsnoinvestmentandbehindtarget"),
        (ManagerImpressedWithRecruitment, "ManagerImpressedwithrecruitment"),
        (Physiorequestupgrade, "PhysioRequestUpgrade"),
        (SportsSrequestsUpgrade, "SportSRequestUpgrade"),
        (LoanWatch, "E_LoanWatch"),
        (PlayerWantHigherWage, "Playerwanthigherwage"),
        (SixGameTargetHard, "6GameTargetHard"),
        (SixGameTargetMed, "6GameTargetMed"),
        (SixGameTargetGood, "6GameTargetGood"),
        (SixGameTargetSet, "6GameTargetSet"),
        (SixGameTargetAchieved, "6GameTargetAchieved"),
        (SixGameTargetFailed, "6GameTargetFailed"),
        (BoardFinancespoor, "Boardfinancespoor"),
        (OverLimited, "E_OverLimited"),
        (KeyStaffInPlace, "KeyStaffNotInPlace"),
        (Kind.Restart, "RestartTextNew"),
        (ResignationRequestAccept, "BoardResignAccept"),
        (ResignationRequestReject, "ResignationRequestRejected"),
        (DirectorBidMadeFreeStaff, "DirectorBidMadeFree"),
    ];

    public static readonly (Talk.Rule Rule, Kind[] Kinds)[] Rules =
        [.. keys.Select(x => ((Talk.Rule)(_ => Texts.Get(x.Key)), new[] { x.Kind }))];
}
