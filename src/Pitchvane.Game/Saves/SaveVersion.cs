using System.Globalization;

namespace Pitchvane.Game;

/// <summary>Which form the records of a save have, in a file beside them: they are plain runs of bytes and do not say.</summary>
internal static class SaveVersion
{
    private const string FileName = "Version.txt";

    public static void Write(string folder, int version) =>
        Files.WriteText(folder + FileName, version.ToString(CultureInfo.InvariantCulture));

    /// <summary>The first games wrote no such file. 0 when it is damaged.</summary>
    public static int Read(string folder)
    {
        if (!Files.Exists(folder + FileName)) return 1;
        return int.TryParse(Files.ReadText(folder + FileName), NumberStyles.None, CultureInfo.InvariantCulture, out var version)
            ? version : 0;
    }
}
