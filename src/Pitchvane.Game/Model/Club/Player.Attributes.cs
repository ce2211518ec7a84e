using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("rate a player")]
    public float GetGoalkeeping() => 0;

    [NotYet("rate a player")]
    public float GetDefending() => 0;

    [NotYet("rate a player")]
    public float GetMidfielding() => 0;

    [NotYet("rate a player")]
    public float GetAttacking() => 0;

    [NotYet("rate a player")]
    public float GetFinishing() => 0;

    [NotYet("rate a player")]
    public float GetPace() => 0;

    [NotYet("rate a player")]
    public byte GetBaseLevel() => 0;

    [NotYet("rate a player")]
    public float GetCurrentGrowth() => 0;

    [NotYet("rate a player")]
    public void SetGoalkeeping(float value)
    {
    }

    [NotYet("rate a player")]
    public void SetDefending(float value)
    {
    }

    [NotYet("rate a player")]
    public void SetMidfielding(float value)
    {
    }

    [NotYet("rate a player")]
    public void SetAttacking(float value)
    {
    }

    [NotYet("rate a player")]
    public void SetFinishing(float value)
    {
    }

    [NotYet("rate a player")]
    public void SetPace(float value)
    {
    }

    [NotYet("rate a player")]
    public float GetGoalkeeping(bool withMods, float matchMod = 1) => 0;

    [NotYet("rate a player")]
    public float GetDefense(bool withMods, float matchMod = 1) => 0;

    [NotYet("rate a player")]
    public float GetPossession(bool withMods, float matchMod = 1) => 0;

    [NotYet("rate a player")]
    public float GetAttacking(bool withMods, float matchMod = 1) => 0;

    [NotYet("rate a player")]
    public float GetFinishing(bool withMods, float matchMod = 1) => 0;
}
