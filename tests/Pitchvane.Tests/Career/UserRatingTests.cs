using Pitchvane.Tests.Clubs;

namespace Pitchvane.Tests.Career;

/// <summary>Reputation, ratings and badges.</summary>
public sealed class UserRatingTests : IDisposable
{
    private readonly OwnFolder folder = new();
    private readonly MoneyWorld world = new(role: PVXUser.UserRole.Manager);

    private static PVXUser User => MoneyWorld.User;

    public UserRatingTests()
    {
        // A rating of 65 for a manager with reputation 60.
        User.currentAgent = -1;
        User.managerialRating = 49;
        User.userXP = 21_999;
    }

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    [Theory]
    [InlineData(60, 70, 10, 66), InlineData(84, 70, 10, 85), InlineData(86, 70, 10, 86), InlineData(70, 50, -10, 57)]
    public void Reputation_is_weighed(float before, int clubRating, float change, float after)
    {
        User.managerReputation = before;
        User.userXP += (int)(60 - before) * 1_000;
        Assert.Equal(65, User.GetRating(), 1f);
        SetClubRating(clubRating);
        User.AdjustReputation(change, useModifiers: true);
        Assert.Equal(after, User.managerReputation, 0.5f);
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Manager, 90, 3, 2), InlineData(PVXUser.UserRole.Manager, 64, 1, 0)]
    [InlineData(PVXUser.UserRole.Director, 90, 1, 0)]
    public void A_good_name_earns_managers_their_badges(PVXUser.UserRole role, float reputation, int badge, int messages)
    {
        User.userRole = role;
        User.reputation = reputation;
        User.AdjustReputation(-1, useModifiers: false);
        Assert.Equal(badge, User.GetCoachingLevel());
        Assert.Equal(messages, TickerTapeList.Messages.Count);
        Assert.Equal(messages > 0 ? badge : 0, Settings.GetInt("Badge1"));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Manager, 3_999, 57), InlineData(PVXUser.UserRole.Manager, 4_000, 58)]
    [InlineData(PVXUser.UserRole.Chairman, 0, 65)]
    public void Rating_is_reputation_experience_and_qualification(PVXUser.UserRole role, int xp, float rating)
    {
        (User.userRole, User.userXP, User.managerialRating, User.businessRating) = (role, xp, 40, 20);
        User.managerReputation = 72;
        User.dirChairReputation = 70;
        Assert.Equal(rating, User.GetRating());
    }

    [Fact]
    public void Badges_are_remembered_for_the_next_career_in_the_slot()
    {
        User.managerialRating = 100;
        User.UpgradeToLevel(6);
        Assert.Equal((99, 6), (User.managerialRating, Settings.GetInt("Badge1")));
        User.businessRating = 5;
        Assert.Equal((1, 10), (User.GetBusinessLevel(), User.businessRating));

        Settings.SetInt("Badge1", 3);
        Settings.SetInt("BusinessBadge1", 2);
        var newcomer = new PVXUser();
        newcomer.Initialise();
        Assert.Equal((65, 20, 36), (newcomer.managerialRating, newcomer.businessRating, newcomer.domCupWinners["E_1C"]));
    }

    private static void SetClubRating(int rating)
    {
        foreach (var player in MoneyWorld.Club._squadController._allPlayers) player._overall = rating;
        MoneyWorld.Club.UpdateClubRating();
        Assert.Equal(rating, MoneyWorld.Club.GetClubRating());
    }
}
