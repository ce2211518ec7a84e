namespace Pitchvane.Engine;

/// <summary>What ships with the game, by path from the root of the assets.</summary>
public static class Assets
{
    private static string? root;

    /// <summary>The folder beside the program or, in a work tree, above it.</summary>
    public static string Root => root ??= FindRoot();

    /// <summary>Files that the build made; looked at after <see cref="Root"/>.</summary>
    public static string MadeRoot => Path.Combine(Path.GetDirectoryName(Root)!, "artifacts", "assets");

    public static bool Exists(string path) => Locate(path) is not null;

    public static string? Locate(string path)
    {
        var packaged = Path.Combine(Root, path);
        if (File.Exists(packaged)) return packaged;
        var made = Path.Combine(MadeRoot, path);
        return File.Exists(made) ? made : null;
    }

    public static AssetStep Read(string path)
    {
        try
        {
            return Locate(path) is { } file
                ? new AssetStep(File.ReadAllBytes(file), null)
                : new AssetStep([], $"The game's files lack {path}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return new AssetStep([], $"{path} cannot be read: {e.Message}");
        }
    }

    /// <summary>
    /// What the game's folder has lost since it was made, by the list that came with it; null when it is whole. In a work tree, the
    /// build looks after that.
    /// </summary>
    public static string? FindMissing() => Directory.Exists(Root) ? FindMissing(Path.GetDirectoryName(Root)!) : "assets";

    internal static string? FindMissing(string folder)
    {
        var list = Path.Combine(folder, "files.txt");
        return File.Exists(list) ? File.ReadLines(list).FirstOrDefault(x => !File.Exists(Path.Combine(folder, x))) : null;
    }

    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            foreach (var place in (string[])["assets", "Resources/assets"]) // the second is a Mac's
            {
                var assets = Path.Combine(folder.FullName, place);
                if (Directory.Exists(Path.Combine(assets, "texts"))) return assets;
            }
        Log.Error("The game's assets folder is missing");
        return Path.Combine(AppContext.BaseDirectory, "assets");
    }
}

public sealed class AssetStep : AsyncStep
{
    internal AssetStep(byte[] bytes, string? error)
    {
        Bytes = bytes;
        Error = error;
        Done = true;
    }

    public byte[] Bytes { get; }

    public string? Error { get; }
}
