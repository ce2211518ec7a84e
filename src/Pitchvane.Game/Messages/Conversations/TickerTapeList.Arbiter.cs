namespace Pitchvane.Game;

/// <summary>Which conversation comes next, and when those who wait stop the days.</summary>
public static partial class TickerTapeList
{
    /// <summary>The user has time for the next message.</summary>
    public static event Action? NextWanted;

    public static void NewMessageGeneric(int delay)
    {
        if (delay < 1) ShowNextMessage();
    }

    /// <summary>The first due conversation that can still be told; due ones that cannot are dropped.</summary>
    public static TickerTapeEntry? GetNextEntry()
    {
        for (var i = tickerMessages.Count - 1; i >= 0; i--)
        {
            if (i < tickerMessages.Count && tickerMessages[i].delay < 1 && !CanBeTold(tickerMessages[i]))
                RemoveEntry(tickerMessages[i]);
        }
        return tickerMessages.Find(x => x.delay < 1);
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
        {
            if (entry.delay > 0) entry.delay--;
            if (entry.delay < 1) GameController.Instance?.HaltAdvance();
        }
        if (Newspaper.IsPendingNewsPaperHeadline() || RewardsList.IsPendingReward()) GameController.Instance?.HaltAdvance();
    }

    /// <summary>Whatever waits may come now, one after the other; without a screen it goes on waiting.</summary>
    public static void ShowNextMessage() => NextWanted?.Invoke();
}
