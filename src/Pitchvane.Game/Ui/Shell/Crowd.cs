namespace Pitchvane.Game;

/// <summary>People in their seats at night, the same ones every time. A seat is 9.7 wide, a row 14.4 high.</summary>
internal static class Crowd
{
    private static readonly Color dark = Color.Hex(0x3A6B57);
    private static readonly Color[] shadows = [Color.Hex(0x1C4435), Color.Hex(0x245443), Color.Hex(0x2C6350), Color.Hex(0x17392C)];
    private static readonly Color[] coats =
        [Color.Hex(0x8E1B2E), Color.Hex(0x5C1622), Color.Hex(0xB98C2C), Color.Hex(0xC9A98B), Color.Hex(0x8C6A50),
        Color.Hex(0xD9CDB4)];
    private static readonly Color[] faces = [Color.Hex(0xC9A98B), Color.Hex(0x8C6A50), Color.Hex(0xE0C3A2), Color.Hex(0x5F4534)];

    public static void Paint(Canvas canvas, float left, float top, int seats, int rows)
    {
        var dice = new Random(7);
        for (var row = 0; row < rows; row++)
            for (var seat = 0; seat < seats; seat++)
            {
                var isDark = dice.NextSingle() < 0.62f;
                var (x, y) = (left + seat * 9.7f + row % 2 * 4.8f + dice.NextSingle() * 1.6f, top + row * 14.4f + dice.NextSingle() * 1.5f);
                var coat = isDark ? shadows[dice.Next(shadows.Length)] : coats[dice.Next(coats.Length)];
                canvas.Disc(new(x, y + 7), 4.2f, coat);
                canvas.Fill(new(x - 4.2f, y + 7, 8.4f, 5), coat);
                canvas.Disc(new(x, y), 2.9f, isDark ? dark : faces[dice.Next(faces.Length)]);
            }
    }
}
