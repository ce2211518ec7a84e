using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The way out to the pitch. The further something has got, the nearer the light.</summary>
internal static class Tunnel
{
    /// <summary>In metres from the eye: where the grass begins, and the far goal.</summary>
    private const float threshold = 7, goalLine = 46, eyeHeight = 1.8f;

    private static readonly Color wall = Color.Hex(0x123327), darkWall = Color.Hex(0x0D2820), seam = Color.Hex(0x1D4636);
    private static readonly Color sky = Color.Hex(0x17382B), grass = Color.Hex(0x1D6B49), mown = Color.Hex(0x216F4D);

    /// <param name="progress">From 0, far away, to 1, about to step out.</param>
    public static void Paint(Canvas canvas, Rect box, float progress)
    {
        var size = 0.26f + 0.34f * progress;
        var exit = Rect.Around(new(box.Width / 2, box.Height * 0.42f), box.Width * size, box.Height * size);
        canvas.Fill(box, wall);
        canvas.FillShape(Shape.Polygon(default, new(box.Width, 0), new(exit.Right, exit.Y), new(exit.X, exit.Y)), darkWall);
        canvas.FillShape(Shape.Polygon(new(0, box.Height), new(box.Width, box.Height),
            new(exit.Right, exit.Bottom), new(exit.X, exit.Bottom)), Palette.Night);
        for (var i = 1; i < 7; i++) Ring(canvas, box, exit, i / 7f);
        // Everything, tunnel and pitch, runs towards the point where the edges of the floor and of the ceiling meet.
        PaintPitch(canvas, exit, horizon: exit.Y * box.Width / 2 / exit.X);
        for (var reach = 0.15f; reach <= 1; reach += 0.17f) SpillLight(canvas, box, exit, reach);
    }

    /// <summary>A seam around walls and ceiling; they come closer together towards the end.</summary>
    private static void Ring(Canvas canvas, Rect box, Rect exit, float at)
    {
        var depth = 1 - MathF.Pow(1 - at, 2);
        var (left, right) = (exit.X * depth, box.Width + (exit.Right - box.Width) * depth);
        var (top, foot) = (exit.Y * depth, box.Height + (exit.Bottom - box.Height) * depth);
        canvas.StrokeShape(Shape.Polyline(new(left, foot), new(left, top), new(right, top), new(right, foot)),
            seam, 2 + 4 * (1 - depth), round: false);
        canvas.Fill(Rect.Around(new((left + right) / 2, top), (right - left) * 0.12f, 3 + 9 * (1 - depth)), Palette.Lime.Fade(0.5f), 2);
    }

    /// <summary>From outside onto the floor, the paler the further in.</summary>
    private static void SpillLight(Canvas canvas, Rect box, Rect exit, float reach)
    {
        var (y, spread) = (exit.Bottom + (box.Height - exit.Bottom) * reach, exit.Width * 0.12f * reach);
        canvas.FillShape(Shape.Polygon(new(exit.X, exit.Bottom), new(exit.Right, exit.Bottom),
            new(exit.Right + spread, y), new(exit.X - spread, y)), mown.Fade(0.16f));
    }

    private static void PaintPitch(Canvas canvas, Rect exit, float horizon)
    {
        canvas.Save();
        canvas.Clip(exit);
        canvas.Fill(exit, sky);
        PaintStand(canvas, exit, At(0, goalLine).Y);
        var near = threshold;
        for (var i = 0; near < goalLine; i++, near += 5.5f)
        {
            var (from, to) = (At(0, Math.Min(near + 5.5f, goalLine)).Y, At(0, near).Y);
            canvas.Fill(new(exit.X, from, exit.Width, to - from + 1), i % 2 == 0 ? mown : grass);
        }
        Box(halfWidth: 20.15f, depth: 16.5f);
        Box(halfWidth: 9.15f, depth: 5.5f);
        PaintGoal();
        canvas.Restore();
        canvas.StrokeShape(Shape.Polyline(new(exit.X, exit.Bottom), new(exit.X, exit.Y),
            new(exit.Right, exit.Y), new(exit.Right, exit.Bottom)),
            Palette.Night, 8, round: false);

        // A spot on the grass: metres to the side, metres away.
        Vector2 At(float side, float away)
        {
            var scale = (exit.Bottom - horizon) * threshold / away;
            return new(exit.Centre.X + side * scale / eyeHeight, horizon + scale);
        }

        void Box(float halfWidth, float depth) => canvas.StrokeShape(
            Shape.Polyline(At(-halfWidth, goalLine), At(-halfWidth, goalLine - depth),
                At(halfWidth, goalLine - depth), At(halfWidth, goalLine)),
                Color.White.Fade(0.75f), Math.Max(1.5f, exit.Height / 200), round: false);

        void PaintGoal()
        {
            var (left, right) = (At(-3.66f, goalLine), At(3.66f, goalLine));
            var goal = new Rect(left.X, left.Y - (right.X - left.X) / 3, right.X - left.X, (right.X - left.X) / 3);
            canvas.Fill(goal, Color.White.Fade(0.16f));
            canvas.StrokeShape(Shape.Polyline(left, new(goal.X, goal.Y), new(goal.Right, goal.Y), right),
                Color.White, Math.Max(2, exit.Height / 110), round: false);
        }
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
