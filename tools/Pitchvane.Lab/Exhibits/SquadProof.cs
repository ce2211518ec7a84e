namespace Pitchvane.Lab;

/// <summary>The squad screen from fixed data, to be laid over the design picture of the same name.</summary>
internal static class SquadProof
{
    private record Man(
        string Number, string Position, string Name, int Age, int Rating, int Fitness, int Sharpness, string Mood, string Status);

    private static readonly Man[] men =
    [
        new("1", "GK", "Tom Harker", 29, 71, 95, 80, "Good", "Key"),
        new("2", "RB", "Luis Ferreira", 26, 69, 88, 74, "Good", ""),
        new("5", "CB", "Marcus Vance", 31, 71, 90, 82, "Great", "Captain"),
        new("6", "CB", "Erik Lindqvist", 27, 70, 84, 77, "Fair", ""),
        new("3", "LB", "Connor Doyle", 22, 68, 92, 61, "Good", ""),
        new("4", "CDM", "Ade Balogun", 25, 67, 79, 70, "Fair", ""),
        new("8", "CM", "Jack Merrow", 28, 70, 86, 79, "Good", ""),
        new("10", "CAM", "Nico Santos", 23, 72, 91, 83, "Great", "Wanted"),
        new("7", "RW", "Ryan Tate", 21, 66, 94, 58, "Low", "Unhappy"),
        new("9", "ST", "Samuel Okoro", 24, 74, 93, 88, "Great", ""),
        new("11", "LW", "Kofi Mensah", 26, 69, 41, 72, "Good", "Injured 12 d"),
        new("13", "GK", "Ben Astley", 20, 58, 99, 22, "Fair", ""),
        new("14", "CB", "Paul Rigg", 34, 63, 88, 40, "Good", "Expiring"),
        new("16", "CM", "Lewis Cole", 19, 61, 97, 55, "Good", "Prospect"),
        new("17", "ST", "Dan Prior", 23, 64, 90, 48, "Low", "Listed"),
        new("18", "RM", "Harvey Nunn", 24, 65, 92, 51, "Fair", ""),
    ];

    public static Element Screen() => new Page("Squad", () => { }, "24 players · average age 25.3 · wages £41,200 a week",
        [new Button("Manager's advice", style: ButtonStyle.Strong)], gap: 20)
    {
        new Card(padding: 0, gap: 0, width: Ui.Size.X < 1400 ? 780 : 880)
        {
            new Row(padding: (12, 16))
            {
                new Choice(["First team", "Whole squad", "Under-23"]), new Spacer(),
                new Button("Ratings", style: ButtonStyle.Quiet, size: ButtonSize.Small, iconAfter: "chevron-down"),
            },
            new Line(),
            List(),
        },
        new Card(padding: 0, gap: 0, grow: 1) { Portrait(), Details() },
    };

    private static Table<Man> List()
    {
        var list = new Table<Man>(_ => { })
        {
            { "No", 44, x => new Text(x.Number, Font.Head17.AsWritten with { Size = 18 }, Palette.InkFaint),
                x => int.Parse(x.Number), TextAlign.Centre },
            { "", 44, x => new Drawing((canvas, box) => ProofFaces.Small(canvas, box, Array.IndexOf(men, x))).Size(30, 34) },
            { "", 44, x => new Plate(x.Position, PositionColor(x.Position), Font.Head17 with { Size = 16 }, 34, 22) },
            { "Name", Length.Rest, x => new Text(x.Name, Font.Bold17 with { Size = 16 }).Padding(new Sides(Left: 12)), x => x.Name },
            { "Age", 40, x => new Text($"{x.Age}"), x => x.Age },
            { "Fit", 56, x => new Bar(x.Fitness / 100f, FitnessColor(x.Fitness), width: 44), x => x.Fitness },
            { "Sharp", 56, x => new Bar(x.Sharpness / 100f, FitnessColor(x.Sharpness), width: 44), x => x.Sharpness },
            { "Mood", 56, x => new Text(x.Mood, color: x.Mood == "Low" ? Palette.Bad : Palette.InkSoft) },
            { "Status", 92, x => new Text(x.Status, Font.Bold15, StatusColor(x.Status)) },
            { "Rating", 78, x => new Plate($"{x.Rating}", RatingColor(x.Rating)), x => x.Rating, TextAlign.Right },
            { "", 18, _ => new Column() },
        };
        list.Items = men;
        list.Selected = men[9];
        return list;
    }

    private static Layers Portrait() => new(height: 228, fill: Palette.PitchDeep)
    {
        new Text("9", new Font(Face.Condensed, 210, 210, 4.2f), Color.White.Fade(0.07f)).At(right: 14, top: -14),
        new Drawing(ProofFaces.Large).Size(190, 200).At(left: 8, bottom: 0),
        new Column
        {
            new Text("Striker · 24 · Nigeria", color: Color.Hex(0xB9C9BF)),
            new Text("Samuel\nOkoro", Font.Head38 with { LineHeight = 38 }, Color.White, lines: 2),
            new Row(gap: 10)
            {
                new Plate("74", RatingColor(74), Font.Head28, 54, 40),
                new Text("overall\ncan reach 79 to 84", Font.Text15 with { LineHeight = 17 }, Color.Hex(0xB9C9BF), lines: 3),
            }.Margin(new Sides(Top: 14)),
        }.At(206, 26, 14),
    };

    private static Column Details() => new(padding: (16, 18), grow: 1)
    {
        new Grid([Length.Rest, Length.Rest], gap: 28, rowGap: 8)
        {
            new (string Name, int Value)[]
            {
                ("Finishing", 78), ("Passing", 64), ("Heading", 71), ("Tackling", 38),
                ("Pace", 82), ("Control", 70), ("Strength", 69), ("Vision", 58),
            }.Select(x => new Column
            {
                new Row { new Text(x.Name).Grow(), new Text($"{x.Value}", Font.Bold15) },
                new Bar(x.Value / 100f, RatingColor(x.Value)),
            }),
        },
        new Line((14, 0)),
        new Grid([Length.Rest, Length.Auto], rowGap: 7)
        {
            new Text("Value"), new Text("£640,000", Font.Bold15),
            new Text("Wage, a week"), new Text("£3,100", Font.Bold15),
            new Text("Contract"), new Text("June 2025", Font.Bold15),
            new Text("This season"), new Text("11 games · 7 goals · 7.4", Font.Bold15),
        },
        new Grid([Length.Rest, Length.Rest], gap: 10)
        {
            new Button("New contract", style: ButtonStyle.Strong), new Button("List for transfer"),
        }.Margin(new Sides(Top: 18)),
    };

    private static Color PositionColor(string position) => Color.Hex(position switch
    {
        "GK" => 0xB9822B,
        "RB" or "CB" or "LB" => 0x2B6CB0,
        "CDM" or "CM" or "CAM" or "RM" => 0x2F855A,
        _ => 0xB83232,
    });

    private static Color RatingColor(int rating) =>
        Color.Hex(rating > 84 ? 0x006A01 : rating > 69 ? 0x00BC00 : rating > 54 ? 0xA99036 : rating > 44 ? 0xDD7205 : 0xC61A00);

    private static Color FitnessColor(int value) => value > 74 ? Palette.Good : value > 49 ? Palette.Warn : Palette.Bad;

    private static Color? StatusColor(string status) => status switch
    {
        "Wanted" => Color.Hex(0xAE0095),
        "Unhappy" or "Injured 12 d" => Palette.Bad,
        "Expiring" => Color.Hex(0xDB0000),
        "Prospect" => Palette.Pitch,
        "Listed" => Color.Hex(0xFF3500),
        _ => null,
    };
}
