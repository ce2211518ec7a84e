using System.Security.Cryptography;
using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>The last file of a save: a fingerprint of each other one. It tells a whole save from one that was cut or scrambled.</summary>
internal static class SaveSeal
{
    public const string FileName = "Seal.txt";

    public static void Write(string folder) =>
        Files.WriteText(folder + FileName, JsonConvert.SerializeObject(Take(folder), Formatting.Indented));

    /// <summary>Throws when a file is missing or is not the one that was saved. Copies from elsewhere carry no seal.</summary>
    public static void Check(string folder)
    {
        if (!Files.Exists(folder + FileName)) return;
        var found = Take(folder);
        foreach (var (name, print) in Read(folder))
            if (found.GetValueOrDefault(name) != print) throw new InvalidDataException($"{name} is damaged or missing");
    }

    private static Dictionary<string, string> Read(string folder)
    {
        try
        {
            if (JsonConvert.DeserializeObject<Dictionary<string, string>>(Files.ReadText(folder + FileName)) is { } prints) return prints;
        }
        catch (JsonException e)
        {
            Log.Warning(e.Message);
        }
        throw new InvalidDataException($"{FileName} is damaged");
    }

    private static Dictionary<string, string> Take(string folder) =>
        Files.FilesIn(folder).Select(x => Path.GetFileName(x)).Where(x => x != FileName).Order()
            .ToDictionary(x => x, x => Convert.ToHexString(SHA256.HashData(Files.ReadBytes(folder + x))));
}
