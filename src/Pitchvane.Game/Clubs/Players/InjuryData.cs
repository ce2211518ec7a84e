namespace Pitchvane.Game;

/// <summary>The injuries a player can suffer, worst first.</summary>
public static class InjuryData
{
    /// <summary>The name, and the condition points that heal in a day.</summary>
    private static readonly (Phrase Name, float HealRate)[] injuries =
    [
        // career-threatening
        ("DislocatedAnkle", 0.55f),
        ("LegFracture", 0.277f),
        ("RupturedAchilles", 0.55f),
        ("AnteriorCruciateLigamentTear", 0.277f),

        // serious
        ("Hernia", 1.667f),
        ("BrokenJaw", 3.334f),
        ("FracturedAnkle", 1.334f),
        ("Grade3Thigh Strain", 2.223f),
        ("Grade3Hamstring Strain", 3.334f),
        ("Grade3Ankle Sprain", 1.429f),
        ("FracturedMetatarsal", 3.334f),
        ("Grade3CalfStrain", 2.223f),

        // moderate
        ("BrokenNose", 6.667f),
        ("BrokenToe", 5),
        ("LowerBackStrain", 5),
        ("DislocatedShoulder", 5),
        ("AchillesTendonitis", 6.667f),
        ("MedicalLigamentStrain", 6.667f),
        ("Grade2ThighStrain", 6.667f),
        ("Grade2HamstringStrain", 5),
        ("MinorGroinTear", 4),
        ("GroinStrain", 6.667f),
        ("Grade2AnkleSprain", 5),
        ("Grade2CalfStrain", 5),

        // minor
        ("MildConcussion", 14.286f),
        ("GashedKnee", 14.286f),
        ("GashedHead", 14.286f),
        ("SprainedWrist", 10),
        ("MinorHeadInjury", 10),
        ("StiffBack", 14.286f),
        ("NeckStrain", 10),
        ("Swollen Heel", 10),
        ("DeadLeg", 10),
        ("BruisedShin", 14.286f),
        ("BruisedKnee", 14.286f),
        ("Grade1Thigh Strain", 10),
        ("Grade1Hamstring Strain", 10),
        ("BruisedToe", 14.286f),
        ("BruisedAnkle", 14.286f),
        ("StiffGroin", 14.286f),
        ("Grade1Ankle Sprain", 14.286f),
        ("Grade1Calf Strain", 14.286f),
        ("TightThigh", 25),
        ("TightCalf", 25),
        ("TightHamstring", 25),
        ("SoreHip", 25),
        ("TightGroin", 25),
        ("BruisedRib", 25),
    ];

    public static bool Exists(sbyte index) => index >= 0 && index < injuries.Length;

    public static sbyte GetRandomInjury(bool mildOnly) => (sbyte)(mildOnly ? Rng.Next(12, 24) : Rng.Next(0, 100) switch
    {
        < 3 => Rng.Next(0, 4),
        < 12 => Rng.Next(4, 12),
        < 40 => Rng.Next(12, 24),
        _ => Rng.Next(24, 48),
    });

    public static string GetInjuryName(sbyte index) => Exists(index) ? Texts.Get(injuries[index].Name) : "";

    public static float GetInjuryHealRate(sbyte index) => Exists(index) ? injuries[index].HealRate : 0;
}
