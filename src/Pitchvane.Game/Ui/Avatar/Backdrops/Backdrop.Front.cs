using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

internal static partial class Backdrop
{
    private const float frontWidth = 500;

    private static readonly Color linen = Color.Hex(0xFBF8F0), darkLinen = Color.Hex(0xE0D8C6);

    /// <summary>What stands between the user and whoever receives him in a room: a desk, or a couch with towels and ice.</summary>
    public static void PaintInFront(Canvas canvas, Rect box, AvatarBackground place)
    {
        canvas.Save();
        canvas.Scale(box.Width / Wide);
        canvas.Move(0, box.Height * Wide / box.Width - 140);
        if (place is AvatarBackground.TreatmentRoom or AvatarBackground.LockerRoom) PaintCouch(canvas);
        else PaintDesk(canvas);
        canvas.Restore();
    }

    private static void PaintDesk(Canvas canvas)
    {
        canvas.Fill(new(-10, 62, Wide + 20, 90), Color.Hex(0x4A2F1B), 6);
        canvas.Fill(new(-10, 62, Wide + 20, 8), darkPanel, 4);
        canvas.FillShape(Shape.Svg("M260 82h170l20 60H240z"), linen);
        canvas.FillShape(Shape.Svg("M260 82h12l-18 60h-14z"), darkLinen);
        for (var i = 0; i < 4; i++) canvas.Fill(new(282 - i * 2, 92 + i * 10, 110 - i % 2 * 30, 3), Color.Hex(0xC9BC9E));
        canvas.StrokeShape(Shape.Svg("M400 122l70-32"), gold, 7);
        canvas.Save();
        canvas.Move(50, 36);
        canvas.StrokeShape(Shape.Svg("M58 16h8a9 9 0 019 9v8a9 9 0 01-9 9h-8"), Color.White, 7);
        canvas.FillShape(Shape.Svg("M0 0h60v58a9 9 0 01-9 9H9a9 9 0 01-9-9z"), Color.White);
        canvas.FillShape(Shape.Svg("M42 0h18v58a9 9 0 01-9 9H38z"), darkLinen);
        ClubBadge.Draw(canvas, new(12, 18, 28, 28), MyClub);
        canvas.Restore();
    }

    private static void PaintCouch(Canvas canvas)
    {
        var shade = Color.Lerp(Palette.Club1, Palette.Ink, 0.3f);
        canvas.Fill(new(40, 106, 16, 40), Color.Hex(0x5F716A));
        canvas.Fill(new(430, 106, 16, 40), Color.Hex(0x5F716A));
        canvas.Fill(new(-10, 66, frontWidth, 40), Palette.Club1, 10);
        canvas.Fill(new(-10, 90, frontWidth, 16), shade, 8);
        canvas.Fill(new(-10, 60, 470, 12), linen, 3);
        for (var i = 0; i < 3; i++)
        {
            var (cloth, fold) = i == 1 ? (Palette.Club2, Color.Lerp(Palette.Club2, Palette.Ink, 0.2f)) : (linen, darkLinen);
            canvas.Fill(new(24 + i * 3, 42 - i * 17, 112 - i * 6, 18), cloth, 8);
            canvas.Fill(new(24 + i * 3, 51 - i * 17, 112 - i * 6, 9), fold, 4);
        }
        canvas.FillShape(Shape.Svg("M356 60q-8-26 6-36l14-4h18l14 4q16 12 8 36z"), Color.Hex(0xA9D2E2));
        canvas.FillShape(Shape.Svg("M392 20h2l14 4q16 12 8 36h-22q10-20-2-40z"), Color.Hex(0x86B6C9));
        canvas.Fill(new(372, 8, 26, 14), Color.Hex(0x1B3F8B), 3);
    }
}
