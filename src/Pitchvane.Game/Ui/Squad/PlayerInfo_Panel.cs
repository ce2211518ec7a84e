namespace Pitchvane.Game;

/// <summary>Everything the user may know about one footballer, and what he can do with him.</summary>
public sealed partial class PlayerInfo_Panel : BasePanel
{
    private Player? _player;

    /// <summary>Comes before it is brought in.</summary>
    public void SetPlayer(Player p)
    {
        _player = p ?? throw new ArgumentNullException(nameof(p), "Null player passed through to player info panel");
        if (IsShown) Fill();
    }

    /// <summary>In place of a figure that the user's scouts have not seen yet.</summary>
    public static string GetUnScoutedInforString(int length) => new('?', length);

    /// <summary>Who would report on him; nobody without a club.</summary>
    public static Staff? GetScoutForReport(Player forPlayer) => MyClub is not { } club ? null
        : (TransferMarket.IsOverseasPlayer(forPlayer) ? club.GetStaffMember(StaffType.OverseasScout) : null) ?? club.GetStaffMember(StaffType.HeadScout);

    protected override void Created()
    {
        base.Created();
        TransferMarket.OnScoutReportCreated += OnScoutReportCreated;
    }

    protected override void Destroyed()
    {
        TransferMarket.OnScoutReportCreated -= OnScoutReportCreated;
        base.Destroyed();
    }

    private void OnScoutReportCreated() => RefreshPanelInfo();

    internal void RefreshPanelInfo()
    {
        if (IsShown && _player is not null) Fill();
    }

    /// <summary>Does something to him and shows what came of it.</summary>
    private Action Do(Action<Player> act) => () =>
    {
        act(_player!);
        RefreshPanelInfo();
    };

    private Action Buy(Func<Player, bool> buy) => Do(x => buy(x));
}
