namespace Pitchvane.Game;

/// <summary>Across the table sits the manager of a club that has somebody whom the user wants.</summary>
public sealed partial class TransfersMakeOfferPopUp : FeeTalksPopUp<PlayerBidTalks>
{
    /// <param name="startValue">-1 to begin with his value.</param>
    public void SetPlayer(Player newplayer, int startValue = -1) => SetTalks(new PlayerBidTalks(newplayer, startValue));

    protected override void ActivePanelUpdate()
    {
        if (IsTransitioning || !Keys.IsBack) return;
        Input.Clear();
        OnBack();
    }

    private void OnAccept()
    {
        if (talks is not { } now) return;
        now.Submit();
        if (now.State != BidState.blocked) Fill();
        else if (MyClub?._financeController.CanIncreaseBudgets() == true) PanelManager.Show<NotEnoughFundsPopUp>();
        else Dismiss();
    }

    private void OnBack()
    {
        talks?.Leave();
        Dismiss();
    }

    /// <summary>On to his agent, who is expecting the call.</summary>
    private void OnNegotiateContract()
    {
        var player = talks!.Player;
        Dismiss();
        if (PlayerApproach.IsWelcome(player) && ContractInvitation.IsAccepted(player))
            Destinations.Go(new Way(Destination.ContractTalks, player));
    }

    private void IncreaseOffer() => Step(x => x.IncreaseOffer());

    private void DecreaseOffer() => Step(x => x.DecreaseOffer());

    private void Step(Action<PlayerBidTalks> change)
    {
        if (talks is not { } now) return;
        change(now);
        ShowOffer(now);
    }
}
