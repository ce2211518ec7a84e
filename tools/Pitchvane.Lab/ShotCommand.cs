using System.Globalization;

namespace Pitchvane.Lab;

/// <summary>
/// Draws a screen to a file: <c>lab shot squad-proof squad.png --size 1280x720 --scale 2 --press "New contract"</c>. Each
/// --press names a button by its caption, a key as in "key:Tab", a place as in "at:200,300", words as in "type:Sam", or seconds
/// to let pass as in "wait:5". The name "all" draws every screen into a folder, in one size if it is given, or else in all that
/// the game has to fit.
/// </summary>
public static class ShotCommand
{
    private static readonly (string Suffix, float Width, float Height, float Scale)[] usualSizes =
        [("", 1440, 900, 1), ("-small", 1280, 720, 1), ("-sharp", 1440, 900, 2), ("-upright", 720, 1280, 1), ("-narrow", 900, 720, 1)];

    /// <summary>A screen of the start looks for the language of the machine.</summary>
    private static string language = "";

    private static int errors;

    public static int Run(Arguments arguments)
    {
        language = Texts.Code;
        WorkbenchExhibits.Define();
        Log.Written += (level, _) => errors += level == LogLevel.Error ? 1 : 0;
        if (arguments.Word(0) is not { } name || arguments.Word(1) is not { } file)
            return Fail("lab shot NAME FILE.png, or lab shot all FOLDER");
        var size = (arguments.Get("size") ?? "1440x900").Split('x');
        if (size.Length != 2 || !float.TryParse(size[0], out var width) || !float.TryParse(size[1], out var height))
            return Fail("A size is written as 1440x900");
        if (!float.TryParse(arguments.Get("scale") ?? "1", CultureInfo.InvariantCulture, out var scale)) return Fail("A scale is a number");
        if (name == "all") return DrawAll(file, arguments.Has("size") ? [("", width, height, scale)] : usualSizes);
        if (!Exhibits.Names.Contains(name)) return Fail($"No screen is called {name}; lab screens lists them");
        return Draw(name, file, width, height, scale, arguments.All("press")) && errors == 0 ? 0 : 1;
    }

    private static int DrawAll(string folder, (string Suffix, float Width, float Height, float Scale)[] sizes)
    {
        Directory.CreateDirectory(folder);
        foreach (var name in Exhibits.Names)
            foreach (var (suffix, width, height, scale) in sizes)
            {
                var before = errors;
                Draw(name, Path.Combine(folder, $"{name}{suffix}.png"), width, height, scale, []);
                foreach (var tight in TightTexts.Find()) Console.WriteLine($"{name}{suffix}  {tight}");
                if (errors > before) Console.Error.WriteLine($"{name}{suffix} went wrong");
            }
        Console.WriteLine($"{Exhibits.Names.Count} screens in {sizes.Length} sizes, {errors} errors");
        return errors == 0 ? 0 : 1;
    }

    private static bool Draw(string name, string file, float width, float height, float scale, IEnumerable<string> presses)
    {
        Stage.Reset();
        Ui.Reset();
        using var host = new HeadlessHost(width, height, scale);
        Exhibits.Show(name);
        Texts.Code = language;
        host.Tick(1);
        foreach (var what in presses)
        {
            if (!Press(host, what)) return Fail($"Nothing to press is called {what}") == 0;
            host.Tick(1);
        }
        File.WriteAllBytes(file, host.Picture().ToPng());
        return true;
    }

    private static bool Press(HeadlessHost host, string what)
    {
        var (kind, value) = what.IndexOf(':') is > 0 and var colon ? (what[..colon], what[(colon + 1)..]) : ("", what);
        switch (kind)
        {
            case "key" when Enum.TryParse<Key>(value, ignoreCase: true, out var key):
                host.Press(key);
                return true;
            case "wait":
                host.Tick(float.Parse(value, CultureInfo.InvariantCulture));
                return true;
            case "type":
                host.Type(value);
                return true;
            case "at" when value.Split(',') is [var x, var y]:
                host.PointTo(float.Parse(x), float.Parse(y));
                host.Hold();
                host.LetGo();
                return true;
        }
        var text = Ui.Top.Find<Text>(Says) ?? Ui.Root.Find<Text>(x => x.IsShown && Says(x));
        if (text is not null) host.Click(text);
        return text is not null;

        bool Says(Text x) => x.Shown == what || x is Label label && label.Value == what;
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 2;
    }
}
