using System.Globalization;

namespace Pitchvane.Lab;

/// <summary>
/// Draws a screen to a file: <c>lab shot squad squad.png --size 1280x720 --scale 2 --press Table</c>. Each
/// --press names a button by its caption, a key as in "key:Tab", a place as in "at:200,300", words as in "type:Sam", or seconds
/// to let pass as in "wait:5". The name "all" draws every screen into a folder, in one size if it is given, or else in all that
/// the game has to fit; all cores share the work.
/// </summary>
public static class ShotCommand
{
    public static int Run(Arguments arguments)
    {
        WorkbenchExhibits.Define();
        if (arguments.Word(0) is not { } name || arguments.Word(1) is not { } file)
            return Fail("lab shot NAME FILE.png, or lab shot all FOLDER");
        if (!float.TryParse(arguments.Get("scale") ?? "1", CultureInfo.InvariantCulture, out var scale)) return Fail("A scale is a number");
        if (WindowSize.Read(arguments.Get("size") ?? "1440x900", scale) is not { } wanted) return Fail("A size is written as 1440x900");
        if (name == "all") return DrawAll(file, arguments, arguments.Has("size") ? [wanted] : WindowSize.Usual);
        if (!Exhibits.Names.Contains(name)) return Fail($"No screen is called {name}; lab screens lists them");
        var isPressed = true;
        var isWell = Gallery.Show(name, [wanted], (_, host) =>
        {
            isPressed = arguments.All("press").All(what => Press(host, what));
            File.WriteAllBytes(file, Draw(host));
        });
        return isWell && isPressed ? 0 : 1;
    }

    private static int DrawAll(string folder, Arguments arguments, WindowSize[] sizes)
    {
        Directory.CreateDirectory(folder);
        if (!arguments.Has("part"))
        {
            var (_, isWell) = AnotherLab.Share(["shot", .. arguments.Given]);
            Console.WriteLine($"{Exhibits.Names.Count} screens in {sizes.Length} sizes{(isWell ? "" : ", some of them went wrong")}");
            return isWell ? 0 : 1;
        }
        var trouble = arguments.Share(Exhibits.Names).Count(name => !Gallery.Show(name, sizes,
            (size, host) => File.WriteAllBytes(Path.Combine(folder, $"{name}{size.Suffix}.png"), Draw(host))));
        return trouble == 0 ? 0 : 1;
    }

    /// <summary>A screen that is painted may order pictures for itself, of a ground for instance; they are there a frame later.</summary>
    internal static byte[] Draw(HeadlessHost host)
    {
        host.Picture().Dispose();
        host.Tick();
        return host.Picture().ToPng();
    }

    internal static bool Press(HeadlessHost host, string what)
    {
        var isFound = TryPress(host, what);
        if (isFound) host.Tick(1);
        else Fail($"Nothing to press is called {what}");
        return isFound;
    }

    private static bool TryPress(HeadlessHost host, string what)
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
