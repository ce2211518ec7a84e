namespace Pitchvane.Tests.Squads;

public sealed class PlayerGrowthTests : IDisposable
{
    private readonly SquadWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Growth_goes_by_calendar_months_and_coaching()
    {
        DateManager.SetDate("6/7/2023");
        var club = SquadWorld.AddClub(1);
        var player = SquadWorld.AddPlayer(club, PlayingPosition.CB, 80);
        player._dob = new DateTime(2003, 3, 15);
        player._cumulativeGrowth = 0.5f;
        Assert.Equal(244, player.GetGrowthMonth());

        club._clubRating = (int)(player.GetPotential() - 10);
        player.ApplyGrowth();
        Assert.Equal(0.5125f, player._cumulativeGrowth, 0.0005f);

        player._cumulativeGrowth = 0.5f;
        DataManager.CurrentUser!.userMessageData.playersGivenGrowthBoost.Add(player._pID);
        player.ApplyGrowth();
        Assert.Equal(0.5375f, player._cumulativeGrowth, 0.0005f);
    }

    [Fact]
    public void From_32_on_players_decline_and_hopeless_ones_never_grow()
    {
        var old = SquadWorld.AddPlayer(null, PlayingPosition.CB, 80, age: 34);
        old.ApplyGrowth();
        Assert.InRange(old._cumulativeGrowth, 0.99f, 0.9999f);
        Assert.Equal(80, old._overall);

        var hopeless = new Player { _dob = new DateTime(2004, 1, 1), _clubID = Club.FREE_AGENT };
        hopeless.ApplyGrowth();
        Assert.Equal(0, hopeless._cumulativeGrowth);
    }

    [Fact]
    public void New_players_are_what_was_asked_for()
    {
        for (var position = PlayingPosition.GK; position <= PlayingPosition.CF; position++)
        {
            var asked = 0;
            for (var i = 0; i < 40; i++)
            {
                var player = new Player { _playerName = "B.Dahl", _dominantFoot = IsOnTheLeft(position) ? Side.Left : Side.Right };
                player.GenerateAsNewPlayer(75, position, Country.Norway, 20, false);
                if (player._position == position) asked++;
                Assert.EndsWith(".Dahl", player._playerName);
                Assert.InRange(player.GetPotential(), 66, 82);
                Assert.InRange(player.GetAge(), 20, 21);
                Assert.InRange(player._cumulativeGrowth, 0.3f, 0.5f);
                Assert.Equal((65f, 50f, (sbyte)-1, true),
                    (player._fitness, player._matchSharpness, player._injuryIndex, player.IsFreeAgent));
                Assert.InRange(player._weight, 60, 95);
            }
            Assert.True(asked >= 20, $"only {asked} of 40 became {position}");
        }
    }

    [Theory]
    [InlineData(30, 45)]
    [InlineData(99, 92)]
    public void Potential_stays_in_its_range(float asked, float built)
    {
        var player = new Player();
        player.GenerateAsNewPlayer(asked, PlayingPosition.CB, Country.Norway, 30, false);
        Assert.InRange(player.GetDefending(), built - 3, built + 2.1f);
    }

    [Fact]
    public void Retraining_makes_another_player_of_him()
    {
        var player = SquadWorld.AddPlayer(SquadWorld.AddClub(1), PlayingPosition.CB, 78);
        player._dominantFoot = Side.Right;
        var before = player.m_finishing;
        player.RetrainForNewPosition(76, PlayingPosition.LW);
        Assert.Equal((PlayingPosition.LW, Side.RightPrefersLeft, before), (player._position, player._dominantFoot, player.m_finishing));
        Assert.InRange(player._overall, 70, 79);
    }

    private static bool IsOnTheLeft(PlayingPosition position) =>
        position is PlayingPosition.LB or PlayingPosition.LWB or PlayingPosition.LM or PlayingPosition.LW;
}
