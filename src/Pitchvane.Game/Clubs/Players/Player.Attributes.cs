namespace Pitchvane.Game;

public partial class Player
{
    public float GetGoalkeeping() => Effective(m_goalkeeping);

    public float GetDefending() => Effective(m_defending);

    public float GetMidfielding() => Effective(m_midfielding);

    public float GetAttacking() => Effective(m_attacking);

    public float GetFinishing() => Effective(m_finishing);

    /// <summary>Pace is there from the start; it takes no growth.</summary>
    public float GetPace() => FullValue(m_pace);

    /// <summary>The share of his full ability that he has reached.</summary>
    public float GetCurrentGrowth() => (_cumulativeGrowth * (100 - _baseLevel) + _baseLevel) / 100;

    public void SetGoalkeeping(float value) => m_goalkeeping = Stored(value);

    public void SetDefending(float value) => m_defending = Stored(value);

    public void SetMidfielding(float value) => m_midfielding = Stored(value);

    public void SetAttacking(float value) => m_attacking = Stored(value);

    public void SetFinishing(float value) => m_finishing = Stored(value);

    public void SetPace(float value) => m_pace = Stored(value);

    public float GetGoalkeeping(bool withMods, float matchMod = 1) => InMatch(m_goalkeeping, withMods, matchMod);

    public float GetDefense(bool withMods, float matchMod = 1) => InMatch(m_defending, withMods, matchMod);

    public float GetPossession(bool withMods, float matchMod = 1) => InMatch(m_midfielding, withMods, matchMod);

    public float GetAttacking(bool withMods, float matchMod = 1) => InMatch(m_attacking, withMods, matchMod);

    public float GetFinishing(bool withMods, float matchMod = 1) => InMatch(m_finishing, withMods, matchMod);

    private static float FullValue(byte stored) => stored * 0.35f + 7;

    private static byte Stored(float value) => value < 8 ? (byte)2 : (byte)((Math.Min(value, 94) - 7) / 0.35f);

    private float Effective(byte stored) => FullValue(stored) * GetCurrentGrowth();

    private float InMatch(byte stored, bool withMods, float matchMod) =>
        withMods ? Math.Clamp(_statModifier * matchMod * Effective(stored), 0, 95) : Effective(stored);
}
