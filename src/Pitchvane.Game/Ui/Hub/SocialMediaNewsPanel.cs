namespace Pitchvane.Game;

/// <summary>What the user's league talks about: who came, who went, and who won't stay. The newest stands first.</summary>
public sealed class SocialMediaNewsPanel : BasePanel
{
    /// <summary>On a busy day a picture of everybody who came would bury the rest.</summary>
    private const int picturesADay = 2;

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
        page.Band.Note.Value = Ui.IsUpright ? "" : Texts.Get("UI_LeagueNewsNote");
        compBadge.SetCompetition(id);
        var news = SocialMediaNews.Feed.Reverse().Where(x => x.GetNews() is not null).ToLookup(x => Math.Min(x.daysInFeed, 2));
        var today = DateManager.gameDate;
        (newsFeed.Visible, quiet.Visible) = (news.Count > 0, news.Count == 0);
        newsFeed.Replace(
        [
            Day("UI_Today", Locale.FullDate(today), news[0]), Day("UI_Yesterday", Locale.FullDate(today.AddDays(-1)), news[1]),
            Day("UI_ThisWeek", Texts.Get("UI_SinceDate", Locale.Date(today.AddDays(-SocialMediaNews.DaysInFeed))), news[2]),
        ]);
    }

    private static Column Day(Phrase day, string date, IEnumerable<SocialMediaNewsEntry> news)
    {
        var pictures = 0;
        var items = new Column(gap: 16) { news.Select(x => new SocialMediaItem(x, x.IsArrival && pictures++ < picturesADay)) };
        if (items.Children.Count == 0) items.Add(new Label("UI_NoLeagueNews", lines: 0).Soft());
        return new Column(gap: 16)
        {
            new Column(gap: 4)
            {
                new Row(gap: 10, align: Align.End)
                {
                    new Label(day, Font.Head22), new Text(date, Font.Text14).Soft().Grow(),
                },
                new Element().Height(2).Fill(Palette.Ink),
            },
            Ui.IsUpright ? items : new ScrollArea { items },
        };
    }
}
