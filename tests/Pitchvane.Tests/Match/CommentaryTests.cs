namespace Pitchvane.Tests.Match;

/// <summary>What the commentator says in a match.</summary>
public sealed class CommentaryTests : IDisposable
{
    private readonly MatchWorld world = new();
    private readonly CommentaryWords words = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void He_repeats_himself_only_when_everything_has_been_said()
    {
        var said = Enumerable.Range(0, 40).Select(_ => words.Miss()).ToList();
        Assert.Equal(20, said[..20].Distinct().Count());
        Assert.Equal(20, said[20..].Distinct().Count());
    }

    /// <summary>Without somebody who brought the ball in, no sentence speaks of him; and every hole in a sentence is filled.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void He_names_whoever_brought_the_ball_in_if_anybody_did(bool hasCrosser)
    {
        var (striker, crosser) = (Named(0, "S.Okoro"), Named(1, "K.Mensah"));
        var said = Enumerable.Range(0, 62).Select(_ => words.Shot(striker, ShotType.Cross, hasCrosser ? crosser : null)).ToList();
        Assert.All(said, x => Assert.Contains(striker.GetSurname(), x));
        Assert.Equal(hasCrosser, said.Exists(x => x.Contains(crosser.GetSurname())));
        Assert.DoesNotContain(said, x => x.Contains("  ") || x.Contains('{') || x.EndsWith(" ."));
    }

    [Theory]
    [InlineData(1, 20, "GoalLead", 4)]
    [InlineData(0, 20, "GoalLevel", 4)]
    [InlineData(0, 88, "GoalLateLevel", 2)]
    [InlineData(1, 90, "GoalLateLead", 2)]
    [InlineData(1, 91, "GoalLead", 4)]
    [InlineData(4, 90, "GoalFar", 3)]
    [InlineData(3, 21, "GoalRout", 2)]
    [InlineData(-1, 90, "GoalBack", 3)]
    public void A_goal_is_told_with_what_it_means(int lead, int minute, string family, int count) =>
        Assert.Contains(words.Score(world.Home, lead, minute), Enumerable.Range(1,
            count).Select(x => Texts.Get($"{family}_{x}", world.Home._clubName)));

    private Player Named(int index, string name)
    {
        var player = world.Home._squadController._allPlayers[index];
        player._playerName = name;
        return player;
    }
}
