namespace Pitchvane.Engine;

/// <summary>Whoever speaks every week says nothing again while there is something that nobody has heard for longer.</summary>
/// <param name="memory">So many of the last things said are remembered, until the program ends.</param>
public sealed class Repertoire(int memory)
{
    private readonly List<string?> said = [];

    public Phrase Pick(IReadOnlyList<Phrase> from) => Pick(from, x => x.Key);

    /// <param name="words">By what it is known again.</param>
    public T Pick<T>(IReadOnlyList<T> from, Func<T, string?> words)
    {
        List<T> unsaid = [.. from.Where(x => !said.Contains(words(x)))];
        var next = unsaid.Count > 0 ? Rng.Show.Pick(unsaid) : from.MinBy(x => said.IndexOf(words(x)))!;
        said.Remove(words(next));
        said.Add(words(next));
        if (said.Count > memory) said.RemoveAt(0);
        return next;
    }
}
