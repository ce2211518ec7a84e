using System.Numerics;
using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Game;

/// <summary>A rail of shirts. Below each hang the players of its position, the better the higher.</summary>
public sealed class DepthChart : Element
{
    private const float rail = 148, cardHeight = 68, cardGap = 4, scaleWidth = 36, below = 30;
    private const float aroundRatings = 384, uprightRatings = 420, aroundChart = 124;
    private const int smallGap = 4, bigGap = 7;

    /// <summary>From the goal to the attack, left to right.</summary>
    public static readonly PlayingPosition[] Order = [GK, LB, LWB, CB, RB, RWB, LM, CDM, CM, CAM, RM, LW, CF, RW];

    private static readonly Color wall = Color.Hex(0xE0D4BA), wood = Color.Hex(0x7A5233), edge = Color.Hex(0x94683F),
        hook = Color.Hex(0xD9B24A), thread = Color.Hex(0xCDBF9F);

    /// <param name="IsWanted">The manager asks for somebody there.</param>
    public readonly record struct Peg(PlayingPosition Position, List<Player> Players, bool IsWanted)
    {
        /// <summary>Whom somebody from another position can replace as well lacks nobody.</summary>
        public bool LacksSecond => IsWanted && Players.Count < 2;
    }

    private readonly Peg[] columns;
    private readonly List<(int Column, float From, float To, int Gap)> threads = [];
    private readonly int top, lowest;
    private readonly float perPoint;
    private readonly Element pegs = new();
    private float bottom = rail + 200;

    public DepthChart(Peg[] columns)
    {
        this.columns = columns;
        var ratings = columns.SelectMany(x => x.Players).Select(x => (int)x._overall).DefaultIfEmpty(70).ToList();
        (top, lowest) = (ratings.Max(), ratings.Min());
        perPoint = Math.Clamp((Ui.IsUpright ? uprightRatings : Ui.Size.Y - aroundRatings) / Math.Max(top - lowest, 1), 8, 25);
        while (perPoint > 4 && columns.Max(x => LowestOf(x.Players)) > Ui.Size.Y - aroundChart) perPoint--;
        Add(pegs.At(scaleWidth, 0, 0, 0));
        for (var i = 0; i < columns.Length; i++) Hang(i, [.. columns[i].Players.OrderByDescending(x => x._overall)]);
        Height = bottom + 16;
    }

    private float HeightOf(int rating) => rail + 12 + (top - rating) * perPoint;

    /// <summary>Where the last card of a position would end: close ratings push each other down.</summary>
    private float LowestOf(List<Player> players) => players.OrderByDescending(x => x._overall)
        .Aggregate(rail, (last, x) => Math.Max(HeightOf((int)x._overall), last == rail ? 0 : last + cardGap) + cardHeight);

    private Length Middle(int column) => Length.Part((column + 0.5f) / columns.Length);

    private float MiddleIn(Rect box, int column) => scaleWidth + (column + 0.5f) * (box.Width - scaleWidth) / columns.Length;

    private void Hang(int column, List<Player> players)
    {
        pegs.Add(new Layers(align: Align.Centre) { PlayerInfoEntry.PositionPlate(columns[column].Position, 36) }
            .Centred(Middle(column), 23));
        pegs.Add(new Drawing((canvas, box) => PaintShirt(canvas, box, players is [var best, ..] ? best : null))
            .Size(84, 84).Centred(Middle(column), 90));
        var last = rail;
        for (var i = 0; i < players.Count; i++)
        {
            var y = Math.Max(HeightOf((int)players[i]._overall), i == 0 ? 0 : last + cardGap);
            threads.Add((column, last, y, i == 0 ? 0 : (int)players[i - 1]._overall - (int)players[i]._overall));
            pegs.Add(new SquadDisplayPanel_Entry(players[i]).Size(Length.Part(1f / columns.Length - 0.004f), cardHeight)
                .Centred(Middle(column), y + cardHeight / 2));
            last = y + cardHeight;
        }
        if (columns[column].LacksSecond)
        {
            pegs.Add(new Layers(align: Align.Centre) { new Label("UI_Nobody", Font.Bold14, Palette.Bad, TextAlign.Centre) }
                .Frame(Palette.Bad, 1.5f).Corner(3)
                .Size(Length.Part(1f / columns.Length - 0.004f), 28).Centred(Middle(column), last + below + 14));
            threads.Add((column, last, last + below, -1));
            last += below + 28;
        }
        bottom = Math.Max(bottom, last);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.Sheet, 4);
        canvas.Fill(box with { Height = rail }, wall);
        foreach (var y in new[] { 16, rail - 10 })
        {
            canvas.Fill(new(0, y, box.Width, 12), wood);
            canvas.Fill(new(0, y, box.Width, 4), edge);
        }
        for (var rating = top / 5 * 5; rating > lowest - 5 && HeightOf(rating) + cardHeight / 2 < box.Height - 12; rating -= 5)
        {
            var y = HeightOf(rating) + cardHeight / 2;
            canvas.Line(scaleWidth - 8, y, box.Width, y, Palette.Rule);
            canvas.Write($"{rating}", new(6, y - 22, scaleWidth, 20), Font.Head15, Palette.InkFaint);
        }
        foreach (var (column, from, to, gap) in threads) PaintThread(canvas, MiddleIn(box, column), from, to, gap);
    }

    private static void PaintThread(Canvas canvas, float x, float from, float to, int gap)
    {
        if (gap < 0) canvas.Dash(Shape.Polyline(new Vector2(x, from), new(x, to)), Palette.Bad, 2, 4, 4, round: false);
        else canvas.Line(x, from, x, to, Colour(gap), gap > smallGap ? 4 : 2);
    }

    private static Color Colour(int gap) => gap > bigGap ? Palette.Bad : gap > smallGap ? Palette.Warn : thread;

    /// <summary>How much is lost when the first has to be replaced.</summary>
    protected override void PaintOver(Canvas canvas, Rect box)
    {
        foreach (var (column, from, to, gap) in threads)
        {
            if (gap <= smallGap || to - from < 24) continue;
            var place = Rect.Around(new Vector2(MiddleIn(box, column), (from + to) / 2), 34, 22);
            canvas.Fill(place, Colour(gap), 11);
            canvas.Write($"−{gap}", place, Font.Head15, Color.White, TextAlign.Centre);
        }
        canvas.Frame(box, Palette.Rule, 1, 4);
    }

    private static void PaintShirt(Canvas canvas, Rect box, Player? player)
    {
        canvas.StrokeShape(Shape.Polyline(new Vector2(box.Centre.X, -12), new(box.Centre.X, 6)), hook, 4);
        if (player is null) return;
        ShirtBack.Draw(canvas, box, (Palette.Club1, Palette.Club2), player);
    }
}
