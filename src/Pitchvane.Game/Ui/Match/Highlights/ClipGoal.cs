using System.Numerics;

namespace Pitchvane.Game;

/// <summary>One of the goals, with a net that gives way to the ball.</summary>
internal sealed class ClipGoal(int end) : IDisposable
{
    private const float half = 4.1f, high = 2.67f, deep = 2.1f, left = half + 1, foot = 3.5f;
    private const int meshes = 30, rows = 9;

    private static readonly Color shade = Color.Bytes(4, 20, 14, 87), iron = Color.Hex(0xA9BDB2), thread = Color.Hex(0xF0F6F0);

    private Bitmap? still;
    private float madeFor;

    /// <summary>How far the net is pushed out, in yards, and where.</summary>
    private (float Swing, Vector2 Where) push;

    public void Dispose() => still?.Dispose();

    public void PaintShadow(Canvas canvas, ClipCamera camera)
    {
        var (near, far) = (ClipGround.Length * end, ClipGround.Length * end + deep * end);
        canvas.FillShape(Shape.Polygon(camera.At(new(-half, near)), camera.At(new(-half + 1.8f, near + 1.2f)),
            camera.At(new(half + 1.8f, near + 1.2f)), camera.At(new(half + 1.1f, far)), camera.At(new(-half, far))), shade);
    }

    /// <summary>Paints the net as it hangs; false when that has been done.</summary>
    /// <param name="largest">Points to the yard with the camera as near as it comes.</param>
    public bool Prepare(float largest)
    {
        if (still is not null && madeFor == largest * Ui.PixelScale) return false;
        still?.Dispose();
        madeFor = largest * Ui.PixelScale;
        var scale = largest * ClipEye.Fineness;
        var (wide, high) = (2 * left * scale, (2 * foot + 2) * scale);
        still = Picture.Paint(wide, high, x => PaintThreads(x, new(new(0, ClipGround.Length * end + 1), scale, new(0, 0, wide, high))),
            Ui.PixelScale);
        return true;
    }

    /// <summary>A net that hangs still is a picture.</summary>
    public void PaintNet(Canvas canvas, ClipCamera camera, GoalNets nets, float largest)
    {
        var box = camera.Area(-left, ClipGround.Length * end - foot, left, ClipGround.Length * end + foot + 2);
        if (!camera.Sees(box)) return;
        if (nets.IsMoving && nets.IsTop == end > 0)
        {
            var swing = nets.fAmplitude / 12 * (0.55f + 0.45f * MathF.Cos(nets.t * 2));
            push = (swing, nets.Where);
            PaintThreads(canvas, camera);
            return;
        }
        push = default;
        Prepare(largest);
        canvas.Draw(still!, box);
    }

    public void PaintFrame(Canvas canvas, ClipCamera camera)
    {
        Bar(Color.Hex(0xB9C8BE), 0.2f, 0.03f);
        Bar(Color.White, 0.15f, -0.02f);

        void Bar(Color color, float width, float aside)
        {
            var y = ClipGround.Length * end;
            canvas.StrokeShape(Shape.Polyline(camera.At(new(-half + aside, y)), camera.At(new(-half + aside, y), high),
                camera.At(new(half + aside, y), high), camera.At(new(half + aside, y))), color, width * camera.Scale);
        }
    }

    private void PaintThreads(Canvas canvas, ClipCamera camera)
    {
        canvas.FillShape(Shape.Polygon(At(-half, deep, high), At(half, deep, high), At(half, deep, 0), At(-half, deep, 0)),
            Palette.NightText.Fade(0.1f));
        for (var i = 0; i <= meshes; i++)
        {
            var x = -half + 2 * half * i / meshes;
            Thread(0.5f, [.. Parts(push.Swing > 0 ? 8 : 1).Select(t => At(x, deep, high * t))]);
            Thread(0.34f, At(x, 0, high), At(x, deep, high));
        }
        for (var j = 0; j <= rows; j++)
        {
            var part = (float)j / rows;
            Thread(0.5f, [.. Parts(push.Swing > 0 ? 24 : 1).Select(t => At(-half + 2 * half * t, deep, high * part))]);
            Thread(0.34f, At(-half, deep * part, high), At(half, deep * part, high));
            foreach (var side in (ReadOnlySpan<float>)[-half, half]) Thread(0.3f, At(side, 0, high * part), At(side, deep, high * part));
        }
        Iron([At(-half, deep, 0), At(-half, deep, high), At(half, deep, high), At(half, deep, 0)]);
        foreach (var side in (ReadOnlySpan<float>)[-half, half]) Iron([At(side, 0, high), At(side, deep, high)]);

        void Thread(float opacity, params ReadOnlySpan<Vector2> points)
        {
            if (points is [var from, var to]) canvas.Line(from.X, from.Y, to.X, to.Y, thread.Fade(opacity), 0.032f * camera.Scale);
            else canvas.StrokeShape(Shape.Polyline(points), thread.Fade(opacity), 0.032f * camera.Scale);
        }

        void Iron(ReadOnlySpan<Vector2> points) => canvas.StrokeShape(Shape.Polyline(points), iron, 0.08f * camera.Scale);

        Vector2 At(float x, float behind, float height) =>
            camera.At(new(x, (ClipGround.Length + behind + (behind == deep ? Bulge(x, height) : 0)) * end), height);
    }

    private float Bulge(float x, float height) => push.Swing <= 0 ? 0
        : push.Swing * MathF.Exp(-MathF.Pow(x - push.Where.X, 2) / 1.1f - MathF.Pow(height - push.Where.Y, 2) / 1.6f);

    private static IEnumerable<float> Parts(int count) => Enumerable.Range(0, count + 1).Select(i => (float)i / count);
}
