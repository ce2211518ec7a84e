namespace Pitchvane.Engine;

/// <summary>
/// Words and controls in one running text: <c>new Sentence { "Looking for a", new Button("left-back"), "up to", … }</c>.
/// </summary>
public sealed class Sentence : Element
{
    private readonly Font font;

    public Sentence(Font? font = null)
    {
        this.font = font ?? Font.Text20;
        (Flow, Align, Wraps, Gap) = (Flow.Row, Align.Centre, true, this.font.Size * 0.3f);
    }

    /// <summary>Each word finds its own place in the lines.</summary>
    public void Add(string words) => Add(words.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(x => new Text(x, font)));
}
