namespace Pitchvane.Game;

/// <summary>A bidder lays his cheque on the table, and a larger one, as long as he has the patience.</summary>
public sealed partial class TransfersRecieveOfferPopUp : FeeTalksPopUp<ReceivedOfferTalks>
{
    /// <summary>The bidder's letter has the player, his club and what it would go up to.</summary>
    public void SetupTransferNegotiation(Mail offer) => SetTalks(new ReceivedOfferTalks(offer));

    /// <summary>Escape says no, and puts away what is settled.</summary>
    protected override void ActivePanelUpdate()
    {
        if (IsTransitioning || !Keys.IsBack || talks is not { State: not TransferOfferState.introPause } now) return;
        Input.Clear();
        if (now.CanReject) OnBack();
        else OnAccept();
    }

    private void OnAccept()
    {
        if (talks is not { } now) return;
        if (!now.Accept())
        {
            Fill();
            return;
        }
        Dismiss();
        PanelManager.Show<HomeScreen_Panel>();
    }

    private void OnBack()
    {
        talks?.Reject();
        Fill();
    }

    private void OnRequestFee()
    {
        talks?.RequestFee();
        Fill();
    }

    private void IncreaseOffer()
    {
        talks?.IncreaseOffer();
        ShowFigure();
    }

    private void DecreaseOffer()
    {
        talks?.DecreaseOffer();
        ShowFigure();
    }
}
