namespace Pitchvane.Game;

/// <summary>A club as it stands in the paper: what is special there, what it asks for, what it pays and what it costs.</summary>
internal sealed class JobAdvert : Tile
{
    private const float strip = 8, widestGround = 176, leastForFigure = 56;

    private static readonly Color paper = Color.Hex(0xFBF8F0), fold = Color.Hex(0xBFB49A), tag = Color.Hex(0xF3C13A),
        faded = Color.Hex(0x857F70);

    private static readonly Font large = Font.Serif22.Bold with { Size = 20, LineHeight = 21 },
        small = large with { Size = 17, LineHeight = 18 };

    private static readonly GroundCamera camera = new(28, 27, 122, 40, default);

    /// <param name="isWide">It has room to show its ground.</param>
    public JobAdvert(Club club, string words, bool isWide, Action choose) : base(choose, grow: 1)
    {
        var user = DataManager.CurrentUser!;
        var isTight = Ui.IsLow && !Ui.IsUpright;
        var isOpen = user.IsHeardBy(club);
        (Flow, Align, Background, Basis) = (Flow.Row, Align.Stretch, paper, 0);
        if (isWide)
        {
            var scene = new GroundScene(camera);
            scene.Show(GroundDay.Of(club, DateManager.gameDate, DayHour.Morning));
            Add(scene.Width(widestGround));
        }
        var cloth = Cloth.Of(club);
        var ground = isOpen ? cloth.Ground : Color.Lerp(cloth.Ground, faded, 0.6f);
        Add(new Column(grow: 1)
        {
            new Layers(grow: 1, fill: ground)
            {
                isOpen ? new Drawing((canvas, box) => cloth.Draw(canvas, box)).At(left: 0, top: 0, right: 0).Height(strip) : null,
                new Column(justify: Justify.Centre, padding: new Sides(12, isOpen ? strip + 2 : 2, 10, 2))
                {
                    new Text(words, isTight ? small : large, lines: isTight ? 2 : 3) { IsName = true },
                },
            }.In(Theme.On(ground)).Least(height: isTight ? 36 : 72).With(x => x.Basis = 0),
            new Column(padding: new Sides(12, isTight ? 3 : 6, 12, isTight ? 0 : 3))
            {
                new Row(gap: 8, height: isTight ? 34 : 36)
                {
                    new ClubBadge(club, 30), new Column(grow: 1)
                    {
                        new Text(club._clubName, Font.Bold15) { IsName = true },
                        new Row(gap: 6)
                        {
                            new Image(AvatarManager.GetFlag(club._countryID), 18, 13.5f),
                            new Text(CompetitionManager.GetCompetitionName(club._currentLeague?._compID), Font.Text14) { IsName = true },
                        },
                    },
                },
                new Row(gap: 10, height: isTight ? 22 : 26)
                {
                    new PlaceRule(club, badge: 20, thickness: 7).Grow(),
                    new Text(JobsScreen_Panel.Enough(club), Font.Text14).With(x => x.Shrink = 0),
                },
                new Line(),
                new Row(gap: 5, height: isTight ? 27 : 30) { Terms(club, user) },
            },
        });
    }

    /// <summary>
    /// What he would earn there, and whether as manager or coach; or why they don't hear him. Whoever wants a club of his own reads
    /// prices; others only of those that they could pay, and then the rest is told in figures.
    /// </summary>
    private static IEnumerable<Element?> Terms(Club club, PVXUser user)
    {
        var isOwner = user.userRole == PVXUser.UserRole.Chairman;
        var price = club.GetPriceFor(user) is { } coins && (isOwner || user.CanAfford(coins)) ? coins : 0;
        var isPaid = user.CanApplyForJob(club);
        yield return price > 0 && (isOwner || !isPaid) ? new Spacer() : Job(club, user, isBrief: price > 0 || !user.InBoardroom);
        if (price > 0)
            yield return user.CanAfford(price)
                ? new Row(padding: (2, 7), fill: tag)
                {
                    new Text(Texts.Get("UI_BuyFor", Locale.Number(price)), Font.Bold14) { IsName = true },
                }.Corner(3).Tip(Texts.Get("UI_BuyTheClub"))
                : new Text(Texts.Get("UI_CostsToBuy", Locale.Number(price)), Font.Text14) { IsSoft = true, Shrink = 0 };
    }

    private static Row Job(Club club, PVXUser user, bool isBrief)
    {
        var isHeard = user.IsHeardBy(club);
        var figure = !isHeard ? PVXUser.RatingFor(club) : user.CanApplyForJob(club) ? club.GetMonthlyWageCalc() : 0;
        var words = !isHeard ? Texts.Get("UI_TheyWantRating", figure, (int)user.GetRating())
            : figure == 0 ? Texts.Get("UI_NoWage")
            : Texts.Get("UI_SoMuchAMonth", Locale.Number(figure));
        return new Row(gap: 5, grow: 1)
        {
            new Icon(isHeard ? "coin" : "lock", 16, isHeard ? Palette.Warn : Palette.Bad),
            new Text(isBrief && isHeard ? Locale.Number(figure) : words, isHeard ? Font.Text14 : Font.Bold14,
                isHeard ? null : Palette.Bad) { IsName = true, Grow = 1 },
            isHeard && !user.InBoardroom ? new Label(InterviewPanel.NameOf(club.GetManagerRoleAtClub()), Font.Bold14) : null,
        }.Tip(words).Least(width: isBrief && isHeard ? leastForFigure : 0);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        canvas.Frame(box, fold);
        base.PaintOver(canvas, box);
    }
}
