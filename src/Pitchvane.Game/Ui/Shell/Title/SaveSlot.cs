using System.Globalization;

namespace Pitchvane.Game;

/// <summary>What the title screen can tell of a saved career without loading it.</summary>
internal sealed record SaveSlot(int Number, string Club, string GameDate, DateTime Saved)
{
    public bool HasClub => Club.Length > 0;

    /// <summary>Null for a free slot.</summary>
    public static SaveSlot? Read(int slot)
    {
        SaveSlot? found = null;
        DataManager.DoesLocalSaveExist(slot, (_, saved) => found = new(slot,
            Settings.GetString(slot == 1 ? DataManager.localSaveClubPref : DataManager.localSaveClubPref2),
            Settings.GetString(slot == 1 ? DataManager.localSaveGameDatePref : DataManager.localSaveGameDatePref2), saved), _ => { });
        return found;
    }

    /// <summary>"Saturday 14 October 2023", from the short form that the save keeps.</summary>
    public static string InWords(string shortDate) =>
        DateTime.TryParse(shortDate, DataManager.DateCulture, DateTimeStyles.None, out var date) ? $"{date:dddd d MMMM yyyy}" : shortDate;
}
