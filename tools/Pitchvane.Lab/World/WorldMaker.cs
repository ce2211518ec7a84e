using static Pitchvane.Game.Country;

namespace Pitchvane.Lab;

/// <summary>
/// Makes the world that a new game begins with: the clubs, and two casts of people for them. The same seed makes the same
/// world, and everything goes through the game's own records and generators, so layouts and formulas can't drift apart.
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
        var names = new Names(Path.Combine(source, "names.json"));
        var origins = new Origins(Path.Combine(source, "squads.json"));
        for (var cast = 1; cast <= 2; cast++)
        {
            Rng.Seed(Seed + cast);
            DateManager.SetDate(DateManager.GetGameStartDate());
            var clubs = ClubList.Read(Path.Combine(source, "clubs.csv"));
            Fill(DataManager.Clubs, clubs.Select(x => x.Club));
            CompetitionManager.HardReset();
            CompetitionManager.InitialiseLoadedGame(newGame: true);
            Fill(DataManager.Players, MakePlayers(clubs, names, origins));
            Fill(DataManager.Staffs, new StaffMaker(names, origins).Make(clubs));
            if (cast == 1) DataManager.WriteClubs(Path.Combine(folder, DataManager.clubsBinary));
            DataManager.WritePlayers(Path.Combine(folder, $"DataSet{cast}", DataManager.playersBinary));
            DataManager.WriteStaff(Path.Combine(folder, $"DataSet{cast}", DataManager.staffBinary));
        }
    }

    private static List<Player> MakePlayers(List<ClubPlan> clubs, Names names, Origins origins)
    {
        var maker = new PlayerMaker(names);
        var squads = new SquadMaker(maker, origins);
        var players = new List<Player>();
        foreach (var plan in clubs) players.AddRange(plan.IsAcademy ? squads.MakeAcademy(plan) : squads.Make(plan));
        var others = new FreeAgents(maker, names);
        players.AddRange(others.Make());
        others.SupplyNations(players, nationalSides);
        return players;
    }

    private static void Fill<T>(List<T> list, IEnumerable<T> content)
    {
        list.Clear();
        list.AddRange(content);
    }
}
