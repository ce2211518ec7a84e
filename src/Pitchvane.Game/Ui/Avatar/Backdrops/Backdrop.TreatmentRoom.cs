namespace Pitchvane.Game;

internal static partial class Backdrop
{
    private static readonly Color tile = Color.Hex(0xC3D3CB), joint = Color.Hex(0xB5C7BE), muscle = Color.Hex(0xC8634C),
        darkMuscle = Color.Hex(0xA94B38), sinew = Color.Hex(0xF0C9B4);

    /// <summary>Tiles, a window on the training pitch, a man without a skin, and the bench where the tired wait.</summary>
    private static void PaintTreatmentRoom(Canvas canvas)
    {
        canvas.Fill(new(0, 0, Wide, High), Color.Hex(0xDDE6DC));
        canvas.Fill(new(0, 250, Wide, High - 250), tile);
        canvas.Fill(new(0, 244, Wide, 8), Color.Hex(0xF7F4EA));
        for (var x = 0; x < Wide; x += 40) canvas.Fill(new(x, 252, 1.5f, High - 252), joint);
        for (var y = 292; y < High; y += 40) canvas.Fill(new(0, y, Wide, 1.5f), joint);
        canvas.Save();
        canvas.Move(14, 18);
        canvas.Scale(0.47f);
        PaintWindow(canvas);
        canvas.Restore();
        PaintAnatomy(canvas);
        canvas.Fill(new(0, 540, Wide, High - 540), Color.Hex(0x93A69C));
        canvas.Fill(new(0, 540, Wide, 5), Color.Hex(0x7F938A));
        canvas.Fill(new(470, 452, Wide - 470, 22), Palette.Club1, 4);
        canvas.Fill(new(470, 474, Wide - 470, 12), Color.Lerp(Palette.Club1, Palette.Ink, 0.3f));
        for (var x = 492; x < Wide; x += 172) canvas.Fill(new(x, 486, 12, 54), Color.Hex(0x6D7F78));
    }

    private static void PaintAnatomy(Canvas canvas)
    {
        canvas.Fill(new(404, 24, 130, 200), frame);
        canvas.Fill(new(414, 34, 110, 180), Color.Hex(0xEFE6D0));
        canvas.Save();
        canvas.Move(469, 54);
        canvas.FillShape(Shape.Svg("M-9 0a9 11 0 0118 0v8a9 11 0 01-18 0z"), muscle);
        canvas.FillShape(Shape.Svg("M-24 24q24-8 48 0l6 50-8 2-6-34-2 34 6 66h-12l-8-60-8 60h-12l6-66-2-34-6 34-8-2z"), muscle);
        canvas.FillShape(Shape.Svg("M0 22q14 0 24 2l6 50-8 2-6-34-2 34 6 66H8L0 82z"), darkMuscle);
        canvas.StrokeShape(Shape.Svg("M-13 34h10M-13 42h10M-11 50h8M3 34h10M3 42h10M3 50h8M-12 96l4 34M12 96l-4 34"), sinew, 2.5f);
        canvas.Restore();
    }
}
