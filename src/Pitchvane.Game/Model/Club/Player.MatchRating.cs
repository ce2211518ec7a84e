/*
 * Defines the match events a rating can react to, and methods that take such events or a score
 * without storing them. GetAverageMatchRating therefore gives 0 even after ForceSetMatchRating.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    public enum MatchRatingEvent
    {
        /// <summary>
        /// Values follow the order of the names from 0, so inserting a name shifts the later ones.
        /// </summary>
        SuccessfulPass, FailedPass, Assist, Goal, Conceded, OnTargetShot,
        MissedShot, Tackle, Save, RedCard, TeamGoal, TeamConceded,
    }

    [NotYet("rate a player's matches")]
    public void NewMatchRating()
    {
    }

    [NotYet("rate a player's matches")]
    public void ForceSetMatchRating(short amount)
    {
    }

    [NotYet("rate a player's matches")]
    public void AdjustMatchRating(MatchRatingEvent source)
    {
    }

    [NotYet("rate a player's matches")]
    public float GetAverageMatchRating() => 0;

    [NotYet("rate a player's matches")]
    public string GetAverageMatchRatingString() => "";
}
