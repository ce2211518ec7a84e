/*
 * Takes the player's place on the pitch and answers rating and weighting questions with constants.
 * SetActivePosition and UpdateActiveRating keep nothing, so the getters for the last index,
 * position and rating do not reflect them. The static weightings take a row or a location, while
 * the instance overloads take no argument; they all give 0.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("rate a player while he plays")]
    public void SetActivePosition(sbyte index, PitchCoord pos)
    {
    }

    [NotYet("rate a player while he plays")]
    public void UpdateActiveRating(PitchCoord pos)
    {
    }

    [NotYet("rate a player while he plays")]
    public float GetActiveRating() => 0;

    /// <summary>
    /// After SetActivePosition(7, pos) this still gives 0, not 7.
    /// </summary>
    [NotYet("rate a player while he plays")]
    public sbyte GetLastActiveIndex() => 0;

    [NotYet("rate a player while he plays")]
    public PitchCoord GetLastActivePosition() => default;

    [NotYet("rate a player while he plays")]
    public float GetReceiverValue(float zone, float matchMod) => 0;

    [NotYet("rate a player while he plays")]
    public static float GetDefenseWeighting(int row) => 0;

    [NotYet("rate a player while he plays")]
    public static float GetMidfieldWeighting(int row) => 0;

    [NotYet("rate a player while he plays")]
    public static float GetAttackWeighting(int row) => 0;

    [NotYet("rate a player while he plays")]
    public float GetDefenseWeighting() => 0;

    [NotYet("rate a player while he plays")]
    public float GetMidfieldWeighting() => 0;

    [NotYet("rate a player while he plays")]
    public float GetAttackWeighting() => 0;

    [NotYet("rate a player while he plays")]
    public static float GetCrossWeighting(PitchCoord loc) => 0;

    [NotYet("rate a player while he plays")]
    public static float GetPaceWeighting(PitchCoord loc) => 0;

    [NotYet("rate a player while he plays")]
    public int GetSelectionRating(PitchCoord loc, SquadController.SelectionPreference pref) => 0;

    [NotYet("rate a player while he plays")]
    public float GetWorkRate() => 0;

    /// <summary>
    /// As a factor, 0 wipes out whatever it multiplies: a rating of 60 times this modifier is 0.
    /// </summary>
    [NotYet("rate a player while he plays")]
    public float GetWorkRateModifier() => 0;
}
