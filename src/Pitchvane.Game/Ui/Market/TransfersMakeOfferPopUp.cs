namespace Pitchvane.Game;

/// <summary>Across the table sits the manager of a club that has somebody whom the user wants.</summary>
public sealed partial class TransfersMakeOfferPopUp : BasePanel
{
    private const float timeBeforeGreeting = 0.5f;

    private PlayerBidTalks? talks;

    protected override bool AllowBackOnEsc => talks is null;

    /// <param name="startValue">-1 to begin with his value.</param>
    public void SetPlayer(Player newplayer, int startValue = -1) => SetTalks(new PlayerBidTalks(newplayer, startValue));

    /// <summary>Talks may have begun elsewhere.</summary>
    public void SetTalks(PlayerBidTalks begun)
    {
        talks = begun;
        Outdate();
    }

    protected override void Fill()
    {
        if (talks is not { } now) return;
        ShowOffer(now);
        if (now.State != BidState.introPause) manager.Say(now.Words);
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (talks is not { State: BidState.introPause } now) return;
        Motion.Start(timeBeforeGreeting, _ => { }, () =>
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
    }

    protected override void ActivePanelUpdate()
    {
        if (IsTransitioning || !Input.IsPressed(Key.Escape)) return;
        Input.Clear();
        OnBack();
    }

    private void OnAccept()
    {
        if (talks is not { } now) return;
        now.Submit();
        if (now.State == BidState.blocked) Dismiss();
        else Fill();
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
        if (PlayerApproach.IsWelcome(player) && ContractInvitation.IsAccepted(player)) Destinations.Go(new Way(Destination.ContractTalks, player));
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
