using System.Collections;

namespace Pitchvane.Game;

/// <summary>The yearly exchange of generations.</summary>
public static partial class DataManager
{
    public const int AllPlayersLimit = 26_500;
    public const int StopPlayerInjectionLimit = 24_000;
    public const int RestrictPlayerInjectionLimit = 23_000;

    public static IEnumerator StaffAndPlayerRecycling()
    {
        OrderManagers();
        var activeStaff = Staffs.Count(x => !x.IsRetired && !x._retiring);
        RemoveHighestIDs();
        TrimFreeAgentPlayersInOverwhelmedRoles();
        FillPlayerPool();
        yield return null;
        var oldPlayers = EmptyPlayers.Where(x => x.SeasonsRetired == 0).OrderByDescending(x => x.GetPotential()).ToList();
        Log.Info($"Year = {DateManager.gameDate.Year} Retired Players = {oldPlayers.Count}");
        var newPlayers = GetNumberOfNewPlayers(oldPlayers.Count);

        TurnPlayersIntoCoaches(oldPlayers);
        foreach (var staff in Staffs)
            if (StaffController.IsKeyRole(staff._position)) staff.IncrementClubID();
        foreach (var player in EmptyPlayers) player.IncrementClubID();
        FillPlayerPool(); // nobody counts further than four, so some have caught up with others
        FillStaffRoles(activeStaff);
        yield return null;

        var shares = GetPlayersInPositionsAsPrecentageOfOverall();
        for (var i = 0; i < newPlayers; i++)
        {
            if (i > 0 && i % 10 == 0)
            {
                shares = GetPlayersInPositionsAsPrecentageOfOverall();
                yield return null;
            }
            GenerateAsNewPlayer(GetEmptyPlayer(Country.Max), shares);
        }
        OrderManagers();
    }

    /// <summary>Clubs fill up with youngsters; in a new game only to a bare ten.</summary>
    public static IEnumerator EnsureSquadSizesOnSeasonStart(bool firstSeason)
    {
        if (firstSeason)
        {
            foreach (var club in Clubs) club._squadController.GeneratePlayersForFirstSeasonStart();
            yield break;
        }
        var atClubs = CountPlayersAtClubs();
        if (atClubs >= StopPlayerInjectionLimit) yield break;
        var known = Players.Count;
        yield return LongWork.ForEach(Clubs, club =>
        {
            if (club != MyClub) club._squadController.GenerateYouthForSeasonStart(atClubs < RestrictPlayerInjectionLimit);
        });
        if (Players.Count > known) Log.Info($"Not enough empty players in pool: {Players.Count - known} new records");
    }

    private static int GetNumberOfNewPlayers(int retired)
    {
        var wanted = retired switch { < 400 => 200, <= 1000 => 300, _ => 400 };
        return CountPlayersAtClubs() switch
        {
            > StopPlayerInjectionLimit => 0,
            > RestrictPlayerInjectionLimit => wanted / 2,
            _ => wanted,
        };
    }

    /// <summary>Ids are small numbers and would run out.</summary>
    private static void RemoveHighestIDs()
    {
        Players.RemoveAll(x => (ushort)x._pID > AllPlayersLimit && x.IsRetired);
        Log.Info($"Players with bad ID still at clubs : {Players.Count(x => (ushort)x._pID > AllPlayersLimit)}");
    }

    /// <summary>The best of those who stopped playing go on as coaches, in the records of staff who stopped too.</summary>
    private static void TurnPlayersIntoCoaches(List<Player> oldPlayers)
    {
        var oldStaff = Staffs.FindAll(x => x.SeasonsRetired == 0 && StaffController.IsKeyRole(x._position) && IsForgotten(x));
        foreach (var (staff, player) in oldStaff.Zip(oldPlayers.Where(IsForgotten)))
        {
            (staff._name, player._playerName) = (player._playerName, staff._name);
            (staff._countryID, player._countryID) = (player._countryID, staff._countryID);
            staff._dob = player._dob;
            staff._avatarID = player._avatarID;
        }
    }
}
