namespace Pitchvane.Game;

/// <summary>The game's name. The letter I carries a weather vane with a ball on top.</summary>
internal static class GameName
{
    /// <summary>Of the letters, and of the vane above them, against the name's width.</summary>
    private const float width = 1040, foot = 318;

    /// <summary>Its width against its height, with the vane.</summary>
    public const float WidthToHeight = width / foot;

    private static readonly Font letters = new(Face.Condensed, 252, 252, 6, Capitals: true);

    /// <param name="ground">Where it stands.</param>
    public static void Paint(Canvas canvas, float middle, float ground, float wide, Color ink, Color sky)
    {
        canvas.Save();
        canvas.Move(middle, ground);
        canvas.Scale(wide / width);
        canvas.Move(0, -foot);
        var name = TextBlock.Set("PITCHVANE", letters);
        var left = -(name.Width - letters.Spacing) / 2;
        canvas.Write(name, new(left, 91, name.Width, letters.LineHeight), ink);
        canvas.Move(left + (name.EdgeOf(1) + name.EdgeOf(2) - letters.Spacing) / 2, 0);
        canvas.Fill(new(-3, 44, 6, 102), ink);
        canvas.FillShape(Shape.Svg("M-74 84H62v8H-74zM56 68l34 20-34 20zM-92 66h30l14 22-14 22h-30l14-22z"), Palette.Lime);
        canvas.Disc(new(0, 38), 19, ink);
        canvas.FillShape(Shape.Svg("M0 29l8.5 6.2-3.2 10h-10.6l-3.2-10z"), sky);
        for (var seam = 0; seam < 5; seam++)
        {
            canvas.Fill(new(-1.2f, 19, 2.4f, 10), sky);
            canvas.Turn(72, 0, 38);
        }
        canvas.Restore();
    }
}
