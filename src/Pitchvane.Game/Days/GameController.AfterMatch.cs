namespace Pitchvane.Game;

/// <summary>The user's match is over, and its screens are left in order.</summary>
public sealed partial class GameController
{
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
