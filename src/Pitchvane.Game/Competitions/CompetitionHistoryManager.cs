namespace Pitchvane.Game;

/// <summary>
/// The past winners of every league and cup, oldest first; -1 stands for a season without one. Slots follow the countries
/// in ascending order and the tiers within them; the three continental competitions stand before the cups.
/// </summary>
public sealed partial class CompetitionHistoryManager
{
    public List<int>[]? leagueWinners;
    public bool[]? leagueWonThisSeason;
    public List<int>[]? cupWinners;
    public bool[]? cupWonThisSeason;

    public int GetNumManageableLeagues() => CompetitionManager.Leagues.Count;

    public int GetNumManageableCups() => CompetitionManager.Continental.Length + CompetitionManager.Cups.Count;

    public void InitialiseLeagueWinners(int manageableLeagues) =>
        (leagueWinners, leagueWonThisSeason) = (MakeLists(manageableLeagues), new bool[manageableLeagues]);

    public void InitialiseCupWinners(int manageableCups) =>
        (cupWinners, cupWonThisSeason) = (MakeLists(manageableCups), new bool[manageableCups]);

    /// <summary>A league's slot; -1 for an id that is no league's.</summary>
    public int GetLeagueIdx(string leagueID) =>
        CompetitionManager.GetLeagueByID(leagueID) is { } league
            ? CompetitionManager.Leagues.Count(x => x._country < league._country) + league._tier - 1
            : -1;

    /// <summary>A cup's slot; -1 for super cups and friendlies.</summary>
    public int GetCupIdx(string cupID) => CompetitionManager.GetCompetition(cupID) switch
    {
        ContinentalCompetition continental => Array.IndexOf(CompetitionManager.Continental, continental),
        CupData cup => CompetitionManager.Continental.Length + cup._tier - 1
            + CompetitionManager.Cups.Count(x => x._country < cup._country),
        _ => -1,
    };

    public void AddLeagueWinner(string leagueID, int clubID, bool currentSeason) =>
        Add(leagueWinners, leagueWonThisSeason, GetLeagueIdx(leagueID), clubID, currentSeason);

    public void AddCupWinner(string cupID, int clubID, bool currentSeason) =>
        Add(cupWinners, cupWonThisSeason, GetCupIdx(cupID), clubID, currentSeason);

    public List<int>? GetLeagueWinners(string leagueID) => leagueWinners?.ElementAtOrDefault(GetLeagueIdx(leagueID));

    public List<int>? GetCupWinners(string cupID) => cupWinners?.ElementAtOrDefault(GetCupIdx(cupID));

    public bool LeagueWonThisSeason(string leagueID) => leagueWonThisSeason?.ElementAtOrDefault(GetLeagueIdx(leagueID)) ?? false;

    public bool CupWonThisSeason(string cupID) => cupWonThisSeason?.ElementAtOrDefault(GetCupIdx(cupID)) ?? false;

    public void StartNewSeason()
    {
        Array.Clear(leagueWonThisSeason ?? []);
        Array.Clear(cupWonThisSeason ?? []);
    }

    /// <summary>The past that every new game starts with.</summary>
    public void SetupHistoryForNewGame()
    {
        InitialiseLeagueWinners(GetNumManageableLeagues());
        InitialiseCupWinners(GetNumManageableCups());
        var file = Assets.Read("world/history.json");
        if (file.Error is not null) throw new InvalidDataException(file.Error);
        foreach (var (id, winners) in Json.Read<Dictionary<string, int[]>>(System.Text.Encoding.UTF8.GetString(file.Bytes)) ?? [])
        {
            var list = GetLeagueWinners(id) ?? GetCupWinners(id);
            list?.AddRange(winners);
        }
    }

    private static List<int>[] MakeLists(int count) => [.. Enumerable.Range(0, count).Select(_ => new List<int>())];

    private static void Add(List<int>[]? winners, bool[]? won, int slot, int clubID, bool currentSeason)
    {
        if (winners is null || won is null || slot < 0 || slot >= winners.Length) return;
        winners[slot].Add(clubID);
        if (currentSeason) won[slot] = true;
    }
}
