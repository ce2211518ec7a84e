namespace Pitchvane.Game;

/// <summary>Which conversation comes next, and when those who wait stop the days.</summary>
public static partial class TickerTapeList
{
    private const int daysToWait = 6;

    /// <summary>The user has time for the next message.</summary>
    public static event Action? NextWanted;

    public static void NewMessageGeneric(int delay)
    {
        if (delay < 1) ShowNextMessage();
    }

    /// <summary>The first due conversation that can still be told.</summary>
    public static TickerTapeEntry? GetNextEntry() => GetDueEntries().FirstOrDefault();

    /// <summary>All that can be held now, in their order; due ones that cannot be told any more are dropped.</summary>
    public static List<TickerTapeEntry> GetDueEntries()
    {
        for (var i = tickerMessages.Count - 1; i >= 0; i--)
        {
            if (i < tickerMessages.Count && tickerMessages[i].delay < 1 && !CanBeTold(tickerMessages[i]))
                RemoveEntry(tickerMessages[i]);
        }
        return tickerMessages.FindAll(x => x.delay < 1);
    }

    /// <summary>A conversation that fails must not keep the others from the user.</summary>
    private static bool CanBeTold(TickerTapeEntry entry)
    {
        try
        {
            return Conversation.Of(entry) is not null;
        }
        catch (Exception e)
        {
            Log.Error($"A conversation was dropped: {e}");
            return false;
        }
    }

    public static void AdvanceDay()
    {
        Newspaper.AdvanceDay();
        foreach (var entry in tickerMessages)
            if (entry.delay > 0) entry.delay--;
        HaltForWhoeverWaits();
    }

    /// <summary>
    /// Also for those who have spoken up since the day began: tomorrow what they say is no longer true. Who can wait, wages and the
    /// papers do so until the days stop anyway.
    /// </summary>
    public static void HaltForWhoeverWaits()
    {
        if (IsStopSoon
            ? tickerMessages.Exists(x => x.delay < 1 && !CanWait(x))
            : tickerMessages.Exists(x => x.delay < 1 && CanBeTold(x)) || Newspaper.IsPendingNewsPaperHeadline()
                || RewardsList.IsPendingReward() || MailManager.IsMailWaiting())
            GameController.Instance?.HaltAdvance();
    }

    /// <summary>The days will stop anyway, for a match or in the summer on Friday, so that news can wait until then.</summary>
    public static bool IsStopSoon => DateManager.gameDate.DayOfWeek != DayOfWeek.Friday
        || FixtureManager.GetNextFixtureForClub(MyClub)?._matchDate.Date <= DateManager.gameDate.Date.AddDays(daysToWait);

    /// <summary>Whoever has nothing to tell any more stops no day.</summary>
    private static bool CanWait(TickerTapeEntry entry) => !CanBeTold(entry) || Conversation.Of(entry)!.CanWait;

    /// <summary>Whatever waits may come now, one after the other; without a screen it goes on waiting.</summary>
    public static void ShowNextMessage() => NextWanted?.Invoke();
}
