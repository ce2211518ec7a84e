namespace Pitchvane.Tests.Match;

public sealed class FormationTests
{
    [Theory]
    [InlineData(10, 6, 13, 10, 5)]
    [InlineData(0, 0, 20, 0, 10)]
    [InlineData(0, 0, 0, 20, 20)]
    public void Rows_count_double(int x, int y, int otherX, int otherY, int distance) =>
        Assert.Equal(distance, new PitchCoord(otherX, otherY).Distance(new PitchCoord(x, y)));

    [Theory]
    [InlineData(3, 17, PlayingPosition.LW)]
    [InlineData(4, 17, PlayingPosition.CAM)]
    [InlineData(16, 20, PlayingPosition.CF)]
    [InlineData(17, 15, PlayingPosition.RM)]
    [InlineData(10, 1, PlayingPosition.GK)]
    public void Every_cell_belongs_to_a_position(int x, int y, PlayingPosition position) =>
        Assert.Equal(position, FormationManager.GetPosForPitchCoord(new PitchCoord(x, y)));

    [Fact]
    public void Tactics_move_everybody_but_the_keeper()
    {
        Assert.Equal([24, 21, 23], (int[])[Row(9, DefensiveTactic.HighPressing), Row(9, DefensiveTactic.DropOff),
            FormationManager.GetPositionOrigin(FormationID.Preset_442, 9, Mentality.Attacking).y]);
        Assert.Equal(0, Row(0, DefensiveTactic.HighPressing));

        static byte Row(int slot, DefensiveTactic tactic) => FormationManager.GetPositionOrigin(FormationID.Preset_442, slot, tactic).y;
    }
}
