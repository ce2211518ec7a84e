namespace Pitchvane.Game;

/// <summary>
/// A sheet in the middle of the window with a heading, what stands in the braces, and its buttons in a row at the foot. The
/// keyboard stays on it. In a low window it is the braces that scroll.
/// </summary>
public sealed class PopUpSheet : Element
{
    private readonly Card card;
    private readonly IReadOnlyCollection<Button> buttons;
    private readonly Button? first;

    /// <param name="first">What Enter and Space press at once, where it isn't what comes next.</param>
    public PopUpSheet(Phrase heading, IReadOnlyCollection<Button> buttons, float width = 520, Button? first = null)
    {
        (this.buttons, this.first) = (buttons, first);
        (Align, Justify, Padding, TrapsFocus) = (Align.Centre, Justify.Centre, 24, true);
        base.Add(card = new Card(padding: 0, gap: 0).Most(width).Width(Length.Part(1)));
        card.Add(new Row(padding: new Sides(24, 20, 24, 0)) { new Label(heading, Font.Head34, lines: 2).Grow() });
        card.Add(Content);
        if (buttons.Count > 0)
            card.Add(new Row(gap: 12, padding: (16, 24), justify: Justify.End, wraps: true, fill: Theme.Paper.SheetAlt) { buttons });
    }

    /// <summary>What comes next, and never what destroys something.</summary>
    public override Control? FirstFocus => first is { IsActive: true } ? first
        : buttons.LastOrDefault(x => x is { IsShown: true, IsActive: true, Style: not ButtonStyle.Danger });

    private ElasticArea Content { get; } = new(gap: 16, padding: new Sides(24, 8, 24, 24), grow: 0);

    public override void Add(Element? child) => Content.Add(child);
}
