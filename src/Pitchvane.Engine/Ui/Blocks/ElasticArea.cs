namespace Pitchvane.Engine;

/// <summary>Fits what it holds into the room there is, and scrolls only when that is too low for the least that everybody needs.</summary>
public sealed class ElasticArea(float gap = 0, Sides padding = default, float grow = 1) : ScrollArea(gap: gap, padding: padding, grow: grow)
{
    protected override float ArrangeContent()
    {
        var least = Flow.Height(this, Inner.Width, least: true);
        Flow.Arrange(this, Inner with { Height = Math.Max(Inner.Height, least) });
        return least + Padding.Down;
    }
}
