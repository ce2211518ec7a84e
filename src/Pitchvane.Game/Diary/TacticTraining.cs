using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

/// <summary>What training teaches for a match, and which tactics need it; none for whoever keeps the balance.</summary>
public static class TacticTraining
{
    /// <summary>All that a match asks for: five with the ball, and the answers to them.</summary>
    public static readonly DiarySession[] Lessons =
    [
        attackingSetPlays, attackingCrosses, attackingWideAreas, attackingCentrally, shootingFinishing,
        defendingSetPlays, defendingCrosses, defendingWideAreas, defendingCentrally, defendingTheBox,
    ];

    public static DiarySession Of(DefensiveTactic tactic) => tactic == DefensiveTactic.DropOff ? defendingTheBox : none;

    public static DiarySession Of(ExploitTactic tactic) => tactic switch
    {
        ExploitTactic.Centrally => attackingCentrally,
        ExploitTactic.Balanced => none,
        _ => attackingWideAreas,
    };

    public static DiarySession Of(Final3rdTactic tactic) => tactic == Final3rdTactic.CrossEarly ? attackingCrosses : none;

    /// <summary>From 0, what every side brings along, to 1, all that can be learnt.</summary>
    public static float PartLearnt(DiaryManager diary, DiarySession session) =>
        PartLearnt(diary.GetTaticalEffectivnessForEvent(session));

    public static float PartLearnt(float effectiveness) => (effectiveness - DiaryManager.minTacticalEffectiveness)
        / (DiaryManager.maxTacticalEffectiveness - DiaryManager.minTacticalEffectiveness);
}
