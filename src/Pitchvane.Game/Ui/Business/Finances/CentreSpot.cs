namespace Pitchvane.Game;

/// <summary>A pitch from above with the ball on the centre spot, or on its way into one half.</summary>
internal static class CentreSpot
{
    private const float wide = 912, high = 364, way = 52;

    private static readonly Shape markings = Shape.Svg("M16 98h68v168h-68M896 98h-68v168h68M16 146h28v72h-28M896 146h-28v72h28"),
        patches = Shape.Svg("M0-13l12.4 9-4.7 14.5H-7.7L-12.4-4zM-12-31.8L0-25l12-6.8A34 34 0 0 0-12-31.8z"
            + "M26.5-21.2L23.8-7.7l9.9 5.6A34 34 0 0 0 26.5-21.2zM28.4 18.7L14.7 20.3l-3.1 11.6A34 34 0 0 0 28.4 18.7z"
            + "M-28.4 18.7L-14.7 20.3l3.1 11.6A34 34 0 0 1-28.4 18.7zM-26.5-21.2L-23.8-7.7l-9.9 5.6A34 34 0 0 1-26.5-21.2z"),
        seams = Shape.Svg("M0-13v-12M12.4-4l11.4-3.7M7.7 10.5l7 9.8M-7.7 10.5l-7 9.8M-12.4-4l-11.4-3.7");

    /// <param name="moved">-1 to the left, 1 to the right.</param>
    public static void Paint(Canvas canvas, Rect box, int moved, string step)
    {
        canvas.Fill(box, Palette.PitchDeep);
        for (var i = 0; i < 12; i += 2) canvas.Fill(new(i * box.Width / 12, 0, box.Width / 12, box.Height), Color.Hex(0x143A2C));
        var chalk = Color.White.Fade(0.28f);
        canvas.Save();
        canvas.Scale(box.Width / wide, box.Height / high);
        canvas.Frame(new(16, 16, wide - 32, high - 32), chalk, 2);
        canvas.StrokeShape(markings, chalk, 2);
        canvas.Restore();
        canvas.Line(box.Width / 2, 18, box.Width / 2, box.Height / 2 - 46, chalk, 2);
        canvas.Line(box.Width / 2, box.Height / 2 + 70, box.Width / 2, box.Height - 18, chalk, 2);
        canvas.Ring(box.Centre, 92, chalk, 2);
        canvas.Save();
        canvas.Move(box.Centre.X + moved * way, box.Centre.Y - 8);
        canvas.Turn(moved * 60);
        canvas.Disc(new(0, 0), 34, Color.White);
        canvas.FillShape(patches, Palette.Ink);
        canvas.StrokeShape(seams, Palette.Ink, 2.5f);
        canvas.Restore();
        canvas.Write(step, Rect.Around(new(box.Width / 2, box.Height / 2 + 48), 150, 26), Font.Head20.AsWritten, Color.White,
            TextAlign.Centre);
    }
}
