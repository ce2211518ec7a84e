namespace Pitchvane.Game;

public sealed partial class Newspaper
{
    /// <summary>What a front page tells. Saved as its number: never reorder.</summary>
    public enum NewsPaperHeadline
    {
        None, YouAppointed, NewSigningFans1, NewSigningFans3, TicketPricesChange, Managersacked1,
        Managersacked3, ExceptionalResult, ManagerSackingRumour, FansUnrest, ManagerAdmitsWeInDogFight,
        ManagerAdmitsRelegationFears, PoorResult1, FansBooManager, NewManagerAppointment1,
        NewManagerAppointment3, TeamWinsCups, TeamLosesInSemiFinalOfAnyCup, TeamwinsLeague, TeamPromoted,
        TeamLosesCupGameToLowRankedTeam, PlayerSold, Managerleaves, ManagerBemonasInjuries, Squadnotgoodenough,
        ManagerofMonth, YouthPlayerPromoted, GoodCupResult, CupFinalLoss, ContractTwoYearDeal,
        ContractNoDealFinalYear, ContractExpired, ContactDismissed, LeaveClubToJoinClub, AvoidRelegation,
        NewAcademyFacilitiesOpen, NewTrainingGroundOpen, FansUnhappyWithTicketAvailability, BoringFootball,
        PoorStyleNotPassing, PoorStyleNotLongBallDirect, TopTierManagerSacked, ManagerResigns, BigSigning,
        MajorRenewalStaff, MajorRenewalPlayer, ContractNewDealYou, WinlessRun, UnbeatenRun, WinStreak,
        MajorSponorshipDeal, YouJobReject, YouAppointedNeg, FansWantYouSacked, NewBoard, InterimManager,
        NewsHeadlineScoreWin, NewsHeadlineScoreLose, LoanSigningPermanent, GoodCulture, PoorCulture,
        PlayersLackPassion, SimplyNotGoodEnough, ChangesNeededToImprove, PlayersNotPlayingForTheShirt,
        PlayersNotGoodEnough, FansBlastManagerSelection, ManagerClueless, ChangesNeededFromTopDown,
        PlayersToBlame, BlastTeammatesPerformance, BlameUs, PlayersLettingTheFansDown, FansDeserveMore,
        SuperPerformance, TeamLookingGood, SoFarSoGood, PlayersAndManagementDeserveCredit,
        AnotherSolidPerformance, FansHailGoodTeam, FansHopeTeamCanKeepPerforming, ManagerDoingFineJob,
        StillMoreToCome, WeWillKeepImproving, FansSupportAmazing, HailsTheManagerAndThePlayers,
        ManagementAndPlayersFocused, FansTurnOn, NewStadiumPlanned, HasManagerLostDressingRoom,
        CriticisesTeammates, PlayersPraiseManager, ManagerPraisesImpressive, FansUnhappyWithLazy,
        SlamsHisPlayersForLackOfEffort, TournamentWin, SackedManagerMoreTime, ManagertoLeave, PlayerRumour,
        StaffSign, PersonOneMoreYear, PlayerJoinsStaff, PersonRetires, VoteConfidence, TargetsWillBeHit,
        ManagerDoingGood, PosNotAcceptable, StaffStrong, SquadBelief, BuysClub, PersonalInv, FansInv,
        ClubAdministration, Bankruptlooms, NoManagerHired, Win, Draw, Loss,
    }
}
