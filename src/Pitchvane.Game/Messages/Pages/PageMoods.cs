using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Game;

/// <summary>How the person on a front page looks; below what isn't listed he looks as he feels.</summary>
internal static class PageMoods
{
    public static readonly Dictionary<NewsPaperHeadline, Mood> All = new (Mood Mood, NewsPaperHeadline[] Kinds)[]
    {
        (Mood.Overjoyed,
        [
            NewSigningFans1, NewSigningFans3, BigSigning, YouthPlayerPromoted, LoanSigningPermanent, TeamWinsCups, TeamwinsLeague,
            TeamPromoted, TournamentWin, AvoidRelegation, ExceptionalResult, GoodCupResult, NewsHeadlineScoreWin, Win,
        ]),
        (Mood.Proud,
        [
            YouAppointed, NewManagerAppointment1, NewManagerAppointment3, ManagerofMonth, UnbeatenRun, WinStreak, NewStadiumPlanned,
            NewAcademyFacilitiesOpen, NewTrainingGroundOpen, ManagerPraisesImpressive, BuysClub, PersonalInv, GoodCulture,
            FansSupportAmazing, HailsTheManagerAndThePlayers, PlayerJoinsStaff, StaffSign, PersonRetires,
        ]),
        (Mood.Content,
        [
            MajorRenewalStaff, MajorRenewalPlayer, ContractTwoYearDeal, ContractNewDealYou, MajorSponorshipDeal, NewBoard,
            SuperPerformance, TeamLookingGood, SoFarSoGood, PlayersAndManagementDeserveCredit, AnotherSolidPerformance,
            FansHailGoodTeam, FansHopeTeamCanKeepPerforming, ManagerDoingFineJob, StillMoreToCome, WeWillKeepImproving,
            ManagementAndPlayersFocused, PlayersPraiseManager, PersonOneMoreYear, TargetsWillBeHit, ManagerDoingGood, StaffStrong,
            SquadBelief, FansInv, VoteConfidence,
        ]),
        (Mood.Worried,
        [
            Managersacked1, Managersacked3, TopTierManagerSacked, SackedManagerMoreTime, ManagerSackingRumour, FansUnrest,
            FansBooManager, ManagerAdmitsWeInDogFight, ManagerAdmitsRelegationFears, PoorResult1, TeamLosesInSemiFinalOfAnyCup,
            TeamLosesCupGameToLowRankedTeam, CupFinalLoss, ManagerBemonasInjuries, Squadnotgoodenough, ContractNoDealFinalYear,
            ContractExpired, ContactDismissed, YouJobReject, YouAppointedNeg, FansWantYouSacked, WinlessRun, PoorCulture,
            PlayersToBlame, BlameUs, PlayersLettingTheFansDown, FansDeserveMore, FansTurnOn, HasManagerLostDressingRoom,
            ClubAdministration, Bankruptlooms, NoManagerHired, Loss, NewsHeadlineScoreLose,
        ]),
        (Mood.Angry,
        [
            BlastTeammatesPerformance, CriticisesTeammates, SlamsHisPlayersForLackOfEffort, PosNotAcceptable, PlayersLackPassion,
            ManagerClueless, ChangesNeededFromTopDown,
        ]),
    }.SelectMany(x => x.Kinds.Select(kind => (kind, x.Mood))).ToDictionary();
}
