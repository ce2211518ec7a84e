namespace Pitchvane.Game;

/// <summary>The way out to the pitch. The further something has got, the nearer the light.</summary>
internal static class Tunnel
{
    private static readonly Color wall = Color.Hex(0x123327), darkWall = Color.Hex(0x0D2820), seam = Color.Hex(0x1D4636);
    private static readonly Color sky = Color.Hex(0x17382B), grass = Color.Hex(0x1D6B49), mown = Color.Hex(0x216F4D);

    /// <param name="progress">From 0, far away, to 1, about to step out.</param>
    public static void Paint(Canvas canvas, Rect box, float progress)
    {
        var size = 0.26f + 0.34f * progress;
        var exit = Rect.Around(new(box.Width / 2, box.Height * 0.42f), box.Width * size, box.Height * size);
        canvas.Fill(box, wall);
        canvas.FillShape(Shape.Polygon(default, new(box.Width, 0), new(exit.Right, exit.Y), new(exit.X, exit.Y)), darkWall);
        canvas.FillShape(Shape.Polygon(new(0, box.Height), new(box.Width, box.Height), new(exit.Right, exit.Bottom), new(exit.X, exit.Bottom)), Palette.Night);
        for (var i = 1; i < 7; i++) Ring(canvas, box, exit, i / 7f);
        PaintPitch(canvas, exit);
        canvas.FillShape(Shape.Polygon(new(exit.X, exit.Bottom), new(exit.Right, exit.Bottom), new(box.Width * 0.86f, box.Height), new(box.Width * 0.14f, box.Height)), Palette.Lime.Fade(0.07f));
    }

    /// <summary>A seam around walls and ceiling; they come closer together towards the end.</summary>
    private static void Ring(Canvas canvas, Rect box, Rect exit, float at)
    {
        var depth = 1 - MathF.Pow(1 - at, 2);
        var (left, right) = (exit.X * depth, box.Width + (exit.Right - box.Width) * depth);
        var (top, foot) = (exit.Y * depth, box.Height + (exit.Bottom - box.Height) * depth);
        canvas.StrokeShape(Shape.Polyline(new(left, foot), new(left, top), new(right, top), new(right, foot)), seam, 2 + 4 * (1 - depth), round: false);
        canvas.Fill(Rect.Around(new((left + right) / 2, top), (right - left) * 0.12f, 3 + 9 * (1 - depth)), Palette.Lime.Fade(0.5f), 2);
    }

    private static void PaintPitch(Canvas canvas, Rect exit)
    {
        canvas.Save();
        canvas.Clip(exit);
        canvas.Fill(exit, sky);
        var horizon = exit.Y + exit.Height * 0.55f;
        PaintStand(canvas, exit, horizon);
        for (var i = 0; i < 6; i++)
        {
            var (from, to) = (horizon + (exit.Bottom - horizon) * i * i / 36, horizon + (exit.Bottom - horizon) * (i + 1) * (i + 1) / 36);
            canvas.Fill(new(exit.X, from, exit.Width, to - from + 1), i % 2 == 0 ? grass : mown);
        }
        var goal = Rect.Around(new(exit.Centre.X, horizon - exit.Height * 0.05f), exit.Width * 0.24f, exit.Height * 0.14f);
        canvas.StrokeShape(Shape.Polyline(new(goal.X, goal.Bottom), new(goal.X, goal.Y), new(goal.Right, goal.Y), new(goal.Right, goal.Bottom)), Color.White, Math.Max(2, exit.Height / 90), round: false);
        canvas.Restore();
        canvas.Frame(exit, Palette.Night, 6);
    }

    /// <summary>A full stand behind the goal, a hundred seats wide.</summary>
    private static void PaintStand(Canvas canvas, Rect exit, float horizon)
    {
        var scale = exit.Width / 970;
        canvas.Save();
        canvas.Move(exit.X, horizon);
        canvas.Scale(scale);
        canvas.Fill(new(0, -190, 970, 190), Color.Hex(0x0C231B));
        Crowd.Paint(canvas, 4, -160, seats: 100, rows: 10);
        canvas.Fill(new(0, -212, 970, 34), Color.Hex(0x1D4636));
        canvas.Fill(new(0, -212, 970, 8), Color.Hex(0x2F6450));
        canvas.Fill(new(0, -22, 970, 22), Color.Hex(0x071510));
        canvas.Restore();
    }
}
