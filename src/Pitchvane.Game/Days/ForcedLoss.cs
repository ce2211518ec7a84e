namespace Pitchvane.Game;

/// <summary>
/// Whoever leaves a match that counts while he isn't winning has lost it. Only the settings of his slot know of it: his last save
/// is older than the match.
/// </summary>
public static class ForcedLoss
{
    private enum Stage { None, Due, Taken }

    /// <summary>His next match is lost without being played.</summary>
    public static bool IsDue => Current == Stage.Due;

    private static string Key => $"ForceLoss{DataManager.currentSaveSlot}";

    private static Stage Current
    {
        get => (Stage)Settings.GetInt(Key);
        set
        {
            Settings.SetInt(Key, (int)value);
            Settings.Save();
        }
    }

    public static void Threaten() => Current = Stage.Due;

    public static void Lift() => Current = Stage.None;

    /// <summary>The match is lost; the next one does not pay for it, though no save knows of it yet.</summary>
    public static void Take() => Current = Stage.Taken;

    /// <summary>The career goes on from a save that knows nothing of the match.</summary>
    public static void TakeBack()
    {
        if (Current == Stage.Taken) Threaten();
    }

    /// <summary>From now on a save knows how the match ended. Whoever calls saves the settings.</summary>
    public static void Settle()
    {
        if (Current == Stage.Taken || GameController.HasPlayedMyMatch) Forget();
    }

    /// <summary>Another career has taken the slot. Whoever calls saves the settings.</summary>
    public static void Forget() => Settings.Delete(Key);
}
