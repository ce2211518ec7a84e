using static Pitchvane.Game.Country;

namespace Pitchvane.Lab;

/// <summary>
/// Makes the world that a new game begins with: the clubs, and two casts of people for them. The same seed makes the same
/// world, and everything goes through the game's own records and generators, so layouts and formulas can't drift apart.
/// How many there are of each age, position and standing is where the rules settle after decades: a world that begins
/// elsewhere drifts there. The figures of <c>lab year --world</c> show whether it still holds.
/// </summary>
public static class WorldMaker
{
    private const int Seed = 20230607;

    /// <summary>Nations without a league that summer tournaments cannot do without.</summary>
    private static readonly Country[] nationalSides =
    [
        Belgium, Croatia, Switzerland, Sweden, Denmark, Poland, Serbia, Austria, Ukraine, Wales, Norway, Czech_Republic, Romania, Greece,
        Nigeria, Cameroon, Morocco, IvoryCoast, Senegal, Egypt, Ghana, Algeria, Tunisia, Mali,
        Uruguay, Colombia, Chile, Peru, Paraguay, Ecuador, CostaRica, Japan, SouthKorea, Australia, Iran,
    ];

    /// <summary>Writes all files into the folder.</summary>
    public static void Write(string folder)
    {
        var source = Path.Combine(Assets.Root, "world");
        var origins = new Origins(Path.Combine(source, "squads.json"));
        for (var cast = 1; cast <= 2; cast++)
        {
            Rng.Seed(Seed + cast);
            DateManager.SetDate(DateManager.GetGameStartDate());
            var clubs = ClubList.Read(Path.Combine(source, "clubs.csv"));
            Fill(DataManager.Clubs, clubs.Select(x => x.Club));
            CompetitionManager.HardReset();
            CompetitionManager.InitialiseLoadedGame(newGame: true);
            Fill(DataManager.Staffs, new StaffMaker(origins).Make(clubs));
            Fill(DataManager.Players, MakePlayers(clubs, origins));
            DataManager.WritePlayers(Path.Combine(folder, $"DataSet{cast}", DataManager.playersBinary));
            DataManager.WriteStaff(Path.Combine(folder, $"DataSet{cast}", DataManager.staffBinary));
        }
        // Last, for the build looks at this one to see whether the world is there.
        DataManager.WriteClubs(Path.Combine(folder, DataManager.clubsBinary));
    }

    private static List<Player> MakePlayers(List<ClubPlan> clubs, Origins origins)
    {
        var maker = new PlayerMaker();
        var squads = new SquadMaker(maker, origins);
        var players = new List<Player>();
        var formations = DataManager.Staffs.Where(x => x._position == StaffType.Manager && !x.IsFreeAgent)
            .ToDictionary(x => x._clubID, x => x._preferredFormation);
        foreach (var plan in clubs)
            players.AddRange(plan.IsAcademy ? squads.MakeAcademy(plan) : squads.Make(plan, formations[plan.Club._clubID]));
        var others = new FreeAgents(maker);
        players.AddRange(others.Make(players));
        others.SupplyNations(players, nationalSides);
        players.AddRange(others.MakeRetired(players));
        return players;
    }

    private static void Fill<T>(List<T> list, IEnumerable<T> content)
    {
        list.Clear();
        list.AddRange(content);
    }
}
