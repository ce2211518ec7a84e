namespace Pitchvane.Game;

/// <summary>Once a year retired people make room for new ones, so that the world neither grows nor dies out.</summary>
public static partial class DataManager
{
    public const int AllPlayersLimit = 26_500, StopPlayerInjectionLimit = 24_000, RestrictPlayerInjectionLimit = 23_000;

    private const int yearsAsRetired = -4;

    public static void StaffAndPlayerRecycling()
    {
        var activeStaff = Staffs.Count(x => x._clubID >= 1 && !x._retiring);
        Players.RemoveAll(x => (ushort)x._pID > AllPlayersLimit && x._clubID is >= yearsAsRetired and <= 0);
        Log.Info($"Players with bad ID still at clubs : {Players.Count(x => (ushort)x._pID > AllPlayersLimit)}");
        TrimFreeAgentPlayersInOverwhelmedRoles(true);
        EmptyPlayers.Clear();
        EmptyPlayers.AddRange(Players.FindAll(x => x._clubID is >= yearsAsRetired and <= 0));

        var retired = EmptyPlayers.FindAll(x => x._clubID == yearsAsRetired).OrderByDescending(x => x.GetPotential()).ToList();
        Log.Info($"Year = {DateManager.gameDate.Year} Retired Players = {retired.Count}");
        var newcomers = CountNewcomers(retired.Count);
        TurnPlayersIntoCoaches(retired);
        foreach (var staff in Staffs)
            if (staff._clubID < 0 && StaffController.IsKeyRole(staff.GetStaffRole(true))) staff.IncrementClubID();
        foreach (var player in EmptyPlayers) player.IncrementClubID();
        RenewStaff(activeStaff);

        var shares = GetPlayersInPositionsAsPrecentageOfOverall();
        for (var i = 0; i < newcomers; i++)
        {
            if (i > 0 && i % 10 == 0) shares = GetPlayersInPositionsAsPrecentageOfOverall();
            GenerateAsNewPlayer(GetEmptyPlayer(-1, Country.Max), shares, -1);
        }
        OrderManagers();
    }

    private static int CountNewcomers(int retired)
    {
        var newcomers = retired switch { < 400 => 200, <= 1000 => 300, _ => 400 };
        return CountPlayersAtClubs() switch
        {
            > StopPlayerInjectionLimit => 0,
            > RestrictPlayerInjectionLimit => newcomers / 2,
            _ => newcomers,
        };
    }

    /// <summary>The best of the retired players go on as coaches: they change names with staff who retired too.</summary>
    private static void TurnPlayersIntoCoaches(List<Player> players)
    {
        var staffs = Staffs.FindAll(x => x._clubID == yearsAsRetired && StaffController.IsKeyRole(x.GetStaffRole(true)));
        foreach (var (staff, player) in staffs.Zip(players))
        {
            (staff._name, player._playerName) = (player._playerName, staff._name);
            (staff._countryID, player._countryID) = (player._countryID, staff._countryID);
            staff._dob = player._dob;
            staff._avatarID = player._avatarID;
        }
    }
}
