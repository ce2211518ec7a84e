using System.Globalization;

namespace Pitchvane.Lab;

/// <summary>A second process that saves day after day until it is killed.</summary>
internal static class KilledSaver
{
    private const PVXUser.UserRole Newcomer = PVXUser.UserRole.Director;

    /// <summary>
    /// The victim: says after each save how far it got. A newcomer begins in a slot that holds another's career; he speaks up
    /// once more, just before his first save.
    /// </summary>
    public static int Save(string folder, bool isNewcomer)
    {
        Files.UseFolder(folder);
        if (isNewcomer)
        {
            NewCareer.Begin(Newcomer);
            Report();
        }
        else NewCareer.Load();
        for (; ; NewCareer.PlayDay())
        {
            DataManager.SaveGame();
            Report();
        }
    }

    /// <summary>True when at most what came after the last finished save is lost.</summary>
    public static bool Kill(string folder, RandomSource chance)
    {
        var reports = Watch("--victim", folder, chance);
        NewCareer.Load();
        return DataManager.LastLoad == DataManager.LoadResult.Career && DateManager.gameDate >= reports[^1];
    }

    /// <summary>True when the old career is whole until the new one is saved, and gone from then on.</summary>
    public static bool KillNewcomer(string folder, RandomSource chance)
    {
        SavesCommand.BeginCareer();
        var reports = Watch("--newcomer", folder, chance);
        NewCareer.Load();
        var isNewcomer = DataManager.CurrentUser!.userRole == Newcomer;
        return DataManager.LastLoad == DataManager.LoadResult.Career && (isNewcomer || reports.Count == 1);
    }

    /// <summary>What the victim reports before it is killed.</summary>
    private static List<DateTime> Watch(string role, string folder, RandomSource chance)
    {
        using var victim = AnotherLab.Start("saves", role, folder);
        List<DateTime> reports = [Read(victim.StandardOutput.ReadLine()!)];
        Thread.Sleep(chance.Next(0, 400));
        victim.Kill();
        while (victim.StandardOutput.ReadLine() is { Length: > 18 } line) reports.Add(Read(line));
        victim.WaitForExit();
        Settings.Reload();
        return reports;
    }

    private static void Report() => Console.WriteLine(DateManager.gameDate.ToString("O", CultureInfo.InvariantCulture));

    private static DateTime Read(string report) => DateTime.Parse(report, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);
}
