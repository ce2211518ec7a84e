namespace Pitchvane.Game;

public partial class Player
{
    public enum MatchRatingEvent
    {
        SuccessfulPass, FailedPass, Assist, Goal, Conceded, OnTargetShot,
        MissedShot, Tackle, Save, RedCard, TeamGoal, TeamConceded,
    }

    private const short averageMatch = 650, worstMatch = 400, bestMatch = 950;

    /// <summary>He plays dozens of them, and scores once if all goes well.</summary>
    private const float passingWeight = 1 / 3f;

    /// <summary>What an event does to the rating of a goalkeeper, defender, midfielder and forward.</summary>
    private static readonly short[][] matchRatingChanges =
    [
        [10, 10, 10, 10], // SuccessfulPass
        [-40, -20, -20, -20], // FailedPass
        [40, 40, 50, 20], // Assist
        [200, 180, 180, 130], // Goal
        [-80, 0, 0, 0], // Conceded
        [0, 20, 20, 10], // OnTargetShot
        [0, -10, -10, -20], // MissedShot
        [0, 15, 10, 10], // Tackle
        [30, 0, 0, 0], // Save
        [-200, -200, -200, -200], // RedCard
        [30, 25, 30, 30], // TeamGoal
        [0, -30, -35, -25], // TeamConceded
    ];

    /// <summary>
    /// What his match is worth so far, beyond the ends of the scale too: a man with three goals can afford what comes after them.
    /// </summary>
    private float earned = averageMatch;

    public void NewMatchRating()
    {
        _matchRating[2] = _matchRating[1];
        _matchRating[1] = _matchRating[0];
        ForceSetMatchRating(averageMatch);
    }

    public void ForceSetMatchRating(short amount) => earned = _matchRating[0] = amount;

    public void AdjustMatchRating(MatchRatingEvent source) => Earn((earned > 900 ? 5 : 0) + GetChange(source));

    /// <summary>
    /// A pass counts by how much better or worse it comes off than usual. Otherwise whoever has the ball most would be the best.
    /// </summary>
    /// <param name="usual">Which part of such passes arrives.</param>
    public void RatePass(bool arrives, float usual) => Earn(((arrives ? 1 : 0) - usual) * passingWeight
        * (GetChange(MatchRatingEvent.SuccessfulPass) - GetChange(MatchRatingEvent.FailedPass)));

    private int GetChange(MatchRatingEvent source) =>
        _lastActiveRole < PlayerRole.None ? matchRatingChanges[(int)source][(int)_lastActiveRole] : 0;

    private void Earn(float change)
    {
        earned += change;
        _matchRating[0] = (short)Math.Clamp(earned, worstMatch, bestMatch);
    }

    /// <summary>Over his last three matches, such as 6.5.</summary>
    public float GetAverageMatchRating() => (_matchRating[0] + _matchRating[1] + _matchRating[2]) / 3 / 100f;

    public string GetAverageMatchRatingString() => _seasonStats._matchesPlayed == 0 ? "–" : Locale.Decimal(GetAverageMatchRating());
}
