/*
 * Rates a player by location or position with constants, whether from the player or from raw stats
 * passed in. The overloads differ in how the place is given and in whether withMods is accepted,
 * and no overload calls another. UpdateOverallRating has an empty body, so GetRoundedOverallRating
 * needs no prior call to it.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("rate a player by position")]
    public float GetRatingForLocation(PitchCoord loc, bool withMods, bool usePositionalModifier) => 0;

    [NotYet("rate a player by position")]
    public float GetRatingForLocation(PitchCoord loc, bool usePositionalModifier) => 0;

    [NotYet("rate a player by position")]
    public float GetRatingForPosition(PlayingPosition pos, bool withMods, bool usePositionalModifier) => 0;

    [NotYet("rate a player by position")]
    public float GetRatingForPosition(PlayingPosition pos) => 0;

    [NotYet("rate a player by position")]
    public static float GetRatingForLocationFromStats(PitchCoord loc, float def, float mid, float atk, float fin, float crs, float pace) => 0;

    [NotYet("rate a player by position")]
    public static float GetRatingForPositionFromStats(PlayingPosition pos, float def, float mid, float atk, float fin, float crs, float pace) => 0;

    [NotYet("rate a player by position")]
    public void UpdateOverallRating()
    {
    }

    [NotYet("rate a player by position")]
    public int GetRoundedOverallRating() => 0;

    /// <summary>
    /// The result is 0 rather than a neutral 1, so multiplying a rating of 70 by it gives 0.
    /// </summary>
    [NotYet("rate a player by position")]
    public float PositionalModifier(PlayingPosition zone) => 0;

    [NotYet("rate a player by position")]
    public float PositionalModifier(PitchCoord loc) => 0;

    [NotYet("rate a player by position")]
    public float GetPositionalEffectiveness(PlayingPosition pos) => 0;
}
