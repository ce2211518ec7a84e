/*
 * Makes the new-game world in the folder named by the first argument, or in the default one, and
 * reports its size and the time taken.
 */
using System.Diagnostics;

namespace Pitchvane.Lab;

public static class WorldCommand
{
    public static int Run(Arguments arguments)
    {
        var watch = Stopwatch.StartNew();
        var folder = arguments.Word(0) ?? Assets.MadeRoot;
        WorldMaker.Write(folder);
        var seconds = watch.Elapsed.TotalSeconds;
        // WorldMaker refills these lists for each cast, so people are counted from the second one
        // only.
        var figures = new
        {
            clubs = DataManager.Clubs.Count,
            players = DataManager.Players.Count(x => x.IsProfessional),
            staff = DataManager.Staffs.Count,
            seconds = Math.Round(seconds, 1),
        };
        if (arguments.Json) Arguments.Print(figures);
        else Console.WriteLine($"{figures.clubs} clubs, {figures.players} players and {figures.staff} staff in {figures.seconds} s");
        return 0;
    }
}
