namespace Pitchvane.Lab;

/// <summary>
/// Draws the rooms of the office as somebody finds them in his career, not over samples: <c>lab rooms FOLDER --data CAREER</c>, which
/// <c>lab career --years 3 --until 2026-02-14 --data CAREER</c> has made, or the game itself. Each --size is drawn, --room takes those
/// with the word in their name, and each --press is pressed there first, as <c>lab shot</c> does.
/// </summary>
public static class RoomsCommand
{
    public static int Run(Arguments arguments)
    {
        if (arguments.Word(0) is not { } folder || arguments.Get("data") is not { } career)
            return Fail("lab rooms FOLDER --data CAREER [--room Jobs] [--size 1440x900]...");
        var sizes = arguments.All("size").DefaultIfEmpty("1440x900").Select(text => (Text: text, Size: WindowSize.Read(text))).ToList();
        if (sizes.Any(x => x.Size is null)) return Fail("A size is written as 1440x900");
        var errors = 0;
        Log.Written += (level, _) => errors += level == LogLevel.Error ? 1 : 0;
        using var data = new OwnData(career);
        Directory.CreateDirectory(folder);
        NewCareer.Load();
        foreach (var (text, size) in sizes)
        {
            using var host = new HeadlessHost(size!.Width, size.Height);
            Rng.Seed(1);
            HubScene.Open();
            host.Tick(1);
            var home = PanelManager.Get<HomeScreen_Panel>()!;
            foreach (var room in home.GetParentGroup()!.Panels.Where(IsWanted))
            {
                Tour.ChooseSubject(room, GameController.Instance!._myClub);
                room.BringIn();
                host.Tick(2);
                if (arguments.All("press").All(what => ShotCommand.Press(host, what)))
                    File.WriteAllBytes($"{folder}/{room.GetType().Name}-{text}.png", ShotCommand.Draw(host));
            }
        }
        return errors == 0 ? 0 : 1;

        bool IsWanted(BasePanel room) => room is not InterviewPanel // which nobody enters uninvited
            && room.GetType().Name.Contains(arguments.Get("room") ?? "", StringComparison.OrdinalIgnoreCase);
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 2;
    }
}
