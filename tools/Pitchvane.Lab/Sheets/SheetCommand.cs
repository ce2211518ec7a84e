namespace Pitchvane.Lab;

public static class SheetCommand
{
    private static readonly Dictionary<string, Func<Bitmap>> sheets = new()
    {
        ["faces"] = FaceSheet.Paint,
        ["kits"] = KitSheet.Paint,
        ["badges"] = BadgeSheet.Paint,
    };

    public static int Run(Arguments arguments)
    {
        if (arguments.Word(0) is not { } name || !sheets.TryGetValue(name, out var paint))
        {
            Console.Error.WriteLine("Sheets: " + string.Join(", ", sheets.Keys));
            return 2;
        }
        var file = arguments.Get("out") ?? name + ".png";
        File.WriteAllBytes(file, paint().ToPng());
        Console.WriteLine(file);
        return 0;
    }
}
