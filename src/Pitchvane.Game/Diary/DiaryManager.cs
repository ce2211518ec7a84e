namespace Pitchvane.Game;

/// <summary>The day-by-day plan of the user's club for this month and the next, and how well it has learnt its tactics.</summary>
public sealed partial class DiaryManager
{
    public const float minTacticalEffectiveness = 0.9f;
    public const float maxTacticalEffectiveness = 1.1f;

    public List<DiaryEntry> thisMonthsDiary = [];
    public List<DiaryEntry> nextMonthsDiary = [];
    public int squadRehabCooldownDaysRemaining;

    public float attackingSetPlaysTE = minTacticalEffectiveness;
    public float attackingCrossesTE = minTacticalEffectiveness;
    public float attackingWideAreasTE = minTacticalEffectiveness;
    public float attackingCentrallyTE = minTacticalEffectiveness;
    public float shootingFinishingTE = minTacticalEffectiveness;
    public float defendingSetPlaysTE = minTacticalEffectiveness;
    public float defendingCrossesTE = minTacticalEffectiveness;
    public float defendingWideAreasTE = minTacticalEffectiveness;
    public float defendingCentrallyTE = minTacticalEffectiveness;
    public float highPressTE = minTacticalEffectiveness;
    public float defendingTheBoxTE = minTacticalEffectiveness;
    public float passingPossessionTE = minTacticalEffectiveness;
    public float counterAttackingTE = minTacticalEffectiveness;
    public float longPassingTE = minTacticalEffectiveness;
    public float playingForwardEarlyTE = minTacticalEffectiveness;

    public static event Action? DiaryChanged;

    public static void HardReset()
    {
        DiaryChanged = null;
        fixturesSeen = -1;
    }
}
