namespace Pitchvane.Game;

/// <summary>A building of the club beside the stands: its level, what the next one costs, and what stands in its way.</summary>
public readonly record struct BuildingState(ConstructionType Type, int Level, int Cost, string? Obstacle)
{
    public bool CanUpgrade => Obstacle is null;

    public int NextDays => ConstructionController.GetDefaultJobDuration(Type, Level + 1, 0, 1);

    /// <summary>The training ground leads and the academy follows; what fans are offered can't outgrow the stadium.</summary>
    public static BuildingState Of(Club club, ConstructionType type)
    {
        var (level, cost) = club.GetFacility(type) ?? throw new ArgumentOutOfRangeException(nameof(type));
        return new(type, level, cost, level >= Club.GetMaxFacilityTier() ? Texts.Get("FullyUpgraded") : type switch
        {
            ConstructionType.facilities when level >= club.GetStadiumTier() =>
                Texts.Get("RequiresStadiumLevel", club.GetStadiumTier() + 1),
            ConstructionType.trainingGround when level > club._youthLevel => Texts.Get("MustUpgradeYouthAcademyFirst"),
            ConstructionType.academy when level >= club._trainingLevel => Texts.Get("MustUpgradeTrainingGroundFirst"),
            _ => null,
        });
    }
}
