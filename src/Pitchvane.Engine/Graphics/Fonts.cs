using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>The font files: those of the game, and those that step in for letters which they lack.</summary>
public static class Fonts
{
    private static readonly Dictionary<Face, string> files = new()
    {
        [Face.Regular] = "Barlow_400Regular",
        [Face.Medium] = "Barlow_500Medium",
        [Face.Bold] = "Barlow_600SemiBold",
        [Face.Condensed] = "BarlowCondensed_700Bold",
        [Face.Serif] = "SourceSerif4_400Regular",
        [Face.SerifBold] = "SourceSerif4_700Bold",
    };

    private static readonly Dictionary<Face, FontFile> loaded = [];
    private static readonly List<FontFile> substitutes = [];
    private static readonly Dictionary<int, FontFile?> fromSystem = [];

    /// <summary>
    /// Adds a font for letters that the others lack, as Chinese and Korean need; null faces serve every cut. False when
    /// the file is no font.
    /// </summary>
    public static bool AddSubstitute(string path, Face? face = null)
    {
        if (FontFile.Load(path) is not { } file) return false;
        file.OnlyFor = face;
        substitutes.Add(file);
        TextShaper.Forget();
        return true;
    }

    internal static FontFile For(Face face)
    {
        if (loaded.TryGetValue(face, out var file)) return file;
        var path = Assets.Locate($"fonts/{files[face]}.ttf");
        file = path is null ? null : FontFile.Load(path);
        if (file is null)
        {
            Log.Error($"The font {files[face]} is missing or damaged");
            file = loaded.Values.FirstOrDefault() ?? new FontFile(SKTypeface.Default);
        }
        return loaded[face] = file;
    }

    /// <summary>Who can draw this letter in place of the face's own font, if anybody can.</summary>
    internal static FontFile? SubstituteFor(int letter, Face face)
    {
        foreach (var file in substitutes)
            if (file.OnlyFor == face && file.Has(letter)) return file;
        foreach (var file in substitutes)
            if (file.OnlyFor is null && file.Has(letter)) return file;
        if (For(Face.Serif).Has(letter)) return For(Face.Serif);
        if (fromSystem.TryGetValue(letter, out var system)) return system;
        var match = SKFontManager.Default.MatchCharacter(letter);
        return fromSystem[letter] = match is null ? null : new FontFile(match);
    }
}
