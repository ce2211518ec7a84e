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
        CarriedValues.Forget();
        Settings.Delete("prefLanguage");
        if (CurrentUser is { } user) CarriedValues.Keep(user, backUpRep);
        ResetDataForRestart();
        Settings.Save();
    }

    /// <summary>What the settings know of the slot's career and must not be held against the next one.</summary>
    private static void ForgetCareerBefore()
    {
        PVXNotificationManager.ClearNotificationKeys(currentSaveSlot);
        Settings.Delete(currentSaveSlot == 2 ? "LastLogOn2" : "LastLogOn");
        Settings.Delete(GameController.ForceLossKey);
    }
}
