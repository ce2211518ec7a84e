using static Pitchvane.Game.DiaryManager;
using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>What the paid days of the diary do to the user's club when they come.</summary>
public static partial class StoreManager
{
    private static readonly StaffType[]
        coaches = [SportsScientist, HeadCoach, GKCoach, DefensiveCoach, PossessionCoach, AttackingCoach, SetPieceCoach],
        campStaff =
        [
            Manager, AssistantManager1, HeadCoach, Physiotherapist, AcademyManager, SportsScientist, U23Manager, AssistantManager2, GKCoach,
            DefensiveCoach, PossessionCoach, AttackingCoach, SetPieceCoach,
        ];

    private static UserMessageData? Story => DataManager.UserMsgData();

    public static void DoLuxaryRetreat()
    {
        var morale = GetMoraleChange(DiaryEvent.squadStaffLuxeryBreak);
        MoraleManager.AdjustAllStaffMoraleByPercentage(MyClub, morale);
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(MyClub, morale);
        ChangeSquad(DiaryEvent.squadStaffLuxeryBreak);
        if (Story is { } story) story.LuxuryRetreatsThisSeason++;
    }

    public static void DoMoraleCamp()
    {
        MoraleManager.AdjustAllStaffMoraleByPercentage(MyClub, 15);
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(MyClub, GetMoraleChange(DiaryEvent.squadMoraleCamp));
        ChangeSquad(DiaryEvent.squadMoraleCamp);
        if (Story is { } story) story.SquadMoraleCampsThisSeason++;
    }

    public static void DoManagerAwayTrip()
    {
        MoraleManager.SendManagerAway();
        if (Story is { } story) story.ManagerAwayTripsThisSeason++;
    }

    public static bool DoSquadRehab()
    {
        foreach (var player in MyClub?._squadController.GetInjuredPlayers() ?? [])
            if (NeedsHealing(player)) player.HalfDaysToRecovery();
        ChangeSquad(DiaryEvent.squadRehab);
        if (Story is { } story) story.SquadRehabilitationsThisSeason++;
        return true;
    }

    public static void DoRecoveryResort()
    {
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(MyClub, 5);
        CheerUp(coaches, GetMoraleChange(DiaryEvent.squadRecoveryResort));
        CheerUp([Manager], 5);
        ChangeSquad(DiaryEvent.squadRecoveryResort);
    }

    public static void DoTeamBuildingBreak()
    {
        CheerUp([Manager], 15);
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(MyClub, 40);
        CheerUp([.. coaches, Physiotherapist], GetMoraleChange(DiaryEvent.teamBuildingBreak));
        ChangeSquad(DiaryEvent.teamBuildingBreak);
    }

    public static void DoStaffBreak() => MoraleManager.AdjustAllStaffMoraleByPercentage(MyClub, GetMoraleChange(DiaryEvent.staffBreak));

    public static void DoTeamNightOut()
    {
        CheerUp([Manager], 5);
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(MyClub, GetMoraleChange(DiaryEvent.teamNightOut));
        ChangeSquad(DiaryEvent.teamNightOut);
    }

    public static void DoTrainingCamp()
    {
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(MyClub, 20);
        CheerUp(campStaff, GetMoraleChange(DiaryEvent.trainingCamp));
        ChangeSquad(DiaryEvent.trainingCamp);
    }

    private static void CheerUp(ReadOnlySpan<StaffType> roles, int morale)
    {
        foreach (var role in roles) MoraleManager.AdjustStaffMoraleByPercentage(MyClub, role, morale);
    }

    private static void ChangeSquad(DiaryEvent activity)
    {
        if (MyClub is not { _squadController: var squad }) return;
        squad.BoostSquadFitnessByAmount(GetFitnessChange(activity));
        squad.BoostSquadSharpnessByAmount(GetSharpnessChange(activity));
        squad.BoostSquadBehaviourByAmount(GetBehaviourChange(activity));
    }
}
