namespace Pitchvane.Game;

using static Country;

/// <summary>The summer tournaments: drawn, never played.</summary>
public static partial class CompetitionManager
{
    /// <summary>The weeks that end with the players leaving for a tournament.</summary>
    private const int copaAmericaWeek = 46, tournamentWeek = 47;

    private static readonly Country[] europeanFavourites =
    [
        France, Italy, England, Belgium, Germany, Spain, Portugal, Netherlands, Croatia, Romania, Switzerland, Sweden,
    ];

    private static readonly Country[] europeanPool =
    [
        Wales, Austria, Turkey, Ukraine, Poland, Serbia, Slovakia, Czech_Republic, Iceland, Denmark, Hungary, NorthernIreland,
        Greece, Ireland, Norway,
    ];

    private static readonly Country[] africanNations =
    [
        Nigeria, Tunisia, Cameroon, Morocco, IvoryCoast, Senegal, Egypt, Ghana, Madagascar, Uganda, Mali, Guinea, Algeria,
        Mauritania, Kenya, Angola, Burundi, GuineaBissau, Namibia, Zimbabwe, DRCongo, Benin, Tanzania, SouthAfrica,
    ];

    /// <summary>Who qualifies: nations that always do, and a number drawn from a pool.</summary>
    private static readonly Dictionary<InternationalType, (Country[] Fixed, int Drawn, Country[] Pool)[]> qualifying = new()
    {
        [InternationalType.WorldCup] =
        [
            ([Mexico, CostaRica], 1, [US, TrinidadAndTobago, Panama, Honduras]),
            ([Argentina, Brazil, Chile], 2, [Paraguay, Ecuador, Venezuela, Bolivia, Peru, Uruguay, Colombia]),
            ([], 5, africanNations[..8]),
            ([Japan, SouthKorea], 3, [Iran, SaudiArabia, Australia, China]),
            (europeanFavourites, 2, europeanPool),
        ],
        [InternationalType.EuroChamps] = [(europeanFavourites, 12, europeanPool)],
        [InternationalType.CopaAmerica] =
        [
            ([Mexico, CostaRica, Brazil, Argentina, Chile, Paraguay, Ecuador, Venezuela, Bolivia, Peru, Uruguay, Colombia], 0, []),
        ],
        [InternationalType.AfricanCupOfNations] = [(africanNations, 0, [])],
    };

    private static readonly Dictionary<InternationalType, Country[]> favourites = new()
    {
        [InternationalType.WorldCup] = [Argentina, Belgium, Brazil, England, France, Germany, Italy, Spain],
        [InternationalType.EuroChamps] = [Belgium, Croatia, England, France, Germany, Netherlands, Portugal, Italy, Spain],
        [InternationalType.CopaAmerica] = [Argentina, Brazil, Chile, Uruguay, Mexico, Colombia],
        [InternationalType.AfricanCupOfNations] = [Cameroon, Egypt, Ghana, IvoryCoast, Morocco, Nigeria, Senegal, Tunisia],
    };

    /// <summary>Brings everybody home who is still away.</summary>
    public static void ForceEndAllInternationals()
    {
        foreach (var player in DataManager.Players) player._onInternationalDuty = false;
        DataManager.CurrentUser?.IntTournamentQualifiers?.Clear();
    }

    private static InternationalType GetMainTournament(int yearOfCycle) => yearOfCycle switch
    {
        0 => InternationalType.EuroChamps,
        2 => InternationalType.WorldCup,
        _ => InternationalType.AfricanCupOfNations,
    };

    private static bool IsInRegion(InternationalType type, Country nation) => type switch
    {
        InternationalType.EuroChamps => (int)nation is >= 200 and < 400,
        InternationalType.AfricanCupOfNations => (int)nation is >= 400 and < 500 or >= 800 and < 900,
        InternationalType.CopaAmerica => (int)nation is >= 0 and < 200,
        _ => true,
    };

    /// <summary>Draws the field of next summer's tournaments.</summary>
    private static void SelectQualifiers(int yearOfCycle)
    {
        SelectQualifiers(GetMainTournament((yearOfCycle + 1) % 4));
        if (yearOfCycle == 3) SelectQualifiers(InternationalType.CopaAmerica);
    }

    private static void SelectQualifiers(InternationalType type)
    {
        if (DataManager.CurrentUser is not { } user) return;
        var qualified = user.IntTournamentQualifiers ??= [];
        foreach (var (always, drawn, pool) in qualifying[type])
        {
            qualified.AddRange(always);
            var left = pool.ToList();
            for (var i = 0; i < drawn; i++)
            {
                var pick = Rng.Next(0, left.Count);
                qualified.Add(left[pick]);
                left.RemoveAt(pick);
            }
        }
        MailManager.AddMail(
            Mail.MailType.QualifiedTeams, MailManager.GetFromMyClubAddress(), 14, carries: new NationalTournament(type),
            fixedString: string.Join(", ", qualified.Where(x => IsInRegion(type, x))));
    }

    private static void StartTournament(InternationalType type)
    {
        if (DataManager.CurrentUser?.IntTournamentQualifiers is not { Count: > 0 } qualified) return;
        var nations = GroupByNation(DataManager.Players);
        foreach (var nation in qualified)
        {
            if (!IsInRegion(type, nation) || !nations.TryGetValue(nation, out var players)) continue;
            SelectInternationalSquad(nation, players, type, seniorSquad: true);
            SendSquadEmail(nation, players, type);
        }
        CheckForInternationalCallUpsForTournament(type);
    }

    private static void EndTournament(InternationalType type)
    {
        var candidates = favourites[type].ToList();
        var winner = candidates[Rng.Next(0, candidates.Count)];
        candidates.Remove(winner);
        var runnerUp = candidates[Rng.Next(0, candidates.Count)];
        var star = DataManager.Players.Where(x => x._onInternationalDuty && x._countryID == winner)
            .MaxBy(x => x.GetRoundedOverallRating());
        if (star is not null)
        {
            Newspaper.SetPendingNewspaper(
                Newspaper.NewsPaperHeadline.TournamentWin, PageTopic.Final(GetTournamentName(type), winner, runnerUp, star));
        }
        EndInternationalBreak(type);
        DataManager.CurrentUser?.IntTournamentQualifiers?.RemoveAll(x => IsInRegion(type, x));
    }

    /// <summary>This season's: the Mondays on which its players leave and come back.</summary>
    public static (DateTime From, DateTime To) GetTournamentDates(InternationalType type) => GetTournamentDates(type, DateManager.gameDate);

    /// <summary>That of the season in which the day lies, for what was written then.</summary>
    public static (DateTime From, DateTime To) GetTournamentDates(InternationalType type, DateTime inSeasonOf)
    {
        var week = type == InternationalType.CopaAmerica ? copaAmericaWeek : tournamentWeek;
        var weekOne = FixtureGenerator.FirstOnOrAfter(DayOfWeek.Tuesday, new DateTime(DateManager.GetSeasonYear(inSeasonOf), 7, 1));
        var from = FixtureGenerator.FirstOnOrAfter(DayOfWeek.Monday, weekOne.AddDays(7 * (week - 1)));
        return (from, FixtureGenerator.FirstOnOrAfter(DayOfWeek.Monday, new DateTime(from.Year, 6, 27)));
    }

    public static string GetTournamentName(InternationalType type) => Texts.Get(type switch
    {
        InternationalType.WorldCup => "WorldCup",
        InternationalType.EuroChamps => "EuroChamps",
        InternationalType.CopaAmerica => "CopaAmerica",
        _ => "AfricanNations",
    });
}
