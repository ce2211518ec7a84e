namespace Pitchvane.Game;

/// <summary>Retired players' records are used again for newcomers, so that the world does not grow without end.</summary>
public static partial class DataManager
{
    /// <summary>What new records can be called, collected when the first of a year needs it.</summary>
    private static readonly Dictionary<Country, List<string>> namesByCountry = [];

    public static void PlayerRetired(Player player)
    {
        if (EmptyPlayers.Contains(player)) Log.Error("Retiring player who is already retired");
        else EmptyPlayers.Insert(EmptyPlayers.FindLastIndex(x => x.SeasonsRetired > 0 || x._pID < player._pID) + 1, player);
    }

    public static short GetNextFreePlayerID() => (short)(playersByID.HighestID + 1);

    /// <summary>A record to turn into a new player, if possible of a man of that nationality.</summary>
    public static Player GetEmptyPlayer(Country nationality)
    {
        if (nationality == Country.Other) nationality = CompetitionManager.GetRandomCountry();
        var place = nationality == Country.Max ? -1 : EmptyPlayers.FindIndex(x => x._countryID == nationality && IsForgotten(x));
        if (place < 0)
        {
            while (EmptyPlayers.Count > 0 && EmptyPlayers[0]._currentClub != null)
            {
                Log.Error("Empty Player has Club");
                EmptyPlayers.RemoveAt(0);
            }
            place = EmptyPlayers.FindIndex(IsForgotten);
        }
        if (place >= 0)
        {
            var player = EmptyPlayers[place];
            EmptyPlayers.RemoveAt(place);
            return player;
        }
        return MakePlayer(nationality);
    }

    /// <summary>As long as there is something to read about him, or to be heard, his record stays his own.</summary>
    private static bool IsForgotten(Player player) => player._currentClub == null && !Newspaper.IsFarewellPending(player)
        && !MailManager.IsAnyAbout(player) && !TickerTapeList.IsAnyAbout(player) && !SocialMediaNews.IsAnyAbout(player)
        && !TransferMarket.IsInHistory(player);

    private static bool IsForgotten(Staff member) => !Newspaper.IsAnyAbout(member)
        && !MailManager.IsAnyAbout(member) && !TickerTapeList.IsAnyAbout(member) && !SocialMediaNews.IsAnyAbout(member);

    /// <summary>Collects the retired, those retired longest first.</summary>
    private static void FillPlayerPool()
    {
        EmptyPlayers.Clear();
        namesByCountry.Clear();
        EmptyPlayers.AddRange(Players.Where(x => x.IsRetired).OrderByDescending(x => x.SeasonsRetired));
    }

    private static Player MakePlayer(Country nationality)
    {
        var player = new Player { _pID = GetNextFreePlayerID(), _countryID = Country.England, _playerName = "A.Marlow" };
        if (Players.Count > 0)
        {
            if (nationality == Country.Max) nationality = Players[Rng.Next(0, Players.Count)]._countryID;
            var names = GetNames(nationality);
            player._countryID = nationality;
            player._playerName = names[Rng.Next(0, names.Count)];
        }
        int foot = Rng.Next(1, 11), other = Rng.Next(1, 11);
        player._dominantFoot = foot <= 6
            ? other >= 8 ? Side.LeftPrefersRight : Side.Right
            : other >= 7 ? Side.RightPrefersLeft : Side.Left;
        Players.Add(player);
        return player;
    }

    /// <summary>Of everybody from there, or of the whole world when they are too few.</summary>
    private static List<string> GetNames(Country nationality)
    {
        if (namesByCountry.TryGetValue(nationality, out var names)) return names;
        var countrymen = Players.FindAll(x => x._countryID == nationality);
        return namesByCountry[nationality] = (countrymen.Count > 30 ? countrymen : Players).ConvertAll(x => x._playerName);
    }
}
