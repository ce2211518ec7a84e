using Pitchvane.Tests.Squads;
using static Pitchvane.Game.Opinion;

namespace Pitchvane.Tests.Career;

/// <summary>What fans and board say of the user at home.</summary>
public sealed class OpinionTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club club = SquadWorld.AddClub(1);

    public void Dispose() => world.Dispose();

    /// <summary>His trust passes a limit with every result, and comes back with the next.</summary>
    [Theory]
    [InlineData(Waits, 75, Waits), InlineData(Waits, 76, Believes), InlineData(Believes, 68, Believes), InlineData(Believes, 65, Waits)]
    [InlineData(Waits, 43, Waits), InlineData(Waits, 40, Doubts), InlineData(Doubts, 48, Doubts), InlineData(Believes, 20, Doubts)]
    public void One_match_changes_no_opinion(Opinion before, float trust, Opinion after) =>
        Assert.Equal(after, Opinions.Follow(before, trust, club));

    [Theory]
    [InlineData(0, Waits, 90, Believes), InlineData(4, Waits, 90, Waits), InlineData(5, Waits, 90, Believes)]
    [InlineData(4, Believes, 90, Believes), InlineData(4, Believes, 60, Waits)]
    public void The_first_matches_of_a_season_make_no_hero(int played, Opinion before, float trust, Opinion after)
    {
        club._leagueInfo.played = played;
        Assert.Equal(after, Opinions.Follow(before, trust, club));
    }

    [Theory]
    [InlineData(0, Waits, Believes), InlineData(1, Waits, Waits), InlineData(1, Believes, Believes), InlineData(3, Believes, Waits)]
    [InlineData(3, Doubts, Waits)]
    public void Nobody_sings_about_the_user_of_a_club_that_is_far_below_its_target(int placesShort, Opinion before, Opinion after)
    {
        club._leagueRank = (sbyte)(club.GetExpectedFinishLowerBound() + placesShort);
        Assert.Equal(after, Opinions.Follow(before, 90, club));
    }
}
