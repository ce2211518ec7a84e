using System.Globalization;

namespace Pitchvane.Game;

/// <summary>What the title screen can tell of a saved career without loading it.</summary>
internal sealed record SaveSlot(int Number, string Club, string GameDate, DateTime Saved)
{
    /// <summary>The club's, or what to call a user without one.</summary>
    public string Name => Club.Length > 0 ? Club : Texts.Get("UI_NoClubYet");

    /// <summary>How far the career had come; if nobody knows any more, when it was saved.</summary>
    public string LastDay => GameDate.Length > 0 ? InWords(GameDate) : Locale.FullDate(Saved);

    /// <summary>Number of the club's badge, and its shirt; null for a user between two clubs. Older saves know only the colours.</summary>
    public (int Number, Kit Kit)? Badge =>
        Settings.GetString(DataManager.localSaveBadgePref + Number).Split(' ') is [var number, var first, var second, .. var more]
        && int.TryParse(number, out var badge)
            ? (badge, new(StyleOf(more), Utils.HexToColor(first), Utils.HexToColor(second), default))
            : null;

    /// <summary>How far the club's ground was built; null for a user between two clubs, and for older saves.</summary>
    public GroundPlan? Ground
    {
        get
        {
            int[] levels = [.. Settings.GetString(DataManager.localSaveGroundPref + Number).Split(' ')
                .Select(x => int.TryParse(x, out var level) ? level : 0)];
            return levels is [>= 1 and <= 7 and var tier, >= 1 and var seating, > 0 and var fans, > 0 and var academy, > 0 and var training,
                > 0 and var fitness, > 0 and var medical] ? new(tier, seating, fans, academy, training, fitness, medical) : null;
        }
    }

    private static int StyleOf(string[] more) => more is [var style] && int.TryParse(style, out var known) ? known : 0;

    /// <summary>Null for a free slot.</summary>
    public static SaveSlot? Read(int slot)
    {
        SaveSlot? found = null;
        DataManager.RecallNote(slot);
        DataManager.DoesLocalSaveExist(slot, (_, saved) => found = new(slot,
            Settings.GetString(slot == 1 ? DataManager.localSaveClubPref : DataManager.localSaveClubPref2),
            Settings.GetString(slot == 1 ? DataManager.localSaveGameDatePref : DataManager.localSaveGameDatePref2), saved), _ => { });
        return found;
    }

    /// <summary>"Saturday 14 October 2023", from the short form that the save keeps.</summary>
    public static string InWords(string shortDate) => Write(shortDate, Locale.FullDate);

    /// <summary>Where other words come before it.</summary>
    public static string InSentence(string shortDate) => Write(shortDate, Locale.FullDateWithinSentence);

    /// <summary>Where a weekday would be too much.</summary>
    public static string InShort(string shortDate) => Write(shortDate, Locale.Date);

    private static string Write(string shortDate, Func<DateTime, string> write) =>
        DateTime.TryParse(shortDate, DataManager.DateCulture, DateTimeStyles.None, out var date) ? write(date) : shortDate;
}
