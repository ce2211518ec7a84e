namespace Pitchvane.Engine;

/// <summary>What can be said in several ways is never said as before while there is a way that nobody has heard for longer.</summary>
public sealed class Repertoire
{
    private const int memory = 150;

    /// <summary>The keys of what was said, the latest last.</summary>
    public List<string> Said { get; } = [];

    public Phrase Pick(params IReadOnlyList<Phrase> from) => Pick(from, x => x.Key);

    /// <param name="words">By what it is known again.</param>
    public T Pick<T>(IReadOnlyList<T> from, Func<T, string?> words)
    {
        var next = InTurn(from, words).First();
        Remember(words(next));
        return next;
    }

    /// <summary>First what was never said, in any order, then what was said longest ago.</summary>
    public IEnumerable<T> InTurn<T>(IEnumerable<T> from, Func<T, string?> words) =>
        from.OrderBy(x => Said.IndexOf(words(x) ?? "")).ThenBy(_ => Rng.Show.Next(0, 1_000));

    /// <summary>It was never said, or so much else since then that nobody minds hearing it again.</summary>
    public bool IsForgotten(string words) => Said.IndexOf(words) is var place && (place < 0 || place < Said.Count - memory);

    public void Remember(string? words)
    {
        if (string.IsNullOrEmpty(words)) return;
        Said.Remove(words);
        Said.Add(words);
    }
}
