namespace Pitchvane.Game;

/// <summary>A club as it stands in the paper: what it asks, what its squad is good for, what it pays and what it costs.</summary>
internal sealed class JobAdvert : Tile
{
    private static readonly Color paper = Color.Hex(0xFBF8F0), fold = Color.Hex(0xBFB49A), tag = Color.Hex(0xF3C13A);
    private static readonly Font name = Font.Serif22.Bold with { Size = 20, LineHeight = 22 };

    public JobAdvert(Club club, Action choose) : base(choose, padding: new Sides(12, 20, 12, 8))
    {
        (Club, Flow, Gap, Align, Background) = (club, Flow.Column, 8, Align.Stretch, paper);
        Add(new Row(gap: 10)
        {
            new ClubBadge(club, 38), new Column(grow: 1)
            {
                new Text(club._clubName, name) { IsName = true }, JobsScreen_Panel.LeagueOf(club, 18, Font.Text14),
            },
        });
        Add(new PlaceRule(club, badge: 20, thickness: 7));
        Add(new Column { new Text(club.GetExpectedFinishAsString(), lines: 2), new Text(JobsScreen_Panel.SquadGoodFor(club)).Soft() });
        Add(new Spacer());
        Add(new Line());
        Add(new Row(gap: 6, height: 26) { Terms() });
    }

    public Club Club { get; }

    /// <summary>He can apply; or would have to be so much better.</summary>
    private IEnumerable<Element> Terms()
    {
        if (DataManager.CurrentUser is not { } user) yield break;
        if (user.CanApplyForJob(Club))
        {
            yield return new Icon("coin", 16, Palette.Warn);
            yield return new Text(Texts.Get("UI_SoMuchAMonth", Locale.Number(Club.GetMonthlyWageCalc())), Font.Text14)
            { IsName = true, Grow = 1 };
        }
        else
        {
            yield return new Icon("lock", 16, Palette.Bad);
            yield return new Text(Texts.Get("UI_ARatingOf", Club.GetClubRating() - 5), Font.Bold14, Palette.Bad)
            { IsName = true, Grow = 1 };
        }
        if (Club.GetPriceFor(user) is { } price)
            yield return new Row(padding: (2, 7), fill: tag) { new Text(Texts.Get("UI_BuyFor", Locale.Number(price)), Font.Bold14) }
                .Corner(3).Tip(Texts.Get("UI_BuyTheClub"));
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        Cloth.Of(Club).Draw(canvas, box with { Height = 10 });
        canvas.Frame(box, Selected ? Palette.Ink : fold, Selected ? 2 : 1);
    }
}
