namespace Pitchvane.Game;

/// <summary>The user goes to a match and comes back from it in order.</summary>
public sealed partial class GameController
{
    /// <summary>The season's list does not know the youngsters' match. One of the first team on the same day is looked for again after it.</summary>
    public void GoToU23Match()
    {
        if (_myClub?.GetU23MatchFixture() is not { } match) return;
        (_todaysFixture, _matchDay) = (match, false);
        MatchDayStarted?.Invoke();
    }

    /// <summary>From the save on nobody can run away from the match any more. Until then, it stays noted that he might.</summary>
    public static bool SavePlayedMatch(out string? error)
    {
        var mark = Settings.GetInt(ForceLossKey);
        Settings.SetInt(ForceLossKey, 0);
        if (DataManager.TrySave(out error)) return true;
        Settings.SetInt(ForceLossKey, mark);
        return false;
    }

    /// <summary>The disk refuses, and the user goes on all the same: his next match must not pay for this one.</summary>
    public static void LeaveMatchBehind()
    {
        Settings.SetInt(ForceLossKey, 0);
        Settings.Save();
    }
}
