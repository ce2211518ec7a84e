using Newtonsoft.Json;
using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Lab;

/// <summary>Who runs a club: nobody but its staff, a user who leaves everything to them, or one with this skill.</summary>
internal enum Conduct { Nobody, Idle, Hopeless, Average, Good }

/// <summary>A club's season under somebody: its points, and how its men came to their matches.</summary>
internal sealed record ClubSeason(
    [property: JsonProperty("world")] int World,
    [property: JsonProperty("club")] string Club,
    [property: JsonProperty("role")] UserRole Role,
    [property: JsonProperty("conduct")] Conduct Conduct,
    [property: JsonProperty("season")] int Season,
    [property: JsonProperty("tier")] int Tier,
    [property: JsonProperty("points")] int Points,
    [property: JsonProperty("place")] int Place,
    [property: JsonProperty("expected")] int Expected,
    [property: JsonProperty("trust")] int Trust,
    [property: JsonProperty("sacked")] bool IsSacked,
    [property: JsonProperty("men")] double Men,
    [property: JsonProperty("rating")] double Rating,
    [property: JsonProperty("staff")] double Staff,
    [property: JsonProperty("morale")] double Morale,
    [property: JsonProperty("fitness")] double Fitness,
    [property: JsonProperty("prepared")] double Prepared)
{
    /// <summary>Whose rating counts in a match.</summary>
    private static readonly StaffType[] bench = [StaffType.Manager, StaffType.AssistantManager1, StaffType.HeadCoach];

    /// <summary>The best first.</summary>
    private static List<Club> Clubs =>
        [.. DataManager.Clubs.Where(x => x is { _countryID: Country.England, _currentLeague: not null })
            .OrderByDescending(x => x.GetClubRating())];

    /// <summary>A world to which every season returns, new or so many years old.</summary>
    public static void MakeWorld(int seed, int years)
    {
        Rng.Seed(seed);
        NewCareer.Begin(UserRole.Manager);
        if (years > 0) NewCareer.TakeJob(Clubs[^1]);
        var end = new DateTime(DateManager.startYear + years, 6, 8); // once the clubs have settled their contracts
        while (years > 0 && DateManager.gameDate < end) LiveOn(GameController.Instance!, null);
        DataManager.SaveGame();
    }

    /// <summary>One of each level, from the best to the weakest at equal distances.</summary>
    public static List<string> ChooseClubs(int levels)
    {
        var clubs = Clubs;
        return [.. Enumerable.Range(0, levels).Select(x => clubs[(2 * x + 1) * clubs.Count / (2 * levels)]._clubName)];
    }

    /// <summary>
    /// His first seasons there, up to the one that costs him his job. Clubs without him have their matches played as in his career, since
    /// he works elsewhere in the same country: one career tells of all of them, and the next one has other luck.
    /// </summary>
    public static IEnumerable<ClubSeason> Play(int world, List<string> names, UserRole role, Conduct conduct, int seasons)
    {
        NewCareer.Load();
        var clubs = names.ConvertAll(name => DataManager.Clubs.Find(x => x._clubName == name)!);
        var game = GameController.Instance!;
        var employer = conduct == Conduct.Nobody ? game._myClub ?? Clubs[^1] : clubs[0];
        DataManager.CurrentUser!.userRole = role;
        if (employer != game._myClub) NewCareer.TakeJob(employer);
        using var log = new CareerLog(null);
        using var user = conduct <= Conduct.Idle ? null : new CareerUser(Enum.Parse<Skill>($"{conduct}"), null, log, isLoyal: true);
        var (firstYear, isSacked) = (DateManager.gameDate.Year, false);
        for (var season = 1; season <= seasons && !isSacked; season++)
        {
            var kickOffs = clubs.ToDictionary(x => x, _ => new List<KickOff>());
            LiveUntil(new DateTime(firstYear + season, 6, 1), () =>
            {
                foreach (var club in clubs.Where(HasLeagueMatch)) kickOffs[club].Add(Look(club));
            });
            var ended = clubs.ConvertAll(x => Sum(x, kickOffs[x]));
            LiveUntil(new DateTime(firstYear + season, 6, 12), null); // the board has had its say
            isSacked = conduct != Conduct.Nobody && game._myClub != employer;
            foreach (var one in ended) yield return one with { IsSacked = isSacked };

            ClubSeason Sum(Club club, List<KickOff> seen)
            {
                return new(world, club._clubName, role, conduct, season, club._tier, club._leagueInfo.points, club._leagueRank,
                    seen.FirstOrDefault().Expected, seen.LastOrDefault().Trust, IsSacked: false,
                    Mean(x => x.Men, 1), Mean(x => x.Rating, 1), Mean(x => x.Staff, 1), Mean(x => x.Morale, 1), Mean(x => x.Fitness, 1),
                    Mean(x => x.Prepared, 3));

                double Mean(Func<KickOff, float> value, int digits) => Math.Round(seen.Select(value).DefaultIfEmpty().Average(), digits);
            }
        }

        void LiveUntil(DateTime end, Action? look)
        {
            while (DateManager.gameDate < end)
            {
                var isThere = game._myClub == employer;
                if (isThere) look?.Invoke();
                LiveOn(game, isThere ? user : null);
            }
        }
    }

    private static void LiveOn(GameController game, CareerUser? user)
    {
        if (user is null)
        {
            LeaveToStaff();
            NewCareer.PassDay();
            return;
        }
        user.Work(game);
        LongWork.Finish(game.PlayDay());
    }

    /// <summary>The one thing that a chairman's people ask him before they do it: whether to find a manager.</summary>
    private static void LeaveToStaff()
    {
        var question = TickerTapeList.Messages.FirstOrDefault(x => x.panelType == TickerTapeEntry.TickerTapePanelType.ManagerNotInPlace);
        if (question is not null) Conversation.Of(question)!.Answers[0].Choose();
        NewCareer.Answer();
    }

    private static bool HasLeagueMatch(Club club) => FixtureManager.GetFixturesForDate(DateManager.gameDate)
        .Exists(x => x is { _played: false, _fixtureType: FixtureType.League } && x.Involves(club));

    private static KickOff Look(Club club)
    {
        var eleven = club._squadController.GetFirstStringPlayers();
        return new(club._expectedRank, (int)DataManager.UserMoraleData()!.boardConfidenceInYou,
            club._squadController.GetPlayerCount(), eleven.Average(x => x._overall),
            bench.Average(x => (float)(club.GetStaffMember(x)?.GetRating() ?? 0)), eleven.Average(x => x._morale),
            eleven.Average(x => x.Condition), DataManager.CurrentUser!.diary.Preparation);
    }

    /// <summary>
    /// What the board expects before a match and how far it trusts the user; how many men the club has, how good its best eleven and its
    /// coaches are, and how they come to it.
    /// </summary>
    private readonly record struct KickOff(
        int Expected, int Trust, float Men, float Rating, float Staff, float Morale, float Fitness, float Prepared);
}
