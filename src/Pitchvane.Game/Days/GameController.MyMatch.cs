namespace Pitchvane.Game;

/// <summary>The user goes to a match and comes back from it in order.</summary>
public sealed partial class GameController
{
    /// <summary>The last match that counts is over: once that is saved, nobody can run away from it any more.</summary>
    public static bool HasPlayedMyMatch => Instance is { _todaysFixture: { _played: true, IsCompetitive: true } };

    /// <summary>The season's list does not know the youngsters' match. A first-team match that day is looked for again after it.</summary>
    public void GoToU23Match()
    {
        if (_myClub?.GetU23MatchFixture() is not { } match) return;
        (_todaysFixture, _matchDay) = (match, false);
        MatchDayStarted?.Invoke();
    }
}
