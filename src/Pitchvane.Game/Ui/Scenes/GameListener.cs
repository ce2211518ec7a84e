using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>Makes a sound or another scene of what the rules only tell. Every scene has one.</summary>
internal sealed class GameListener : Component
{
    protected override void Created()
    {
        MailManager.MailArrived += MailArrived;
        SocialManager.RewardsUpdated += RewardGiven;
        StoreManager.PurchaseMade += Bought;
        GameController.MatchDayStarted += GoToMatch;
        GameController.ClubChanged += FollowUser;
        PanelManager.JobLost += LookForWork;
        PanelManager.SeasonFailed += PanelManager.Show<SeasonFailed>;
    }

    protected override void Destroyed()
    {
        MailManager.MailArrived -= MailArrived;
        SocialManager.RewardsUpdated -= RewardGiven;
        StoreManager.PurchaseMade -= Bought;
        GameController.MatchDayStarted -= GoToMatch;
        GameController.ClubChanged -= FollowUser;
        PanelManager.JobLost -= LookForWork;
        PanelManager.SeasonFailed -= PanelManager.Show<SeasonFailed>;
    }

    private static void MailArrived()
    {
        if (!SoundManager.IsSoundEffectPlaying(SFX.incommingMail)) SoundManager.PlaySoundEffect(SFX.incommingMail);
    }

    private static void RewardGiven() => SoundManager.PlaySoundEffect(SFX.rewardGiven);

    private static void Bought() => SoundManager.PlaySoundEffect(SFX.purchase);

    private static void GoToMatch() => LoadingScene.Open(SceneID.MatchDay);

    /// <summary>Into his new office; out of work he sees another day come.</summary>
    private static void FollowUser()
    {
        if (MyClub is null) GameController.Instance?.Advance();
        else LoadingScene.Open(SceneID.Hub);
    }

    private static void LookForWork()
    {
        if (PanelManager.Get<JobsScreen_Panel>() is not { } jobs) return;
        jobs.SetJustLostJob();
        jobs.BringIn();
        AgentAdvice.ShowNoClubMessage(DataManager.CurrentUser!.firedFromJob);
    }
}
