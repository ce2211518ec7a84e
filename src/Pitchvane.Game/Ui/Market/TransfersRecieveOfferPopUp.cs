namespace Pitchvane.Game;

/// <summary>A bidder lays his cheque on the table, and a larger one, as long as he has the patience.</summary>
public sealed partial class TransfersRecieveOfferPopUp : BasePanel
{
    private const float timeBeforeOffer = 0.5f;

    private ReceivedOfferTalks? talks;

    protected override bool AllowBackOnEsc => talks is null;

    /// <summary>The bidder's letter has the player, his club and what it would go up to.</summary>
    public void SetupTransferNegotiation(Mail offer) => SetTalks(new ReceivedOfferTalks(offer));

    /// <summary>Talks may have begun elsewhere.</summary>
    public void SetTalks(ReceivedOfferTalks begun)
    {
        talks = begun;
        Outdate();
    }

    protected override void Fill()
    {
        if (talks is not { } now) return;
        ShowOffer(now);
        if (now.State != TransferOfferState.introPause) manager.Say(now.Words);
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (talks is not { State: TransferOfferState.introPause } now) return;
        Motion.Start(timeBeforeOffer, _ => { }, () =>
        {
            if (talks != now || !IsShown) return;
            now.Open();
            Fill();
        });
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        TickerTapePopUp.PlayerChanged();
        TickerTapeList.ShowNextMessage();
    }

    /// <summary>Escape says no, and puts away what is settled.</summary>
    protected override void ActivePanelUpdate()
    {
        if (IsTransitioning || !Input.IsPressed(Key.Escape) || talks is not { State: not TransferOfferState.introPause } now) return;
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
