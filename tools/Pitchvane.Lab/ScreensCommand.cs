namespace Pitchvane.Lab;

public static class ScreensCommand
{
    public static int Run(Arguments arguments)
    {
        WorkbenchExhibits.Define();
        if (arguments.Json) Arguments.Print(new { screens = Exhibits.Names });
        else foreach (var name in Exhibits.Names) Console.WriteLine(name);
        return 0;
    }
}
