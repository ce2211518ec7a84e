namespace Pitchvane.Tests;

public sealed class ColourTests
{
    [Theory]
    [InlineData(8, 0.043137f)]
    [InlineData(9, 0.96f)]
    [InlineData(-9, 0.96f)]
    [InlineData(-1, 0f)]
    public void Hair_colours_start_again_after_the_ninth(int id, float red) => Assert.Equal(red, AvatarManager.GetHairColor(id).R);

    [Theory]
    [InlineData(Country.Argentina, 3, "6ea7d5")]
    [InlineData(Country.France, 4, "3058ab")]
    [InlineData(Country.Wales, 2, "000000")]
    public void Nations_have_their_own_kits(Country country, int style, string second)
    {
        AvatarManager.GetInternationalKit((int)country, out var kitStyle, out _, out var colour2);
        Assert.Equal((style, Utils.HexToColor(second)), (kitStyle, colour2));
    }
}
