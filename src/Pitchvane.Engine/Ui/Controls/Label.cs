namespace Pitchvane.Engine;

/// <summary>Words from the game's texts by their key; they follow the language.</summary>
public class Label(Phrase phrase, Font? font = null, Color? color = null, TextAlign align = TextAlign.Left, int lines = 1)
    : Text(phrase, font, color, align, lines)
{
    public new Phrase Value
    {
        get => Said;
        set => Said = value;
    }

    protected internal override void LanguageChanged() => Changed();
}
