/*
 * Looks up clips of one outcome and shot type in the written database and shows the chosen one.
 * Run reads the options, searches, loads the clip's file and prints a line about it; pictures are
 * written only where a strip file or a frames folder is named. It returns 0 when done, 1 when the
 * clip does not load and 2 for wrong options.
 */
using Outcome = Pitchvane.Game.HighlightsDB.Outcome;

namespace Pitchvane.Lab.Clips;

/// <summary>Shows one of the clips that a match would choose from: its moments side by side, or each as a picture.</summary>
public static class HighlightCommand
{
    public static int Run(Arguments arguments)
    {
        if (!Enum.TryParse<Outcome>(arguments.Get("kind") ?? "Goal", true, out var outcome))
            return Fail("Kinds are Goal, Miss, Save and OffsideGoal");
        if (!Enum.TryParse<ShotType>(arguments.Get("shot") ?? "ShortShot", true, out var shotType))
            return Fail($"Shots are {string.Join(", ", Enum.GetNames<ShotType>())}");
        var found = ClipSearch.For(outcome, shotType, isCorner: arguments.Has("corner")).In(HighlightsDB.Load());
        var number = arguments.GetInt("clip", 1);
        // Clips are counted from 1, so an empty search ends here too, whatever the number.
        if (number < 1 || number > found.Count) return Fail($"There are {found.Count} such clips");
        var entry = found[number - 1];
        if (Replay.Load(HighlightsDB.Folder + entry.sName) is not { } clip) return 1;
        Console.WriteLine($"{entry.sName}: {entry.Action}, {entry.BuildUp}, {entry.Quality}, "
            + $"{clip.iFrameCount / (float)Film.Rate:F1} s; {number} of {found.Count}");
        if (arguments.Get("strip") is { Length: > 0 } file) File.WriteAllBytes(file, ClipStrip.Draw(clip).ToPng());
        if (arguments.Get("frames") is { Length: > 0 } folder)
        {
            Directory.CreateDirectory(folder);
            // One file per frame, with three digits so that names sort in order.
            for (var i = 0; i < clip.iFrameCount; i++)
                File.WriteAllBytes(Path.Combine(folder, $"{i:000}.png"), ClipStrip.Draw(clip, i).ToPng());
        }
        return 0;
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 2;
    }
}
