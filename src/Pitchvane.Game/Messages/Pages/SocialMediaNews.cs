namespace Pitchvane.Game;

/// <summary>What the league talks about: moves of the last week, oldest first. Never saved.</summary>
public static class SocialMediaNews
{
    public const int DaysInFeed = 7;

    private static readonly List<SocialMediaNewsEntry> newsFeed = [];

    public static IReadOnlyList<SocialMediaNewsEntry> Feed => newsFeed;

    public static void NewMessage(SocialMediaNewsEntry news) => newsFeed.Add(news);

    public static int GetNewsFeedItems() => newsFeed.Count;

    /// <summary>0 is the oldest.</summary>
    public static SocialMediaNewsEntry? GetNewsFeedItem(int idx) => newsFeed.ElementAtOrDefault(idx);

    public static void AdvanceDay()
    {
        foreach (var entry in newsFeed) entry.daysInFeed++;
        newsFeed.RemoveAll(x => x.daysInFeed > DaysInFeed);
    }

    public static void HardReset() => newsFeed.Clear();
}
