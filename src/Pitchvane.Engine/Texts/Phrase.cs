using Newtonsoft.Json;

namespace Pitchvane.Engine;

/// <summary>
/// Words to be said: a text of the game by its key, or words that stand as they are. A constant is taken for a key by itself,
/// so the workbench finds every key in the compiled game; keys put together at run time come from a <see cref="PhraseFamily{T}"/>.
/// </summary>
[JsonConverter(typeof(PhraseConverter))]
public readonly record struct Phrase
{
    private readonly string? words;

    private Phrase(string? key, string? words = null) => (Key, this.words) = (key, words);

    /// <summary>Null for words that stand as they are, and for nothing.</summary>
    public string? Key { get; }

    public bool IsNothing => string.IsNullOrEmpty(Key ?? words);

    public static implicit operator Phrase(string? key) => new(key);

    public static Phrase Plain(string? words) => new(null, words);

    /// <summary>What was kept in a file: a key if the texts know it, else words.</summary>
    internal static Phrase Kept(string? text) => text is not null && Texts.Has(text) ? new(text) : Plain(text);

    /// <summary>In the language of the moment.</summary>
    public override string ToString() => string.IsNullOrEmpty(Key) ? words ?? "" : Texts.Find(Key);

    private sealed class PhraseConverter : JsonConverter<Phrase>
    {
        public override Phrase ReadJson(JsonReader reader, Type type, Phrase existing, bool hasExisting, JsonSerializer serializer) =>
            Kept(reader.Value as string);

        public override void WriteJson(JsonWriter writer, Phrase phrase, JsonSerializer serializer) =>
            writer.WriteValue(phrase.Key ?? phrase.words);
    }
}
