namespace Pitchvane.Game;

/// <summary>Coins for telling others about the game and for watching adverts, on machines that offer either.</summary>
public static partial class SocialManager
{
    public const int adRewardCoins = 300, TweetGameReward = 500;

    /// <summary>The rich need no adverts, and nobody sees more than these in a day.</summary>
    private const int mostCoinsForAdverts = 149_999, advertsADay = 25;

    private const int daysBetweenShares = 31;
    private const string lastShareKey = "TwitterShareReceived";

    public static event Action? RewardsUpdated;

    /// <summary>Paid today already.</summary>
    public static bool s_receivedTwitterShareReward => Settings.GetInt(lastShareKey) == Today;

    private static int Today => Clock.LocalNow.DayOfYear;

    public static void HardReset() => RewardsUpdated = null;

    public static bool CanShowAds() => Platform.Adverts.IsAvailable && DataManager.CurrentUser is { _coins: <= mostCoinsForAdverts } user
        && user.coinsEarnedTodayViaAds < advertsADay * adRewardCoins;

    /// <summary>For an advert watched to its end.</summary>
    public static void GiveAdReward() => DataManager.CurrentUser?.AddCoins(adRewardCoins, PVXUser.CoinsEarnedMethod.Ads, storeBackup: true);

    /// <summary>31 days after the last one, both given as days of a year.</summary>
    public static bool IsShareRewardDue(int lastShare, int today) =>
        (today < lastShare ? today + 365 : today) - lastShare >= daysBetweenShares;

    /// <summary>Somebody else's program tells others about the game, and says whether it did.</summary>
    public static void Tweet() => Platform.Sharing.Show("", "#PVN24", Addresses.Community, "", (result, _) => GiveShareReward(result));

    public static void GiveShareReward(ShareResult result)
    {
        if (result != ShareResult.Shared || DataManager.CurrentUser is not { } user) return;
        if (Settings.Has(lastShareKey) && !IsShareRewardDue(Settings.GetInt(lastShareKey), Today)) return;
        user.AddCoins(TweetGameReward, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);
        Settings.SetInt(lastShareKey, Today);
        RewardsUpdated?.Invoke();
    }
}
