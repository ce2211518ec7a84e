namespace Pitchvane.Game;

/// <summary>The front pages that wait for the user: at most three, oldest first, kept with his story.</summary>
public sealed partial class Newspaper
{
    private const int MostPending = 3;

    /// <summary>1 once the follow-up page of the day has been shown.</summary>
    private static int headlineNum;

    private static List<NewspaperData>? Pending => DataManager.UserMsgData()?.newspaperData;

    public static void SetPendingNewspaper(NewsPaperHeadline pendingHeadline, int intparam1, string? stringParam, int intparam2,
        int intparam3, int delay)
    {
        if (GameController.Instance is not { } game || DataManager.UserMsgData() is not { } story) return;
        if (game._myClub is null && !CanShowWithNoClub(pendingHeadline)) return;
        if (story.newspaperData.Count >= MostPending) return;
        story.newspaperData.Add(new NewspaperData
        {
            PendingNewsPaperHeadline = pendingHeadline,
            PendingNewsIntPaperParam1 = intparam1,
            PendingNewsIntPaperParam2 = intparam2,
            PendingNewsIntPaperParam3 = intparam3,
            PendingNewsStringPaperParam1 = stringParam,
            PendingNewsDayIdx = delay,
        });
    }

    public static void AdvanceDay()
    {
        foreach (var page in Pending ?? [])
            if (page.PendingNewsDayIdx > 0) page.PendingNewsDayIdx--;
        headlineNum = 0;
    }

    public static NewspaperData? GetNextNewspaperHeadline() => Pending?.Find(x =>
        x.PendingNewsPaperHeadline != NewsPaperHeadline.None && x.PendingNewsDayIdx < 1);

    public static bool IsPendingNewsPaperHeadline() => headlineNum < 1 && GetNextNewspaperHeadline() is not null;

    public static bool IsNewspaperHeadlinePending(NewsPaperHeadline headline) =>
        Pending?.Exists(x => x.PendingNewsPaperHeadline == headline) ?? false;

    public static void ClearNewspaperHeadline(NewsPaperHeadline headline)
    {
        if (Pending?.Find(x => x.PendingNewsPaperHeadline == headline) is { } page) Pending.Remove(page);
    }

    public static void ClearNewspaperHeadlines() => Pending?.Clear();

    public static void HeadlineShown(NewspaperData? page)
    {
        if (page is not null) Pending?.Remove(page);
    }

    public static bool CanShowWithNoClub(NewsPaperHeadline headline) =>
        headline is NewsPaperHeadline.ContractExpired or NewsPaperHeadline.ContactDismissed;

    [NotYet("holds back a second page about a weak squad")]
    public static bool CanShowHeadlineToday(NewsPaperHeadline headline) => true;

    public static void HardReset() => headlineNum = 0;
}
