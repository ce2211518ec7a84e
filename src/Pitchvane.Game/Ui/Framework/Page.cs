namespace Pitchvane.Game;

/// <summary>
/// A whole screen: title band on top, below it what stands in the braces, side by side or, in an upright window, one below
/// the other.
/// </summary>
public class Page : Element
{
    private readonly Element content;

    public Page(Phrase title, Action? back = null, string? note = null, IEnumerable<Element>? actions = null, float gap = 16)
    {
        Band = new TitleBand(title, back, note, actions);
        content = new ElasticArea(gap, new Sides(24, 20, 24, 24), isRow: !Ui.IsUpright);
        base.Add(Band);
        base.Add(content);
    }

    public TitleBand Band { get; }

    public override void Add(Element? child) => content.Add(child);

    public override void Clear() => content.Clear();

    protected override bool IsSolid => true;

    protected override void Paint(Canvas canvas, Rect box) => canvas.Fill(box, Background ?? Colours.Ground);
}
