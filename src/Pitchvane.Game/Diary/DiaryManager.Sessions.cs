namespace Pitchvane.Game;

public sealed partial class DiaryManager
{
    /// <summary>How well the side has learnt what a tactical session teaches; 1 for any other session.</summary>
    public float GetTaticalEffectivnessForEvent(DiarySession session) => session switch
    {
        DiarySession.attackingSetPlays => attackingSetPlaysTE,
        DiarySession.attackingCrosses => attackingCrossesTE,
        DiarySession.attackingWideAreas => attackingWideAreasTE,
        DiarySession.attackingCentrally => attackingCentrallyTE,
        DiarySession.shootingFinishing => shootingFinishingTE,
        DiarySession.defendingSetPlays => defendingSetPlaysTE,
        DiarySession.defendingCrosses => defendingCrossesTE,
        DiarySession.defendingWideAreas => defendingWideAreasTE,
        DiarySession.defendingCentrally => defendingCentrallyTE,
        DiarySession.highPress => highPressTE,
        DiarySession.defendingTheBox => defendingTheBoxTE,
        DiarySession.passingPossession => passingPossessionTE,
        DiarySession.counterAttacking => counterAttackingTE,
        DiarySession.longPassing => longPassingTE,
        DiarySession.playingForwardEarly => playingForwardEarlyTE,
        _ => 1,
    };
}
