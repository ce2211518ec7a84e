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
        DiarySession.anaylsis or DiarySession.tacticalMeeting => Color.Hex(0x9DB83A),
        DiarySession.dayOff or DiarySession.recovery or DiarySession.hydroTherapy => Color.Hex(0x3BA9BC),
        >= DiarySession.attackingSetPlays and <= DiarySession.shootingFinishing => Color.Hex(0x3E9A5B),
        >= DiarySession.defendingSetPlays and <= DiarySession.defendingTheBox => Color.Hex(0xB5483F),
        >= DiarySession.passingPossession and <= DiarySession.playingForwardEarly => Color.Hex(0x3B62B0),
        _ => Color.Hex(0xC97A22),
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
        { todaysEvent: DiaryEvent.recovery } => Color.Hex(0x8DB596),
        { Training: TrainingIntensity.dayOff } => Color.Hex(0x5E9A6A),
        { Training: TrainingIntensity.gamePrep } => Color.Hex(0xD8C95C),
        { Training: TrainingIntensity.low } => Color.Hex(0xE8BC6A),
        { Training: TrainingIntensity.medium } => Color.Hex(0xDE9A2B),
        { Training: TrainingIntensity.high } => Color.Hex(0xC4503A),
        _ => Color.White,
    };
}
