namespace Pitchvane.Tests.Competitions;

public sealed class LeagueBandTests
{
    /// <summary>From the top: c, e for the continental cups, + promotion, o its play-offs, p relegation play-off, - relegation.</summary>
    [Theory]
    [InlineData("E_1", "cccc e ............ ---")]
    [InlineData("E_2", "++ oooo ............... ---")]
    [InlineData("G_1", "cccc e .......... p --")]
    [InlineData("SC2", "+ ooo .... p -")]
    public void A_place_tells_what_the_season_ends_with(string id, string bands)
    {
        using var world = new TestWorld();
        var league = CompetitionManager.GetLeagueByID(id)!;
        var clubs = league.GetLeagueTable().Count;
        var shown = Enumerable.Range(0, clubs).Select(x => LeagueBand.Of(league, clubs, x).Name).Select(x => (x.Key ?? $"{x}") switch
        {
            "Champions League" => 'c',
            "Europa League" => 'e',
            "UI_BandPromotion" => '+',
            "UI_BandPlayOffs" => 'o',
            "UI_BandRelegationPlayOff" => 'p',
            "UI_BandRelegation" => '-',
            _ => '.',
        });
        Assert.Equal(bands.Replace(" ", ""), string.Concat(shown));
    }
}
