namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>A result has changed a club's row.</summary>
    public static event Action? LeagueInfoUpdated;

    public void AddLeagueResult(int goalsFor, int goalsAgainst)
    {
        _leagueInfo.AddResult(goalsFor, goalsAgainst);
        LeagueInfoUpdated?.Invoke();
    }

    public void ClearLeagueInfo() => _leagueInfo.Clear();

    public void SetCurrentLeague(League? league)
    {
        _currentLeague = league;
        caclulatedJobDifficulty = -1;
    }

    public void SetLastSeasonRank() => _lastSeasonRank = _leagueRank;

    public bool CheckForPromotion() =>
        _currentLeague is { } league && (_leagueRank <= league._automaticPromotion || league.PromotionPlayoffWinner() == this);

    public bool CheckForRelegation() =>
        CompetitionManager.GetLeague(_countryID, _tier) is { } league
        && (_leagueRank > league._teamCount - league._automaticRelegation || league.RelegationPlayoffLoser() == this);

    public bool HasWonLeague() => _currentLeague?.AllPlayed() == true && _leagueRank == 1;

    public bool HasWonDomesticCup() => CompetitionManager.Cups.Exists(x => x._country == _countryID && x.GetCupWinner() == this);

    public bool HasWonInternationalCup() =>
        Array.Exists(["UEFA_1", "UEFA_2", "COPA_1"], x => CompetitionManager.GetCompetitionWinner(x) == this);

    [NotYet("fans, money, records and staff of a promotion")]
    public void Promote(sbyte newTier)
    {
        _lastSeasonRank = 50;
        if (_tier != 1) _tier = newTier;
    }

    [NotYet("fans, money, records and staff of a relegation")]
    public void Relegate(bool twoLeagueRelegation)
    {
        _lastSeasonRank = 0;
        _tier = _currentLeague is { _bottomLeague: true }
            ? (sbyte)(CompetitionManager.GetLeagueCountForCountry(_countryID) + 1)
            : (sbyte)(_tier + (twoLeagueRelegation ? 2 : 1));
    }

    /// <summary>The bigger a club, the slower it grows.</summary>
    public void AdjustFanbase(int amount)
    {
        var damping = amount > 0
            ? _fanbase switch { > 4_500_000 => 0.2f, > 4_000_000 => 0.4f, > 3_500_000 => 0.6f, > 3_000_000 => 0.8f, _ => 1 }
            : _fanbase switch { > 4_200_000 => 0.6f, > 3_400_000 => 0.8f, _ => 1 };
        _fanbase = Math.Clamp(_fanbase + (int)(amount * damping), minFanbase, maxFanbase);
    }
}
