namespace Pitchvane.Game;

public partial class Player
{
    public enum MatchRatingEvent
    {
        SuccessfulPass, FailedPass, Assist, Goal, Conceded, OnTargetShot,
        MissedShot, Tackle, Save, RedCard, TeamGoal, TeamConceded,
    }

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

    public void NewMatchRating()
    {
        _matchRating[2] = _matchRating[1];
        _matchRating[1] = _matchRating[0];
        _matchRating[0] = 650;
    }

    public void ForceSetMatchRating(short amount) => _matchRating[0] = amount;

    public void AdjustMatchRating(MatchRatingEvent source)
    {
        int rating = _matchRating[0];
        if (rating > 900) rating += 5;
        if (_lastActiveRole < PlayerRole.None) rating += matchRatingChanges[(int)source][(int)_lastActiveRole];
        _matchRating[0] = (short)Math.Clamp(rating, 400, 950);
    }

    /// <summary>Over his last three matches, such as 6.5.</summary>
    public float GetAverageMatchRating() => (_matchRating[0] + _matchRating[1] + _matchRating[2]) / 3 / 100f;

    public string GetAverageMatchRatingString() => Locale.Decimal(GetAverageMatchRating());
}
