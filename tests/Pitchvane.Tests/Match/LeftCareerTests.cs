using System.Runtime.CompilerServices;

namespace Pitchvane.Tests.Match;

public sealed class LeftCareerTests
{
    /// <summary>The next one needs the room.</summary>
    [Fact]
    public void Nothing_keeps_a_career_that_was_left_after_a_match()
    {
        var club = Play();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.False(club.IsAlive);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Play()
    {
        using var world = new HubWorld();
        var match = new Fixture
        {
            _compID = world.Club._currentLeague!._compID,
            _fixtureType = FixtureType.League,
            _matchDate = DateManager.gameDate,
        };
        match.SetClubs(world.Club, DataManager.Clubs.Find(x => x != world.Club && x._currentLeague == world.Club._currentLeague)!);
        world.Game._todaysFixture = match;
        world.Game.PlayMyMatch();
        Scenes.Load(SceneName.PostMatch);
        for (var i = 0; i < 4; i++) world.Host.Tick(0.5f);
        Assert.IsType<EndMatchPanel>(PanelManager.Foremost);
        return new(world.Club);
    }
}
