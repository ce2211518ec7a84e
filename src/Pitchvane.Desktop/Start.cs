using System.Globalization;

namespace Pitchvane.Desktop;

/// <summary>From the double click to the title: options, folders, log, window.</summary>
internal static class Start
{
    private const string Usage = """
        Pitchvane [--data FOLDER] [--size 1440x900] [--windowed | --full] [--debug]

          --data FOLDER   keeps careers, settings and log in FOLDER/Pitchvane
          --size WxH      size of the window
          --windowed      in a window, whatever was chosen last
          --full          on the whole screen
          --debug         shows in the settings what only developers need
        """;

    public static int Run(string[] args)
    {
        if (Options.Read(args) is not { } options)
        {
            Explain(Console.Error);
            return 2;
        }
        if (options.Help)
        {
            Explain(Console.Out);
            return 0;
        }
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = DataManager.DateCulture;
        var isAlone = GameFolder.Open(options.Data);
        if (!StartTrouble.IsFolderWhole()) return 1;
        if (!isAlone) return SayAlreadyOpen();
        using var log = new LogFile(Files.DataFolder);
        if (options.Data is { } named) GameFolder.MoveIn(named);
        AppDomain.CurrentDomain.UnhandledException += (_, e) => Log.Error($"The game broke down: {e.ExceptionObject}");
        try
        {
            Play(options);
            return 0;
        }
        catch (Exception e)
        {
            Log.Error($"The game broke down: {e}");
            StartTrouble.TellBreakdown();
            return 1;
        }
    }

    /// <summary>Whoever opens a window has no terminal on Windows.</summary>
    private static void Explain(TextWriter terminal)
    {
        if (OperatingSystem.IsWindows()) Alert.Show(Usage);
        else terminal.WriteLine(Usage);
    }

    /// <summary>The other copy's careers, settings and log are not touched.</summary>
    private static int SayAlreadyOpen()
    {
        Console.Error.WriteLine($"Another copy of the game is at work in {Files.DataFolder}");
        WindowHost.Run("Pitchvane", AlreadyOpen_Panel.Open, new(960, 720));
        return 1;
    }

    private static void Play(Options options)
    {
        Languages.Speak();
        var size = options.Size ?? Options.ToSize(Settings.GetInt("windowWidth"), Settings.GetInt("windowHeight"));
        Debugger.IsOn = options.Debug;
        Window.IsFullScreen = options.IsFull ?? Settings.GetInt("fullScreen") == 1;
        WindowHost.Run("Pitchvane", GameScenes.Start, size);
        KeepWindow();
    }

    /// <summary>The next start finds the window as it was left.</summary>
    private static void KeepWindow()
    {
        Settings.SetInt("fullScreen", Window.IsFullScreen ? 1 : 0);
        Settings.SetInt("windowWidth", (int)MathF.Round(Window.FramedSize.X));
        Settings.SetInt("windowHeight", (int)MathF.Round(Window.FramedSize.Y));
        Settings.Save();
    }
}
