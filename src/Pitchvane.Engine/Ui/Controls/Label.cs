namespace Pitchvane.Engine;

/// <summary>Words from the game's texts by their key; they follow the language. What is no key is shown as it is.</summary>
public class Label(string key, Font? font = null, Color? color = null, TextAlign align = TextAlign.Left, int lines = 1)
    : Text(key, font, color, align, lines)
{
    internal static string Translate(string key) => Texts.Has(key) ? Texts.Get(key) : key;

    protected internal override void LanguageChanged() => Changed();

    protected override string Words() => Translate(Value);
}
