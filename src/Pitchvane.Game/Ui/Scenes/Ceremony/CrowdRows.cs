using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A full stand from the front. A strip of people is painted once; every row is that strip over and over, cut into blocks, and
/// each block jumps by itself.
/// </summary>
internal sealed class CrowdRows : IDisposable
{
    private const int people = 24, block = 6, strips = 3;
    private const float apart = 3.5f, tall = 9.6f, foot = 6.6f, leap = 1.6f;

    private readonly Bitmap[] rows;
    private readonly float size;

    /// <param name="size">Of half a head, in points.</param>
    /// <param name="dark">How far they stand back behind what is before them.</param>
    /// <param name="full">How many of the places are taken.</param>
    public CrowdRows(MatchKit colours, ClipTerrace.Mood mood, float size, float dark, float full = 1)
    {
        this.size = size;
        var seen = new MatchKit { color1 = MatchColours.OnNight(colours), color2 = colours.color2 };
        rows = [.. Enumerable.Range(1, strips).Select(seed => Picture.Paint(people * apart * size, tall * size, canvas =>
        {
            var random = new RandomSource(seed);
            for (var i = 0; i < people; i++)
            {
                // Nobody reaches over the edge of a block.
                var aside = (i % block) switch { 0 => 0.7f, block - 1 => -0.7f, _ => random.Next(-0.4f, 0.4f) };
                var feet = new Vector2((i + 0.5f) * apart + aside, foot + random.Next(-0.4f, 0.4f)) * size;
                var somebody = ClipTerrace.Somebody(random, seen, mood, dark);
                if (full >= 1 || random.Next(0f, 1f) < full) somebody.Paint(canvas, feet, size, isBehind: false);
            }
        }, Ui.PixelScale))];
    }

    /// <param name="hop">How wild they still are: 0 for people who sit.</param>
    public void Paint(Canvas canvas, Rect box, float step, float time, float hop)
    {
        var wide = block * apart * size;
        canvas.Save();
        canvas.Clip(box);
        for (var row = 0; row * step < box.Height + step; row++)
        {
            var begin = row * 67 % 204 / 204f * wide;
            for (var i = 0; i * wide - begin < box.Width; i++)
            {
                var phase = (row * 5 + i * 3) % 7 / 7f;
                var up = hop * leap * size * MathF.Abs(MathF.Sin(MathF.PI * (time * 2.1f + phase)));
                canvas.Save();
                canvas.Move(box.X + i * wide - begin, box.Y + row * step - up + leap * size);
                canvas.Clip(new Rect(0, 0, wide, tall * size));
                canvas.Move(-(i + row) % (people / block) * wide, 0);
                canvas.Draw(rows[row % strips]);
                canvas.Restore();
            }
        }
        canvas.Restore();
    }

    public void Dispose()
    {
        foreach (var row in rows) row.Dispose();
    }
}
