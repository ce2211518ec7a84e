namespace Pitchvane.Game;

/// <summary>The last whistle: how it ended, man by man, and what people write about it. A narrow window shows the men on a screen of their own.</summary>
public sealed class EndMatchPanel : TodaysMatchPanel
{
    private const float postsWidth = 416, edge = 24;

    private List<MatchPost> posts = [];
    private List<SocialMedisTweets> tweets = [];

    internal override void BringIn(bool calledByManager)
    {
        if (Today is { } fixture && MyClub is { } club)
        {
            posts = MatchPosts.Of(fixture, club);
            if (fixture._fixtureType == FixtureType.U23) club.SendU23Report(fixture);
        }
        base.BringIn(calledByManager);
    }

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        tweets = [.. posts.Select(x => InTurn(new SocialMedisTweets(x)))];
        var onwards = new Button("Continue", Continue, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right") { Height = 64 };
        var men = Ui.IsUpright && posts.Count > 0 ? null : new LineupTable(fixture, Ui.Size.X - 2 * edge - (posts.Count > 0 ? postsWidth : 0));
        yield return new MatchHeader(fixture, MatchHeader.FinalScore(fixture), "UI_FullTime");
        yield return posts.Count == 0 || Ui.IsUpright
            ? new Column(gap: 16, padding: edge, grow: 1) { men, tweets, onwards }
            : new Row(gap: 16, padding: new Sides(edge, 16, edge, edge), align: Align.Stretch, grow: 1) { men, new Column(gap: 16, width: postsWidth) { tweets, onwards } };
    }

    protected override void ActivePanelUpdate()
    {
        foreach (var tweet in tweets) tweet.Frame();
    }

    private void Continue()
    {
        if (Ui.IsUpright && posts.Count > 0) PanelManager.Show<EndGameStats_Panel>();
        else EndGameStats_Panel.Leave();
    }
}
