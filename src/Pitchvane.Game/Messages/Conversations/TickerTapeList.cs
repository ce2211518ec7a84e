namespace Pitchvane.Game;

/// <summary>The queue of conversations, front first.</summary>
public static partial class TickerTapeList
{
    private static List<TickerTapeEntry> tickerMessages = [];

    public static IReadOnlyList<TickerTapeEntry> Messages => tickerMessages;

    /// <summary>Who waits for his answer is no longer in the queue. A career that is saved meanwhile begins with him.</summary>
    public static IReadOnlyList<TickerTapeEntry> Unanswered { get; set; } = [];

    /// <summary>The user went without a word: whoever waited for one waits again, before all others.</summary>
    public static void AskAgain()
    {
        tickerMessages.InsertRange(0, Unanswered);
        Unanswered = [];
    }

    /// <summary>Somebody wants to talk to the user. Nobody is silent.</summary>
    public static void NewMessage(Voice speaker, TickerTapeEntry.TickerTapePanelType panelType, Phrase backBtnText,
        Phrase advanceBtnText, int delay, ITalkContent? carries, string? stringParam)
    {
        if (speaker.IsNobody) return;
        var entry = new TickerTapeEntry
        {
            panelType = panelType,
            backBtnText = backBtnText,
            advanceBtnText = advanceBtnText,
            delay = delay,
            stringParam = stringParam,
            Voice = speaker,
        };
        carries?.WriteTo(entry);
        entry.wording = FindWording(entry);
        if (delay == -1) tickerMessages.Insert(0, entry);
        else tickerMessages.Add(entry);
        NewMessageGeneric(delay);
    }

    public static bool IsTickerTapePending(TickerTapeEntry.TickerTapePanelType kind) =>
        tickerMessages.Exists(x => x.panelType == kind);

    /// <summary>The manager has one talk at a time: taking one off the queue takes the others too.</summary>
    public static void RemoveEntry(TickerTapeEntry entry)
    {
        tickerMessages.Remove(entry);
        if (entry.panelType == TickerTapeEntry.TickerTapePanelType.TalkToManagerIntro)
            tickerMessages.RemoveAll(x => x.panelType == entry.panelType);
    }

    public static void RemoveEntriesFromStaff(Staff speaker) => tickerMessages.RemoveAll(x => x.GetMsgStaff() == speaker);

    public static void RemoveEntriesFromPlayer(Player speaker) => tickerMessages.RemoveAll(x => x.GetMsgPlayer() == speaker);

    public static void RemoveEntriesFromPlayer(Player speaker, TickerTapeEntry.TickerTapePanelType kind) =>
        tickerMessages.RemoveAll(x => x.panelType == kind && x.GetMsgPlayer() == speaker);

    public static void RemoveEntriesOfType(TickerTapeEntry.TickerTapePanelType kind) => tickerMessages.RemoveAll(x => x.panelType == kind);

    public static void RemoveEntriesAbout(Player player, TickerTapeEntry.TickerTapePanelType kind) =>
        tickerMessages.RemoveAll(x => x.panelType == kind && x.AboutPlayer == player);

    public static void ClearAllMessages() => tickerMessages.Clear();

    /// <summary>Whoever is on a course that the user has paid for comes back from it, also when his club is his own by then.</summary>
    public static void ClearForNewJob() => tickerMessages.RemoveAll(x =>
        x.panelType != TickerTapeEntry.TickerTapePanelType.StaffTrainingComplete || !Talk.IsOurs(x.GetMsgStaff()));

    internal static bool IsAnyAbout(Player player) =>
        tickerMessages.Exists(x => x.GetMsgPlayer() == player || x.AboutPlayer == player);

    internal static bool IsAnyAbout(Staff member) => tickerMessages.Exists(x => x.GetMsgStaff() == member || x.AboutStaff == member);

    public static bool IsStaffTrainingInProgress(Staff member) => tickerMessages.Exists(x =>
        x.panelType == TickerTapeEntry.TickerTapePanelType.StaffTrainingComplete && x.staffID == member._staffID);

    /// <summary>
    /// Of several players who only tell the same one speaks for all, so together they use up one wording. Who wants an answer comes
    /// himself.
    /// </summary>
    private static int FindWording(TickerTapeEntry entry) =>
        entry.Matter.Length > 0 && tickerMessages.Find(x => x.Matter == entry.Matter && x.delay == entry.delay) is { } first
        && Conversation.Of(first) is not { OnlyTells: false }
            ? first.wording
            : Talk.ChooseWording(entry.panelType);

    public static void HardReset() => (tickerMessages, Unanswered) = ([], []);
}
