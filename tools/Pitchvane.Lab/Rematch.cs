namespace Pitchvane.Lab;

/// <summary>Two clubs that can play each other as often as one likes.</summary>
internal static class Rematch
{
    public static readonly DateTime MidSeason = new(2023, 10, 7); // in June nobody is fit

    public static Fixture Prepare(Club home, Club away)
    {
        Refresh(home);
        Refresh(away);
        var fixture = new Fixture { _compID = "F", _fixtureType = FixtureType.Friendly, _matchDate = DateManager.gameDate };
        fixture.SetClubs(home, away);
        return fixture;
    }

    /// <summary>As they were before the match before.</summary>
    private static void Refresh(Club club)
    {
        foreach (var player in club._squadController._allPlayers)
        {
            player._injuryIndex = -1;
            player._matchSharpness = 80;
            player.ForceEndBan();
            player.ApplyFitnessChange(100);
        }
    }
}
