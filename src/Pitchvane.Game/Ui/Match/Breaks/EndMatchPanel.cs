namespace Pitchvane.Game;

/// <summary>The last whistle: how it ended, man by man, and what people write about it.</summary>
public sealed class EndMatchPanel : TodaysMatchPanel
{
    private const float edge = 24, gap = 16, buttonHeight = 64, postHeight = 140;

    private List<MatchPost> posts = [];
    private List<SocialMedisTweets> tweets = [];

    private static float PostsWidth => Math.Min(416, Ui.Size.X * 0.34f);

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
        var onwards = Onwards(Continue).Height(buttonHeight);
        var isBeside = posts.Count > 0 && !Ui.IsUpright;
        var (width, height) = (Ui.Size.X - 2 * edge, Ui.Size.Y - MatchHeader.Tall - gap - edge);
        if (!isBeside) height -= buttonHeight + gap + posts.Count * (postHeight + gap);
        var men = new LineupTable(fixture, isBeside ? width - PostsWidth - gap : width, height);
        yield return MatchHeader.Final(fixture);
        yield return isBeside
            ? new Row(gap: gap, padding: new Sides(edge, gap, edge, edge), align: Align.Stretch, grow: 1)
            {
                men.Grow(), new Column(gap: gap, width: PostsWidth) { tweets, onwards },
            }
            : new Column(grow: 1)
            {
                new ScrollArea(gap: gap, padding: new Sides(edge, gap, edge, 0)) { men, tweets },
                onwards.Margin(new Sides(edge, gap, edge, edge)),
            };
    }

    protected override void ActivePanelUpdate()
    {
        foreach (var tweet in tweets) tweet.Frame();
    }

    /// <summary>The assistant looks back at a match that counted; after any other the day is over, and leaving it has no price.</summary>
    private void Continue()
    {
        if (Today is { _fixtureType: not (FixtureType.Friendly or FixtureType.U23) })
        {
            PanelManager.Show<PostMatchFeedbackPanel>();
            return;
        }
        ForcedLoss.Lift();
        LoadingScene.Open(SceneID.Hub);
    }
}
