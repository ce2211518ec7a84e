namespace Pitchvane.Game;

/// <summary>What a player has on his back. Most clubs give out no numbers: their men wear that of their line on the team sheet.</summary>
public static class ShirtNumbers
{
    public static int Of(Player player)
    {
        if (player._shirtNumber > 0) return player._shirtNumber;
        if ((player._squadRef?._manager?._currentClub ?? player._currentClub)?._squadController is not { } squad) return 0;
        var isU23 = GameController.Instance?._todaysFixture?._fixtureType == FixtureType.U23;
        var (eleven, subs) = isU23 ? (squad._lastStartingU23Eleven, squad._lastStartingU23Subs) : (squad._lastStartingEleven, squad._lastStartingSubs);
        return eleven.Concat(subs).TakeWhile(x => x != player).Count() + 1;
    }
}
