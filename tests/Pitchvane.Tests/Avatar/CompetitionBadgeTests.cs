namespace Pitchvane.Tests;

public sealed class CompetitionBadgeTests
{
    [Theory]
    [InlineData("F", 0, true, 255, 255, 255)]
    [InlineData("E_1", 0, true, 230, 0, 49)]
    [InlineData("E_2_P", 0, true, 230, 0, 49)]
    [InlineData("SC1", 0, true, 1, 0, 154)]
    [InlineData("S_1", 0, true, 255, 255, 72)]
    [InlineData("U23", 0, true, 0, 0, 90)]
    [InlineData("ROW_P", 0, true, 230, 0, 49)]
    [InlineData("E_1C", 1, true, 230, 0, 49)]
    [InlineData("SC1C", 1, true, 1, 0, 154)]
    [InlineData("E_C2", 2, false, 255, 255, 255)]
    [InlineData("UEFA_2", 6, false, 255, 255, 255)]
    [InlineData("COPA_1", 7, false, 255, 255, 255)]
    [InlineData("GS", 8, false, 255, 255, 255)]
    [InlineData("", 0, false, 255, 255, 255)]
    public void An_id_is_enough_for_a_badge(string id, int picture, bool onShield, int red, int green, int blue)
    {
        var badge = new CompetitionBadge();
        badge.SetCompetition(id);
        Assert.Equal((picture, onShield), (badge.Number, badge.OnShield));
        Assert.Equal(new Color(red / 255f, green / 255f, blue / 255f), badge.ShieldColor);
    }

    [Fact]
    public void What_an_id_does_not_say_stays()
    {
        var badge = new CompetitionBadge();
        badge.SetCompetition("P_1");
        var portugal = (badge.ShieldColor, badge.FrontColor);
        badge.SetCompetition("SX1C");
        Assert.Equal((1, true, portugal), (badge.Number, badge.OnShield, (badge.ShieldColor, badge.FrontColor)));
        badge.SetCompetition("WORLDS");
        Assert.Equal((1, false), (badge.Number, badge.OnShield));
    }
}
