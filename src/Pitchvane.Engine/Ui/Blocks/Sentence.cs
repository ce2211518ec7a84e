using System.Text.RegularExpressions;

namespace Pitchvane.Engine;

/// <summary>
/// Running text with other things among its words, which wraps like any text: a <see cref="GapText"/>, and what fills its gaps.
/// </summary>
public sealed partial class Sentence : Element
{
    /// <summary>Behind them a Chinese line may end.</summary>
    private const string Pauses = "，、。：；？";

    private readonly Font font;
    private readonly float lineHeight, space;

    /// <summary>What no line may break.</summary>
    private Row? bound;

    private bool mayBreak;

    /// <param name="font">Of the words.</param>
    /// <param name="lineHeight">So much that its tallest thing has room.</param>
    public Sentence(Font font, float lineHeight)
    {
        (this.font, this.lineHeight, space) = (font, lineHeight, font.Size * 0.26f);
        (Flow, Align, Wraps) = (Flow.Row, Align.Centre, true);
    }

    /// <param name="gaps">What stands in each gap, one after the other; a gap that is missing here stays empty.</param>
    public void Say(string sentence, IReadOnlyDictionary<string, IReadOnlyList<Element>> gaps)
    {
        var focus = Ui.Focus;
        Clear();
        (bound, mayBreak) = (null, true);
        foreach (var (text, isGap) in GapText.Read(sentence, gaps.ContainsKey))
        {
            if (!isGap) Write(text);
            else if (gaps.TryGetValue(text, out var things)) Put(things);
        }
        Ui.Focus = focus; // things that stood here before may stand here again
    }

    private void Put(IReadOnlyList<Element> things)
    {
        for (var i = 0; i < things.Count; i++)
        {
            if (i > 0) Break();
            Put(things[i]);
        }
        mayBreak = false;
    }

    /// <summary>Chinese has no spaces: there a line may end after any letter that no comma follows.</summary>
    private void Write(string text)
    {
        foreach (Match token in Token().Matches(text))
        {
            var isLetter = token.Groups["letter"].Success;
            mayBreak |= isLetter;
            if (string.IsNullOrWhiteSpace(token.Value)) Break();
            else Put(new Text(token.Value, font));
            mayBreak |= isLetter || Pauses.Contains(token.Value[^1]);
        }
    }

    private void Break()
    {
        if (bound is not null) bound.Margin = new(Right: space);
        mayBreak = true;
    }

    private void Put(Element thing)
    {
        if (mayBreak || bound is null) Add(bound = new Row(height: lineHeight));
        bound.Add(thing);
        mayBreak = false;
    }

    [GeneratedRegex(@"\s+|(?<letter>[\u4E00-\u9FFF][，。、：；？]*)|[^\s\u4E00-\u9FFF]+")]
    private static partial Regex Token();
}
