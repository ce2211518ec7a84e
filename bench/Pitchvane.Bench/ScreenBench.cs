/// <summary>Drawing without a graphics card: a busy screen whole and in part, a still one, and a list of thousands.</summary>
static class ScreenBench
{
    private static readonly int[] people =
        [.. Enumerable.Range(0, 20_000).Select(_ => Avatar.GetRandomSeed((int)Country.England, 25, (int)StaffType.Max))];

    public static void Run()
    {
        Rng.Seed(1);
        Ui.Reset();
        using var host = new HeadlessHost();
        var list = new RowList<int>(44, Row) { Items = people };
        var money = new Card("Money") { new Text("£1,240,000", Font.Head38.AsWritten), new Bar(0.7f), new Button("Budgets") };
        Ui.Root.Add(new Page("Squad", () => { }, "24 players")
        {
            new Card(padding: 0, width: 880) { list },
            new Column(gap: 16, grow: 1) { money, new Card("Chosen") { Enumerable.Range(0, 6).Select(x => Row(people[x], x)) } },
        });
        host.Tick(1);
        Stopwatches.Measure("a busy screen, 1440 x 900", () =>
        {
            Ui.DamageAll();
            host.Draw();
        });
        Stopwatches.Measure("one changed card", () =>
        {
            money.Repaint();
            host.Draw();
        });
        Stopwatches.Measure("60 frames of a still screen", () =>
        {
            for (var i = 0; i < 60; i++)
            {
                host.Tick();
                host.Draw();
            }
        });
        Stopwatches.Measure("60 frames of scrolling 20,000 rows", () =>
        {
            for (var i = 0; i < 60; i++)
            {
                list.Position = (list.Position + 37) % list.Furthest;
                host.Tick();
                host.Draw();
            }
        });
        Ui.Reset();
    }

    private static Tile Row(int code, int index) => new Tile(() => { }, gap: 12, padding: (0, 18))
    {
        new Text($"{index + 1}", Font.Head17, align: TextAlign.Centre).Width(40).Soft(),
        new Portrait().With(x => x.Avatar.SetFromSeed(code)),
        new Plate("CM", Palette.Pitch),
        new Text($"Player number {index}", Font.Bold17).Grow(),
        new Text("25"), new Bar(0.8f, Palette.Good, width: 44), new Bar(0.6f, Palette.Warn, width: 44), new Icon("star", 18),
        new Plate($"{index % 40 + 50}", Palette.Good),
        new Line().At(0, 43, 0),
    };
}
