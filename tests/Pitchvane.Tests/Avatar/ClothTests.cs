namespace Pitchvane.Tests;

public sealed class ClothTests
{
    [Fact]
    public void Words_can_be_read_on_every_clubs_cloth()
    {
        using var world = new TestWorld();
        foreach (var club in DataManager.Clubs)
        {
            var cloth = Cloth.Of(club);
            foreach (var words in (Color[])[cloth.Colours.Text, cloth.Colours.Soft])
                Assert.True(cloth.Ground.Contrast(words) >= 4.45f && cloth.Soft.Contrast(words) >= 4.45f, club._clubName);
        }
    }

    [Fact]
    public void Visitors_in_the_hosts_colour_turn_theirs_round()
    {
        using var world = new TestWorld();
        var hosts = DataManager.Clubs[0];
        var alike = DataManager.Clubs.First(x => x != hosts && x._color1 == hosts._color1 && x._color2 != hosts._color2);
        Assert.Equal(Utils.HexToColor(alike._color2), Cloth.OfVisitors(alike, hosts).First);
    }
}
