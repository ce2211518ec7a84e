using System.ComponentModel;
using System.Diagnostics;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>The font files: those of the game, and those that step in for letters which they lack.</summary>
internal static class Fonts
{
    private static readonly string[]
        asianMedium = ["NotoSansSC-Medium.otf", "NotoSansKR-Medium.otf"],
        asianBold = ["NotoSansSC-Bold.otf", "NotoSansKR-Bold.otf"];

    /// <summary>The font of each cut, then who writes Cyrillic and Greek, Chinese, and Korean for it.</summary>
    private static readonly Dictionary<Face, string[]> files = new()
    {
        [Face.Regular] = ["Barlow_400Regular.ttf", "FiraSans_400Regular.ttf", .. asianMedium],
        [Face.Medium] = ["Barlow_500Medium.ttf", "FiraSans_500Medium.ttf", .. asianMedium],
        [Face.Bold] = ["Barlow_600SemiBold.ttf", "FiraSans_600SemiBold.ttf", .. asianBold],
        [Face.Narrow] = ["BarlowCondensed_500Medium.ttf", "FiraSansCondensed_500Medium.ttf", .. asianMedium],
        [Face.NarrowBold] = ["BarlowCondensed_600SemiBold.ttf", "FiraSansCondensed_600SemiBold.ttf", .. asianBold],
        [Face.Condensed] = ["BarlowCondensed_700Bold.ttf", "FiraSansExtraCondensed_700Bold.ttf", .. asianBold],
        [Face.Serif] = ["SourceSerif4_400Regular.ttf", .. asianMedium],
        [Face.SerifBold] = ["SourceSerif4_700Bold.ttf", .. asianBold],
    };

    /// <summary>Some write larger than the font they stand in for.</summary>
    private static readonly Dictionary<string, float> scales = new()
    {
        ["FiraSans_400Regular.ttf"] = 0.94f,
        ["FiraSans_500Medium.ttf"] = 0.94f,
        ["FiraSans_600SemiBold.ttf"] = 0.94f,
        ["FiraSansCondensed_500Medium.ttf"] = 0.94f,
        ["FiraSansCondensed_600SemiBold.ttf"] = 0.94f,
    };

    private static readonly Dictionary<string, FontFile?> loaded = [];

    /// <summary>By letter. Nobody draws the end of a line.</summary>
    private static readonly Dictionary<int, FontFile?> fromSystem = new() { ['\n'] = null };

    internal static FontFile For(Face face) =>
        Packaged(files[face][0]) ?? loaded.Values.FirstOrDefault(x => x is not null) ?? (loaded[""] = new FontFile(SKTypeface.Default))!;

    /// <summary>Who can draw this letter in place of the face's own font, if anybody can.</summary>
    internal static FontFile? SubstituteFor(int letter, Face face)
    {
        foreach (var name in files[face])
            if (Packaged(name) is { } file && file.Has(letter)) return file;
        if (fromSystem.TryGetValue(letter, out var system)) return system;
        if (OperatingSystem.IsLinux())
            return fromSystem[letter] = fromSystem.Values.FirstOrDefault(x => x?.Has(letter) == true) ?? AskDesktop(letter);
        var match = SKFontManager.Default.MatchCharacter(letter);
        return fromSystem[letter] = match is null ? null : new FontFile(match);
    }

    /// <summary>On Linux the drawing library finds none of the system's fonts. Every desktop has a list of them.</summary>
    private static FontFile? AskDesktop(int letter)
    {
        try
        {
            using var list = Process.Start(
                new ProcessStartInfo("fc-match", ["--format=%{file}", $"sans:charset={letter:x}"]) { RedirectStandardOutput = true })!;
            var path = list.StandardOutput.ReadToEnd();
            if (!loaded.TryGetValue(path, out var file)) loaded[path] = file = FontFile.Load(path, 1);
            return file?.Has(letter) == true ? file : null;
        }
        catch (Win32Exception)
        {
            return null;
        }
    }

    private static FontFile? Packaged(string name)
    {
        if (loaded.TryGetValue(name, out var file)) return file;
        file = Assets.Locate($"fonts/{name}") is { } path ? FontFile.Load(path, scales.GetValueOrDefault(name, 1)) : null;
        if (file is null) Log.Error($"The font {name} is missing or damaged");
        return loaded[name] = file;
    }
}
