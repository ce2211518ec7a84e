using Newtonsoft.Json;
using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Lab;

/// <summary>Who runs a club: nobody but its staff, a user who leaves everything to them, or one with this skill.</summary>
internal enum Conduct { Nobody, Idle, Hopeless, Average, Good }

/// <summary>A club's first season under somebody: its points, and how its men came to their matches.</summary>
internal sealed record ClubSeason(
    [property: JsonProperty("club")] string Club,
    [property: JsonProperty("role")] UserRole Role,
    [property: JsonProperty("conduct")] Conduct Conduct,
    [property: JsonProperty("points")] int Points,
    [property: JsonProperty("morale")] double Morale,
    [property: JsonProperty("fitness")] double Fitness,
    [property: JsonProperty("prepared")] double Prepared)
{
    /// <summary>So many clubs of one country, from the best to the weakest at equal distances.</summary>
    public static List<string> ChooseClubs(int count)
    {
        NewWorld.Open();
        var clubs = ListClubs();
        return [.. Enumerable.Range(0, count).Select(x => clubs[(2 * x + 1) * clubs.Count / (2 * count)]._clubName)];
    }

    /// <summary>
    /// A club without him has its matches played as in his career, since he works elsewhere in the same country. So it goes on when he
    /// loses his job.
    /// </summary>
    public static ClubSeason Play(string name, UserRole role, Conduct conduct, int seed)
    {
        Rng.Seed(seed);
        NewCareer.Begin(role);
        var club = DataManager.Clubs.Find(x => x._clubName == name)!;
        var employer = conduct == Conduct.Nobody ? ListClubs().FindLast(x => x != club)! : club;
        NewCareer.TakeJob(employer);

        using var log = new CareerLog(null);
        using var user = conduct <= Conduct.Idle ? null : new CareerUser(Enum.Parse<Skill>($"{conduct}"), null, log);
        var game = GameController.Instance!;
        List<(float Morale, float Fitness, float Prepared)> kickOffs = [];
        while (DateManager.gameDate < new DateTime(DateManager.startYear + 1, 6, 1))
        {
            var isThere = game._myClub == employer;
            if (isThere && HasLeagueMatch(club)) kickOffs.Add(Look(club));
            LiveOn(game, isThere ? user : null);
        }
        return new(name, role, conduct, club._leagueInfo.points, Mean(kickOffs.Select(x => x.Morale), 1),
            Mean(kickOffs.Select(x => x.Fitness), 1), Mean(kickOffs.Select(x => x.Prepared), 3));

        static double Mean(IEnumerable<float> values, int digits) => Math.Round(values.DefaultIfEmpty().Average(), digits);
    }

    /// <summary>The best first.</summary>
    private static List<Club> ListClubs() =>
        [.. DataManager.Clubs.Where(x => x is { _countryID: Country.England, _currentLeague: not null })
            .OrderByDescending(x => x.GetClubRating())];

    private static void LiveOn(GameController game, CareerUser? user)
    {
        if (user is null)
        {
            NewCareer.Answer();
            NewCareer.PassDay();
            return;
        }
        user.Work(game);
        LongWork.Finish(game.PlayDay());
    }

    private static bool HasLeagueMatch(Club club) => FixtureManager.GetFixturesForDate(DateManager.gameDate)
        .Exists(x => x is { _played: false, _fixtureType: FixtureType.League } && x.Involves(club));

    private static (float Morale, float Fitness, float Prepared) Look(Club club)
    {
        var eleven = club._squadController.GetFirstStringPlayers();
        return (eleven.Average(x => x._morale), eleven.Average(x => x.Condition), DataManager.CurrentUser!.diary.Preparation);
    }
}
