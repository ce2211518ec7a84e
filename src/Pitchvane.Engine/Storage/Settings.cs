using Newtonsoft.Json;

namespace Pitchvane.Engine;

/// <summary>Small values by key. They read back at once and reach the disk at <see cref="Save"/>.</summary>
public static class Settings
{
    private static readonly Lock disk = new();
    private static Dictionary<string, object>? values;
    private static long lastTaken, lastWritten;

    private static string FilePath => Files.DataFolder + "/settings.json";

    private static Dictionary<string, object> Values => values ??= Read();

    public static bool Has(string key) => Values.ContainsKey(key);

    public static int GetInt(string key, int fallback = 0) => Values.GetValueOrDefault(key) is long value ? (int)value : fallback;

    public static float GetFloat(string key, float fallback = 0) => Values.GetValueOrDefault(key) switch
    {
        double value => (float)value,
        long value => value,
        _ => fallback,
    };

    public static string GetString(string key, string fallback = "") => Values.GetValueOrDefault(key) as string ?? fallback;

    public static void SetInt(string key, int value) => Values[key] = (long)value;

    public static void SetFloat(string key, float value) => Values[key] = (double)value;

    public static void SetString(string key, string value) => Values[key] = value;

    public static void Delete(string key) => Values.Remove(key);

    /// <summary>False when the disk refused; the values stay readable.</summary>
    public static bool Save() => TakeDown()();

    /// <summary>Takes the values down as they are. The answer saves them as <see cref="Save"/> does, also beside the game.</summary>
    public static Func<bool> TakeDown()
    {
        var (path, text, number) = (FilePath, JsonConvert.SerializeObject(Values, Formatting.Indented), ++lastTaken);
        return () =>
        {
            lock (disk)
            {
                if (number < lastWritten) return true; // newer ones were quicker
                if (Files.Try(() => Files.WriteText(path, text)) is { } error)
                {
                    Log.Error($"The settings could not be saved: {error}");
                    return false;
                }
                lastWritten = number;
                return true;
            }
        };
    }

    /// <summary>Forgets what was not saved and reads the file anew at the next question.</summary>
    public static void Reload() => values = null;

    private static Dictionary<string, object> Read()
    {
        try
        {
            if (!Files.Exists(FilePath)) return [];
            var read = JsonConvert.DeserializeObject<Dictionary<string, object>>(Files.ReadText(FilePath));
            if (read is not null) return read.Where(x => x.Value is long or double or string).ToDictionary();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"The settings are unreadable, standard ones are used: {e.Message}");
        }
        return [];
    }
}
