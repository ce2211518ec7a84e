using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

/// <summary>Which training teaches a way to play; none for whoever keeps the balance.</summary>
public static class TacticTraining
{
    /// <summary>Five with the ball, and the answers to them.</summary>
    public static readonly DiarySession[] Tactics =
    [
        attackingSetPlays, attackingCrosses, attackingWideAreas, attackingCentrally, shootingFinishing,
        defendingSetPlays, defendingCrosses, defendingWideAreas, defendingCentrally, highPress, defendingTheBox,
    ];

    /// <summary>No side learns those of others.</summary>
    public static readonly DiarySession[] Styles = [passingPossession, counterAttacking, longPassing, playingForwardEarly];

    public static readonly DiarySession[] Lessons = [.. Tactics, .. Styles];

    public static DiarySession Of(PlayStyle? style) => style switch
    {
        PlayStyle.Possession => passingPossession,
        PlayStyle.Direct => playingForwardEarly,
        PlayStyle.LongBall => longPassing,
        PlayStyle.Counter => counterAttacking,
        _ => none,
    };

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
