namespace Pitchvane.Game;

/// <summary>What a player has on his back. Most clubs give out no numbers: their men wear that of their line on the team sheet.</summary>
public static class ShirtNumbers
{
    private const int Most = 99;

    public static int Of(Player player)
    {
        if ((player._squadRef?._manager?._currentClub ?? player._currentClub)?._squadController is not { } squad)
            return player._shirtNumber;
        var isU23 = GameController.Instance?._todaysFixture?._fixtureType == FixtureType.U23;
        return isU23
            ? Of(player, squad._lastStartingU23Eleven, squad._lastStartingU23Subs)
            : Of(player, squad._lastStartingEleven, squad._lastStartingSubs);
    }

    /// <summary>Before the sheet is handed in.</summary>
    public static int Of(Player player, MatchSquad side) => Of(player, side._activePlayers, side._reserves);

    /// <summary>Nobody wears the number that another has for good.</summary>
    private static int Of(Player player, IEnumerable<Player?> eleven, IEnumerable<Player> subs)
    {
        if (player._shirtNumber > 0) return player._shirtNumber;
        var sheet = eleven.Concat(subs).OfType<Player>().ToList();
        var line = sheet.Where(x => x._shirtNumber <= 0).TakeWhile(x => x != player).Count();
        return Enumerable.Range(1, Most).Except(sheet.Select(x => (int)x._shirtNumber)).ElementAt(line);
    }
}
