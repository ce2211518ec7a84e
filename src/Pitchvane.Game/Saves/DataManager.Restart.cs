namespace Pitchvane.Game;

/// <summary>The end of a career, and what the user takes from it into the next.</summary>
public static partial class DataManager
{
    /// <summary>Empties a slot. Coins and experience are always kept for the next career, reputation and ratings only if wanted.</summary>
    public static void Restart(bool backUpRep, int saveSlot)
    {
        currentSaveSlot = saveSlot;
        PVXNotificationManager.ClearNotificationKeys(saveSlot);
        var suffix = saveSlot == 2 ? "2" : "";
        foreach (var key in (string[])[localSaveClubPref + suffix, localSaveGameDatePref + suffix, "LastLogOn" + suffix, "SaveVersion" + saveSlot])
            Settings.Delete(key);
        CarriedValues.Forget();
        Settings.Delete("prefLanguage");
        DeleteSaves(saveSlot);
        if (CurrentUser is { } user) CarriedValues.Keep(user, backUpRep);
        ResetDataForRestart();
        Settings.Save();
    }

    private static void DeleteSaves(int slot)
    {
        SaveFolders.ForgetLast(slot);
        var error = Files.Try(() =>
        {
            for (var number = 1; number <= 2; number++) Files.DeleteFolder(SaveFolders.Get(slot, number));
        });
        if (error is null) Log.Info("User cache cleared successfully");
        else Log.Error($"Could not clean persistentDataPath, do you have any of the files open? : {error}");
    }
}
