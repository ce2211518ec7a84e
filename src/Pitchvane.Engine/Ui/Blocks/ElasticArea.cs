namespace Pitchvane.Engine;

/// <summary>Fits what it holds into the room there is, and scrolls only when that is too low for the least that everybody needs.</summary>
public sealed class ElasticArea : ScrollArea
{
    /// <param name="isRow">What it holds stands side by side.</param>
    public ElasticArea(float gap = 0, Sides padding = default, float grow = 1, bool isRow = false)
        : base(gap: gap, padding: padding, grow: grow) =>
        Flow = isRow ? Flow.Row : Flow.Column;

    protected override float ArrangeContent()
    {
        var least = Flow.Height(this, Inner.Width, least: true);
        Flow.Arrange(this, Inner with { Height = Math.Max(Inner.Height, least) });
        return least + Padding.Down;
    }
}
