namespace Pitchvane.Game;

/// <summary>Words for what people are like and how they stand.</summary>
public static partial class Utils
{
    private static readonly PhraseFamily<MoraleState> moraleNames = new("{0}", Enum.GetValues<MoraleState>());

    private static readonly (int From, Phrase Word, Phrase Sentence)[] dressingRoomTexts =
    [
        (65, "DressingRoomPositive", "DressingRoomPositiveLong"),
        (55, "DressingRoomProfessional", "DressingRoomProfessionalLong"),
        (45, "DressingRoomDivided", "DressingRoomDividedLong"),
        (35, "DressingRoomNegative", "DressingRoomNegativeLong"),
        (int.MinValue, "DressingRoomDisruptive", "DressingRoomDisruptiveLong"),
    ];

    public enum MoraleState { VeryHappy, Happy, Okay, Unhappy, VeryUnhappy }

    public static MoraleState GetMoraleState(float morale) => morale switch
    {
        > 85 => MoraleState.VeryHappy,
        > 71 => MoraleState.Happy,
        > 51 => MoraleState.Okay,
        > 35 => MoraleState.Unhappy,
        _ => MoraleState.VeryUnhappy,
    };

    public static string GetMoraleString(float morale) => GetMoraleString(GetMoraleState(morale));

    public static string GetMoraleString(MoraleState morale) => Texts.Get(moraleNames[morale]);

    /// <summary>How a staff member deals with others, 1 to 5.</summary>
    public static string GetPersonalityString(int personality) => Texts.Get(personality switch
    {
        2 => "Relaxed",
        3 => "Flexible",
        4 => "Assertive",
        5 => "Controlling",
        _ => "Easygoing",
    });

    public static string GetPersonalityString(string personality) =>
        int.TryParse(personality, out var number) ? GetPersonalityString(number) : "";

    public static string GetContractStatusString(ContractStatus contractStatus) => contractStatus switch
    {
        ContractStatus.FreeAgent => Texts.Get("FreeAgent"),
        ContractStatus.UnderContract => Texts.Get("Undercontract"),
        ContractStatus.Retiring => Texts.Get("Retiring"),
        ContractStatus.Expiring => Texts.Get("ContractExp"),
        ContractStatus.OnLoan => Texts.Get("OnLoan"),
        ContractStatus.WontRenew => Texts.Get("Won'tRenew"),
        ContractStatus.TransferListed => Texts.Get("Transferlisted"),
        ContractStatus.YouthPlayer => Texts.Get("Youth Player"),
        _ => "",
    };

    public static string GetPlayerPersonalityString(float personality) => Texts.Get(personality switch
    {
        > 85 => "PersonalityLeader",
        >= 70 => "PersonalityHighlyInfuential",
        >= 55 => "PersonalityInfluential",
        >= 30 => "PersonalityFollower",
        _ => "PersonalityObstructive",
    });

    public static string GetBehaviourString(float behaviour) => Texts.Get(behaviour switch
    {
        > 85 => "BehaviourModelProfessional",
        >= 60 => "BehaviourProfessional",
        >= 30 => "BehaviourTempremental",
        _ => "BehaviourRebelous",
    });

    public static string GetAgressionString(float agression) => Texts.Get(agression switch
    {
        > 85 => "AgressionAgressive",
        >= 60 => "AgressionControlled",
        >= 30 => "AgressionLaidBack",
        _ => "AgressionLazy",
    });

    public static string GetWorkRateString(float workRate) => Texts.Get(workRate switch
    {
        > 100.5f => "Very High",
        > 100 => "High",
        >= 99.5f => "Medium",
        _ => "Low",
    });

    public static string GetDressingRoomString(float dressingRoomRating) => Texts.Get(GetDressingRoomTexts(dressingRoomRating).Word);

    public static string GetDressingRoomExtraInfoString(float dressingRoomRating) =>
        Texts.Get(GetDressingRoomTexts(dressingRoomRating).Sentence);

    private static (int From, Phrase Word, Phrase Sentence) GetDressingRoomTexts(float rating) =>
        Array.Find(dressingRoomTexts, x => rating >= x.From);
}
