namespace Pitchvane.Game;

internal static partial class StaffRooms
{
    /// <summary>Where he stands, as a part of the room's width.</summary>
    public const float Middle = 0.82f;

    private static readonly Color steel = Color.Hex(0xA8B8B0), white = Color.Hex(0xF4F1E8), red = Color.Hex(0xB5281E);

    private static void PaintClinic(Canvas canvas, float wide)
    {
        PaintRoom(canvas, wide, Color.Hex(0xDCE6DC), Color.Hex(0xEBF0E4), Color.Hex(0x93A79E), Color.Hex(0x7C9188), 540);
        var tile = Color.Hex(0xC9D7CC);
        for (var y = 0; y < 540; y += 70) canvas.Fill(new(0, y, wide, 1.5f), tile);
        for (var x = 0; x < wide; x += 70) canvas.Fill(new(x, 0, 1.5f, 540), tile);
        canvas.Move(wide - 412, 100);
        foreach (var y in (float[])[214, 372]) canvas.Fill(new(0, y, 392, 12), steel);
        for (var i = 0; i < 3; i++)
        {
            canvas.Disc(new(28 + i * 34, 196), 17, i == 1 ? Palette.ClubOnPaper : white);
            canvas.Disc(new(28 + i * 34, 196), 7, Color.Hex(0xDCE6DC));
            canvas.Fill(new(4, 330 + i * 14, 70, 13), i == 1 ? Color.Hex(0xCFE2EA) : white, 4);
            canvas.Fill(new(314 + i * 24, 168, 18, 46), i == 1 ? white : i == 0 ? Color.Hex(0x1E8A4C) : red, 3);
            canvas.Fill(new(318 + i * 24, 160, 10, 9), Palette.Ink, 2);
        }
        canvas.Fill(new(308, 310, 74, 62), white, 5);
        canvas.Fill(new(338, 322, 14, 38), red);
        canvas.Fill(new(326, 334, 38, 14), red);
    }

    private static void PaintSchool(Canvas canvas, float wide)
    {
        PaintRoom(canvas, wide, Color.Hex(0xE8DDC2), Color.Hex(0xF0E7D0), Color.Hex(0x9A7346), Color.Hex(0x7F5530), 640);
        canvas.Move(Ui.IsUpright ? wide - 372 : wide * Middle + 150, 262);
        canvas.Disc(default, 44, Color.Hex(0x6E4B2E));
        canvas.Disc(default, 37, Palette.Sheet);
        canvas.StrokeShape(Shape.Svg("M0-24V0L16 12"), Palette.Ink, 4);
    }

    private static void PaintStudy(Canvas canvas, float wide) =>
        PaintRoom(canvas, wide, Color.Hex(0xC9B48C), Color.Hex(0xD5C298), Color.Hex(0x6E4B2E), Color.Hex(0x54371F), 660);

    /// <summary>Through his window one sees the ground of whoever pays him.</summary>
    public static Action<Canvas, float> OfficeOf(Staff member)
    {
        var cloth = Cloth.Of(member._currentClub);
        return (canvas, wide) =>
        {
            PaintStudy(canvas, wide);
            canvas.Move(wide * (Ui.IsUpright ? 0.74f : 0.835f) - 193, 190);
            canvas.Scale(0.9f);
            PaintWindow(canvas, cloth.Ground, cloth.Second);
        };
    }

    private static void PaintWindow(Canvas canvas, Color first, Color second)
    {
        canvas.Fill(new(0, 0, 430, 384), Color.Hex(0x8A7553));
        canvas.Fill(new(12, 12, 406, 360), Color.Hex(0xA9C7D6));
        canvas.Fill(new(12, 210, 406, 162), Palette.Pitch);
        canvas.FillShape(Shape.Polygon(new(12, 150), new(100, 124), new(330, 124), new(418, 150), new(418, 214), new(12, 214)),
            Color.Hex(0x7C8A84));
        canvas.Fill(new(12, 178, 406, 36), first);
        canvas.Fill(new(12, 192, 406, 6), second);
        foreach (var x in (ReadOnlySpan<float>)[62, 362])
        {
            canvas.Fill(new(x, 50, 5, 100), Palette.InkSoft);
            canvas.Fill(new(x - 16, 42, 38, 17), Color.Hex(0xE9EEF0));
        }
        canvas.Fill(new(210, 0, 10, 384), Color.Hex(0x8A7553));
        canvas.Fill(new(-14, 384, 458, 18), Color.Hex(0x7A5434));
    }

    private static void PaintChangingRoom(Canvas canvas, float wide)
    {
        PaintRoom(canvas, wide, Color.Hex(0xD5DED6), Color.Hex(0xE1E8DD), Color.Hex(0x7E8F86), Color.Hex(0x6C7D74), 650);
        canvas.Move(wide - 420, 196);
        canvas.Fill(new(0, 0, 400, 8), Color.Hex(0x8A5F38));
        var bib = Shape.Svg("M-22 22h12q10 16 20 0h12v30q-6 8 0 18v44h-44v-44q6-10 0-18z");
        for (var i = 0; i < 7; i++)
        {
            canvas.Save();
            canvas.Move(30 + i * 56, 0);
            canvas.Fill(new(-2, 8, 4, 14), Color.Hex(0x5C665F));
            canvas.FillShape(bib, i < 4 ? Color.Hex(0xF3C13A) : Palette.Lime);
            canvas.Restore();
        }
    }

    /// <summary>A wall with the light of a window on it, and the floor.</summary>
    private static void PaintRoom(Canvas canvas, float wide, Color wall, Color light, Color floor, Color skirting, float foot)
    {
        canvas.Fill(new(0, 0, wide, Reception.High), wall);
        canvas.FillShape(Shape.Polygon(new(wide * 0.62f, 0), new(wide * 0.86f, 0), new(wide * 0.72f, foot), new(wide * 0.42f, foot)),
            light);
        canvas.Fill(new(0, foot, wide, Reception.High - foot), floor);
        canvas.Fill(new(0, foot, wide, 10), skirting);
    }
}
