namespace Pitchvane.Game;

/// <summary>Shows an advert and pays for it once it has been watched to its end. It listens as long as it can be seen.</summary>
internal sealed class AdButton : Button
{
    /// <summary>The screen waits so long for an advert that is not there yet.</summary>
    private const float patience = 3;

    private readonly Component room;

    /// <summary>Asked for, and to be shown the moment it is there.</summary>
    private bool waitingForShow;

    private bool adLoading;

    public AdButton(Component room)
        : base(Phrase.Plain(Locale.Number(SocialManager.adRewardCoins)), icon: "coin", size: ButtonSize.Small) => this.room = room;

    protected override void Clicked() => ShowRewardedAd();

    protected override void Entered()
    {
        var adverts = Platform.Adverts;
        adverts.Available += RewardedVideoAvailable;
        adverts.Closed += Release;
        adverts.Rewarded += RewardedVideoRewarded;
        adverts.ShowFailed += RewardedVideoShowFailed;
    }

    protected override void Left()
    {
        var adverts = Platform.Adverts;
        adverts.Available -= RewardedVideoAvailable;
        adverts.Closed -= Release;
        adverts.Rewarded -= RewardedVideoRewarded;
        adverts.ShowFailed -= RewardedVideoShowFailed;
        Release();
    }

    private void ShowRewardedAd()
    {
        Ui.Lock(room);
        if (Platform.Adverts.IsLoaded)
        {
            Platform.Adverts.Show();
            return;
        }
        Countdown.Start(patience, Release);
        LoadAd(showImmediately: true);
    }

    private void LoadAd(bool showImmediately)
    {
        if (adLoading) return;
        (adLoading, waitingForShow) = (true, showImmediately);
        Platform.Adverts.Load();
    }

    private void RewardedVideoAvailable()
    {
        adLoading = false;
        if (!waitingForShow) return;
        waitingForShow = false;
        ShowRewardedAd();
    }

    private void RewardedVideoRewarded()
    {
        Release();
        SocialManager.GiveAdReward();
        HomeScreen_Panel.SaveOnReturnHome();
        LoadAd(showImmediately: false);
    }

    private void RewardedVideoShowFailed(string report)
    {
        Release();
        Log.Error($"No advert was shown: {report}");
    }

    /// <summary>However it ended, the screen can be used again.</summary>
    private void Release() => Ui.Unlock(room);
}
