namespace Pitchvane.Game;

/// <summary>The corridor at a club, and the two rooms that open from it. A room is 232 wide and 468 high.</summary>
internal static class Rooms
{
    private static readonly Color wood = Color.Hex(0x7A5233), darkWood = Color.Hex(0x5E3E26),
        grass = Color.Hex(0x2C8A5C), mownGrass = Color.Hex(0x247A50);
    private static readonly Color gold = Color.Hex(0xF3C13A), chalk = Color.Hex(0xDDEBE2), tile = Color.Hex(0x2C3D35);

    public static void Corridor(Canvas canvas, Rect box)
    {
        var floor = box.Height * Door.FloorLine;
        var rail = floor * 0.7f;
        canvas.Fill(box, Color.Hex(0xEBE4D3));
        canvas.Fill(new(0, rail, box.Width, floor - rail), Palette.Pitch);
        canvas.Fill(new(0, rail - 8, box.Width, 8), Palette.PitchDeep);
        canvas.Fill(new(0, floor - 16, box.Width, 16), Palette.PitchDeep);
        canvas.Fill(new(0, floor, box.Width, box.Height - floor), Color.Hex(0x22302A));
        for (var x = -200f; x < box.Width * 1.3f; x += 230) canvas.Line(x, floor, x * 1.4f - 280, box.Height, tile, 2);
        canvas.Line(0, floor + 72, box.Width, floor + 72, tile, 2);
    }

    public static void Office(Canvas canvas)
    {
        Walls(canvas, Color.Hex(0xF7EFCB), Color.Hex(0xD9C690));
        canvas.Fill(new(58, 34, 150, 116), Color.White);
        canvas.Fill(new(64, 40, 138, 104), Color.Hex(0xBFE0EE));
        canvas.Fill(new(64, 104, 138, 40), grass);
        canvas.Fill(new(64, 112, 138, 8), mownGrass);
        canvas.Fill(new(64, 130, 138, 8), mownGrass);
        canvas.StrokeShape(Shape.Svg("M106 110v-24h54v24"), Color.White, 4, round: false);
        canvas.Fill(new(130, 40, 5, 104), Color.White);
        TacticsBoard(canvas);
        canvas.Fill(new(46, 338, 200, 12), wood);
        canvas.Fill(new(60, 350, 10, 90), darkWood);
        canvas.Fill(new(200, 350, 10, 90), darkWood);
        canvas.Fill(new(100, 314, 36, 24), Palette.Ink, 2);
        canvas.Fill(new(114, 336, 8, 4), Palette.Ink);
        canvas.FillShape(Shape.Svg("M158 338v-12h18v12z"), Palette.Club1);
        canvas.Fill(new(70, 330, 24, 8), Color.White);
    }

    /// <summary>A long table, chairs along it, and the ground in a gilded frame.</summary>
    public static void Boardroom(Canvas canvas)
    {
        Walls(canvas, Color.Hex(0xF3E3C3), Color.Hex(0x9A3B3B));
        canvas.Fill(new(0, 250, 232, 138), Color.Hex(0xA9774D));
        for (var x = 22; x < 232; x += 52) canvas.Frame(new(x, 264, 40, 108), Color.Hex(0x8E6140), 3);
        canvas.Fill(new(66, 74, 136, 96), gold, 2);
        canvas.Fill(new(74, 82, 120, 80), Color.Hex(0xBFE0EE));
        canvas.FillShape(Shape.Svg("M74 122h24l8-16h56l8 16h24v40H74z"), Palette.InkSoft);
        canvas.Fill(new(74, 136, 120, 26), grass);
        canvas.Fill(new(74, 144, 120, 6), mownGrass);
        canvas.Fill(new(133, 0, 3, 36), Palette.Ink);
        canvas.FillShape(Shape.Svg("M118 36h33l12 20h-57z"), Palette.Pitch);
        canvas.Fill(new(106, 56, 57, 4), gold);
        canvas.Fill(new(116, 264, 40, 56), Palette.Ink, 6);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(74, 302, 0.8f), (174, 302, 0.8f), (54, 336, 1), (190, 336, 1)])
            canvas.Fill(new(x - 14 * size, y, 28 * size, 60 * size), Color.Hex(0x5C1622), 5);
        canvas.FillShape(Shape.Svg("M98 312h76l54 92H44z"), wood);
        canvas.FillShape(Shape.Svg("M44 404h184v14H44z"), darkWood);
        canvas.FillShape(Shape.Svg("M118 330h16l-4 12h-16zM148 350h18l2 14h-18zM90 366h20l-6 16H82z"), Color.White);
    }

    private static void Walls(Canvas canvas, Color wall, Color floor)
    {
        canvas.Fill(new(0, 0, 232, 468), wall);
        canvas.Fill(new(0, 388, 232, 80), floor);
    }

    private static void TacticsBoard(Canvas canvas)
    {
        canvas.Fill(new(58, 178, 150, 100), Palette.Pitch, 3);
        canvas.Frame(new(66, 186, 134, 84), chalk, 2.5f);
        canvas.Line(133, 186, 133, 270, chalk, 2.5f);
        canvas.Ring(new(133, 228), 15, chalk, 2.5f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(80, 228), (100, 204), (100, 252), (120, 228)])
            canvas.Disc(new(x, y), 5, gold);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(184, 228), (166, 208), (166, 248)]) canvas.Disc(new(x, y), 5, Color.White);
        canvas.Dash(Shape.Svg("M106 202q22-16 48 0"), Palette.Lime, 3, 2, 6);
    }
}
