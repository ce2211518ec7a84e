namespace Pitchvane.Game;

/// <summary>How the diary's days and sessions are called and coloured.</summary>
public sealed partial class DiaryManager
{
    private static readonly Phrase[] sessionTexts =
    [
        "None", "Analysis", "DayOff", "TacticalMeeting", "Recovery", "Rondo", "TeamBonding", "WavePractice", "FitnessPractice", "AttSetPlays",
        "AttCrosses", "Attwide", "AttCentrally", "ShootFinishing", "DefSetPlays", "DefCrosses", "Defwideareas", "DefCentrally", "HighPress",
        "Defbox", "Possession", "Counter Attack", "Long Ball", "PlayingForward", "Gym", "HydroTherapy", "5aside", "InternalGame",
        "PassingDrills", "BoxtoBoxRuns", "HeadTennis",
    ];

    public static string GetDiarySessionDetails(DiarySession session) =>
        (int)session < sessionTexts.Length ? Texts.Get(sessionTexts[(int)session]) : "";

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
