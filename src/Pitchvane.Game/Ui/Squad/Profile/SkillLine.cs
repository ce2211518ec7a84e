namespace Pitchvane.Game;

/// <summary>
/// What somebody can do, under the floodlights. How far he may still go is a dashed blank until somebody has found out; then it is a
/// pale bar.
/// </summary>
internal sealed class SkillLine : Row
{
    private static readonly (Color Good, Color Fair, Color Poor) colours = (Color.Hex(0x57C785), Color.Hex(0xF3C13A), Color.Hex(0xE5735F));

    /// <param name="potential">What he can become; null if nobody knows, or nothing is left to come.</param>
    public SkillLine(Phrase caption, float value, float? potential = null, bool isOpen = true) : base(gap: 8)
    {
        Add(new Label(caption).Width(86));
        Add(new Drawing((canvas, box) => Paint(canvas, box, value / 100, potential / 100, isOpen)).Height(10).Grow());
        Add(new Text($"{(int)value}", Font.Head22, align: TextAlign.Right).Width(30));
    }

    private static void Paint(Canvas canvas, Rect box, float value, float? potential, bool isOpen)
    {
        var color = value >= 0.745f ? colours.Good : value >= 0.495f ? colours.Fair : colours.Poor;
        if (potential is { } most) canvas.Fill(box with { Width = box.Width * Math.Min(1, most) }, color.Fade(0.35f), 5);
        else if (isOpen)
            canvas.Dash(Shape.Polyline(new(0, 1), new(box.Width - 1, 1), new(box.Width - 1, box.Height - 1), new(0, box.Height - 1)),
                Palette.NightFaint, 1.5f, 5, 4, round: false);
        else canvas.Fill(box, Palette.NightRule, 5);
        canvas.Fill(box with { Width = box.Width * Math.Min(1, value) }, color, 5);
    }
}
