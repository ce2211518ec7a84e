namespace Pitchvane.Game;

/// <summary>The packs beside the careers. To share one, its file is passed on; to use another's, it is put here.</summary>
public static class NamePackFiles
{
    private const int largestFile = 16 << 20;
    private const string ending = ".names";

    public static string Folder => Path.Combine(Files.ShownFolder, "packs");

    /// <summary>Null when it is written, otherwise what the disk had against it. No older pack is written over.</summary>
    public static string? Export(string name)
    {
        var title = Renaming.Clean(name) ?? "";
        var file = "Pack " + new string([.. title.Where(x => char.IsLetterOrDigit(x) || x is ' ' or '-')]).Trim();
        var path = $"{Folder}/{file}{ending}";
        for (var copy = 2; Files.Exists(path); copy++) path = $"{Folder}/{file} {copy}{ending}";
        return Files.Try(() =>
        {
            Directory.CreateDirectory(Folder);
            Files.WriteBytes(path, NamePack.Write(title));
        });
    }

    /// <summary>Every file that could be one, the newest first; those that cannot be read say why.</summary>
    public static IReadOnlyList<FoundPack> Find()
    {
        Files.Try(() => Directory.CreateDirectory(Folder)); // whoever has a friend's pack and none of his own is sent there
        return [.. Files.FilesIn(Folder).Where(x => x.EndsWith(ending, StringComparison.OrdinalIgnoreCase))
            .OrderByDescending(Files.LastWrite).Select(Open)];
    }

    private static FoundPack Open(string path)
    {
        var file = Path.GetFileNameWithoutExtension(path);
        NamePack? pack = null;
        try
        {
            if (new FileInfo(path).Length > largestFile) return new(file, null, "The file is too large");
            var error = Files.Try(() => pack = NamePack.Read(Files.ReadBytes(path)));
            return new(file, pack, error);
        }
        catch (InvalidDataException e)
        {
            return new(file, null, e.Message);
        }
    }
}

/// <summary>A file among the packs, with the pack or what is wrong with it.</summary>
public sealed record FoundPack(string File, NamePack? Pack, string? Trouble);
