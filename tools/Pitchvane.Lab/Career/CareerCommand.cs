using System.Diagnostics;
using System.Globalization;
using System.Security.Cryptography;
using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>Plays a whole career: presses "next day" until something happens, answers, plays, saves and comes back.</summary>
public static class CareerCommand
{
    private const int MostIdlePresses = 400;

    private static readonly RandomSource chance = new(1);
    private static int errors;

    private sealed record SeasonFigures(
        [property: JsonProperty("season")] string Season,
        [property: JsonProperty("seconds")] double Seconds,
        [property: JsonProperty("clubs")] int Clubs,
        [property: JsonProperty("players")] int Players,
        [property: JsonProperty("staff")] int Staff,
        [property: JsonProperty("tier")] int Tier,
        [property: JsonProperty("rating")] int Rating,
        [property: JsonProperty("place")] int Place,
        [property: JsonProperty("expected")] int Expected,
        [property: JsonProperty("board")] int Board,
        [property: JsonProperty("fans")] int Fans,
        [property: JsonProperty("morale")] int Morale,
        [property: JsonProperty("calls")] int Calls,
        [property: JsonProperty("jobs")] List<CareerJobs.Change> Jobs,
            [property: JsonProperty("errors")] int Errors,
            [property: JsonProperty("hash")] string Hash);

    public static int Run(Arguments arguments)
    {
        if (arguments.Has("idle") || arguments.Has("worth") || arguments.Has("season")) return WorthCommand.Run(arguments);
        if (arguments.Has("first")) return FirstJobCommand.Run(arguments);
        if (arguments.Has("plan")) return PlanCommand.Run(arguments);
        if (arguments.Has("times")) return StoriesCommand.Run(arguments);
        if (!Enum.TryParse<PVXUser.UserRole>(arguments.Get("role") ?? "manager", ignoreCase: true, out var role))
        {
            Console.Error.WriteLine($"Nobody works as {arguments.Get("role")}");
            return 2;
        }
        Skill? skill = null;
        if (arguments.Get("skill") is { } name)
        {
            if (!Enum.TryParse<Skill>(name, ignoreCase: true, out var known))
            {
                Console.Error.WriteLine("Somebody is good, average or hopeless");
                return 2;
            }
            skill = known;
        }
        if (!DateTime.TryParse(arguments.Get("until") ?? "9999-01-01", CultureInfo.InvariantCulture, out var until))
        {
            Console.Error.WriteLine("lab career --years 3 --until 2026-02-14");
            return 2;
        }
        Log.Written += (level, _) => errors += level == LogLevel.Error ? 1 : 0;
        using var data = new OwnData(arguments.Get("data"));
        var seed = arguments.GetInt("seed", 1);
        Rng.Seed(seed);
        chance.Seed(seed);
        using var log = new CareerLog(arguments.Get("log"));
        NewCareer.Begin(role);
        using var user = new CareerUser(skill, arguments.Has("random") ? chance : null, log);
        List<SeasonFigures> seasons = [];
        for (var year = 0; year < arguments.GetInt("years", 1); year++)
        {
            seasons.Add(PlaySeason(arguments.Json, user, log.Jobs, until));
            if (arguments.Json) continue;
            Console.WriteLine($"{seasons[^1].Seconds} seconds, {seasons[^1].Errors} errors, world {seasons[^1].Hash}");
            Console.WriteLine();
        }
        if (arguments.Json) Arguments.Print(new { seasons });
        var blows = seasons.SelectMany(x => x.Jobs).Where(x => x.IsOutOfTheBlue).ToList();
        foreach (var blow in blows) Console.Error.WriteLine($"Sacked without a warning: {blow}");
        return blows.Count == 0 && seasons.Sum(x => x.Errors) == 0 ? 0 : 1;
    }

    /// <summary>From 7 June to 7 June, or to an earlier last day, with a save and a return somewhere on the way.</summary>
    private static SeasonFigures PlaySeason(bool isQuiet, CareerUser user, CareerJobs career, DateTime last)
    {
        var watch = Stopwatch.StartNew();
        var errorsBefore = errors;
        var year = DateManager.gameDate.Year;
        var (dayOfReturn, dayOfContracts) = (DateManager.gameDate.AddDays(chance.Next(1, 350)), new DateTime(year + 1, 3, 1));
        var page = new CareerPage();
        var end = new DateTime(year + 1, 6, 7) is var summer && last < summer ? last : summer;
        while (DateManager.gameDate < end)
        {
            if (DateManager.gameDate >= dayOfReturn)
            {
                DataManager.SaveGame();
                NewCareer.Load();
                dayOfReturn = end;
            }
            if (DateManager.gameDate >= dayOfContracts)
            {
                user.KeepSquad();
                dayOfContracts = end;
            }
            page.Look();
            PressAdvance(user);
        }
        var jobs = career.Take();
        if (!isQuiet) page.Print(jobs);
        DataManager.SaveGame();
        return new($"{year}/{(year + 1) % 100:00}", Math.Round(watch.Elapsed.TotalSeconds, 1),
            DataManager.Clubs.Count, DataManager.Players.Count, DataManager.Staffs.Count,
            page.Club.Tier, page.Club.Rating, page.Place, page.Expected, page.Board, page.Fans, page.Morale,
            career.TakeCalls(), jobs, errors - errorsBefore, Hash());
    }

    private static void PressAdvance(CareerUser user)
    {
        var game = GameController.Instance!;
        var before = DateManager.gameDate;
        for (var presses = 0; DateManager.gameDate == before; presses++)
        {
            if (presses > MostIdlePresses) throw new InvalidOperationException($"The days stand still at {before:d MMMM yyyy}");
            if (game._myClub is null or { _currentLeague: null }) user.FindClub();
            user.Work(game);
            LongWork.Finish(game.AdvancementProcess());
        }
    }

    /// <summary>The fingerprint of all files of the save.</summary>
    private static string Hash() =>
        Convert.ToHexString(SHA256.HashData(Files.ReadBytes(DataManager.GlobalFilePath + "Seal.txt")), 0, 8).ToLowerInvariant();
}
