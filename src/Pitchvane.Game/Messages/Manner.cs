namespace Pitchvane.Game;

/// <summary>Who has several ways to say a thing keeps to the one that he has begun with. Hearing him again brings another.</summary>
public sealed class Manner
{
    private readonly Dictionary<(string? What, int Times), Phrase> chosen = [];

    public Phrase Of(params IReadOnlyList<Phrase> ways) => Again(0, ways);

    /// <param name="times">How often he has said it before.</param>
    public Phrase Again(int times, params IReadOnlyList<Phrase> ways)
    {
        var what = (ways[0].Key, times);
        if (!chosen.TryGetValue(what, out var words)) chosen[what] = words = DataManager.Wordings.Pick(ways);
        return words;
    }
}
