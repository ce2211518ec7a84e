namespace Pitchvane.Game;

/// <summary>Retired players' records are used again for newcomers, so that the world does not grow without end.</summary>
public static partial class DataManager
{
    public static void PlayerRetired(Player player)
    {
        if (EmptyPlayers.Contains(player)) Log.Error("Retiring player who is already retired");
        else EmptyPlayers.Add(player);
    }

    public static short GetNextFreePlayerID()
    {
        var next = 0;
        foreach (var player in Players) next = Math.Max(next, player._pID + 1);
        return (short)next;
    }

    /// <summary>A record to turn into a new player, if possible of a man of that nationality.</summary>
    public static Player GetEmptyPlayer(int clubID, Country nationality)
    {
        if (nationality == Country.Other) nationality = CompetitionManager.GetRandomCountryForOtherCountriesClub(clubID);
        var place = nationality == Country.Max ? -1 : EmptyPlayers.FindIndex(x => x._currentClub == null && x._countryID == nationality);
        if (place < 0)
        {
            while (EmptyPlayers.Count > 0 && EmptyPlayers[0]._currentClub != null)
            {
                Log.Error("Empty Player has Club");
                EmptyPlayers.RemoveAt(0);
            }
            if (EmptyPlayers.Count > 0) place = 0;
        }
        if (place >= 0)
        {
            var player = EmptyPlayers[place];
            EmptyPlayers.RemoveAt(place);
            return player;
        }
        Log.Info("Not enough empty players in pool");
        return MakePlayer(nationality);
    }

    /// <summary>Collects the retired, those retired longest first.</summary>
    private static void FillPlayerPool()
    {
        EmptyPlayers.Clear();
        for (var clubID = 0; clubID >= justRetired; clubID--)
            EmptyPlayers.AddRange(Players.Where(x => x._clubID == clubID));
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
