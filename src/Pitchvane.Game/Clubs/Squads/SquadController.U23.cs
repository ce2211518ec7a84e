namespace Pitchvane.Game;

/// <summary>The under-23 side: prospects, reserves short of practice, and the user's scholars.</summary>
public partial class SquadController
{
    private const int enoughForU23Match = 15;

    /// <summary>
    /// Builds the side anew, or gives the one built last. The two sides of a match share one list, so that they borrow
    /// nobody twice.
    /// </summary>
    public MatchSquad GetU23MatchDaySquad(bool selectSquad, List<int>? freeAgentsUsed)
    {
        if (selectSquad) _u23MatchSquad = CreateU23SquadFromAvailablePlayers(GetAllPlayersInU23Match(false), freeAgentsUsed);
        return _u23MatchSquad;
    }

    /// <summary>With the flag the staff proposes anew; without it those play who were named this week.</summary>
    public List<Player> GetAllPlayersInU23Match(bool generateNewListForMyClub)
    {
        var story = DataManager.UserMsgData();
        var isApproved = IsOurs && !generateNewListForMyClub && story!.PlayersApprovedForNextU23Match.Count > 0;
        var players = isApproved
            ? _allPlayers.FindAll(x => story!.PlayersApprovedForNextU23Match.Contains(x._pID))
            : _allPlayers.FindAll(x => x._squadStatus == SquadStatus.Prospects && !x._onInternationalDuty);
        if (!isApproved && (!IsOurs || story is { FirstTeamPlayersApprovedForNextU23Match: true }))
            players.AddRange((GetFirstTeamPlayersInU23Match() ?? []).Take(Math.Max(enoughForU23Match + 1 - players.Count, 0)));
        players.RemoveAll(x => x.IsInjured());
        if (!IsOurs) return players;
        foreach (var scholar in YouthManager.secondYearScholars.Concat(YouthManager.firstYearScholars))
        {
            if (scholar is null) continue;
            scholar._shirtNumber = 0;
            players.Add(scholar);
        }
        return players;
    }

    /// <summary>Fit reserves who need a match, the youngest first.</summary>
    public List<Player>? GetFirstTeamPlayersInU23Match()
    {
        var players = _allPlayers
            .Where(x => x._squadStatus == SquadStatus.Reserves && x._matchSharpness < 70 && x._fitness > 90 && !x._onInternationalDuty)
            .OrderBy(x => x.GetAge()).Take(maxSeniorPlayersInU23Match).ToList();
        return players.Count > 0 ? players : null;
    }

    public MatchSquad CreateU23SquadFromAvailablePlayers(List<Player> involvedPlayers, List<int>? freeAgentsUsed) =>
        new U23Selection(this, involvedPlayers, freeAgentsUsed).Pick();

    /// <summary>A young free agent, or somebody who exists for this match alone.</summary>
    public Player CreateDummyPlayerForU23Match(PlayingPosition targetPos, List<int>? freeAgentsUsed)
    {
        var limit = _parentClub.GetClubRating() - 5;
        var candidates = DataManager.Players.FindAll(x => x.IsFreeAgent && x.GetRoundedOverallRating() < limit
            && x.IsSuitableForRole(targetPos, true) && x.GetAge() <= 23
            && freeAgentsUsed?.Contains(x._pID) != true);
        return candidates.Count > 0 ? candidates[Rng.Next(0, Math.Min(candidates.Count - 1, 10))] : GenerateU23Guest(targetPos);
    }

    private Player GenerateU23Guest(PlayingPosition position)
    {
        var people = DataManager.Players;
        var country = IsOurs && Rng.Next(0, 1000) < 900 ? _parentClub.GetCountry() : people[Rng.Next(0, people.Count)]._countryID;
        var guest = new Player { _pID = -1, _playerName = people[Rng.Next(0, people.Count)].InventNamesake() };
        guest.GenerateAsNewPlayer(YouthManager.GetYouthPlayerPotential(), position, country, Rng.Next(17, 24), false);
        guest.ApplyGrowth();
        int strong = Rng.Next(1, 11), weak = Rng.Next(1, 11);
        guest._dominantFoot = strong > 6
            ? weak > 6 ? Side.RightPrefersLeft : Side.Left
            : weak > 7 ? Side.LeftPrefersRight : Side.Right;
        guest._shirtNumber = 0;
        return guest;
    }
}
