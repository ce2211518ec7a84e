namespace Pitchvane.Game;

/// <summary>The year's photograph of the academy, and the school report of the scholar who was picked.</summary>
public sealed partial class YouthAcademyPanel : BasePanel
{
    private Player? selectedPlayer;

    internal override void BringIn(bool calledByManager)
    {
        selectedPlayer = null;
        base.BringIn(calledByManager);
    }

    /// <summary>Of all, the best who could sign now is looked at first.</summary>
    protected override void Fill()
    {
        if (selectedPlayer is not { IsScholar: true })
            selectedPlayer = YouthManager.secondYearScholars.Concat(YouthManager.firstYearScholars).OfType<Player>()
                .OrderByDescending(x => x.ScholarYear).ThenByDescending(x => x._overall).FirstOrDefault();
        ShowPlayers();
    }

    private void OnSelectPlayer(Player player)
    {
        selectedPlayer = player;
        Fill();
    }

    private void OnViewProfile() => Destinations.Go(new Way(Destination.Player, selectedPlayer));

    private void OnPromote((int Wage, int SigningOnFee) terms)
    {
        YouthManager.Promote(selectedPlayer!, terms);
        PanelManager.ShowNotification(Texts.Get("EH_{0}ContractProposalAccepted", selectedPlayer!._playerName), "",
            doWaitForDismiss: false);
        selectedPlayer = null;
        Fill();
    }
}
