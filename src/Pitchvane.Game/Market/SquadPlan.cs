namespace Pitchvane.Game;

/// <summary>
/// A club's look at its squad while a transfer window is open: who plays where in the manager's formation, who has to go,
/// and who is missing.
/// </summary>
internal sealed partial class SquadPlan
{
    private const int slots = MatchSquad.Slots, roles = (int)PlayingPosition.Count;
    private const float nobody = float.PositiveInfinity, anybody = float.NegativeInfinity;

    private readonly Club club;
    private readonly SquadController squad;
    private readonly bool isOurs;

    /// <summary>The user deals with those who may leave.</summary>
    private readonly bool userHandlesListings;

    private readonly int clubRating;

    /// <summary>Early in a window a club still hopes for better players than these.</summary>
    private readonly bool early;

    private readonly float earlyFloor;

    /// <summary>Players without a place yet.</summary>
    private readonly List<Player> pool;

    /// <summary>How many players the club wants in each role, cover included.</summary>
    private readonly int[] quota = new int[roles];

    private readonly PlayingPosition[] places = new PlayingPosition[slots];
    private readonly Player?[] eleven = new Player?[slots];
    private readonly List<PlayingPosition> coverPlaces = [];
    private Player?[] cover = [];

    /// <summary>Roles that the manager's second formation wants more of, in its order.</summary>
    private readonly List<(PlayingPosition Role, int Count)> secondFormation = [];

    /// <summary>Places without a player, by role.</summary>
    private readonly List<(PlayingPosition Role, int Count)> gaps = [];

    private int gapsInEleven, gapsInCover;

    private SquadPlan(Club club, bool userHandlesListings)
    {
        this.club = club;
        this.userHandlesListings = userHandlesListings;
        squad = club._squadController;
        isOurs = club == MyClub;
        clubRating = club.GetClubRating();
        early = DateManager.gameDate is { Day: <= 9, Month: not 8 };
        earlyFloor = early ? clubRating - 3 : anybody;
        pool = [.. squad._allPlayers];
    }

    /// <summary>The user's own squad is only looked at near the end of a month, unless he is its coach.</summary>
    public static void Run(Club club, WindowState state)
    {
        var userHandlesListings = false;
        if (club == MyClub && DataManager.CurrentUser is { userRole: not PVXUser.UserRole.Coach } user)
        {
            userHandlesListings = user.handleTransferListings;
            var today = DateManager.gameDate;
            if (state == WindowState.Opening) club._squadController.SetPrices();
            if (state != WindowState.Closing)
            {
                if (today.Month is not (7 or 8 or 12) || DateTime.DaysInMonth(today.Year, today.Month) - today.Day > 4) return;
                userHandlesListings |= today.Month == 7;
            }
        }
        var plan = new SquadPlan(club, userHandlesListings);
        plan.FindPlaces();
        plan.FillPlaces();
        plan.Sell();
        plan.Search();
    }
}
