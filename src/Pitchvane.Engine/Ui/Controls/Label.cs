namespace Pitchvane.Engine;

/// <summary>Words from the game's texts by their key; they follow the language, and no language has them cut off.</summary>
public class Label : Text
{
    public Label(Phrase phrase, Font? font = null, Color? color = null, TextAlign align = TextAlign.Left, int lines = 1)
        : base(phrase, font, color, align, lines) => IsName = true;

    public new Phrase Value
    {
        get => Said;
        set => Said = value;
    }

    protected internal override void LanguageChanged() => Changed();
}
