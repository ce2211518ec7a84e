namespace Pitchvane.Engine;

/// <summary>Phrases whose keys differ by a value.</summary>
public abstract class PhraseFamily
{
    public abstract IEnumerable<string> Keys { get; }
}

/// <summary>
/// Declared in a static field where the key is put together, so that the workbench can list every text the game may ask for.
/// </summary>
/// <param name="form">The key, with {0} for the value.</param>
/// <param name="members">The values that have a text.</param>
public sealed class PhraseFamily<T>(string form, IEnumerable<T> members) : PhraseFamily where T : notnull
{
    private readonly Dictionary<T, string> keys = members.Distinct().ToDictionary(x => x, x => string.Format(form, x));

    public override IEnumerable<string> Keys => keys.Values;

    public int Count => keys.Count;

    public IReadOnlyList<Phrase> All => [.. keys.Keys.Select(x => this[x])];

    public Phrase this[T value]
    {
        get
        {
            if (keys.TryGetValue(value, out var key)) return key;
            Log.Error($"{value} is no member of the texts {form}");
            return default;
        }
    }

    public bool Has(T value) => keys.ContainsKey(value);
}
