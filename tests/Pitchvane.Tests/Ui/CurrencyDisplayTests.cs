namespace Pitchvane.Tests;

public sealed class CurrencyDisplayTests : IDisposable
{
    private readonly PVXUser? before = DataManager.CurrentUser;
    private readonly PVXUser user = new() { _coins = 1_234_567 };

    public CurrencyDisplayTests() => DataManager.CurrentUser = user;

    public void Dispose()
    {
        Ui.Reset();
        DataManager.CurrentUser = before;
    }

    [Fact]
    public void Coins_are_counted_while_they_can_be_seen()
    {
        var coins = new CurrencyDisplay();
        Ui.Root.Add(coins);
        Assert.Equal("1,234,567", coins.Value);
        user.SpendCoins(user._coins);
        Assert.Equal("", coins.Value);

        coins.Remove();
        user.AddCoins(1_500, default, storeBackup: false);
        Assert.Equal("", coins.Value);
        Ui.Root.Add(coins);
        Assert.Equal("1,500", coins.Value);
    }
}
