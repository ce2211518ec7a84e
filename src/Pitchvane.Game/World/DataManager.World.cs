namespace Pitchvane.Game;

/// <summary>The world: every club, player and staff member, retired ones included, in the order of the files.</summary>
public static partial class DataManager
{
    public static readonly List<Club> Clubs = [];
    public static readonly List<Player> Players = [];
    public static readonly List<Staff> Staffs = [];

    private static readonly WorldIndex<Club> clubsByID = new(Clubs, x => x._clubID);
    private static readonly WorldIndex<Player> playersByID = new(Players, x => x._pID);
    private static readonly WorldIndex<Staff> staffsByID = new(Staffs, x => x._staffID);

    /// <summary>The user's career; none before a load.</summary>
    public static PVXUser? CurrentUser;

    public static Club? GetClub(int id) => clubsByID.Find(id);

    public static Player? GetPlayer(int id) => playersByID.Find(id);

    public static Staff? GetStaff(int id) => staffsByID.Find(id);
}
