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

    /// <summary>Defenders, midfielders and forwards by formation, in the order of the presets.</summary>
    [Fact]
    public void Each_formation_has_its_lines()
    {
        string[] lines = ["352", "343", "334", "352", "361", "343", "451", "442", "442", "424", "433", "433", "451", "451", "451", "442", "442",
            "433", "433", "532", "541", "000"];
        Assert.Equal(lines, Enum.GetValues<FormationID>().Select(x =>
            $"{FormationManager.GetDefenderCount(x)}{FormationManager.GetMidfielderCount(x)}{FormationManager.GetForwardCount(x)}"));
    }

    [Theory]
    [InlineData("4231", FormationID.Preset_4231)]
    [InlineData("442D", FormationID.Preset_442D)]
    [InlineData("4213", FormationID.Preset_433)]
    [InlineData(null, FormationID.Preset_433)]
    public void Formations_are_known_by_their_digits(string? digits, FormationID formation) =>
        Assert.Equal(formation, FormationManager.GetFormationFromString(digits));
}
