using System.Globalization;

namespace Pitchvane.Lab;

/// <summary>
/// Draws a screen to a file: <c>lab shot squad-proof squad.png --size 1280x720 --scale 2 --press "New contract"</c>. Each
/// --press names a button by its caption, a key as in "key:Tab", a place as in "at:200,300", or words as in "type:Sam".
/// </summary>
public static class ShotCommand
{
    public static int Run(Arguments arguments)
    {
        WorkbenchExhibits.Define();
        if (arguments.Word(0) is not { } name || arguments.Word(1) is not { } file)
            return Fail("lab shot NAME FILE.png [--size 1440x900] [--scale 1] [--press WHAT]...");
        var size = (arguments.Get("size") ?? "1440x900").Split('x');
        if (size.Length != 2 || !float.TryParse(size[0], out var width) || !float.TryParse(size[1], out var height))
            return Fail("A size is written as 1440x900");
        if (!float.TryParse(arguments.Get("scale") ?? "1", CultureInfo.InvariantCulture, out var scale)) return Fail("A scale is a number");
        using var host = new HeadlessHost(width, height, scale);
        if (!Exhibits.Show(name)) return Fail($"No screen is called {name}; lab screens lists them");
        host.Tick(1);
        foreach (var what in arguments.All("press"))
        {
            if (!Press(host, what)) return Fail($"Nothing to press is called {what}");
            host.Tick(1);
        }
        File.WriteAllBytes(file, host.Picture().ToPng());
        return 0;
    }

    private static bool Press(HeadlessHost host, string what)
    {
        var (kind, value) = what.IndexOf(':') is > 0 and var colon ? (what[..colon], what[(colon + 1)..]) : ("", what);
        switch (kind)
        {
            case "key" when Enum.TryParse<Key>(value, ignoreCase: true, out var key):
                host.Press(key);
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
        var text = Ui.Top.Find<Text>(Says) ?? Ui.Root.Find<Text>(Says);
        if (text is not null) host.Click(text);
        return text is not null;

        bool Says(Text x) => x.IsShown && (x.Value == what || x.Shown == what);
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 2;
    }
}
