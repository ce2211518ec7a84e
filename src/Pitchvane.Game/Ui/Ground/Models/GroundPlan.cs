using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What is to be seen of a ground: the stadium with its seating step, and the level of each building beside it.</summary>
public readonly record struct GroundPlan(int Tier, int Seating, int Facilities, int Academy, int Training, int Fitness, int Medical)
{
    private static readonly Dictionary<FocusTarget, Vector2> places = new()
    {
        [FocusTarget.Stadium] = default,
        [FocusTarget.Facilities] = new(62, 136),
        [FocusTarget.YouthGround] = new(52, -204),
        [FocusTarget.TrainingGround] = new(-96, -208),
        [FocusTarget.FitnessCenter] = new(174, -122),
        [FocusTarget.MedicalCenter] = new(172, -34),
    };

    public static IEnumerable<FocusTarget> Buildings => places.Keys.Skip(1);

    public static Vector2 PlaceOf(FocusTarget building) => places[building];

    public static FocusTarget BuildingOf(ConstructionType type) => type switch
    {
        ConstructionType.facilities => FocusTarget.Facilities,
        ConstructionType.academy => FocusTarget.YouthGround,
        ConstructionType.trainingGround => FocusTarget.TrainingGround,
        ConstructionType.fitness => FocusTarget.FitnessCenter,
        ConstructionType.medical => FocusTarget.MedicalCenter,
        _ => FocusTarget.Stadium,
    };

    public static GroundPlan Of(Club club) => new(club.GetStadiumTier(), club.GetSeatingTier(), club._facilitiesLevel, club._youthLevel,
        club._trainingLevel, club._fitnessLevel, club._medicalLevel);

    public int LevelOf(FocusTarget building) => building switch
    {
        FocusTarget.Facilities => Facilities,
        FocusTarget.YouthGround => Academy,
        FocusTarget.TrainingGround => Training,
        FocusTarget.FitnessCenter => Fitness,
        FocusTarget.MedicalCenter => Medical,
        _ => Tier,
    };

    /// <summary>The stadium begins at its first seating step.</summary>
    public GroundPlan With(FocusTarget building, int level) => building switch
    {
        FocusTarget.Facilities => this with { Facilities = level },
        FocusTarget.YouthGround => this with { Academy = level },
        FocusTarget.TrainingGround => this with { Training = level },
        FocusTarget.FitnessCenter => this with { Fitness = level },
        FocusTarget.MedicalCenter => this with { Medical = level },
        _ => this with { Tier = level, Seating = 1 },
    };
}
