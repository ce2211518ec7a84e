namespace Pitchvane.Game;

public sealed partial class Mail
{
    private const int shortOpening = 40, mostSentences = 2;

    /// <summary>Nothing when it would speak of somebody who is gone, or cannot be written.</summary>
    public string GetHeader()
    {
        try
        {
            return Drafts.Find(this) is { } draft ? Head(draft) : "";
        }
        catch (Exception e)
        {
            Log.Warning($"{_mailType} - exception - {e.Message}");
            return "";
        }
    }

    /// <summary>Null when there is nothing left to tell.</summary>
    public string? GetBody()
    {
        object?[]? values = Drafts.Find(this)?.Says is { } says ? says(this) : [];
        return values?.Contains(null) == false ? Texts.Get(Drafts.GetText(this), values).TrimEnd() : null;
    }

    /// <summary>The last day for an answer.</summary>
    internal string Until => Texts.Get("UI_AnswerBy", Locale.ShortDate(DateManager.gameDate.AddDays(_requiresAction)));

    /// <summary>Its first words, as the writer says them himself; null when only its head tells whom or what they are about.</summary>
    /// <param name="isKnown">The head stands beside them.</param>
    public string? GetOpening(int room = int.MaxValue, bool isKnown = false)
    {
        if (Drafts.Find(this) is not { } draft || GetBody() is not { } body) return null;
        string?[] aboutWhat = isKnown ? [] : AboutWhat(draft);
        var end = 0;
        var openings = Sentences.Split(body).Take(mostSentences)
            .Select(x => OnOneLine(body[..(end = body.IndexOf(x, end, StringComparison.Ordinal) + x.Length)]))
            .Where(x => Sentences.WidthOf(x) <= room)
            .Where(x => aboutWhat.All(about => IsNamed(about, x)))
            .ToList();
        return openings.Find(x => x.Length >= shortOpening) ?? openings.LastOrDefault();
    }

    /// <summary>Of several the head may name only some.</summary>
    private bool IsNamed(string? about, string words) => about is not null && (words.Contains(about, StringComparison.OrdinalIgnoreCase)
        || about == Several && _fixedString1!.Split(", ").All(x => words.Contains(x, StringComparison.Ordinal)));

    private static string OnOneLine(string text) => string.Join(' ', text.Split('\n', StringSplitOptions.RemoveEmptyEntries));

    private string Head(Draft draft)
    {
        var values = AboutWhat(draft);
        return values.Contains(null) ? "" : Texts.Get(draft.Header, values);
    }

    private string?[] AboutWhat(Draft draft) => draft.About?.Invoke(this) ?? (Texts.Get(draft.Header).Contains("{0}") ? [Subject] : []);
}
