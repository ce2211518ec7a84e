namespace Pitchvane.Game;

/// <summary>The players of one club.</summary>
public sealed partial class SquadList_Panel : BasePanel
{
    private enum SquadList { FirstTeam, All, U23 }

    private Club? showClub;
    private SquadList squadList;
    private PlayerInfoEntry.ToggleState view;
    private BenchNote note;
    private Player? chosen;
    private Routine? dressing;

    /// <summary>Somebody points at the players. Where the pointer happens to be when they come in says nothing.</summary>
    private bool isPointing;

    /// <summary>
    /// What benches and table were made for. Whoever comes back from a player finds them as he has scrolled and sorted them.
    /// </summary>
    private (SquadList List, PlayerInfoEntry.ToggleState View)? listed;

    private bool HasSecondTeam => showClub?.GetStaffMember(StaffType.U23Manager) is not null;

    /// <summary>In place of the dressing room; the choice is remembered.</summary>
    private static bool IsTable
    {
        get => Settings.GetInt("squadAsTable") == 1;
        set => Settings.SetInt("squadAsTable", value ? 1 : 0);
    }

    /// <summary>Set before it comes in; without it the club shown last stays, at first the user's own.</summary>
    public void SetClub(Club? showDetailsForClub, int rechedViaEuropeanLeague = 0)
    {
        // Of other clubs' players it is only known how good they are.
        var (wasOurs, isOurs) = ((showClub ?? MyClub) == MyClub, showDetailsForClub == MyClub);
        if (wasOurs != isOurs) view = isOurs ? PlayerInfoEntry.ToggleState.stats : PlayerInfoEntry.ToggleState.attributes;
        showClub = showDetailsForClub;
        europeanLeagueTeam = rechedViaEuropeanLeague;
        listed = null;
    }

    /// <summary>The continental table that led here; 0 for none.</summary>
    public int europeanLeagueTeam { get; private set; }

    /// <summary>Null when the club has no such players.</summary>
    public List<Player>? GetPlayerList() => showClub?._squadController is not { } squad ? null : squadList switch
    {
        SquadList.FirstTeam => squad.GetFirstTeamSquad(),
        SquadList.All => [.. squad._allPlayers.OrderByDescending(x => x._overall)],
        _ => squad.GetU23Squad(),
    };

    public Player? GetPreviousPlayer(Player currentPlayer) => Neighbour(currentPlayer, -1);

    public Player? GetNextPlayer(Player currentPlayer) => Neighbour(currentPlayer, 1);

    private static void OnSquadReport() => Destinations.Go(new Way(Destination.SquadReport));

    private static void OnTactics() =>
        Destinations.Go(new Way(Destination.ForceTactics, Staff: MyClub?.GetStaffMember(StaffType.Manager)));

    /// <summary>A club with a second team opens on its first.</summary>
    internal override void BringIn(bool calledByManager)
    {
        if (showClub is null) SetClub(MyClub);
        squadList = HasSecondTeam ? SquadList.FirstTeam : SquadList.All;
        isPointing = false;
        base.BringIn(calledByManager);
    }

    /// <summary>Back at the tables, the one that this club stands in is shown.</summary>
    private void OnGoToLastPanel()
    {
        if (GetParentGroup()?.History is [.., CompetitionDisplay_Panel tables]) tables.SetStartLeague(showClub, europeanLeagueTeam);
        GoToLastPanel();
    }

    /// <summary>Escape takes the same way as the button.</summary>
    protected override bool AllowBackOnEsc => false;

    protected override void Created()
    {
        base.Created();
        HomeScreen_Panel.OnReturnHome += ClearOnReturnHome;
    }

    private void ClearOnReturnHome() => europeanLeagueTeam = 0;

    private Player? Neighbour(Player player, int step)
    {
        if (GetPlayerList() is not { } players || players.IndexOf(player) is not (>= 0 and var index)) return null;
        return players[(index + step + players.Count) % players.Count];
    }

    private void ShowList(SquadList list)
    {
        (squadList, chosen) = (list, null);
        Fill();
    }

    private void ShowView(PlayerInfoEntry.ToggleState newView)
    {
        view = newView;
        FillRows();
    }

    private void ShowNote(BenchNote newNote)
    {
        note = newNote;
        FillRows();
    }

    private void ShowAs(bool asTable)
    {
        IsTable = asTable;
        FillRows();
    }

    private static void ShowProfile(Player player) => PanelManager.Show<PlayerInfo_Panel>(x => x.SetPlayer(player));
}
