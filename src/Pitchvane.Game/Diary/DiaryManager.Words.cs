namespace Pitchvane.Game;

/// <summary>How the diary's days and sessions are called and coloured.</summary>
public sealed partial class DiaryManager
{
    private static readonly Phrase[] sessionTexts =
    [
        "None", "Analysis", "DayOff", "TacticalMeeting", "Recovery", "Rondo", "TeamBonding", "WavePractice", "FitnessPractice",
        "AttSetPlays", "AttCrosses", "Attwide", "AttCentrally", "ShootFinishing", "DefSetPlays", "DefCrosses", "Defwideareas",
        "DefCentrally", "HighPress", "Defbox", "Possession", "Counter Attack", "Long Ball", "PlayingForward", "Gym",
        "HydroTherapy", "5aside", "InternalGame",
        "PassingDrills", "BoxtoBoxRuns", "HeadTennis",
    ];

    public static string GetDiarySessionDetails(DiarySession session) =>
        (int)session < sessionTexts.Length ? Texts.Get(sessionTexts[(int)session]) : "";

    /// <summary>By what the session is about.</summary>
    public static Color GetSessionColour(DiarySession session) => session switch
    {
        DiarySession.none => Color.Hex(0x6A6A6A),
        DiarySession.anaylsis or DiarySession.tacticalMeeting => Color.Hex(0xA6D924),
        DiarySession.dayOff or DiarySession.recovery or DiarySession.hydroTherapy => Color.Hex(0x00C6DE),
        >= DiarySession.attackingSetPlays and <= DiarySession.shootingFinishing => Color.Hex(0x04B500),
        >= DiarySession.defendingSetPlays and <= DiarySession.defendingTheBox => Color.Hex(0xBA0903),
        >= DiarySession.passingPossession and <= DiarySession.playingForwardEarly => Color.Hex(0x2453B9),
        _ => Color.Hex(0xDD7500),
    };

    /// <summary>What a paid event is called; nothing for any other day.</summary>
    public static string GetEventStr(DiaryEvent diaryEvent) => diaryEvent switch
    {
        DiaryEvent.squadStaffLuxeryBreak => Texts.Get("Squad and Staff Luxury Break"),
        DiaryEvent.squadMoraleCamp => Texts.Get("Squad Morale Camp"),
        DiaryEvent.squadRecoveryResort => Texts.Get("Squad Recovery Resort"),
        DiaryEvent.managerAwayTrip => Texts.Get("Manager Away Trip"),
        DiaryEvent.teamBuildingBreak => Texts.Get("TeamBuildingBreak"),
        DiaryEvent.squadRehab => Texts.Get("Squad Rehab"),
        DiaryEvent.staffBreak => Texts.Get("StaffBreak"),
        DiaryEvent.teamNightOut => Texts.Get("TeamNightOut"),
        DiaryEvent.trainingCamp => Texts.Get("TrainingCamp"),
        _ => "",
    };

    public static Color GetTrainingIntensityColour(DiaryEntry diaryEntry) => diaryEntry switch
    {
        { todaysEvent: DiaryEvent.recovery } => Color.Bytes(198, 224, 180),
        { Training: TrainingIntensity.dayOff } => Color.Bytes(112, 173, 71),
        { Training: TrainingIntensity.gamePrep } => Color.Bytes(255, 255, 0),
        { Training: TrainingIntensity.low } => Color.Bytes(255, 204, 102),
        { Training: TrainingIntensity.medium } => Color.Bytes(255, 192, 0),
        { Training: TrainingIntensity.high } => Color.Bytes(255, 0, 0),
        _ => Color.White,
    };
}
