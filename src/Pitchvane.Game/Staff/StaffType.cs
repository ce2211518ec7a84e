namespace Pitchvane.Game;

/// <summary>The roles of a club's staff in slot order; <see cref="Max"/> is no role.</summary>
public enum StaffType
{
    Manager,
    AssistantManager1,
    HeadCoach,
    Physiotherapist,
    AcademyManager,
    HeadScout,
    CommercialManager,
    SportsScientist,
    OverseasScout,
    U23Manager,
    AssistantManager2,
    GKCoach,
    DefensiveCoach,
    PossessionCoach,
    AttackingCoach,
    SetPieceCoach,
    YouthScout,
    Max,
}
