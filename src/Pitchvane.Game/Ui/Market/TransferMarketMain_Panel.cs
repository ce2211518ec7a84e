namespace Pitchvane.Game;

/// <summary>The clubhouse from the street: behind its windows the market and the scouts, below them who came and who went.</summary>
public sealed partial class TransferMarketMain_Panel : BasePanel
{
    private const int shortestName = 3;

    private string search = "";

    protected override bool HasPurse => true;

    protected override void Fill()
    {
        ShowHouse();
        var moves = TransferMarket.transferHistory;
        ShowFees(Sum(x => x.to == MyClub && x.from != MyClub), Sum(x => x.from == MyClub));
        ShowHistory([.. Enumerable.Reverse(moves)], [.. Enumerable.Reverse(TransferMarket.globalTransferHistory).Where(x => !x.IsRenewal)]);

        long Sum(Func<TransferHistory, bool> counts) => MyClub is null ? 0 : moves.Where(x => x.fee > 0 && counts(x)).Sum(x => (long)x.fee);
    }

    private static void OnSeeTransferListedAndFreePlayers() => ShowMarket("");

    private static void OnCreatePlayerSearch() => PanelManager.Show<ScoutHubPanel>();

    private void OnSubmitPlayerSearch() => ShowMarket(search);

    private void OnSubmitStaffSearch() => PanelManager.Show<StaffTransferMarket_Panel>(x => x.SetStaffSearchString(search));

    private void SearchChanged(string typed)
    {
        search = typed.Trim();
        ShowSearch(search.Length >= shortestName);
    }

    private static void ShowMarket(string name) => PanelManager.Show<TransferMarket_Panel>(x => x.SetPlayerSearchString(name));
}
