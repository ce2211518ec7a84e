namespace Pitchvane.Game;

/// <summary>Where the board meets: a plain wall over wooden panels.</summary>
internal static class BoardroomWall
{
    public static readonly Color panel = Color.Hex(0x7A5233), dark = Color.Hex(0x5E3E26), wood = Color.Hex(0x8B6040);

    public static void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Color.Hex(0xE6DCC5));
        PaintPanels(canvas, box, box.Height * 0.65f);
    }

    public static void PaintPanels(Canvas canvas, Rect box, float top)
    {
        canvas.Fill(new(0, top, box.Width, box.Height - top), panel);
        canvas.Fill(new(0, top - 8, box.Width, 12), dark);
        for (var x = -24f; x < box.Width; x += 168)
        {
            canvas.Fill(new(x, top + 24, 144, box.Height - top), wood);
            canvas.Fill(new(x, top + 24, 144, 6), dark);
            canvas.Fill(new(x, top + 24, 6, box.Height - top), dark);
        }
    }
}
