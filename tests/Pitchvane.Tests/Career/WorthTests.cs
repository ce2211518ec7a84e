using Pitchvane.Lab;

namespace Pitchvane.Tests.Career;

/// <summary>Whole seasons at clubs of all levels, played as users play them.</summary>
public sealed class WorthTests(ITestOutputHelper output)
{
    [Theory, Trait("Category", "Measurement")]
    [InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Chairman)]
    [InlineData(PVXUser.UserRole.Manager), InlineData(PVXUser.UserRole.Coach)]
    public void No_user_is_worth_more_or_less_to_his_club_than_is_fair(PVXUser.UserRole role)
    {
        var (figures, exitCode) = AnotherLab.Run("career", "--worth", "--role", $"{role}");
        output.WriteLine(string.Join('\n', figures));
        Assert.True(exitCode == 0, string.Join('\n', figures));
    }
}
