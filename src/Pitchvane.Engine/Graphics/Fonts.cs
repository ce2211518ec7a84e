using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>The font files: those of the game, and those that step in for letters which they lack.</summary>
public static class Fonts
{
    /// <summary>The font of each cut, and who writes Cyrillic and Greek for it.</summary>
    private static readonly Dictionary<Face, (string Own, string Other)> files = new()
    {
        [Face.Regular] = ("Barlow_400Regular", "FiraSans_400Regular"),
        [Face.Medium] = ("Barlow_500Medium", "FiraSans_500Medium"),
        [Face.Bold] = ("Barlow_600SemiBold", "FiraSans_600SemiBold"),
        [Face.Condensed] = ("BarlowCondensed_700Bold", "FiraSansExtraCondensed_700Bold"),
        [Face.Serif] = ("SourceSerif4_400Regular", "SourceSerif4_400Regular"),
        [Face.SerifBold] = ("SourceSerif4_700Bold", "SourceSerif4_700Bold"),
    };

    private static readonly Dictionary<string, FontFile?> loaded = [];
    private static readonly List<FontFile> added = [];
    private static readonly Dictionary<int, FontFile?> fromSystem = [];

    /// <summary>
    /// Adds a font for letters that the others lack, as Chinese and Korean need. False when the file is no font.
    /// </summary>
    public static bool Add(string path)
    {
        if (FontFile.Load(path) is not { } file) return false;
        added.Add(file);
        TextShaper.Forget();
        return true;
    }

    internal static FontFile For(Face face) =>
        Packaged(files[face].Own) ?? loaded.Values.FirstOrDefault(x => x is not null) ?? (loaded[""] = new FontFile(SKTypeface.Default))!;

    /// <summary>Who can draw this letter in place of the face's own font, if anybody can.</summary>
    internal static FontFile? SubstituteFor(int letter, Face face)
    {
        if (Packaged(files[face].Other) is { } other && other.Has(letter)) return other;
        if (added.Find(x => x.Has(letter)) is { } known) return known;
        if (fromSystem.TryGetValue(letter, out var system)) return system;
        var match = SKFontManager.Default.MatchCharacter(letter);
        return fromSystem[letter] = match is null ? null : new FontFile(match);
    }

    private static FontFile? Packaged(string name)
    {
        if (loaded.TryGetValue(name, out var file)) return file;
        file = Assets.Locate($"fonts/{name}.ttf") is { } path ? FontFile.Load(path) : null;
        if (file is null) Log.Error($"The font {name} is missing or damaged");
        return loaded[name] = file;
    }
}
