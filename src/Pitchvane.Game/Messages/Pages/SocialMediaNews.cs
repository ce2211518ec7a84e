namespace Pitchvane.Game;

/// <summary>What the league talks about: the last week, oldest first.</summary>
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

    internal static List<SavedNews> Keep() => newsFeed.ConvertAll(SavedNews.Of);

    /// <summary>After a load the league talks of what it has talked of before.</summary>
    public static void Recall()
    {
        newsFeed.Clear();
        newsFeed.AddRange(DataManager.CurrentUser!.news.Select(x => x.Recall()));
    }

    public static void HardReset() => newsFeed.Clear();
}
