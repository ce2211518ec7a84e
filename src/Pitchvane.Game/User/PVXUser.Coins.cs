namespace Pitchvane.Game;

/// <summary>Coins buy what a club's money cannot; directors' points buy people's good will.</summary>
public sealed partial class PVXUser
{
    private int _additionalCoins;
    private int _additionalDP;

    /// <summary>Of either.</summary>
    public event Action? BalanceChanged;

    public bool CanAfford(int amount) => _coins >= amount;

    public bool CanAffordDP(int amount) => _directorsPoints >= amount;

    /// <summary>False, and nothing changes, when there are too few.</summary>
    public bool SpendCoins(int amount)
    {
        if (!CanAfford(amount)) return false;
        _coins -= amount;
        BalanceChanged?.Invoke();
        return true;
    }

    /// <summary>False, and nothing changes, when there are too few.</summary>
    public bool SpendDP(int amount)
    {
        if (!CanAffordDP(amount)) return false;
        _directorsPoints -= amount;
        BalanceChanged?.Invoke();
        return true;
    }

    public void AddCoins(int amount, CoinsEarnedMethod method, bool storeBackup)
    {
        _coins += amount;
        if (storeBackup) Settings.SetInt("AdditionalCoins", _additionalCoins += amount);
        if (method == CoinsEarnedMethod.Ads) coinsEarnedTodayViaAds += amount;
        BalanceChanged?.Invoke();
    }

    public void AddDP(int amount, bool storeBackup)
    {
        _directorsPoints += amount;
        if (storeBackup) Settings.SetInt("AdditionalDP", _additionalDP += amount);
        BalanceChanged?.Invoke();
    }

    /// <summary>What was earned since the last save is in one now.</summary>
    private void ForgetBackup()
    {
        (_additionalCoins, _additionalDP) = (0, 0);
        Settings.SetInt("AdditionalCoins", 0);
        Settings.SetInt("AdditionalDP", 0);
        Settings.Save();
    }

    /// <summary>
    /// What nobody took before the game was left is on his account when he comes back. A title, a rise and a fall still have their
    /// scene: it is his last match that has brought them.
    /// </summary>
    public void TakeUnpaidRewards()
    {
        var decided = FixtureManager.GetResults(_club).FirstOrDefault()?._compID;
        foreach (var type in unpaidRewards)
        {
            if (decided is not null && new Reward(type) is { IsTitle: true } or { CrossesLine: true })
                RewardsList.NewReward(type, 0, decided, delay: 1);
            else Reward.Pay(type);
        }
        unpaidRewards.Clear();
    }

    /// <summary>Raises the balance to so much; never takes any.</summary>
    public void OverrideCoinBalance(int amount) => _coins = Math.Max(_coins, amount);

    public void OverrideDPBalance(int amount) => _directorsPoints = Math.Max(_directorsPoints, amount);

    /// <summary>The rich pay more.</summary>
    public int GetStoreMultiplier() => _coins switch
    {
        <= 350_000 => 1,
        <= 450_000 => 2,
        <= 600_000 => 3,
        <= 1_000_000 => 20,
        _ => 40,
    };
}
