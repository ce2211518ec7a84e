namespace Pitchvane.Game;

internal static partial class Backdrop
{
    private static readonly Font numbers = new(Face.Condensed, 58, 60);

    /// <summary>A place for each player, with his shirt hung up.</summary>
    private static void PaintLockerRoom(Canvas canvas)
    {
        canvas.Fill(new(0, 0, Wide, High), Color.Hex(0xC99F6B));
        canvas.Fill(new(0, 0, Wide, 40), Color.Hex(0x8B6040));
        ReadOnlySpan<int> shirts = [4, 8, 9, 10, 7, 5, 2, 11];
        for (var i = 0; i < shirts.Length; i++) PaintLocker(canvas, i * 160 - 32, shirts[i], Color.Hex(i % 3 == 1 ? 0x2B4A3D : 0xF2EDE1));
        canvas.Fill(new(0, 486, Wide, 26), Color.Hex(0xC99F6B));
        canvas.Fill(new(0, 512, Wide, 10), panel);
        canvas.Fill(new(0, 522, Wide, 140), Color.Hex(0xB9C4BE));
        for (var x = 0; x < Wide; x += 150) canvas.Fill(new(x, 522, 3, 140), Color.Hex(0xA5B2AB));
        canvas.Fill(new(0, 590, Wide, 3), Color.Hex(0xA5B2AB));
    }

    private static void PaintLocker(Canvas canvas, float x, int number, Color towel)
    {
        canvas.Fill(new(x, 40, 160, 480), Color.Hex(0x8E6A42));
        canvas.Fill(new(x + 12, 40, 136, 470), Color.Hex(0x5B4128));
        canvas.Fill(new(x + 12, 108, 136, 10), Color.Hex(0x8E6A42));
        canvas.Fill(new(x + 28, 74, 52, 34), towel, 4);
        canvas.Fill(new(x + 92, 88, 40, 20), Palette.Ink, 6);
        canvas.Save();
        canvas.Move(x + 80, 176);
        canvas.StrokeShape(Shape.Svg("M-16-22q16-18 32 0"), Palette.InkSoft, 4);
        canvas.FillShape(Shape.Svg("M-24-14L24-14 56 10 42 44 32 38V122H-32V38L-42 44-56 10z"), Palette.Club1);
        canvas.FillShape(Shape.Svg("M8-14h16L56 10 42 44 32 38V122H12z"), Color.Lerp(Palette.Club1, Palette.Ink, 0.3f));
        canvas.FillShape(Shape.Svg("M-14-14h28a14 12 0 01-28 0z"), Palette.Club2);
        canvas.Write($"{number}", new(-40, 24, 80, 60), numbers, Palette.Club2, TextAlign.Centre);
        canvas.Restore();
    }
}
