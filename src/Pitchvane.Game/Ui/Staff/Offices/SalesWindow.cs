namespace Pitchvane.Game;

/// <summary>What the club lives on: the people in its stand, the names before it, and what is sold to them on the table in front.</summary>
internal sealed class SalesWindow : Column
{
    private const float standUnit = 0.72f;

    private static readonly Color frame = Color.Hex(0x5E3E26), table = Color.Hex(0x93683F), edge = Color.Hex(0xA8774A),
        screen = Color.Hex(0xC9E265);

    public SalesWindow(Club club)
    {
        var money = club._financeController;
        (Padding, Background, Corner) = (12, frame, 4);
        Add(new Layers(grow: 1)
        {
            new Scenery(PaintStand),
            Line(Texts.Get("UI_Fans"), Locale.Number(club._fanbase)).In(Theme.On(Palette.Club1))
                .At(left: 0, top: (HomeStand.Sky + 14) * standUnit, right: 0).Height((HomeStand.Roof - 22) * standUnit),
            Line(Texts.Get("UI_SponsorsAYear"), Money(money.GetSponsorshipRevenue(SponsorshipType.max, annual: true)), screen)
                .At(left: 0, right: 0, bottom: 0).Height(HomeStand.Screen * standUnit),
        });
        Add(new Row(gap: 8, padding: (8, 12), height: Ui.IsLow ? 60 : 76, align: Align.Stretch, fill: Palette.Pitch) { Boards(money) });
        Add(new Layers(height: Ui.IsLow ? 168 : 226)
        {
            new Scenery(PaintTable),
            new Grid([Length.Rest, Length.Rest, Length.Rest], gap: 12, padding: (10, 14))
            {
                Goods((canvas, box) => Kit.Of(club).Draw(canvas, box, withShorts: false), "UI_MerchandiseAMatch",
                    money.GetMerchRevenuePerGame()),
                Goods((canvas, box) => PaintTickets(canvas, box, club, (int)money.GetAverageTicketPrice()), "UI_GateAMatch",
                    money.GetGateReceiptsPerGame()),
                Goods(PaintMug, "UI_CommerceAYear", money.GetWeeklyCommercialIncome() * weeksInYear),
            },
        });
    }

    private static Row Line(string caption, string value, Color? colour = null) => new(gap: 16, padding: (0, 16))
    {
        new Text(caption, Font.Head20, colour).Grow(), new Text(value, Font.Head28.AsWritten, colour),
    };

    private static IEnumerable<Element> Boards(FinanceController money) =>
        Enumerable.Range(0, (int)SponsorshipType.NamingRights).Select(x => money.GetSponsor((SponsorshipType)x)).Where(x => x >= 0)
            .Select(x => new Row(padding: (4, 6), justify: Justify.Centre, grow: 1, fill: Color.White)
            {
                new Image(SponsorshipManager.GetSponsorImage(x), height: Ui.IsLow ? 34 : 48) { Shrink = 1 },
            }.Corner(2).Tip(SponsorshipManager.GetSponsorName(x) ?? ""));

    /// <summary>Something that is sold, and below it on a card what it brings.</summary>
    private static Column Goods(Action<Canvas, Rect> paint, Phrase caption, int amount) => new(gap: 6)
    {
        new Drawing(paint).Grow(),
        new Column(padding: (4, 8), fill: Palette.Sheet)
        {
            new Text(amount == 0 ? "–" : Money(amount), Font.Head28.AsWritten, align: TextAlign.Centre) { IsName = true },
            new Label(caption, Font.Text14, align: TextAlign.Centre).Soft(),
        }.Corner(3).In(Theme.Paper),
    };

    private static void PaintStand(Canvas canvas, Rect box)
    {
        canvas.Clip(box);
        canvas.Scale(standUnit);
        HomeStand.Paint(canvas, new(0, 0, box.Width / standUnit, box.Height / standUnit), box.Width / standUnit, scoreboard: 0);
    }

    private static void PaintTable(Canvas canvas, Rect box)
    {
        canvas.Fill(box, table);
        canvas.Fill(box with { Height = 8 }, edge);
        for (var y = 70; y < box.Height; y += 66) canvas.Fill(new(0, y, box.Width, 2), Color.Hex(0x825832));
    }

    /// <summary>Two of them, the price on the upper one.</summary>
    private static void PaintTickets(Canvas canvas, Rect box, Club club, int price)
    {
        var cloth = Cloth.Of(club);
        var size = Math.Min(box.Width / 200, box.Height / 124);
        foreach (var turn in (ReadOnlySpan<int>)[9, -6])
        {
            canvas.Save();
            canvas.Move(box.Centre.X, box.Centre.Y);
            canvas.Scale(size);
            canvas.Turn(turn, 0, 0);
            canvas.Clip(Shape.Svg("M-92-44H92V-12a12 12 0 000 24V44H-92V12a12 12 0 000-24z"));
            cloth.Draw(canvas, new(-92, -44, 184, 88));
            canvas.Fill(new(18, -44, 76, 88), Color.Hex(0xFFFDF7));
            canvas.Dash(Shape.Polyline(new(18, -44), new(18, 44)), Palette.InkFaint, 2, 4, 4, round: false);
            if (price > 0) canvas.Write(Money(price), new(20, -22, 66, 44), Font.Head28.AsWritten, Palette.Ink, TextAlign.Centre);
            canvas.Restore();
        }
    }

    private static void PaintMug(Canvas canvas, Rect box)
    {
        var size = Math.Min(box.Width / 170, box.Height / 116);
        canvas.Move(box.Centre.X, box.Centre.Y);
        canvas.Scale(size);
        canvas.StrokeShape(Shape.Svg("M34-22h14q16 0 16 18v10q0 18-16 18h-14"), Palette.Sheet, 11);
        canvas.FillShape(Shape.Svg("M-46-46H40V36q0 14-14 14H-32q-14 0-14-14z"), Palette.Sheet);
        canvas.Fill(new(-46, -24, 86, 26), Palette.Club1);
        canvas.Fill(new(-46, 2, 86, 10), Palette.Club2);
        canvas.FillShape(Shape.Svg("M18-46H40V36q0 14-14 14H18z"), Color.Black.Fade(0.1f));
    }
}
