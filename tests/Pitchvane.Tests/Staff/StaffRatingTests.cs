namespace Pitchvane.Tests;

public class StaffRatingTests : IDisposable
{
    private readonly StaffWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Everybody_is_worth_in_his_role_what_he_was_made_for()
    {
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            for (var rating = 50; rating <= 90; rating += 10)
                Assert.InRange(StaffWorld.AddStaff(role, null, rating).GetRatingForRole(role), 0.967f * rating, 1.027f * rating);
        }
    }

    [Fact]
    public void Equal_attributes_are_worth_the_same_in_every_role()
    {
        var staff = new Staff { _rating = 60, _attribute1 = 60, _attribute2 = 60, _attribute3 = 60, _attribute4 = 60, _attribute5 = 60 };
        for (var role = StaffType.Manager; role <= StaffType.Max; role++) Assert.Equal(60, staff.GetRatingForRole(role), 0.01f);
    }

    [Theory]
    [InlineData(90, 10, 95)]
    [InlineData(95, 10, 95)]
    [InlineData(52, -10, 49)]
    [InlineData(49, -10, 49)]
    [InlineData(55, 3, 58)]
    [InlineData(40, 3, 49)]
    public void A_rating_moves_within_its_bounds(int from, int change, int to)
    {
        foreach (var role in new[] { StaffType.Physiotherapist, StaffType.Manager })
        {
            var staff = new Staff { _position = role, _rating = (sbyte)from };
            if (role == StaffType.Manager)
                staff._attribute1 = staff._attribute2 = staff._attribute3 = staff._attribute4 = staff._attribute5 = from;
            staff.AdjustRatingByAmount(change);
            Assert.Equal(to, staff._rating);
            if (role == StaffType.Manager) Assert.Equal(to, staff._attribute3, 0.01f);
        }
    }

    [Fact]
    public void Wishes_follow_ability()
    {
        var coach = new Staff { _position = StaffType.Manager, _attribute3 = 20, _attribute4 = 80, _attribute5 = 60 };
        coach.GetDesiredRoles(out var main, out var backup);
        Assert.Equal((StaffType.HeadCoach, StaffType.U23Manager), (main, backup));

        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager2);
        Assert.True(assistant.IsDesiredRole(StaffType.AssistantManager1, false)
            && assistant.IsDesiredRole(StaffType.AssistantManager2, false));
        Assert.False(StaffWorld.AddStaff(StaffType.DefensiveCoach).IsDesiredRole(StaffType.DefensiveCoach, true));
    }

    [Theory]
    [InlineData(49, 0, 4)]
    [InlineData(50, 1, 4)]
    [InlineData(89, 4, 4)]
    [InlineData(120, 5, 4)]
    [InlineData(19, 0, 1)]
    [InlineData(20, 0, 2)]
    public void Ratings_have_their_qualifications(int rating, int coaching, int business) =>
        Assert.Equal((coaching, business), (Staff.GetCoachingLevelFromRating(rating), Staff.GetBusinessLevelFromRating(rating)));

    [Theory]
    [InlineData(14, 1, 1, 11)]
    [InlineData(14, 2, 1, 10)]
    [InlineData(21, 0, 0, 21)]
    public void A_manager_has_a_second_formation(int first, int mentality, int tactic, int second) => Assert.Equal((FormationID)second,
        new Staff { _preferredFormation = (FormationID)first, _mentality = (Mentality)mentality, _tactic = (DefensiveTactic)tactic }
            .GetSecondaryFormation());
}
