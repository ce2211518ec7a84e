using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

public sealed partial class UserMessageData
{
    /// <summary>Where the next opponent's value for a tactical session is kept.</summary>
    internal ref float GetNextOpponentsEffectiveness(DiarySession tactic)
    {
        switch (tactic)
        {
            case attackingSetPlays: return ref nextOppAttackingSetPlaysTE;
            case attackingCrosses: return ref nextOppAttackingCrossesTE;
            case attackingWideAreas: return ref nextOppAttackingWideAreasTE;
            case attackingCentrally: return ref nextOppAttackingCentrallyTE;
            case shootingFinishing: return ref nextOppShootingFinishingTE;
            case defendingSetPlays: return ref nextOppDefendingSetPlaysTE;
            case defendingCrosses: return ref nextOppDefendingCrossesTE;
            case defendingWideAreas: return ref nextOppDefendingWideAreasTE;
            case defendingCentrally: return ref nextOppDefendingCentrallyTE;
            case highPress: return ref nextOppHighPressTE;
            case defendingTheBox: return ref nextOppDefendingTheBoxTE;
            case passingPossession: return ref nextOppPassingPossessionTE;
            case counterAttacking: return ref nextOppCounterAttackingTE;
            case longPassing: return ref nextOppLongPassingTE;
            case playingForwardEarly: return ref nextOppPlayingForwardEarlyTE;
            default: throw new ArgumentOutOfRangeException(nameof(tactic), tactic, "No tactics are trained in this session");
        }
    }
}
