namespace Pitchvane.Lab;

/// <summary>A club for each pattern: its bar, its pennant, and how two of them meet.</summary>
internal static class ClothSheet
{
    public static void Define() => Exhibits.Define("cloth", () =>
    {
        MidSeason.Open();
        Exhibits.Put(Sheet);
    });

    private static Element Sheet()
    {
        var clubs = DataManager.Clubs.GroupBy(x => Cloth.Of(x).Pattern).OrderBy(x => x.Key).Select(x => x.First()).ToList();
        return new Column(fill: Palette.Paper)
        {
            new ClubBar(clubs[0], height: 88, tab: 116, far: 560) { new Text("Each in its own cloth", Font.Head38) },
            new Row(gap: 32, padding: 24, align: Align.Start)
            {
                new Column(gap: 9, grow: 1)
                {
                    clubs.Select(x => new ClubBar(x, height: 52, tab: 72, far: 250)
                        { new Text(x._clubName, Font.Head28).Grow(), new Text($"{Cloth.Of(x).Pattern}", Font.Bold15) }.Corner(4)),
                },
                new Column(gap: 8, grow: 1)
                {
                    clubs.Zip(clubs.Skip(5)).Take(6).Select(x => new MatchCard(x.First, x.Second, new Text("15:00", Font.Head28))),
                    new Row(gap: 9) { clubs.Take(7).Select(x => new Pennant(x, 80, 116)) },
                },
            },
        };
    }
}
