namespace Pitchvane.Lab;

/// <summary>Opens one screen in a window, to try it by hand.</summary>
public static class WindowCommand
{
    public static int Run(Arguments arguments)
    {
        WorkbenchExhibits.Define();
        if (arguments.Word(0) is not { } name || !Exhibits.Names.Contains(name))
        {
            Console.Error.WriteLine("lab window NAME; lab screens lists the names");
            return 2;
        }
        using var data = new OwnData();
        WindowHost.Run($"Pitchvane - {name}", () => Exhibits.Show(name));
        return 0;
    }
}
