using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The grass, its lines and what stands on them.</summary>
internal static class ClipGround
{
    public const float Length = 58, Width = 38;

    private const float square = 5.8f, line = 0.13f, tuft = 2.9f;
    private const int worn = 226;

    public static readonly Color FlagYellow = Color.Hex(0xFFD52E), FlagRed = Color.Hex(0xE8331F);

    private static readonly Color chalk = Color.Hex(0xE4EEE4), shade = Color.Bytes(4, 20, 14, 87);

    /// <summary>The far half; the near one is the same, turned over.</summary>
    private static readonly Vector2[][] lines =
    [
        [new(-Width, 0), new(-Width, Length), new(Width, Length), new(Width, 0), new(-Width, 0)],
        [new(-22, Length), new(-22, 40), new(22, 40), new(22, Length)],
        [new(-10, Length), new(-10, 52), new(10, 52), new(10, Length)],
    ];

    public static void Paint(Canvas canvas, ClipCamera camera, KRBVisual.EPitch pitch, ClipLight light)
    {
        canvas.Fill(camera.Box, light.Dark);
        Mow(canvas, camera, pitch, light);
        Scatter(canvas, camera, light);
        light.PaintBeams(canvas, camera);
        foreach (var end in (ReadOnlySpan<int>)[1, -1])
        {
            var area = camera.Area(-Width - 2, end > 0 ? -10 : -Length - 2, Width + 2, end > 0 ? Length + 2 : 10);
            if (!camera.Sees(area)) continue;
            PaintWorn(canvas, camera, end);
            PaintLines(canvas, camera, end);
        }
        canvas.Ring(camera.At(default), 10 * camera.Scale, chalk, line * camera.Scale);
        canvas.Disc(camera.At(default), 0.17f * camera.Scale, chalk);
    }

    public static void PaintCornerFlag(Canvas canvas, ClipCamera camera, int side, int end)
    {
        var (foot, top) = (new Vector2(Width * side, Length * end), 1.7f);
        Vector2 pole = camera.At(foot), tip = camera.At(foot, top);
        var shadow = camera.At(foot + new Vector2(0.95f, 0.55f));
        canvas.Line(pole.X, pole.Y, shadow.X, shadow.Y, shade, 0.08f * camera.Scale);
        canvas.Line(pole.X, pole.Y, tip.X, tip.Y, Color.Hex(0xF4F1E8), 0.095f * camera.Scale);
        canvas.FillShape(Shape.Polygon(camera.At(foot, top + 0.05f), camera.At(foot + new Vector2(0.72f, 0), top - 0.2f),
            camera.At(foot, top - 0.52f)), Color.Hex(0xF3C13A));
    }

    private static void Mow(Canvas canvas, ClipCamera camera, KRBVisual.EPitch pitch, ClipLight grass)
    {
        var (light, middle) = (grass.Light, grass.Middle);
        if (pitch == KRBVisual.EPitch.Circles)
        {
            var (centre, box) = (camera.At(default), camera.Box);
            var farthest = Vector2.Max(Vector2.Abs(centre), Vector2.Abs(centre - new Vector2(box.Width, box.Height))).Length();
            for (var i = 12; i > 0; i--)
                if ((i - 1) * square * camera.Scale < farthest) // else the next one covers it wherever it is seen
                    canvas.Disc(centre, i * square * camera.Scale, i % 2 == 0 ? middle : light);
            return;
        }
        for (var j = -3; j < 23; j++)
        {
            if (pitch == KRBVisual.EPitch.Lines)
            {
                if (j % 2 != 0) canvas.Fill(camera.Area(-70, Length - (j + 1) * square, 70, Length - j * square), light);
                continue;
            }
            for (var i = -12; i < 12; i++)
            {
                var area = camera.Area(i * square, Length - (j + 1) * square, (i + 1) * square, Length - j * square);
                if (i % 2 != 0 | j % 2 != 0 && camera.Sees(area)) canvas.Fill(area, i % 2 != 0 && j % 2 != 0 ? light : middle);
            }
        }
    }

    /// <summary>Blades that the mower has missed: without them nobody would see how fast the picture moves.</summary>
    private static void Scatter(Canvas canvas, ClipCamera camera, ClipLight light)
    {
        var (dark, bright) = (Color.Lerp(light.Dark, Color.Black, 0.14f), Color.Lerp(light.Light, Color.White, 0.1f));
        var (half, blade) = (new Vector2(camera.Box.Width, camera.Box.Height) / 2 / camera.Scale, 0.34f * camera.Scale);
        for (var x = MathF.Floor((camera.Centre.X - half.X) / tuft); x * tuft < camera.Centre.X + half.X; x++)
            for (var y = MathF.Floor((camera.Centre.Y - half.Y) / tuft); y * tuft < camera.Centre.Y + half.Y; y++)
            {
                var (right, up) = (Chance(x, y, 0), Chance(x, y, 1));
                var at = camera.At(new Vector2(x + right, y + up) * tuft);
                canvas.Fill(new(at.X, at.Y, blade * (0.6f + up), 0.055f * camera.Scale), right < 0.5f ? dark : bright);
            }

        static float Chance(float x, float y, float salt)
        {
            var value = MathF.Sin(x * 12.9898f + y * 37.719f + salt * 78.233f) * 43758.547f;
            return value - MathF.Floor(value);
        }
    }

    /// <summary>Where keepers stand and penalties are taken.</summary>
    private static void PaintWorn(Canvas canvas, ClipCamera camera, int end)
    {
        var random = new RandomSource(5);
        for (var i = 0; i < worn; i++)
        {
            var (x, y, across, along) = i < 150 ? (0f, 57f, 3.4f, 0.8f) : i < 176 ? (0, 46, 0.8f, 0.5f) : (0, 55.2f, 2.2f, 0.9f);
            var (sin, cos) = MathF.SinCos(random.Next(0, MathF.Tau));
            var far = MathF.Sqrt(random.Next(0f, 1f));
            var at = camera.At(new(x + across * far * cos, (y + along * far * sin) * end));
            canvas.Fill(new(at.X, at.Y, random.Next(0.12f, 0.32f) * camera.Scale, 0.07f * camera.Scale),
                random.Next(0f, 1f) < 0.6f ? Color.Bytes(150, 160, 92, 87) : Color.Bytes(14, 60, 40, 102));
        }
    }

    private static void PaintLines(Canvas canvas, ClipCamera camera, int end)
    {
        var width = line * camera.Scale;
        foreach (var points in lines)
            canvas.StrokeShape(Shape.Polyline([.. points.Select(x => camera.At(x with { Y = x.Y * end }))]), chalk, width, round: false);
        var spot = camera.At(new(0, 46 * end));
        var half = MathF.Asin(0.6f) * 180 / MathF.PI;
        var around = Rect.Around(spot, 20 * camera.Scale, 20 * camera.Scale);
        canvas.StrokeShape(Shape.Arc(around, end > 0 ? half : 180 + half, 180 - 2 * half), chalk, width, round: false);
        canvas.Ellipse(Rect.Around(spot, 0.3f * camera.Scale, 0.2f * camera.Scale), chalk);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var corner = Rect.Around(camera.At(new(Width * side, Length * end)), 2 * camera.Scale, 2 * camera.Scale);
            var start = (side, end) switch { (1, 1) => 90, (-1, 1) => 0, (-1, -1) => 270, _ => 180 };
            canvas.StrokeShape(Shape.Arc(corner, start, 90), chalk, width, round: false);
        }
    }
}
