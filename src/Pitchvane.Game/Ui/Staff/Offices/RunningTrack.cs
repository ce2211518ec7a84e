using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Everybody who can train, on the track: the fresher his legs, the nearer he is to the line.</summary>
internal sealed class RunningTrack : Layers
{
    private const float head = 52, lane = 62, scale = 26, margin = 14, closest = 40, lineWide = 22;
    private const int step = 10;

    private static readonly Color tartan = Color.Hex(0xB5674A), shade = Color.Hex(0xA85C41), chalk = Color.Hex(0xF6EBD2);

    private readonly List<(Player Player, Tile Tile)> runners;
    private readonly int last;

    public RunningTrack(IEnumerable<Player> players) : base(grow: 1)
    {
        (Clips, Corner, MinHeight) = (true, 4, 2 * lane + scale);
        runners = [.. players.OrderByDescending(x => x._fitness).Select(x => (x, Runner(x)))];
        last = Math.Min(60, (int)runners.Select(x => x.Player._fitness).DefaultIfEmpty(100).Min() / step * step);
        Add(new Drawing(PaintTrack));
        Add(Enumerable.Reverse(runners).Select(x => x.Tile.At(left: 0, top: 0)));
    }

    private int Lanes => Math.Max(1, (int)((Bounds.Height - scale) / lane));

    private float LaneHigh => (Bounds.Height - scale) / Lanes;

    /// <summary>Each runs in the lane where he comes nearest to his place, behind whoever is there already.</summary>
    protected override void Arranged()
    {
        var free = Enumerable.Repeat(float.PositiveInfinity, Lanes).ToArray();
        foreach (var (player, tile) in runners)
        {
            var wanted = PlaceOf(player._fitness) - head;
            var chosen = Array.FindIndex(free, x => x >= wanted);
            if (chosen < 0) chosen = Array.IndexOf(free, free.Max());
            var left = Math.Max(margin, Math.Min(wanted, free[chosen]));
            free[chosen] = left - closest;
            tile.Offset = new Vector2(left, scale + (chosen + 1) * LaneHigh - head - 3);
        }
    }

    private float PlaceOf(float fitness) => float.Lerp(head + margin, Bounds.Width - lineWide - margin, (fitness - last) / (100 - last));

    private static Tile Runner(Player player) =>
        new Tile(() => Destinations.Go(new Way(Destination.Player, player)), width: head, height: head)
        {
            PlayerInfoEntry.Face(player, head),
        }.Tip($"{player.GetSurname()} {player._fitness:0}");

    private void PaintTrack(Canvas canvas, Rect box)
    {
        canvas.Fill(box, tartan);
        canvas.Fill(box with { Height = scale }, Palette.Pitch);
        for (var i = 0; i < Lanes; i++)
        {
            if (i % 2 == 1) canvas.Fill(new(0, scale + i * LaneHigh, box.Width, LaneHigh), shade);
            canvas.Fill(new(0, scale + i * LaneHigh - 1, box.Width, 3), chalk);
        }
        for (var fitness = last; fitness < 100; fitness += step)
        {
            var x = PlaceOf(fitness);
            canvas.Fill(new(x - 1, scale, 2, box.Height), chalk.Fade(0.35f));
            canvas.Write($"{fitness}", new(x - 30, 0, 60, scale), Font.Head17, chalk, TextAlign.Centre);
        }
        PaintLine(canvas, box);
    }

    /// <summary>Squares in black and white, two abreast.</summary>
    private void PaintLine(Canvas canvas, Rect box)
    {
        const float side = lineWide / 2;
        var x = PlaceOf(100);
        canvas.Write("100", new(x - 30, 0, 60, scale), Font.Head17, chalk, TextAlign.Centre);
        canvas.Fill(new(x, scale, lineWide, box.Height), Color.White);
        for (var i = 0; scale + i * side < box.Height; i++) canvas.Fill(new(x + i % 2 * side, scale + i * side, side, side), Palette.Ink);
    }
}
