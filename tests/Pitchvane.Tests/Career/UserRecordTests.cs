namespace Pitchvane.Tests.Career;

public sealed class UserRecordTests
{
    [Theory]
    [InlineData("Ann", "Lee", "A.Lee"), InlineData("Ann", "", "Ann"), InlineData("", "Lee", "Lee"), InlineData("", "", "")]
    public void Lists_show_an_initial(string first, string last, string formal) =>
        Assert.Equal(formal, new PVXUser { _firstName = first, _lastName = last }.GetFormalName());

    [Fact]
    public void Cups_have_holders_from_the_start()
    {
        var user = new PVXUser();
        Assert.Equal((36, -1), (user.GetDomCupWinner("E_1C"), user.GetDomCupWinner("none")));
        user.SetDomCupWinner("E_1C", 7);
        Assert.Equal((7, 15), (user.GetDomCupWinner("E_1C"), user.domCupWinners.Count));
    }

    [Fact]
    public void Coins_are_never_overspent()
    {
        var user = new PVXUser();
        var told = 0;
        user.BalanceChanged += () => told++;
        user.AddCoins(100, PVXUser.CoinsEarnedMethod.Ads, storeBackup: false);
        Assert.False(user.SpendCoins(101));
        Assert.True(user.SpendCoins(100));
        Assert.Equal((0, 100, 2), (user._coins, user.coinsEarnedTodayViaAds, told));
        user.OverrideCoinBalance(350_001);
        user.OverrideCoinBalance(5);
        Assert.Equal((350_001, 2), (user._coins, user.GetStoreMultiplier()));
    }

    [Theory]
    [InlineData(100, 130, false), InlineData(100, 131, true), InlineData(350, 15, false)]
    [InlineData(350, 16, true), InlineData(100, 100, false)]
    public void Sharing_pays_once_a_month(int last, int today, bool due) => Assert.Equal(due, SocialManager.IsShareRewardDue(last, today));
}
