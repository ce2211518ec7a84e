namespace Pitchvane.Tests.Start;

/// <summary>What a career begins with, alone and after another one.</summary>
public sealed class UserCreationTests : IDisposable
{
    private readonly OwnFolder folder = new();
    private readonly TestWorld world = new();

    public UserCreationTests() => DataManager.CurrentUser = new PVXUser();

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    [Theory]
    [InlineData(-1, 40_000, 10, 45, 50, 1_000)]
    [InlineData(0, 0, 0, 45, 50, 1_000)]
    [InlineData(77, 77, 77, 77, 77, 1_000)]
    public void What_is_carried_over_never_makes_a_start_worse(
        int carried, int coins, int points, int rating, float reputation, int experience)
    {
        foreach (var key in (string[])["Coins", "DPs", "ManRating", "BusinessRating", "XP"])
            if (carried >= 0) Settings.SetInt($"BackedUp{key}1", carried);
        foreach (var key in (string[])["RepManager", "RepDirChair"])
            if (carried >= 0) Settings.SetFloat($"BackedUp{key}1", carried);
        UserCreation.CreateUser("Ann", "Lee", Country.Spain, "Welsh");
        var user = DataManager.CurrentUser!;
        Assert.Equal((coins, points, rating, experience), (user._coins, user._directorsPoints, user.managerialRating, user.userXP));
        Assert.Equal((reputation, reputation), (user.managerReputation, user.dirChairReputation));
        Assert.Equal((Country.Spain, true, MatchSpeed.Fast), (user._prefCountry, user.IsOutOfWork, user.matchSpeed));
    }
}
