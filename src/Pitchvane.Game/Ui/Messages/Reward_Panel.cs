using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>A reward lies before the user until he takes it; however that happens, he has it.</summary>
public abstract class Reward_Panel : HubPopUp, IComesByItself
{
    public Turn Turn => Turn.Reward;

    public bool IsPending => RewardsList.GetNextEntry() is { } next && IsMine(next.rewardtype);

    protected Reward? showReward { get; private set; }

    protected abstract SFX Sound { get; }

    protected abstract bool IsMine(Reward.RewardType type);

    public void ShowNext()
    {
        showReward = RewardsList.Offer();
        Outdate();
        SoundManager.PlaySoundEffect(Sound);
        BringIn();
    }

    internal override void Dismiss(bool calledByManager)
    {
        RewardsList.Claim();
        base.Dismiss(calledByManager);
        TickerTapePopUp.UserChanged();
    }
}
