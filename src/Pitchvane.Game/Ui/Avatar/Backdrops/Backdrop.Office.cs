using System.Numerics;

namespace Pitchvane.Game;

internal static partial class Backdrop
{
    private static readonly Color panel = Color.Hex(0x7A5233), darkPanel = Color.Hex(0x6A4529), frame = Color.Hex(0xFBF8F0);

    /// <summary>A window on the training pitch, wood on the walls, and what the club has won on the sideboard.</summary>
    private static void PaintOffice(Canvas canvas)
    {
        canvas.Fill(new(0, 0, Wide, High), Color.Hex(0xE6DCC5));
        canvas.Fill(new(0, 372, Wide, 288), Color.Hex(0x8B6040));
        canvas.Fill(new(0, 362, Wide, 12), darkPanel);
        for (var x = -46; x < Wide; x += 150)
        {
            canvas.Fill(new(x, 398, 126, 240), panel);
            canvas.FillShape(Shape.Svg($"M{x} 398h126v6h-120v240h-6z"), darkPanel);
        }
        PaintWindow(canvas);
        PaintSideboard(canvas);
    }

    private static void PaintWindow(Canvas canvas)
    {
        canvas.Fill(new(30, 28, 482, 296), frame);
        canvas.Save();
        canvas.Clip(new Rect(46, 44, 450, 264));
        canvas.Fill(new(46, 44, 450, 264), sky);
        canvas.FillShape(Shape.Svg("M62 100q34-26 70 0 40-22 76 4h24v14H52v-14zM372 88q30-24 62 0 40-18 76 6v16H360z"), cloud);
        canvas.FillShape(Shape.Svg("M46 164q60-44 120 0 66-46 130 2 60-34 106 4 50-24 100 4v80H46z"), Color.Hex(0x7DB185));
        canvas.FillShape(Shape.Svg("M46 194q80-22 160 0 110-24 300 2v30H46z"), Color.Hex(0x569A69));
        canvas.Fill(new(46, 210, 450, 110), grass);
        PaintStripes(canvas, 5, i =>
        {
            var (x, wider) = (i * 84, (i - 2) * 26);
            return [new(76 + x, 210), new(118 + x, 210), new(128 + x + wider, 320), new(62 + x + wider, 320)];
        });
        canvas.Fill(new(46, 226, 450, 3), chalk);
        canvas.StrokeShape(Shape.Svg("M352 256v-50h118v50"), Color.White, 5);
        canvas.Restore();
        canvas.Fill(new(264, 44, 12, 264), frame);
        canvas.Fill(new(18, 322, 506, 14), Color.Hex(0xC9BC9E));
    }

    private static void PaintSideboard(Canvas canvas)
    {
        canvas.Fill(new(804, 452, 388, 12), Color.Hex(0x4A2F1B));
        canvas.Fill(new(812, 464, 372, 196), Color.Hex(0x5E3E26));
        for (var i = 0; i < 3; i++)
        {
            canvas.Fill(new(824 + i * 120, 476, 108, 170), Color.Hex(0x54361F));
            canvas.Fill(new(872 + i * 120, 500, 12, 5), gold, 2);
        }
        Color green = Color.Hex(0x2B4A3D), cream = Color.Hex(0xD6C9AE), blue = Color.Hex(0x1B3F8B);
        Color[] backs = [Palette.Club1, green, cream, blue, Palette.Club1, Palette.Warn, green];
        for (var i = 0; i < backs.Length; i++) canvas.Fill(new(1010 + i * 15, 392 - i % 3 * 5, 13, 60 + i % 3 * 5), backs[i]);
        canvas.Disc(new(1150, 430), 22, chalk);
        canvas.FillShape(Shape.Svg("M1150 422l8 6-3 9h-10l-3-9z"), Palette.Ink);
        PaintCup(canvas, new(872, 452), 0.78f);
        PaintCup(canvas, new(946, 452), 0.56f);
    }

    private static void PaintCup(Canvas canvas, Vector2 foot, float size)
    {
        canvas.Save();
        canvas.Move(foot.X, foot.Y);
        canvas.Scale(size);
        canvas.StrokeShape(Shape.Svg("M-24-74h-12c0 18 6 26 16 28M24-74h12c0 18-6 26-16 28"), darkGold, 5);
        canvas.FillShape(Shape.Svg("M-26-82h52v22c0 22-12 32-26 32s-26-10-26-32z"), gold);
        canvas.FillShape(Shape.Svg("M4-82h22v22c0 22-12 32-26 32 12-8 8-34 4-54zM-5-30h10v16H-5z"), darkGold);
        canvas.FillShape(Shape.Svg("M-20-14h40V0h-40z"), Color.Hex(0x3A2A1C));
        canvas.Restore();
    }
}
