namespace Pitchvane.Game;

public sealed partial class ChampionsLeague
{
    /// <summary>
    /// The end of the second qualifying round: the holders, the countries' best and the six qualifiers make 32 clubs.
    /// </summary>
    private void AssembleGroups()
    {
        var participants = new HashSet<Club>();
        var qualified = new List<Club>();
        foreach (var second in GetGames(2).FindAll(x => x.IsReturn))
        {
            var winner = GetTieWinner(GetFirstLeg(second), second);
            participants.Add(second._homeTeam!);
            participants.Add(second._awayTeam!);
            qualified.Add(winner);
            Pay(second.GetOpponentOf(winner), 2, -1);
        }
        foreach (var game in GetGames(1))
        {
            participants.Add(game._homeTeam!);
            participants.Add(game._awayTeam!);
        }

        var pots = MakePots();
        PlaceHolders(pots, participants);
        for (var i = 0; i < qualified.Count; i++) pots[2 + i % 2].Add(qualified[i]);
        foreach (var (country, places) in groupPlaces) PlaceCountry(country, places, pots, participants);
        DrawGroups(pots, participants);
        PayAll(GroupClubs, 2, 1);
        Start(GroupRound, GroupMatches);
    }

    /// <summary>The second holder gives way to an outsider when one of the two comes from a country without a league.</summary>
    private static void PlaceHolders(List<Club>[] pots, HashSet<Club> participants)
    {
        var (champions, europa) = GetHolders();
        if (champions is not null) Enter(champions, 0);
        if (champions is not null && champions == europa) Log.Error("Champions league winner was also Uefa Winner");
        else if (HasLeague(champions) && HasLeague(europa)) Enter(europa!, europa!._countryID == champions!._countryID ? 1 : 0);

        for (var count = pots[0].Count + pots[1].Count; count < 2; count++)
        {
            var outsiders = DataManager.Clubs.FindAll(x => x._lastSeasonRank > 1 && !participants.Contains(x) && x != europa
                && x._countryID is Country.Poland or Country.Sweden or Country.Romania);
            if (outsiders.Count == 0) throw new InvalidOperationException("Unable to find dummy for group stage of Champions League");
            Enter(outsiders[Rng.Next(0, outsiders.Count)], 0);
        }

        bool HasLeague(Club? club) => club is not null && CompetitionManager.GetLeagueCountForCountry(club._countryID) > 0;

        void Enter(Club club, int pot)
        {
            participants.Add(club);
            pots[pot].Add(club);
        }
    }

    private void PlaceCountry(Country country, int places, List<Club>[] pots, HashSet<Club> participants)
    {
        var pointer = 0;
        if (GetLastTable(country) is not { } table)
        {
            foreach (var club in GetPlaces(country, places, participants).ToList())
            {
                participants.Add(club);
                PlaceInPot(pots, ref pointer, club);
            }
            return;
        }
        var holders = GetHolderList();
        foreach (var club in table)
        {
            if (places == 0) break;
            if (holders.Contains(club))
            {
                pointer = (pointer + 1) % GroupSize;
                continue;
            }
            if (!participants.Add(club))
                throw new InvalidOperationException($"Trying to add {club._clubName} to Champ league group stage twice");
            PlaceInPot(pots, ref pointer, club);
            places--;
        }
    }
}
