using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>The live match from fixed data, to be laid over the design picture of the same name.</summary>
internal static class MatchProof
{
    private static readonly Color vale = Color.Hex(0x8E1B2E);
    private static readonly Color valeTrim = Color.Hex(0xF3C13A);
    private static readonly Color ellery = Color.Hex(0x1B3F8B);
    private static readonly Color elleryBar = Color.Hex(0x3C6FD1);
    private static readonly Color chalk = Color.White.Fade(0.63f);

    private static readonly (float X, float Y, int Number)[] home =
    [
        (90, 300, 1),
        (250, 120, 2), (230, 235, 5), (232, 365, 6), (252, 480, 3),
        (380, 300, 4), (470, 190, 8), (560, 330, 10), (620, 470, 7),
        (706, 238, 9), (560, 214, 11),
    ];

    private static readonly (float X, float Y, int Number)[] away =
    [
        (845, 300, 1),
        (700, 120, 2), (742, 262, 5), (724, 350, 6), (690, 470, 3),
        (600, 270, 4), (585, 385, 8), (500, 120, 7), (470, 300, 10),
        (370, 210, 9), (360, 400, 11),
    ];

    private static readonly (string Minute, string Text, bool IsGoal)[] lines =
    [
        ("67'", "Okoro shapes to shoot from the edge of the area…", false),
        ("66'", "Lovely ball over the top by Mensah. The flag stays down.", false),
        ("64'", "GOAL! Okoro turns his man and buries it low to the left. Vale lead again!", true),
        ("61'", "Corner to Harrowgate Vale. Vance jogs up from the back.", false),
        ("58'", "Yellow card. Pritchard is late on Santos and knows it.", false),
        ("55'", "Port Ellery are seeing plenty of the ball but doing little with it.", false),
        ("52'", "Substitution for Port Ellery Town: Hale on for Brindle.", false),
        ("46'", "The second half is under way at The Millfield.", false),
        ("45'", "Half time. One apiece, and a fair reflection of it.", false),
        ("38'", "GOAL! Port Ellery are level. A scramble, and Rudge pokes it in.", true),
    ];

    public static Element Screen() => new Column(fill: Palette.Night)
    {
        Score(),
        new Row(gap: 20, padding: new Sides(24, 20, 24, 24), align: Align.Stretch, grow: 1)
        {
            new Column(gap: 16, width: 930)
            {
                new Drawing(Pitch).Size(930, 600),
                new Row(gap: 16, align: Align.Stretch, grow: 1) { Figures(), Actions() },
            },
            Commentary(),
        },
    }.In(Theme.Night);

    private static Grid Score() => new([Length.Rest, Length.Auto, Length.Rest], align: Align.Centre, height: 104, fill: Color.Hex(0x0A1712))
    {
        new Row(justify: Justify.End) { new Text("Harrowgate Vale", Font.Head38) { IsName = true }, Stripe(vale, valeTrim) },
        new Column(padding: (0, 10))
        {
            new Text("2 – 1", Font.Head66.Counting, align: TextAlign.Centre),
            new Text("67:14", Font.Head20.Counting, Palette.Lime, TextAlign.Centre),
        },
        new Row { Stripe(ellery, Color.White), new Text("Port Ellery Town", Font.Head38) { IsName = true } },
        new Line().At(0, 103, 0),
    };

    private static Element Stripe(Color top, Color foot) => new Column(width: 10, height: 54)
    {
        new Column(height: 32, fill: top), new Column(fill: foot, grow: 1),
    }.Margin((0, 24));

    private static void Pitch(Canvas canvas, Rect box)
    {
        canvas.Clip(box, 6);
        canvas.Fill(box, Color.Hex(0x1C5C40));
        for (var i = 0; i < 10; i += 2) canvas.Fill(new(28 + i * 87.4f, 28, 87.4f, 544), Color.Hex(0x216A49));
        canvas.StrokeShape(
            Shape.Svg("M28 28h874v544H28zM28 150h132v300H28zM770 150h132v300H770zM28 228h46v144H28zM856 228h46v144H856z"),
            chalk, 2.5f, round: false);
        canvas.StrokeShape(Shape.Svg("M465 28v544M160 246a74 74 0 0 1 0 108M770 246a74 74 0 0 0 0 108"), chalk, 2.5f, round: false);
        canvas.Ring(new(465, 300), 74, chalk, 2.5f);
        foreach (var (x, y, number) in home) Player(canvas, new(x, y), number, vale, valeTrim);
        foreach (var (x, y, number) in away) Player(canvas, new(x, y), number, ellery, Color.White);
        canvas.Dash(Shape.Svg("M560 214C620 190 660 200 706 238"), Palette.Lime, 4, 2, 9);
        canvas.Disc(new(712, 242), 8, Color.White);
        canvas.Ring(new(712, 242), 8, Color.Hex(0x111111), 2);
    }

    private static void Player(Canvas canvas, Vector2 at, int number, Color shirt, Color trim)
    {
        canvas.Disc(at, 17, shirt);
        canvas.Ring(at, 17, trim, 3.5f);
        canvas.Write($"{number}", Rect.Around(at, 34, 22), Font.Head17.AsWritten with { Size = 18, LineHeight = 22 },
            Color.White, TextAlign.Centre);
    }

    private static Card Figures() => new Card(padding: (12, 20), grow: 1)
    {
        new Grid([40, Length.Rest, 40], gap: 12, rowGap: 3, align: Align.Centre)
        {
            Figure("Possession", 54, 46), Figure("Shots", 11, 7), Figure("On target", 6, 3), Figure("Corners", 5, 4),
        },
    }.Corner(6);

    private static Element[] Figure(string name, int home, int away) =>
    [
        new Text($"{home}", Font.Bold14 with { LineHeight = 20 }, align: TextAlign.Centre),
        new Column
        {
            new Text(name, Font.Text14 with { LineHeight = 16 }, Color.Hex(0x8FA89B), TextAlign.Centre),
            new Row(height: 6, align: Align.Stretch)
            {
                new Column(fill: vale, grow: home), new Column(fill: elleryBar, grow: away),
            }.Corner(3).Clip(),
        },
        new Text($"{away}", Font.Bold14 with { LineHeight = 20 }, align: TextAlign.Centre),
    ];

    private static Column Actions() => new(gap: 10, align: Align.Start)
    {
        new Row(gap: 10) { Action("Pause"), Action("Speed: fast"), Action("Highlights: on") },
        new Row(gap: 10) { Action("Substitutions (2 of 5)", ButtonStyle.Main), Action("Tactics") },
    };

    private static Button Action(string caption, ButtonStyle style = ButtonStyle.Plain) =>
        new(caption, style: style) { Font = Font.Bold17 with { Size = 16 }, Height = 48, Padding = (0, 21.5f) };

    private static Card Commentary() => new Card(padding: 0, gap: 0, grow: 1)
    {
        new Text("Commentary", Font.Head22 with { LineHeight = 20 }).Padding((14, 16)),
        new Line(),
        new ScrollArea { lines.Select(x => Line(x.Minute, x.Text, x.IsGoal)) },
    }.Corner(6);

    private static Element Line(string minute, string text, bool isGoal) =>
        new Row(padding: new Sides(16, 10, 16, 11), align: Align.Start, fill: isGoal ? Palette.Lime : Color.None)
    {
        new Text(minute, Font.Head17.AsWritten with { Size = 18, LineHeight = 21 }, isGoal ? Palette.Ink : Color.Hex(0x8FA89B)).Width(44),
        new Text(text, isGoal ? Font.Bold15 with { Size = 15.5f, LineHeight = 21 } : Font.Text15 with { Size = 15.5f, LineHeight = 21 },
            isGoal ? Palette.Ink : Color.Hex(0xC9D6CE), lines: 0).Grow(),
        new Line(color: Color.Hex(0x1D3A2E)).At(0, default, 0, 0),
    };
}
