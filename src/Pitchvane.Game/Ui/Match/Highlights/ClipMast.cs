using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A floodlight: a lattice mast and a board of lamps that looks at the pitch.</summary>
internal static class ClipMast
{
    private const float high = 28.3f, foot = 0.5f, head = 0.28f, wide = 3.3f, tall = 2.85f;
    private const int parts = 18, lamps = 4;

    private static readonly Color light = Color.Hex(0x8CA79D), dark = Color.Hex(0x5D7B72), back = Color.Hex(0x25443A);

    public static void Paint(Canvas canvas, ClipCamera camera, Vector2 place)
    {
        var (bottom, top) = (camera.At(place), camera.At(place, high));
        var yard = camera.Scale;
        if (!camera.Sees(new(top.X - wide * yard, top.Y - 3 * tall * yard, 2 * wide * yard, bottom.Y - top.Y + 3 * tall * yard))) return;
        canvas.Ellipse(Rect.Around(bottom + new Vector2(0.24f, 0) * yard, 1.7f * yard, 0.6f * yard), Color.Bytes(4, 20, 14, 89));
        canvas.Fill(new(bottom.X - 0.66f * yard, bottom.Y - 0.2f * yard, 1.32f * yard, 0.36f * yard), Color.Hex(0x54706A));
        for (var i = 0; i < parts; i++)
        {
            Line(Side(i, -1), Side(i + 1, 1), dark, 0.063f);
            Line(Side(i, 1), Side(i + 1, -1), Color.Hex(0x46625A), 0.063f);
        }
        Line(Side(0, -1), Side(parts, -1), light, 0.1f);
        Line(Side(0, 1), Side(parts, 1), dark, 0.1f);
        PaintLamps(canvas, top - new Vector2(0, 1.8f * yard), yard, place.X > 0 ? 1 : -1);

        Vector2 Side(int i, int side) =>
            Vector2.Lerp(bottom, top, (float)i / parts) + new Vector2(side * float.Lerp(foot, head, (float)i / parts) * yard, 0);

        void Line(Vector2 from, Vector2 to, Color color, float width) => canvas.Line(from.X, from.Y, to.X, to.Y, color, width * yard);
    }

    private static void PaintLamps(Canvas canvas, Vector2 centre, float yard, int side)
    {
        var board = Shape.Polygon(At(0, 0), At(1, 0), At(1, 1), At(0, 1));
        canvas.FillShape(board, back);
        canvas.StrokeShape(board, back, 0.32f * yard);
        for (var i = 0; i < lamps * lamps; i++)
            canvas.Disc(At((i % lamps + 0.5f) / lamps, (i / lamps + 0.5f) / lamps), wide / lamps * 0.37f * yard,
                Color.Hex((i % lamps * 7 + i / lamps * 3) % 11 == 4 ? 0xE6F2A6 : 0xFFFDE9));

        Vector2 At(float u, float v) => centre + new Vector2((u - 0.5f) * wide, (v - 0.5f + (u - 0.5f) * 0.22f * side) * tall) * yard;
    }
}
