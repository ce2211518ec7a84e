/*
 * Tests whether a first job can be kept, by playing newcomers' seasons and grouping the results by
 * country and role. Run has two modes: without "part" it hands its arguments to AnotherLab.Share
 * and reads the returned lines as FirstJob records; with "part" PlayPart plays its share of the
 * seasons and prints one record for each. The JSON names on FirstJob therefore tie the two modes
 * together. Play is seeded by the world number alone, so each season can be repeated by itself.
 */
using Newtonsoft.Json;
using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Lab;

/// <summary>
/// Newcomers of every country take the first job that they read about and do what their staff advises: who still has it when the season
/// is over. It fails where most of them have lost it.
/// </summary>
internal static class FirstJobCommand
{
    /// <summary>
    /// Lost is the date on which the job was found gone, and null for whoever still has it; Run
    /// counts the nulls.
    /// </summary>
    private sealed record FirstJob(
        [property: JsonProperty("country")] Country Country,
        [property: JsonProperty("role")] UserRole Role,
        [property: JsonProperty("world")] int World,
        [property: JsonProperty("club")] string Club,
        [property: JsonProperty("paid")] bool IsPaid,
        [property: JsonProperty("asked")] int Asked,
        [property: JsonProperty("squad")] int Squad,
        [property: JsonProperty("place")] int Place,
        [property: JsonProperty("lost")] string? Lost);

    public static int Run(Arguments arguments)
    {
        if (arguments.Has("part")) return PlayPart(arguments);
        var (lines, isWell) = AnotherLab.Share(["career", .. arguments.Given]);
        var jobs = lines.ConvertAll(x => JsonConvert.DeserializeObject<FirstJob>(x)!);
        if (arguments.Json) Arguments.Print(new { jobs });
        foreach (var his in jobs.GroupBy(x => (x.Country, x.Role)).OrderBy(x => x.Key))
        {
            var kept = his.Count(x => x.Lost is null);
            // Exactly half is enough: 2 of 4 gives 4 >= 4 and passes, 1 of 4 gives 2 >= 4 and
            // fails. One failing group, or a false from AnotherLab.Share, decides the exit code
            // for good.
            isWell &= kept * 2 >= his.Count();
            // Skips only the printing; the verdict above is still reached for each group when the
            // output is JSON.
            if (arguments.Json) continue;
            Console.WriteLine($"{his.Key.Country}, {his.Key.Role}: {kept} of {his.Count()} keep their first job");
            foreach (var job in his.OrderBy(x => x.World))
                Console.WriteLine($"  {job.World}: {job.Club}{(job.IsPaid ? "" : ", unpaid")}, asked for {job.Asked}, "
                    + $"good for {job.Squad}, ended as {job.Place}{(job.Lost is { } day ? $", lost on {day}" : "")}");
        }
        return isWell ? 0 : 1;
    }

    /// <summary>A line for each of them.</summary>
    private static int PlayPart(Arguments arguments)
    {
        using var data = new OwnData();
        // A role that is missing or can't be parsed selects all three; the country below works
        // likewise.
        UserRole[] roles = Enum.TryParse<UserRole>(arguments.Get("role"), ignoreCase: true, out var only) ? [only]
            : [UserRole.Director, UserRole.Manager, UserRole.Coach];
        List<Country> countries = Enum.TryParse<Country>(arguments.Get("country"), ignoreCase: true, out var home) ? [home]
            : [.. Catalogue.Leagues.Select(x => x.Country).Distinct().Where(x => x != Country.Other)];
        var worlds = Enumerable.Range(arguments.GetInt("seed", 1), arguments.GetInt("times", 4));
        // Every country with every role; each world then runs through the whole list, so one
        // country and one role with the default 4 worlds make 4 seasons.
        var places = countries.SelectMany(x => roles, (country, role) => (country, role)).ToList();
        foreach (var (world, place) in arguments.Share(worlds.SelectMany(x => places, (world, place) => (world, place))))
            Arguments.Print(Play(world, place.country, place.role));
        return 0;
    }

    private static FirstJob Play(int world, Country country, UserRole role)
    {
        Rng.Seed(world);
        NewCareer.Begin(role, country: country);
        var club = JobSearch.FindLead(JobSearch.Sort(JobSearch.Find(JobsScreen_Panel.CareerModeSelection.Standard)))!;
        // Read before the interview is accepted, so both describe the club as the newcomer found
        // it.
        var (isPaid, squad) = (DataManager.CurrentUser!.CanApplyForJob(club), club.GetPlaceOfSquad());
        new JobInterview(club, isPaid ? InterviewPanel.InterviewType.Standard : InterviewPanel.InterviewType.AnyClub, term: 0).Accept();

        using var log = new CareerLog(null);
        using var user = new CareerUser(Skill.Average, null, log, isLoyal: true);
        var game = GameController.Instance!;
        // Summer is 1 June of the year after the start: a career begun in July 2023 is followed
        // through 11 June 2024, unless the job goes earlier.
        var (asked, place, summer) = (club.GetExpectedFinishLowerBound(), 0, new DateTime(DateManager.gameDate.Year + 1, 6, 1));
        while (game._myClub == club && DateManager.gameDate < summer.AddDays(11)) // the board has had its say
        {
            // The rank is frozen from 1 June on, so the days played after that can't overwrite the
            // season's final place.
            if (DateManager.gameDate < summer) place = club._leagueRank;
            user.Work(game);
            LongWork.Finish(game.PlayDay());
        }
        return new(country, role, world, club._clubName, isPaid, asked, squad, place,
            game._myClub == club ? null : $"{DateManager.gameDate:yyyy-MM-dd}");
    }
}
