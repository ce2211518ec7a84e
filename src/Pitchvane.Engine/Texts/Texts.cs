using Newtonsoft.Json;

namespace Pitchvane.Engine;

/// <summary>The words of the current language. What it lacks is said in English.</summary>
public static class Texts
{
    private const string English = "en-GB";

    private static readonly HashSet<string> missing = [];
    private static Dictionary<string, string>? english;
    private static Dictionary<string, string>? current;
    private static string code = English;

    private static Dictionary<string, string> InEnglish => english ??= Read(English);

    private static Dictionary<string, string> Current => current ??= code == English ? InEnglish : Read(code);

    /// <summary>The language changed; screens ask for their texts again.</summary>
    public static event Action? Changed;

    public static string Code
    {
        get => code;
        set
        {
            if (code == value) return;
            code = value;
            current = null;
            Changed?.Invoke();
        }
    }

    public static string Get(Phrase phrase) => phrase.ToString();

    /// <summary>
    /// With "{0}" and its like filled in, as the language writes figures and as its <see cref="Grammar"/> wants the words.
    /// A broken sentence comes back as it is.
    /// </summary>
    public static string Get(Phrase phrase, params object?[] values)
    {
        var sentence = phrase.ToString();
        try
        {
            return Seams.Close(string.Format(Grammar.Filler, sentence, values));
        }
        catch (FormatException e)
        {
            Log.Error($"{sentence} cannot be filled with {values.Length} values: {e.Message}");
            return sentence;
        }
    }

    /// <summary>The sentence for a key; the key itself when no file has it.</summary>
    internal static string Find(string key)
    {
        if (Current.TryGetValue(key, out var text) || InEnglish.TryGetValue(key, out text)) return text;
        if (missing.Add(key)) Log.Info($"No text for {key}");
        return key;
    }

    public static bool Has(string key) => InEnglish.ContainsKey(key);

    /// <summary>Of either side of the ocean.</summary>
    public static bool IsEnglish => code.StartsWith("en", StringComparison.Ordinal);

    /// <summary>Every key that the English files hold.</summary>
    public static IReadOnlyCollection<string> Keys => InEnglish.Keys;

    /// <summary>All that there are texts for.</summary>
    public static IEnumerable<string> Languages =>
        Directory.GetDirectories(Path.Combine(Assets.Root, "texts")).Select(x => Path.GetFileName(x)).Order(StringComparer.Ordinal);

    /// <summary>What the files of one language say, without the English that stands in for what they lack.</summary>
    public static Dictionary<string, string> Read(string language)
    {
        var texts = new Dictionary<string, string>();
        var folder = Path.Combine(Assets.Root, "texts", language);
        if (!Directory.Exists(folder)) return ReadPacked(language);
        foreach (var file in Files.FilesIn(folder).Where(x => x.EndsWith(".json")).Order(StringComparer.Ordinal))
        {
            try
            {
                var read = JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(file)) ?? [];
                foreach (var (key, text) in read) texts[key] = text;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
            {
                Log.Error($"The texts in {Path.GetFileName(file)} are unreadable: {e.Message}");
            }
        }
        return texts;
    }

    /// <summary>Without their folder there is still what tells the player so: it lies in the program itself.</summary>
    internal static Dictionary<string, string> ReadPacked(string language)
    {
        var program = typeof(Texts).Assembly;
        if (Array.Find(program.GetManifestResourceNames(), x => x.StartsWith(language)) is not { } name) return [];
        using var reader = new StreamReader(program.GetManifestResourceStream(name)!);
        return JsonConvert.DeserializeObject<Dictionary<string, string>>(reader.ReadToEnd()) ?? [];
    }
}
