using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A platform under its awning, with the next ground on the horizon.</summary>
internal static class DepartureHall
{
    public static readonly Color Board = Color.Hex(0x0B1511);

    private const float awning = 36;

    private static readonly Color sky = Color.Hex(0xF6DCB0), sun = Color.Hex(0xF4C23C),
        near = Color.Hex(0x7FA482), far = Color.Hex(0xA8C08F),
        stand = Color.Hex(0x4B7C68);
    private static readonly Color platform = Color.Hex(0xCDBFA6), edge = Color.Hex(0xE0A52E), cloth = Color.Hex(0x1E6B49);

    public static void Paint(Canvas canvas, Rect box)
    {
        var ground = box.Height * 0.7f;
        canvas.Fill(box, sky);
        canvas.Disc(new(box.Width * 0.22f, ground - 60), 74, sun);
        canvas.Ellipse(new(-box.Width * 0.1f, ground - 90, box.Width * 0.7f, 240), far);
        PaintFloodlights(canvas, new(70, ground - 30));
        canvas.Ellipse(new(box.Width * 0.2f, ground - 60, box.Width, 240), near);
        canvas.Fill(new(0, ground, box.Width, box.Height - ground), platform);
        canvas.Fill(new(0, ground, box.Width, 10), Palette.Paper);
        canvas.Fill(new(0, ground + 24, box.Width, 5), edge);
        PaintAwning(canvas, box);
        PaintClock(canvas, new(box.Width * 0.145f, 108));
    }

    private static void PaintFloodlights(Canvas canvas, Vector2 foot)
    {
        foreach (var x in new[] { 0f, 84 })
        {
            canvas.Fill(new(foot.X + x, foot.Y - 66, 4, 66), stand);
            canvas.Fill(new(foot.X + x - 10, foot.Y - 80, 24, 15), stand);
        }
        canvas.FillShape(Shape.Polygon(new(foot.X, foot.Y - 16), new(foot.X + 88, foot.Y - 16),
            new(foot.X + 98, foot.Y + 12), new(foot.X - 10, foot.Y + 12)), stand);
    }

    private static void PaintAwning(Canvas canvas, Rect box)
    {
        const float stripe = 24;
        canvas.Fill(new(0, 0, box.Width, awning), Palette.Ink);
        for (var (x, i) = (0f, 0); x < box.Width; x += stripe, i++)
            canvas.FillShape(Shape.Polygon(new(x, awning), new(x + stripe, awning),
                new(x + stripe, awning + 18), new(x + stripe / 2, awning + 28),
                new(x, awning + 18)), i % 2 == 0 ? cloth : Palette.Paper);
        canvas.Write(Texts.Get("UI_WhereNext"), new(0, 4, box.Width, 28), Font.Head22, Color.White, TextAlign.Centre);
    }

    private static void PaintClock(Canvas canvas, Vector2 centre)
    {
        canvas.Fill(new(centre.X - 3, awning, 6, centre.Y - awning), Palette.Ink);
        canvas.Disc(centre, 46, Palette.Ink);
        canvas.Disc(centre, 39, Palette.Sheet);
        for (var hour = 0; hour < 12; hour++)
        {
            var at = new Vector2(MathF.Sin(hour * MathF.PI / 6), MathF.Cos(hour * MathF.PI / 6));
            canvas.Line(centre.X + at.X * 30, centre.Y + at.Y * 30, centre.X + at.X * 36, centre.Y + at.Y * 36, Palette.Ink, 2.5f);
        }
        canvas.Line(centre.X, centre.Y, centre.X - 17, centre.Y + 16, Palette.Ink, 5);
        canvas.Line(centre.X, centre.Y, centre.X + 15, centre.Y + 26, Palette.Ink, 3.5f);
        canvas.Disc(centre, 4, Palette.Bad);
    }
}
