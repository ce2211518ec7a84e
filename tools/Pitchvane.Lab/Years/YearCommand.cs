/*
 * Plays one or more seasons in a fresh game and reports them as diary, text or JSON. Run reads the
 * arguments, starts the career and hands over to StaffYear for a staff trial, or else calls
 * PlayYear once for each year. PlayYear goes from day to day until 7 June, timing each, and turns
 * the September census and the times into a WorldHealth.
 */
using System.Diagnostics;

namespace Pitchvane.Lab;

/// <summary>Lets years pass: for one club, told as a diary, or for the world, told in figures.</summary>
public static class YearCommand
{
    public static int Run(Arguments arguments)
    {
        using var data = new OwnData();
        if (arguments.Has("world")) WarmUp();
        // Seeded after the warm-up, so that the draws spent there don't shift the run that counts.
        Rng.Seed(arguments.GetInt("seed", 1));
        NewCareer.Begin(PVXUser.UserRole.Director, arguments.GetInt("cast", 1));
        var name = string.Join(' ', arguments.Words);
        // Part of a name is enough, and the first club in the list that contains it wins.
        var club = name.Length == 0 ? null : DataManager.Clubs.Find(x => x._clubName.Contains(name, StringComparison.OrdinalIgnoreCase));
        if (club == null && name.Length > 0)
        {
            Console.Error.WriteLine($"No club is called {name}");
            return 2;
        }
        if (club != null) NewCareer.TakeJob(club);
        if (club != null && arguments.Has("staff")) return StaffYear.Run(club, arguments.GetInt("staff", 70), arguments.Json);
        var diary = club == null ? null : new ClubDiary(club);
        List<WorldHealth> years = [];
        for (var year = 0; year < arguments.GetInt("years", 1); year++)
        {
            years.Add(PlayYear(diary));
            if (!arguments.Json && (club == null || arguments.Has("world"))) years[^1].Print();
        }
        if (arguments.Json) Arguments.Print(new { years });
        return 0;
    }

    /// <summary>The first weeks are the compiler's work, not the clubs': they are lived through once before the clock runs.</summary>
    private static void WarmUp()
    {
        NewCareer.Begin(PVXUser.UserRole.Director);
        while (DateManager.gameDate < new DateTime(2023, 8, 6)) NewCareer.PlayDay();
        // Clears away the warm-up's game before Run begins the real one.
        Objects.Destroy(GameController.Instance!.Owner);
    }

    /// <summary>From June to June.</summary>
    public static WorldHealth PlayYear(ClubDiary? diary = null)
    {
        List<double> times = [];
        WorldCensus? census = null;
        // A later year starts on 7 June, the very date that ends the loop, so a day must be played
        // before the check.
        do
        {
            // The clock covers the user's chores and the day itself, but not the diary or the
            // census.
            var watch = Stopwatch.StartNew();
            if (diary == null)
            {
                NewCareer.Answer();
                if (GameController.Instance!._myClub == null) NewCareer.TakeJob();
            }
            NewCareer.PlayDay();
            times.Add(watch.Elapsed.TotalMilliseconds);
            diary?.Write();
            // Play must start before 1 September, or no census is taken and Measure fails on null.
            if (DateManager.gameDate is { Month: 9, Day: 1 }) census = WorldCensus.Take();
        }
        while (DateManager.gameDate is not { Month: 6, Day: 7 });
        return WorldHealth.Measure(census!, times);
    }
}
