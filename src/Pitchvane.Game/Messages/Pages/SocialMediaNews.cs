namespace Pitchvane.Game;

/// <summary>What the league talks about: the last week, oldest first. It is never saved; after a load it knows who has moved.</summary>
public static class SocialMediaNews
{
    public const int DaysInFeed = 7;

    private static readonly List<SocialMediaNewsEntry> newsFeed = [];

    public static IReadOnlyList<SocialMediaNewsEntry> Feed => newsFeed;

    public static void NewMessage(SocialMediaNewsEntry news) => newsFeed.Add(news);

    public static int GetNewsFeedItems() => newsFeed.Count;

    /// <summary>0 is the oldest.</summary>
    public static SocialMediaNewsEntry? GetNewsFeedItem(int idx) => newsFeed.ElementAtOrDefault(idx);

    internal static bool IsAnyAbout(Player player) => newsFeed.Exists(x => x.player == player);

    internal static bool IsAnyAbout(Staff member) => newsFeed.Exists(x => x.staff == member);

    public static void AdvanceDay()
    {
        foreach (var entry in newsFeed) entry.daysInFeed++;
        newsFeed.RemoveAll(x => x.daysInFeed > DaysInFeed);
    }

    /// <summary>From what the markets remember.</summary>
    public static void Recall()
    {
        if (MyClub?._currentLeague is not { } league) return;
        var players = TransferMarket.globalTransferHistory.Where(x => !x.IsRenewal && IsOurs(x.from, x.to))
            .Select(x => (x.timeStamp, News: SocialMediaNewsEntry.Of(x)));
        var staff = StaffTransferMarket.globalStaffTransferHistory.Where(x => IsOurs(x.from, x.to))
            .Select(x => (x.timeStamp, News: SocialMediaNewsEntry.Of(x)));
        newsFeed.Clear();
        foreach (var (day, news) in players.Concat(staff).OrderBy(x => x.timeStamp))
        {
            if (news is null) continue;
            news.daysInFeed = (DateManager.gameDate - day).Days;
            newsFeed.Add(news);
        }

        bool IsOurs(Club? from, Club? to) => from?._currentLeague == league || to?._currentLeague == league;
    }

    public static void HardReset() => newsFeed.Clear();
}
