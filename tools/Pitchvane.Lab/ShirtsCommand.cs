using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>What every club wears at every other of its division. It names the pairs whose shirts look alike all the same.</summary>
internal static class ShirtsCommand
{
    public static int Run(Arguments arguments)
    {
        NewWorld.Open();
        var divisions = DataManager.Clubs.GroupBy(x => (x._countryID, x._tier)).OrderBy(x => x.Key).ToList();
        var alike = divisions.SelectMany(PairsOf).Where(x => DressAlike(x.Home, x.Away))
            .Select(x => $"{x.Home._clubName} v {x.Away._clubName}").ToList();
        if (arguments.Json) Arguments.Print(new { alike });
        else
        {
            foreach (var pair in alike) Console.WriteLine(pair);
            Console.WriteLine($"{alike.Count} of {divisions.Sum(x => PairsOf(x).Count())} pairs look alike");
        }
        return alike.Count == 0 ? 0 : 1;
    }

    /// <summary>The user's division: a row for each club at home, with all its visitors, as small as they are in a clip.</summary>
    public static void Define() => Exhibits.Define("shirts", () =>
    {
        var clubs = MidSeason.Open()._currentLeague!.GetLeagueTable();
        Exhibits.Put(() => new Column(padding: 16, fill: Palette.Pitch)
        {
            clubs.Select(home => new Row(gap: 6, grow: 1)
            {
                new Text(home._clubName, Font.Text12, Color.White).Width(130), clubs.Select(away => Pair(home, away)),
            }),
        });
    });

    private static IEnumerable<(Club Home, Club Away)> PairsOf(IEnumerable<Club> division) =>
        from home in division from away in division where home != away select (home, away);

    private static bool DressAlike(Club home, Club away)
    {
        MatchKits.Choose(new Fixture { _homeTeam = home, _awayTeam = away });
        return MatchKits.LookAlike();
    }

    private static Element Pair(Club home, Club away)
    {
        if (home == away) return new Element().Grow();
        var isAlike = DressAlike(home, away);
        var (first, second) = (ClipStrip.Of(MatchKits.Home), ClipStrip.Of(MatchKits.Away));
        return new Drawing((canvas, box) =>
        {
            if (isAlike) canvas.Fill(box, Palette.Bad);
            Paint(canvas, box.Centre - new Vector2(12, 0), first);
            Paint(canvas, box.Centre + new Vector2(12, 0), second);
        }).Grow();
    }

    private static void Paint(Canvas canvas, Vector2 centre, ClipStrip strip)
    {
        const float yard = 22;
        Vector2 hip = centre + new Vector2(0, 9), chest = centre - new Vector2(0, 9);
        ClipShirt.Paint(canvas, [chest + new Vector2(-8, 0), chest + new Vector2(8, 0), hip + new Vector2(7, 0), hip + new Vector2(-7, 0)],
            chest, hip, yard, strip, isTurned: false);
    }
}
