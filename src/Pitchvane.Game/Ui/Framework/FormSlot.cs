namespace Pitchvane.Game;

/// <summary>One result of a club's form: the letter for won, drawn or lost on its colour.</summary>
public class FormSlot : RulePlate
{
    private static readonly (Phrase Letter, Color Color)[] results =
    [
        ("WonShort", Color.Bytes(14, 106, 23)), ("DrawnShort", Color.Bytes(151, 146, 150)), ("LostShort", Color.Bytes(208, 6, 0)),
    ];

    /// <summary>Of a victory, a draw and a defeat.</summary>
    public static Color[] ResultColours { get; } = [.. results.Select(x => x.Color)];

    public FormSlot(float size = 24) : base("", Palette.InkFaint, width: size, height: size) { }

    public FormSlot(char formChar, float size = 24) : this(size) => SetForm(formChar);

    /// <summary>A letter that means no result leaves the colour as it was.</summary>
    public void SetForm(char formChar)
    {
        Words.Value = formChar.ToString();
        foreach (var (letter, color) in results)
        {
            if (!Texts.Get(letter).StartsWith(formChar)) continue;
            Background = color;
            return;
        }
    }
}
