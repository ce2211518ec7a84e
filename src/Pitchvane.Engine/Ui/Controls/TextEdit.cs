using System.Text;

namespace Pitchvane.Engine;

/// <summary>A line of text with a caret and a selection: what editing does, without how it looks.</summary>
public sealed class TextEdit
{
    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The other end of the selection; the caret's place when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int MaxLength { get; set; } = int.MaxValue;

    public bool DigitsOnly { get; set; }

    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public string Selected => Text[Start..End];

    public void Set(string text)
    {
        Text = "";
        Caret = Anchor = 0;
        Insert(text);
    }

    public void MoveTo(int place, bool selects)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!selects) Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void SelectWord(int at)
    {
        (Anchor, Caret) = (at, at);
        while (Anchor > 0 && !char.IsWhiteSpace(Text[Anchor - 1])) Anchor--;
        while (Caret < Text.Length && !char.IsWhiteSpace(Text[Caret])) Caret++;
    }

    /// <summary>One letter or one word on; letters of two characters stay whole.</summary>
    public int Next(int by, bool word)
    {
        var at = Caret;
        do at += by;
        while (at > 0 && at < Text.Length && (char.IsLowSurrogate(Text[at]) || word && !IsWordStart(at)));
        return Math.Clamp(at, 0, Text.Length);
    }

    /// <summary>In place of the selection, as much as there is room for.</summary>
    public void Insert(string text)
    {
        var letters = new StringBuilder();
        var room = MaxLength - Text.Length + End - Start;
        foreach (var letter in text.EnumerateRunes())
        {
            if (Rune.IsControl(letter) || DigitsOnly && letter.Value is < '0' or > '9') continue;
            if (letters.Length + letter.Utf16SequenceLength > room) break;
            letters.Append(letter.ToString());
        }
        var start = Start;
        Text = string.Concat(Text.AsSpan(0, start), letters.ToString(), Text.AsSpan(End));
        Caret = Anchor = start + letters.Length;
    }

    /// <summary>The selection, or else the letter or word before or behind the caret.</summary>
    public void Delete(int by, bool word)
    {
        if (Start == End) MoveTo(Next(by, word), selects: true);
        Insert("");
    }

    private bool IsWordStart(int at) => char.IsWhiteSpace(Text[at - 1]) && !char.IsWhiteSpace(Text[at]);
}
