namespace Pitchvane.Game;

/// <summary>The end of a career, and what the user takes from it into the next.</summary>
public static partial class DataManager
{
    /// <summary>
    /// Ends the career in a slot so that another can begin there; on the disk it stays until that one is saved. Coins and
    /// experience are always kept for the next career, reputation and ratings only if wanted.
    /// </summary>
    public static void Restart(bool backUpRep, int saveSlot)
    {
        currentSaveSlot = saveSlot;
        if (CurrentUser is { } user) CarriedValues.Keep(user, backUpRep);
        ResetDataForRestart();
        Settings.Save();
    }

    /// <summary>What the settings know of the slot's career and must not be held against the next one.</summary>
    private static void ForgetCareerBefore()
    {
        PVXNotificationManager.ClearNotificationKeys(currentSaveSlot);
        DailyVisits.Begin();
        ForcedLoss.Forget();
    }
}
