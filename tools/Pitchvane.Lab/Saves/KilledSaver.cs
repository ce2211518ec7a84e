using System.Diagnostics;
using System.Globalization;

namespace Pitchvane.Lab;

/// <summary>A second process that saves day after day until it is killed.</summary>
internal static class KilledSaver
{
    /// <summary>The victim: says after each save how far it got.</summary>
    public static int Save(string folder)
    {
        using var data = new OwnData(folder);
        for (NewCareer.Load(); ; NewCareer.PlayDay())
        {
            DataManager.SaveGame();
            Console.WriteLine(DateManager.gameDate.ToString("O", CultureInfo.InvariantCulture));
        }
    }

    /// <summary>True when at most what came after the last finished save is lost.</summary>
    public static bool Kill(string folder, RandomSource chance)
    {
        var self = Environment.ProcessPath!;
        var program = Path.GetFileNameWithoutExtension(self) == "dotnet" ? $"\"{typeof(KilledSaver).Assembly.Location}\" " : "";
        using var victim = Process.Start(new ProcessStartInfo(self, $"{program}saves --victim \"{folder}\"") { RedirectStandardOutput = true })!;
        var lastSaved = DateTime.Parse(victim.StandardOutput.ReadLine()!, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);
        Thread.Sleep(chance.Next(0, 400));
        victim.Kill();
        while (victim.StandardOutput.ReadLine() is { Length: > 18 } line)
            lastSaved = DateTime.Parse(line, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);
        victim.WaitForExit();
        Settings.Reload();
        NewCareer.Load();
        return DataManager.LastLoad == DataManager.LoadResult.Career && DateManager.gameDate >= lastSaved;
    }
}
