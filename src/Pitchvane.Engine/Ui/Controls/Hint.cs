namespace Pitchvane.Engine;

/// <summary>A few words beside what the pointer rests on.</summary>
internal sealed class Hint : Element
{
    public Hint(string tip, Rect target)
    {
        (Background, Corner, Padding, MaxWidth) = (Palette.Ink, 4, (8, 12), 320);
        Theme = Theme.On(Palette.Ink);
        Add(new Text(tip, Font.Text14, lines: 0));
        var width = NaturalWidth;
        var height = HeightAt(width);
        if (target is { X: <= 0, Width: < 100 }) // an icon at the window's edge has its words beside it
        {
            Place = new(target.Right + 6, target.Centre.Y - height / 2, default, default);
            return;
        }
        var x = Math.Clamp(target.Centre.X - width / 2, 8, Math.Max(8, Ui.Size.X - width - 8));
        var isBelow = target.Bottom + height + 16 < Ui.Size.Y;
        Place = new(x, isBelow ? target.Bottom + 8 : target.Y - 8 - height, default, default);
    }

    protected override bool IsSolid => false;
}
