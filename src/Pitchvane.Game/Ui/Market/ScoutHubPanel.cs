namespace Pitchvane.Game;

/// <summary>Where the three scouts are, and whom they will report on.</summary>
public sealed partial class ScoutHubPanel : BasePanel
{
    protected override bool HasPurse => true;

    protected override void Created()
    {
        base.Created();
        TransferMarket.OnScoutSearchCreated += Renew;
        TransferMarket.OnScoutReportCreated += Renew;
    }

    protected override void Fill()
    {
        UpdateScoutSearches();
        PopulatePlayersList();
    }

    /// <summary>Everybody under report, by the days that it takes.</summary>
    private static ILookup<int, (Player Player, PlayerScoutReport.PlayerScoutReportType Report)> FindReportsOnTheWay() =>
        TransferMarket.scoutReports.Where(x => x.daysRemaining > 0 && DataManager.GetPlayer(x.playerID) is not null)
            .ToLookup(x => x.daysRemaining, x => (DataManager.GetPlayer(x.playerID)!, x.reportType));
}
