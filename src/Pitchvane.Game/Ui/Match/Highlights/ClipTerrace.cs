using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// People behind a goal, painted once as blocks between two stairs: as many as have come, on the stand that is there. Where none is,
/// they stand on the grass. Whoever cheers goes on: several pictures of the same people follow each other.
/// </summary>
internal sealed class ClipTerrace : IDisposable
{
    /// <summary>How far a block reaches, in yards.</summary>
    public const float Block = 27;

    private const float row = 0.67f, head = 0.17f, stairs = 1;

    /// <summary>Pictures from one leap to the next, and how many follow each other in a second.</summary>
    private const int beats = 6, pace = 10;

    private static readonly Color[] coats =
        [.. ((int[])[0x2B3A44, 0x3A3F3A, 0x4A3B2F, 0x1F3350, 0x55604F, 0x6B4A35, 0x30313B, 0x7A7466, 0xD8D0BE,
        0x3F5A6B]).Select(Color.Hex)];

    private readonly Dictionary<(bool IsHome, Mood Mood, int Beat), Bitmap> blocks = [];
    private readonly float scale, home, away;
    private readonly int rows;
    private readonly StandKind? stand;
    private readonly bool isBehind;
    private readonly Color steps;

    /// <param name="scale">Points to the yard.</param>
    /// <param name="stand">None where they stand on the grass.</param>
    /// <param name="isBehind">All are the hosts' people, and seen from behind.</param>
    public ClipTerrace(float scale, GroundDay day, StandKind? stand, bool isBehind)
    {
        (this.scale, this.stand, this.isBehind, rows) = (scale, stand, isBehind, stand is null ? 2 : 12);
        var seats = day.Seats;
        var block = Math.Max(1, seats.All / SoldSeats.VisitorsShare);
        (home, away) = stand is null ? (Math.Clamp(seats.Sold / 1500f, 0.05f, 0.5f), Math.Clamp(seats.Visitors / 150f, 0.02f, 0.4f))
            : ((seats.Sold - seats.Visitors) / (float)Math.Max(1, seats.All - block), seats.Visitors / (float)block);
        steps = ClipFigure.Dark(GroundColours.OldConcrete, day.Hour == DayHour.Night ? 0.5f : IsRoofed ? 0.3f : 0.08f);
    }

    /// <summary>From its first row to its last, in yards; on the grass also what leaps above it.</summary>
    public float Deep => rows * row + (stand is null ? 1.8f : 0.7f);

    private bool IsRoofed => stand is { Roof: not StandRoof.None };

    public enum Mood { Waits, Glad, Sad }

    public void Dispose()
    {
        foreach (var block in blocks.Values) block.Dispose();
    }

    /// <param name="number">From the left, of four.</param>
    /// <param name="foot">Its lowest edge on the screen.</param>
    public void Paint(Canvas canvas, ClipCamera camera, int number, float foot, bool isHome, Mood mood)
    {
        const int over = 2; // points that reach below the next block, or the grass would be seen between their soft edges
        var place = new Rect(camera.X((number - 2) * Block), foot - Deep * camera.Scale,
            Block * camera.Scale + over, Deep * camera.Scale + over);
        if (!camera.Sees(place)) return;
        var beat = mood == Mood.Glad ? (int)(Clock.UnscaledTime * pace + 2 * number) % beats : 0;
        if (!blocks.TryGetValue((isHome, mood, beat), out var block)) block = Make(isHome, mood, beat);
        canvas.Draw(block, place);
    }

    /// <summary>Paints the next block that will be needed; false when all are there.</summary>
    public bool Prepare()
    {
        foreach (var mood in (ReadOnlySpan<Mood>)[Mood.Waits, Mood.Sad, Mood.Glad])
            for (var beat = 0; beat < (mood == Mood.Glad ? beats : 1); beat++)
                foreach (var isHome in (ReadOnlySpan<bool>)[true, false])
                    if ((isHome || !isBehind) && !blocks.ContainsKey((isHome, mood, beat)))
                    {
                        Make(isHome, mood, beat);
                        return true;
                    }
        return false;
    }

    private Bitmap Make(bool isHome, Mood mood, int beat) => blocks[(isHome, mood, beat)] =
        Picture.Paint(Block * scale, Deep * scale, x => PaintBlock(x, isHome, mood, beat / (float)beats), Ui.PixelScale);

    /// <param name="time">From one leap, at 0, to the next.</param>
    private void PaintBlock(Canvas canvas, bool isHome, Mood mood, float time)
    {
        var random = new RandomSource(isHome ? 7 : 3);
        var kit = isHome ? MatchKits.Home : MatchKits.Away;
        var size = (stand is null ? 0.22f : head) * scale; // in the open they are as near as the players
        if (stand is not null) canvas.Fill(new(0, 0, Block * scale, Deep * scale), ClipFigure.Dark(steps, IsRoofed ? 0.62f : 0.15f));
        for (var j = rows - 1; j >= 0; j--)
        {
            var fade = stand is null ? 0 : Math.Min(0.62f, IsRoofed ? 0.05f + j * 0.055f : j * 0.015f);
            var y = (Deep - 0.45f - j * row) * scale;
            if (stand is not null) PaintStep(canvas, y, fade);
            var first = (stairs + 0.3f) * scale + (j % 2 == 0 ? 0 : 1.6f * size);
            for (var x = first; x < Block * scale - size; x += 3.15f * size * random.Next(0.97f, 1.03f))
            {
                var somebody = Somebody(random, kit, mood, fade);
                if (random.Next(0f, 1f) > (isHome ? home : away) * (stand is null && j > 0 ? 0.3f : 1)) continue;
                var aside = random.Next(-0.35f, 0.35f) * size;
                var (high, own) = (random.Next(0f, 2f) * size, time + random.Next(0f, 1f));
                if (mood == Mood.Glad) somebody = somebody with { Swing = MathF.Sin(MathF.Tau * own) };
                var leaps = mood == Mood.Glad && (stand is null || j < rows - 1); // above the last row the picture ends
                somebody.Paint(canvas, new(x + aside, leaps ? y - high * MathF.Abs(MathF.Sin(MathF.PI * own)) : y), size, isBehind);
            }
        }
        if (stand is null) return;
        for (var i = 0; i < 2 * rows + 2; i++)
        {
            canvas.Fill(new(0, (Deep - (i + 1) * row / 2) * scale, stairs * scale, row / 2 * scale + 0.3f),
                ClipFigure.Dark(steps, (i % 2 == 0 ? 0.25f : 0.1f) + (IsRoofed ? i * 0.02f : 0)));
            if (i % 2 != 0) canvas.Fill(new(0, (Deep - (i + 1) * row / 2) * scale, stairs * scale, 1.2f), Palette.Lime.Fade(0.2f));
        }
        if (isBehind || !isHome || home < 0.5f || mood == Mood.Sad) return;
        foreach (var (x, kind) in (ReadOnlySpan<(float, int)>)[(5, 0), (15.5f, 2), (21, 1)])
            PaintBanner(canvas, new(x * scale, (Deep - 3.2f) * scale), kit, kind, time);
    }

    /// <summary>Where nobody stands, the step is seen with its edge.</summary>
    private void PaintStep(Canvas canvas, float foot, float fade)
    {
        canvas.Fill(new(0, foot - (row - 0.4f) * scale, Block * scale, row * scale + 1), ClipFigure.Dark(steps, fade));
        canvas.Fill(new(0, foot + 0.28f * scale, Block * scale, 0.12f * scale), ClipFigure.Dark(steps, fade + 0.16f));
    }

    /// <summary>Chance is asked as often whatever the mood is, so that they stay the same people when it turns.</summary>
    internal static ClipFan Somebody(RandomSource random, MatchKit kit, Mood mood, float fade)
    {
        var roll = random.Next(0f, 1f);
        var club = random.Next(0f, 1f) < 0.5f ? (kit.color1, kit.color2) : (kit.color2, kit.color1);
        var act = mood switch
        {
            Mood.Glad => roll switch
            {
                < 0.36f => ClipFan.Act.ThrowsArmsUp,
                < 0.56f => ClipFan.Act.Points,
                < 0.66f => ClipFan.Act.HoldsScarf,
                < 0.76f => ClipFan.Act.Claps,
                _ => ClipFan.Act.Stands
            },
            Mood.Sad => roll < 0.3f ? ClipFan.Act.HoldsHead : ClipFan.Act.Stands,
            _ => roll switch
            {
                < 0.05f => ClipFan.Act.Points,
                < 0.1f => ClipFan.Act.HoldsScarf,
                < 0.25f => ClipFan.Act.Claps,
                _ => ClipFan.Act.Stands,
            },
        };
        var coat = random.Next(0f, 1f) < 0.56f ? random.Next(0f, 1f) < 0.8f ? kit.color1 : kit.color2 : random.Pick(coats);
        var skin = AvatarManager.GetSkinColorforHL((int)(random.Next(0f, 1f) * random.Next(0f, 8.9f)));
        var hair = AvatarManager.GetHairColor(random.Next(0, 9));
        return new(act, Dim(coat), Dim(skin), random.Next(0f, 1f) < 0.1f ? null : Dim(hair), (Dim(club.Item1), Dim(club.Item2)),
            random.Next(0f, 1f) < 0.3f, random.Next(0f, 1f) < 0.15f,
            random.Next(0f, 1f) < 0.62f && mood == Mood.Glad, random.Next(0f, 1f) < 0.5f);

        Color Dim(Color color) => ClipFigure.Dark(color, fade);
    }

    /// <summary>A flag on a pole, in the wind.</summary>
    private void PaintBanner(Canvas canvas, Vector2 at, MatchKit kit, int kind, float time)
    {
        var (wide, high) = (3.7f * scale, 2.1f * scale);
        canvas.StrokeShape(Shape.Polyline(at, On(0, -0.04f)), Color.Hex(0xD9CBA6), 0.08f * scale);
        Area(0, 0, 1, 1, kit.color1);
        if (kind == 0) Area(0.5f, 0, 1, 0.5f, kit.color2);
        if (kind == 0) Area(0, 0.5f, 0.5f, 1, kit.color2);
        if (kind == 1) Area(0, 0.34f, 1, 0.66f, kit.color2);
        if (kind == 2) for (var i = 0; i < 3; i++) Area(0.14f + i * 0.32f, 0, 0.3f + i * 0.32f, 1, kit.color2);
        Area(0.16f, 0, 0.34f, 1, Color.White.Fade(0.1f));
        Area(0.6f, 0, 0.84f, 1, Palette.Night.Fade(0.2f));

        Vector2 On(float u, float v) => at + new Vector2(0.3f * high + u * wide,
            (v - 1.55f + MathF.Sin(u * 6.2f + 0.6f - time * MathF.Tau) * 0.09f - u * 0.06f) * high);

        void Area(float left, float top, float right, float foot, Color color) => canvas.FillShape(Shape.Polygon([
            .. Enumerable.Range(0, 13).Select(i => On(left + (right - left) * i / 12, top)),
            .. Enumerable.Range(0, 13).Select(i => On(right + (left - right) * i / 12, foot))]), color);
    }
}
