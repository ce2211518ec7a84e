using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>
/// The last whistle: how it ended, man by man, and what people write about it. From here the way leads home, or first to those who
/// have more to say.
/// </summary>
public sealed class EndMatchPanel : TodaysMatchPanel
{
    private const float belowScene = 416, leastScene = 316, highestScene = 516, uprightScene = 380, besidePosts = 210, postHeight = 66,
        aroundRows = 140;

    /// <summary>Whoever comes back from somewhere else finds what was written about it before.</summary>
    private static readonly ConditionalWeakTable<Fixture, List<MatchPost>> written = [];

    private List<MatchPost> posts = [];
    private List<SocialMedisTweets> tweets = [];
    private Club? seen;

    /// <summary>The table has moved, once.</summary>
    private bool isTold;

    /// <summary>Below the men there is room for large words even in a window that is a little low.</summary>
    private static bool IsRoomy => Ui.Size.Y - SceneHeight >= belowScene;

    /// <summary>As many clubs as find room below the men.</summary>
    private static int RowsShown => Ui.IsUpright ? 8
        : Math.Max(7, (int)((Ui.Size.Y - SceneHeight - aroundRows) / TableAfterMatch.RowHeight));

    private static float SceneHeight => Ui.IsUpright
        ? Math.Min(uprightScene, Ui.Size.Y * 0.36f)
        : Math.Clamp(Ui.Size.Y - belowScene, leastScene, highestScene);

    /// <summary>In a low window not all of them find room above the buttons.</summary>
    private static int PostsShown => Ui.IsUpright ? int.MaxValue : (int)((Ui.Size.Y - SceneHeight - besidePosts) / postHeight);

    internal override void BringIn(bool calledByManager)
    {
        if (Today is { } fixture && MyClub is { } club)
        {
            (seen, isTold) = (club, written.TryGetValue(fixture, out _));
            posts = written.GetValue(fixture, x => MatchPosts.Of(x, club));
        }
        base.BringIn(calledByManager);
    }

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        tweets = [.. posts.Take(PostsShown).Select(x => InTurn(new SocialMedisTweets(x)))];
        var ways = Ways(fixture);
        var men = new MenAfterMatch(fixture, seen ?? club, Ui.Size.X, SceneHeight);
        var figures = fixture._fixtureType == FixtureType.League && club._currentLeague is { } league
            ? new TableAfterMatch(league, club, fixture._matchDate, RowsShown, climbs: !isTold)
            : InColumns([.. Figures(fixture).Select(x => x.Height(Ui.IsLow ? 24 : 27))], tweets.Count == 0 && !Ui.IsUpright ? 2 : 1);
        isTold = true;
        var besideFigures = Ui.Size.X < 1400 ? 400 : 492;
        var hasPageForItself = tweets.Count == 0 && figures is not TableAfterMatch; // a table is as high as the page
        yield return MatchBand.Final(fixture);
        yield return Ui.IsUpright
            ? new ScrollArea
            {
                Scene(men, fixture), new Column(gap: 20, padding: 20) { men.Plates(), Meaning(fixture, club), tweets, figures },
            }
            : new Column(grow: 1, fill: Theme.Night.Sheet)
            {
                Scene(men, fixture),
                new Row(gap: 28, padding: new Sides(24, Ui.IsLow ? 6 : 12, 24, 16), align: Align.Stretch, grow: 1)
                {
                    Meaning(fixture, club).Width(Ui.Size.X < 1400 ? 330 : 396),
                    hasPageForItself
                        ? new Column(grow: 1) { figures, new Spacer(), ways.Width(besideFigures).With(x => x.AlignSelf = Align.End) }
                        : figures.Grow().With(x => x.Basis = 0),
                    hasPageForItself ? null : new Column(width: besideFigures) { tweets, new Spacer(), ways },
                },
            };
        if (Ui.IsUpright) yield return ways.Margin((12, 20));
    }

    protected override void ActivePanelUpdate()
    {
        foreach (var tweet in tweets) tweet.Frame();
    }

    /// <summary>Either side can be called before the stand.</summary>
    private Layers Scene(MenAfterMatch men, Fixture fixture)
    {
        Club[] sides = [fixture._homeTeam!, fixture._awayTeam!];
        var choice = new Choice(sides.Select(x => (Phrase)Phrase.Plain(x._clubName)), Look, Array.IndexOf(sides, seen));
        var about = new Text(MatchBand.About(fixture), Font.Text14) { Margin = (0, 12) };
        var story = new Button("UI_InFigures", PostMatchScene.Show<PostMatchSummary_Panel>, ButtonStyle.Quiet, "stats", ButtonSize.Small);
        return new Layers
        {
            men, new Row(gap: 10) { OnScene(choice), OnScene(story) }.At(left: 16, top: 14),
            Ui.IsUpright ? null : OnScene(about).At(top: 14, right: 16),
        };

        void Look(int side)
        {
            seen = sides[side];
            Fill();
        }
    }

    private static Row OnScene(Element part) => new Row(height: 40, padding: 3, fill: Color.Hex(0x0B1714)) { part }.Corner(4);

    private static Element InColumns(IReadOnlyCollection<Element> rows, int columns) => new Row(gap: 44, align: Align.Start)
    {
        rows.Chunk((rows.Count + columns - 1) / columns).Select(x => new Column { x }.Part(1)),
    };

    private static IEnumerable<Duel> Figures(Fixture fixture) =>
        Duel.Of(fixture, fixture.homeTeamStats ?? new(), fixture.awayTeamStats ?? new());

    /// <summary>What it is worth, who was the best, and who trusts the user now.</summary>
    private static Column Meaning(Fixture fixture, Club club)
    {
        var trust = DataManager.UserMoraleData();
        var star = fixture.GetStarPlayer();
        return new Column(gap: IsRoomy ? 8 : 4)
        {
            new Text(Stakes.Outcome(fixture, club), IsRoomy ? Font.Head66 : Font.Head38, lines: Ui.IsUpright ? 2 : 1) { IsName = true },
            star is null ? null : new Text(Texts.Get("UI_BestOnPitch", star._playerName), IsRoomy ? Font.Text20 : Font.Text17, lines: 2),
            Bonus(fixture, club), new Line(new Sides(Bottom: 4)),
            trust is null ? null : new Grid([Length.Rest, Length.Rest], gap: 16)
            {
                DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman } ? null
                    : HomeCards.Believer(BoardMember.ChairmanOf(club).Person, "UI_Board", trust.boardConfidenceInYou),
                HomeCards.Believer(Person.OfFans(club), "UI_Fans", trust.fansConfidenceInYou),
            },
            Ui.IsUpright || !IsRoomy ? null : new Spacer(), Next(club),
        };
    }

    /// <summary>The user has it already.</summary>
    private static Row? Bonus(Fixture fixture, Club club)
    {
        if (!fixture.IsCompetitive || fixture.GetWinner() != club || DataManager.CurrentUser is not { } user) return null;
        return new Row(gap: 14)
        {
            new Label("RewardWinBonus", Font.Text17).Grow(), user.GetWinBonus() > 0 ? Facts.Coins(user.GetWinBonus(), Font.Bold17) : null,
            Facts.Experience(user.GetWinBonusXP(), Font.Bold17),
        };
    }

    /// <summary>There is always another one.</summary>
    private static Row? Next(Club club)
    {
        if (FixtureManager.GetNextFixtureForClub(club) is not { _homeTeam: { } home, _awayTeam: { } away } next) return null;
        var others = home == club ? away : home;
        return new Row(gap: 12, height: 68)
        {
            new ClubBadge(others, 32),
            new Column(grow: 1)
            {
                new Text(others._clubName, Font.Bold15) { IsName = true },
                new Text(HomeGround.Announce(next, club), Font.Text14, lines: 2).Soft(),
            },
            new Line().At(0, 0, 0),
        };
    }

    /// <summary>After a match that counts for nothing nobody has anything to add.</summary>
    private Column Ways(Fixture fixture)
    {
        var home = Onwards("UI_GoHome", PostMatchScene.GoHome).Height(56);
        if (!fixture.IsCompetitive) return new Column { home };
        Element[] others =
        [
            Way("Assistant Manager", PostMatchScene.Show<PostMatchFeedbackPanel>), Way("UI_Scores", PostMatchScene.Show<PMResults_Panel>),
            Way("UI_PressConference", PostMatchScene.Show<PMPressConference_Panel>, ButtonStyle.Strong).Height(56),
        ];
        return new Column { new Grid([Length.Rest, Length.Rest], gap: 10) { others, home } };

        static Button Way(Phrase caption, Action go, ButtonStyle style = ButtonStyle.Plain) => new(caption, go, style) { Padding = (0, 8) };
    }
}
