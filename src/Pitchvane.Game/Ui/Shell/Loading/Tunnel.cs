using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// The way through the tunnel, in the club's cloth. Outside lies a pitch at night; its light falls on the floor, and its edge says how
/// far the work has got: at the end it touches your shoes. Drawn for 1440 by 900, of which a window shows the middle.
/// </summary>
internal static class Tunnel
{
    /// <summary>In metres from the eye: where the grass begins, and the far goal.</summary>
    private const float threshold = 7, goalLine = 46, eyeHeight = 1.8f;

    private const float wide = 1440, high = 900, nearest = 3.4f, lightEnds = 3.26f;

    private static readonly Vector2 end = new(720, 392);
    private static readonly Rect mouth = new(404, 176, 632, 372);

    private static readonly Color sky = Color.Hex(0x12302A), grass = Color.Hex(0x1D6B49), mown = Color.Hex(0x216F4D),
        lamp = Color.Hex(0xFFF3C9);

    /// <summary>From the mouth inwards it gets darker.</summary>
    private static readonly (float From, float Shade)[] depths =
        [(1, 0.12f), (1.18f, 0.28f), (1.42f, 0.44f), (1.75f, 0.58f), (2.2f, 0.7f), (2.8f, 0.8f)];

    /// <param name="progress">From 0, nothing done, to 1, about to step out.</param>
    public static void Paint(Canvas canvas, Rect box, float progress)
    {
        canvas.Fill(box, Palette.Night);
        canvas.Save();
        Fit(canvas, box);
        PaintWalls(canvas);
        PaintFloor(canvas, 1 + (lightEnds - 1) * progress);
        PaintPitch(canvas, mouth, end.Y - 40);
        PaintLights(canvas);
        var frame = Shape.Polyline(
            new(mouth.X, mouth.Bottom), new(mouth.X, mouth.Y), new(mouth.Right, mouth.Y), new(mouth.Right, mouth.Bottom));
        canvas.StrokeShape(frame, Color.Hex(0xE8DFC8), 10, round: false);
        foreach (var (x, side) in new[] { (654f, 1f), (786, -1) }) PaintShoe(canvas, x, side);
        canvas.Restore();
    }

    /// <summary>The middle of the picture fills the box.</summary>
    public static void Fit(Canvas canvas, Rect box)
    {
        var size = Math.Max(box.Width / wide, box.Height / high);
        canvas.Move((box.Width - wide * size) / 2, box.Height - high * size);
        canvas.Scale(size);
    }

    /// <summary>Somebody waits at the wall, so far from the end.</summary>
    /// <returns>Where he stands, and how large he is against one at the mouth.</returns>
    public static (Vector2 Feet, float Size) PlaceAtWall(int side, float depth) => (At(side * 0.84f, 1, depth), depth);

    /// <param name="side">From -1, the left wall, to 1.</param>
    /// <param name="down">From 0, the ceiling, to 1, the floor.</param>
    /// <param name="depth">1 at the mouth, more towards you.</param>
    private static Vector2 At(float side, float down, float depth) =>
        end + new Vector2(side * mouth.Width / 2, float.Lerp(mouth.Y, mouth.Bottom, down) - end.Y) * depth;

    private static void PaintWalls(Canvas canvas)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Wall(side, 0, 1, 1, nearest, Palette.Club1);
            Wall(side, 0.2f, 0.4f, 1, nearest, Palette.Club2);
            Wall(side, 0.6f, 0.8f, 1, nearest, Palette.Club2);
            for (var i = 0; i < depths.Length; i++)
                Wall(side, 0, 1, depths[i].From, i + 1 < depths.Length ? depths[i + 1].From : nearest, Palette.Night.Fade(depths[i].Shade));
        }
        Across(canvas, 0, (-1, 1), (-1, nearest), Color.Hex(0x16231E));
        Across(canvas, 0, (-0.5f, 1.1f), (-0.5f, 1.18f), lamp);

        void Wall(int side, float from, float to, float far, float near, Color color) =>
            canvas.FillShape(Shape.Polygon(At(side, from, far), At(side, from, near), At(side, to, near), At(side, to, far)), color);
    }

    /// <param name="light">How deep it falls.</param>
    private static void PaintFloor(Canvas canvas, float light)
    {
        Across(canvas, 1, (-1, 1), (-1, nearest), Color.Hex(0x14211C));
        Across(canvas, 1, (-1, 1), (-0.98f, light), Color.Hex(0x6F8F62));
        Across(canvas, 1, (-0.86f, 1), (-0.8f, light * 0.965f), Color.Hex(0xA9C283));
        Across(canvas, 1, (-0.62f, 1), (-0.5f, light * 0.9f), Color.Hex(0xD6E5A8));
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0, 0.5f])
            canvas.StrokeShape(Shape.Polyline(At(x, 1, 1), At(x, 1, nearest)), Palette.Night.Fade(0.22f), 2);
    }

    /// <summary>A strip of floor or ceiling, from its far left corner to its near one, and as far to the right.</summary>
    private static void Across(Canvas canvas, float down, (float Side, float Depth) far, (float Side, float Depth) near, Color color) =>
        canvas.FillShape(Shape.Polygon(At(far.Side, down, far.Depth), At(-far.Side, down, far.Depth),
            At(-near.Side, down, near.Depth), At(near.Side, down, near.Depth)), color);

    private static void PaintLights(Canvas canvas)
    {
        canvas.Save();
        canvas.Clip(mouth);
        foreach (var (x, side) in new[] { (mouth.X + 96, 1), (mouth.Right - 96, -1) })
        {
            var y = mouth.Y + 62;
            foreach (var (far, near) in (ReadOnlySpan<(float, float)>)[(420, 40), (250, 60)])
                canvas.FillShape(Shape.Polygon(new Vector2(x, y), new(x + side * far, mouth.Y + mouth.Height * 0.62f),
                    new(x + side * near, mouth.Y + mouth.Height * 0.62f)), Color.Hex(0xFFF8DC).Fade(0.075f));
            canvas.Fill(new(x - 3, y, 6, 64), Color.Hex(0x41504A));
            canvas.Fill(new(x - 34, y - 20, 68, 42), Color.Hex(0x2A3A34), 3);
            for (var i = 0; i < 12; i++) canvas.Disc(new(x - 24 + i % 4 * 16, y - 11 + i / 4 * 12), 4.6f, Color.Hex(0xFFFBE6));
        }
        canvas.Restore();
    }

    private static void PaintShoe(Canvas canvas, float x, float side)
    {
        canvas.Save();
        canvas.Move(x, 0);
        canvas.Scale(side, 1);
        canvas.FillShape(Shape.Svg("M-46 900V862Q-44 800 6 792Q44 800 46 862V900z"), Color.Hex(0x3A2A1C));
        canvas.FillShape(Shape.Svg("M-46 900V862Q-44 800 6 792Q10 800 10 862V900z"), Color.Hex(0x54371F));
        canvas.FillShape(Shape.Svg("M-30 850q30-16 60 0v50h-60z"), Color.Hex(0x2A1D13));
        for (var i = 0; i < 3; i++) canvas.Line(-18, 862 + i * 13, 18, 862 + i * 13, Color.Hex(0xC9BC9E), 3);
        canvas.Restore();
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
