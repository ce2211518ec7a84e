namespace Pitchvane.Lab;

/// <summary>
/// The game as players have it, in a real window on the screen of a small laptop, where nothing else is installed: to a new career,
/// its first match, and out again, by the mouse.
/// </summary>
public static class FirstDayCommand
{
    private static readonly TimeSpan patience = TimeSpan.FromMinutes(12);

    public static int Run(Arguments arguments)
    {
        if (arguments.Word(0) is not { } program)
        {
            Console.Error.WriteLine("lab firstday PROGRAM, as it was published");
            return 2;
        }
        var data = Directory.CreateTempSubdirectory("pitchvane-");
        using var screen = new VirtualScreen(1366, 768);
        var player = $"DOTNET_STARTUP_HOOKS={typeof(StartupHook).Assembly.Location}";
        var game = screen.Start("env", "-i", $"DISPLAY={screen.Display}", $"HOME={data}", "PATH=", player,
            program, "--data", data.FullName);
        var complaint = Task.Run(game.StandardError.ReadLine);
        if (complaint.Wait(patience) && complaint.Result is null)
        {
            var report = game.StandardOutput.ReadToEnd();
            game.WaitForExit();
            data.Delete(recursive: true);
            Console.Write(report);
            return report.Length > 0 ? game.ExitCode : 1;
        }
        if (arguments.Get("shot") is { } file) File.WriteAllBytes(file, screen.Look().ToPng());
        game.Kill();
        var words = complaint.Result ?? "The game neither goes on nor ends";
        Console.Error.WriteLine($"{words}\n{game.StandardError.ReadToEnd()}Its files are in {data}");
        return 1;
    }
}

/// <summary>What somebody does who tries the game for an evening.</summary>
internal static class FirstDay
{
    public static void Play(Hand hand)
    {
        hand.Wait();
        PlayUntil(() => GameController.Instance is { _myClub: not null });
        PlayUntil(() => FixtureManager.AllFixtures.Any(x => x._played && x.Involves(GameController.Instance!._myClub)));
        Console.WriteLine($"At {GameController.Instance!._myClub!._clubName} until {DateManager.gameDate:d MMMM yyyy}, "
            + $"with {hand.Presses} presses and {Environment.WorkingSet >> 20} MB of memory");
        if (!hand.Quit()) throw new PlayFailure("There is no way out");

        void PlayUntil(Func<bool> condition)
        {
            while (hand.Screen is not HomeScreen_Panel || !condition()) hand.GoOn();
        }
    }
}
