namespace Pitchvane.Tests.Squads;

public class PlayerRatingTests
{
    [Theory]
    [InlineData(7.9f, 2)]
    [InlineData(8, 2)]
    [InlineData(94, 248)]
    [InlineData(120, 248)]
    public void Attributes_are_stored_in_a_byte(float value, int stored)
    {
        var player = new Player();
        player.SetDefending(value);
        Assert.Equal(stored, player.m_defending);
    }

    [Fact]
    public void Growth_lifts_everything_but_pace()
    {
        var player = new Player { _baseLevel = 80, m_defending = 200, m_pace = 200 };
        Assert.Equal(77 * 0.8f, player.GetDefending(), 3);
        Assert.Equal(77, player.GetPace(), 3);
        player._cumulativeGrowth = 1;
        Assert.Equal(77, player.GetDefending(), 3);
    }

    [Fact]
    public void The_weights_of_every_position_add_up()
    {
        for (var position = PlayingPosition.CB; position <= PlayingPosition.CF; position++)
        {
            var player = MakeAllRounder(position, crossing: 75);
            player.UpdateOverallRating();
            Assert.Equal(70.7f, player._overall, 2);
            // Where he belongs he suffers nothing, and crossing helps those on the flanks.
            Assert.Equal(position.ToString()[0] is 'L' or 'R' ? 70.7f : 70, player.GetRatingForPosition(position), 2);
        }
    }

    [Fact]
    public void A_wide_midfielder_is_rated_otherwise_as_a_whole_than_at_his_place()
    {
        var player = MakeAllRounder(PlayingPosition.LM, crossing: 60);
        player.SetMidfielding(85);
        player.UpdateOverallRating();
        Assert.True(player.GetRatingForPosition(PlayingPosition.LM) > player._overall / 1.01f + 0.7f);
    }

    [Theory]
    [InlineData(PlayingPosition.LW, PlayingPosition.GK, -4)]
    [InlineData(PlayingPosition.RW, PlayingPosition.GK, -2)]
    [InlineData(PlayingPosition.CM, PlayingPosition.CF, -4)]
    [InlineData(PlayingPosition.LWB, PlayingPosition.RW, -3)]
    [InlineData(PlayingPosition.LWB, PlayingPosition.CF, -4)]
    [InlineData(PlayingPosition.GK, PlayingPosition.CF, 0)]
    public void Playing_out_of_position_costs(PlayingPosition own, PlayingPosition zone, float cost) =>
        Assert.Equal(cost, new Player { _position = own }.PositionalModifier(zone));

    [Theory]
    [InlineData(80, 60, 60, 50, Side.Left, PlayingPosition.CB)]
    [InlineData(80, 60, 60, 80, Side.Left, PlayingPosition.LB)]
    [InlineData(80, 75, 75, 80, Side.LeftPrefersRight, PlayingPosition.RWB)]
    [InlineData(60, 80, 70, 50, Side.Right, PlayingPosition.CAM)]
    [InlineData(70, 80, 60, 50, Side.Right, PlayingPosition.CDM)]
    [InlineData(70, 80, 70, 50, Side.Right, PlayingPosition.CM)]
    [InlineData(70, 80, 70, 75, Side.RightPrefersLeft, PlayingPosition.LM)]
    [InlineData(60, 70, 80, 75, Side.Right, PlayingPosition.RW)]
    [InlineData(80, 80, 80, 50, Side.Right, PlayingPosition.CF)]
    public void Attributes_tell_where_somebody_plays_best(
        float def, float mid, float atk, float crossing, Side foot, PlayingPosition best) =>
        Assert.Equal(best, Player.GetBestPositionFromStats(def, mid, atk, crossing, foot));

    [Fact]
    public void Outfield_players_can_learn_four_positions_and_goalkeepers_none()
    {
        var player = MakeAllRounder(PlayingPosition.CB, crossing: 60);
        player.GetPotentialPositions(out var options, out var ratings);
        Assert.Equal([PlayingPosition.CDM, PlayingPosition.CM, PlayingPosition.LB, PlayingPosition.RB], options);
        Assert.Equal(ratings.OrderDescending(), ratings);
        player._position = PlayingPosition.GK;
        player.GetPotentialPositions(out options, out _);
        Assert.Empty(options);
    }

    [Fact]
    public void Managers_pick_by_their_own_habits()
    {
        DateManager.SetDate("10/1/2024");
        var tired = MakeAllRounder(PlayingPosition.CM, crossing: 60);
        tired._dob = new DateTime(1996, 1, 1);
        tired._fitness = 60;
        tired._matchSharpness = 90;
        var fresh = MakeAllRounder(PlayingPosition.CM, crossing: 60);
        fresh._dob = new DateTime(2004, 1, 1);
        fresh._fitness = 100;
        fresh._matchSharpness = 60;
        fresh.SetMidfielding(68);
        int Lead(SquadController.SelectionPreference habit) => tired.GetSelectionRating(new PitchCoord(10, 14), habit)
            - fresh.GetSelectionRating(new PitchCoord(10, 14), habit);
        Assert.True(Lead(SquadController.SelectionPreference.Default) > 0);
        Assert.True(Lead(SquadController.SelectionPreference.RestPlayers) < -1000);
        Assert.True(Lead(SquadController.SelectionPreference.RaiseSharpness) < -700);
        Assert.InRange(Lead(SquadController.SelectionPreference.Tinkerer), -2000, -1000); // fresh legs, not youth, decide
        DateManager.SetDate(DateManager.GetGameStartDate());
    }

    private static Player MakeAllRounder(PlayingPosition position, byte crossing)
    {
        var player = new Player { _position = position, _crossing = crossing, _baseLevel = 100 };
        player.m_defending = player.m_midfielding = player.m_attacking = player.m_finishing = player.m_pace = 180; // 70
        return player;
    }
}
