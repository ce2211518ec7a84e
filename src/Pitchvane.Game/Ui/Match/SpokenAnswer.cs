namespace Pitchvane.Game;

/// <summary>Something the user can say, as long as it may be. Under the pointer it lights up.</summary>
public sealed class SpokenAnswer : Tile
{
    private const float iconSize = 28, edge = 22, tallest = 120;

    /// <param name="below">What the words will do, on the same card.</param>
    public SpokenAnswer(string words, Action clicked, IconName icon = default, Color? iconColour = null, Element? below = null,
        Font? font = null)
        : base(clicked, gap: 18, padding: (Ui.IsLow ? 6 : 12, edge), grow: 1)
    {
        (Corner, MinHeight, MaxHeight) = (4, Ui.IsLow ? 48 : 56, tallest);
        if (!icon.IsNothing)
            Add(new Drawing((canvas, box) => canvas.Draw(Picture.Icon(icon), box, IsLit ? Palette.Ink : iconColour ?? TextColor))
                .Size(iconSize, iconSize).With(x => x.Shrink = 0));
        var text = new Text(words, font ?? (Ui.IsUpright || Ui.IsLow ? Font.Bold17 : Font.Bold20), lines: 0) { Grow = 1 };
        if (below is null) Add(text);
        else
            Add(new Column(gap: 10, padding: TodaysMatchPanel.IsTall ? 0 : (10, 0), grow: 1, justify: Justify.Between)
            {
                text.Grow(0), below,
            }.Align(Align.Stretch));
    }

    private bool IsLit => Selected || IsActive && (IsHovered || IsPressed || IsFocused && Ui.ShowsFocus);

    protected override Color TextColor => IsLit ? Palette.Ink : base.TextColor;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, IsLit ? Palette.Lime : Colours.Sheet, Corner);
        if (!IsLit) canvas.Frame(box, Colours.ButtonEdge, 1.5f, Corner);
    }
}
