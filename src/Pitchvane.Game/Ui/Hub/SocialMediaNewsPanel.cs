namespace Pitchvane.Game;

/// <summary>
/// What the user's league talks about: who came, who went, and who won't stay, the newest first; and where that leaves room, how its
/// clubs play.
/// </summary>
public sealed class SocialMediaNewsPanel : BasePanel
{
    /// <summary>On a busy day a picture of everybody who came would bury the rest.</summary>
    private const int picturesADay = 2;

    private const int columnsBeside = 3, few = 5;

    private readonly CompetitionBadge compBadge = new(40);
    private Page page = null!;
    private Element newsFeed = null!;
    private Card quiet = null!;

    protected override Element Layout()
    {
        newsFeed = Ui.IsUpright ? new Column(gap: 24) : new Grid([Length.Rest, Length.Rest, Length.Rest], gap: 16, align: Align.Stretch,
            grow: 1);
        quiet = new Card(padding: 0, grow: 1)
        {
            new EmptyNote(EmptyScenes.Tray, "UI_NoLeagueNews", way: EmptyNote.To(Destination.Leagues, "UI_Leagues")),
        };
        return page = new Page("UI_NewsBar", GoToLastPanel, actions: [compBadge]) { newsFeed, quiet };
    }

    protected override void Fill()
    {
        if (MyClub?._currentLeague is not { _compID: { } id }) return;
        page.Band.Title = Phrase.Plain(Texts.Get("LgeNews", CompetitionManager.GetCompetitionName(id)));
        compBadge.SetCompetition(id);
        List<SocialMediaNewsEntry> news = [.. SocialMediaNews.Feed.Reverse().Where(x => x.GetNews() is not null)];
        page.Band.Note.Value = Ui.IsUpright || news.Count == 0 ? "" : Texts.Get("UI_LeagueNewsNote");
        var columns = Days(news).Concat(LeagueTalk.About(MyClub._currentLeague, MyClub)).ToList();
        (newsFeed.Visible, quiet.Visible) = (columns.Count > 0, columns.Count == 0);
        newsFeed.Replace(Ui.IsUpright ? columns : columns.Take(columnsBeside));
    }

    /// <summary>Few of them share a column, so that none stands empty.</summary>
    private static IEnumerable<NewsColumn> Days(List<SocialMediaNewsEntry> news)
    {
        var today = DateManager.gameDate;
        var since = Texts.Get("UI_SinceDate", Locale.Date(today.AddDays(-SocialMediaNews.DaysInFeed)));
        if (news.Count <= few) return news.Count == 0 ? [] : [Day("UI_ThisWeek", since, news)];
        var days = news.ToLookup(x => Math.Min(x.daysInFeed, 2));
        (Phrase Name, string Date)[] names =
            [("UI_Today", Locale.FullDate(today)), ("UI_Yesterday", Locale.FullDate(today.AddDays(-1))), ("UI_ThisWeek", since)];
        return names.Select((x, i) => (x.Name, x.Date, News: days[i])).Where(x => x.News.Any()).Select(x => Day(x.Name, x.Date, x.News));
    }

    private static NewsColumn Day(Phrase day, string date, IEnumerable<SocialMediaNewsEntry> news)
    {
        var pictures = 0;
        return new(day, date, new Column(gap: 16) { news.Select(x => new SocialMediaItem(x, x.IsArrival && pictures++ < picturesADay)) });
    }
}
