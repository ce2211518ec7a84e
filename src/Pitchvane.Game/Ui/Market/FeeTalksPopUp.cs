namespace Pitchvane.Game;

/// <summary>Talks about a fee with another club's manager, who begins a moment after everybody has sat down.</summary>
public abstract class FeeTalksPopUp<T> : BasePanel where T : class, IFeeTalks
{
    private const float timeBeforeGreeting = 0.5f;

    private protected DealTable manager = null!;
    private protected T? talks;

    protected override bool HasPurse => true;

    protected override bool AllowBackOnEsc => talks is null;

    /// <summary>Talks may have begun elsewhere.</summary>
    public void SetTalks(T begun)
    {
        talks = begun;
        Outdate();
    }

    private protected abstract void ShowOffer(T now);

    protected override void Fill()
    {
        if (talks is not { } now) return;
        ShowOffer(now);
        if (now.HasBegun) manager.Say(now.Words, now.Mood);
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (talks is not { HasBegun: false } now) return;
        Countdown.Start(timeBeforeGreeting, () =>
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
}
