using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>
/// The last file of a save: a fingerprint of each other one, and behind them one of its own. It tells a whole save from one
/// that was cut or scrambled, and damage to the save from damage to the seal alone.
/// </summary>
internal static class SaveSeal
{
    public const string FileName = "Seal.txt";

    public static void Write(string folder)
    {
        var prints = JsonConvert.SerializeObject(Take(folder), Formatting.Indented);
        Files.WriteText(folder + FileName, $"{prints}\n{PrintOf(prints)}");
    }

    /// <summary>A career could go on from there.</summary>
    public static bool IsWhole(string folder)
    {
        try
        {
            Check(folder, needsSeal: false);
            return Files.Exists(folder + PVXUser.userBinary);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"{folder}: {e.Message}");
            return false;
        }
    }

    /// <summary>
    /// Throws when a file is missing or is not the one that was saved. Copies from elsewhere carry no seal; a damaged seal is
    /// no better than none, which is enough only if the caller says so.
    /// </summary>
    public static void Check(string folder, bool needsSeal)
    {
        if (!Files.Exists(folder + FileName)) return;
        if (Read(folder) is not { } prints)
        {
            if (needsSeal) throw new InvalidDataException($"{FileName} is damaged");
            return;
        }
        var found = Take(folder);
        foreach (var (name, print) in prints.Where(x => !Files.IsNoteOfMac(x.Key))) // earlier games sealed them, too
            if (found.GetValueOrDefault(name) != print) throw new InvalidDataException($"{name} is damaged or missing");
    }

    /// <summary>Null when it is damaged. The seals of the first games had no fingerprint of their own.</summary>
    private static Dictionary<string, string>? Read(string folder)
    {
        var text = Files.ReadText(folder + FileName);
        var end = text.LastIndexOf('}') + 1;
        var own = text[end..].Trim();
        if (own.Length > 0 && own != PrintOf(text[..end])) return null;
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, string>>(text[..end]);
        }
        catch (JsonException e)
        {
            Log.Warning(e.Message);
            return null;
        }
    }

    private static Dictionary<string, string> Take(string folder) =>
        Files.FilesIn(folder).Select(x => Path.GetFileName(x)).Where(x => x != FileName).Order()
            .ToDictionary(x => x, x => PrintOfFile(folder + x));

    private static string PrintOfFile(string path)
    {
        using var file = Files.Open(path);
        return Convert.ToHexString(SHA256.HashData(file));
    }

    private static string PrintOf(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
}
