namespace Pitchvane.Game;

/// <summary>One division of one country.</summary>
public sealed partial class League : Competition
{
    /// <summary>The member clubs, in table order once a result has been reported.</summary>
    public readonly List<Club> _teams = [];
    public readonly int _automaticPromotion;
    public readonly int _automaticRelegation;

    /// <summary>So many clubs play in it this season.</summary>
    public int _teamCount;

    /// <summary>The lowest league of its country: its relegated clubs leave the league system.</summary>
    public readonly bool _bottomLeague;

    /// <summary>One of two parallel leagues on consecutive tiers.</summary>
    public readonly bool _splitLeague;
    public readonly string _playoffID;
    public readonly PlayoffType _playoffs;
    public int matchesRemaining;

    public League(LeaguePlan plan)
    {
        Plan = plan;
        (_compID, _displayName, _displayNameShort, _country, _tier) = (plan.ID, plan.Name, plan.ShortName, plan.Country, plan.Tier);
        (_automaticRelegation, _automaticPromotion) = (plan.Relegated, plan.Promoted);
        (_playoffs, _playoffID) = (plan.Playoffs, plan.PlayoffID ?? (plan.Playoffs == PlayoffType.None ? "" : plan.ID + "_P"));
        (_bottomLeague, _splitLeague) = (plan.Bottom, plan.Split);
        PopulateLeague(newSeason: false);
    }

    public LeaguePlan Plan { get; }

    private League? Upper => CompetitionManager.GetLeague(_country, _tier - 1);

    private League? Lower => CompetitionManager.GetLeague(_country, _tier + 1);

    /// <summary>Takes in the clubs that stand on the league's tier now, with empty rows.</summary>
    public void PopulateLeague(bool newSeason)
    {
        if (newSeason)
            foreach (var (i, club) in _teams.Index()) club.LastSeason.Keep(club._leagueInfo, _tier, i + 1);
        foreach (var club in _teams) club.ClearLeagueInfo();
        _teams.Clear();
        foreach (var club in DataManager.Clubs)
        {
            if (club._countryID != _country || club.GetTier(false) != _tier) continue;
            _teams.Add(club);
            club.SetCurrentLeague(this);
        }
        var fixtures = FixtureManager.InCompetition(_compID);
        var isUnderWay = !newSeason && fixtures.Count > 0;
        if (!isUnderWay) CheckTeamCount(newSeason);
        _teamCount = _teams.Count;
        matchesRemaining = isUnderWay ? fixtures.Count(x => !x._played) : _teamCount * (_teamCount - 1) / 2 * Plan.Meetings;
    }

    public bool AllPlayed() => matchesRemaining == 0;

    /// <summary>Its own table is still empty, and last season's known.</summary>
    public bool IsBetweenSeasons => !_teams.Exists(x => x._leagueInfo.played > 0) && _teams.Exists(x => x.LastSeason.Played > 0);

    /// <summary>A copy of the table.</summary>
    public List<Club> GetLeagueTable() => [.. _teams];

    public int GetTeamCount() => _teams.Count;

    public int GetAverageSquadRating() => _teams.Count == 0 ? 0 : _teams.Sum(x => x.GetClubRating()) / _teams.Count;

    public List<Player> GetLeaguePlayers() => [.. _teams.SelectMany(x => x._squadController._allPlayers)];

    /// <summary>A world that is wrong from the start is of no use to anybody; a career goes on with the clubs that it has.</summary>
    private void CheckTeamCount(bool isCareer)
    {
        if (_teams.Count == Plan.Clubs) return;
        Log.Error($"Incorrect Number of teams detected in league {_country} tier {_tier} found {_teams.Count} but expected {Plan.Clubs}");
        foreach (var club in _teams) Log.Error(club._clubName);
        if (!isCareer) throw new InvalidDataException(
            $"Incorrect Number of teams detected in league {_country} tier {_tier} date {DateManager.gameDate:M/d/yyyy}");
    }
}
