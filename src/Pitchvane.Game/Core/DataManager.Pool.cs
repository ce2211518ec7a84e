namespace Pitchvane.Game;

/// <summary>Retired players' records are used again for newcomers, so that the world does not grow without end.</summary>
public static partial class DataManager
{
    public static void PlayerRetired(Player player)
    {
        if (EmptyPlayers.Contains(player)) Log.Error("Retiring player who is already retired");
        else EmptyPlayers.Add(player);
    }

    public static short GetNextFreePlayerID() => (short)(Players.Count == 0 ? 0 : Players.Max(x => x._pID) + 1);

    /// <summary>A record to turn into a new player, if possible of a man of that nationality.</summary>
    public static Player GetEmptyPlayer(int clubID, Country nationality)
    {
        if (nationality == Country.Other) nationality = CompetitionManager.GetRandomCountryForOtherCountriesClub(clubID);
        var place = nationality == Country.Max ? -1 : EmptyPlayers.FindIndex(x => x._currentClub == null && x._countryID == nationality);
        if (place < 0) place = EmptyPlayers.FindIndex(x => x._currentClub == null);
        if (place >= 0)
        {
            var player = EmptyPlayers[place];
            EmptyPlayers.RemoveAt(place);
            return player;
        }
        Log.Warning("Not enough empty players in pool");
        return MakePlayer(nationality);
    }

    private static Player MakePlayer(Country nationality)
    {
        var player = new Player { _pID = GetNextFreePlayerID(), _countryID = Country.England, _playerName = "A.Marlow" };
        if (Players.Count > 0)
        {
            if (nationality == Country.Max) nationality = Players[Rng.Next(0, Players.Count)]._countryID;
            var countrymen = Players.FindAll(x => x._countryID == nationality);
            var namesakes = countrymen.Count > 30 ? countrymen : Players;
            player._countryID = nationality;
            player._playerName = namesakes[Rng.Next(0, namesakes.Count)]._playerName;
        }
        int foot = Rng.Next(1, 11), other = Rng.Next(1, 11);
        player._dominantFoot = foot <= 6
            ? other >= 8 ? Side.LeftPrefersRight : Side.Right
            : other >= 7 ? Side.RightPrefersLeft : Side.Left;
        Players.Add(player);
        return player;
    }
}
