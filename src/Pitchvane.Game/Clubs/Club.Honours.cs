namespace Pitchvane.Game;

/// <summary>What the club has won this season.</summary>
public sealed partial class Club
{
    public bool HasWonLeague() => _currentLeague?.AllPlayed() == true && _leagueRank == 1;

    /// <summary>From its last match until the first one of the next season.</summary>
    public bool IsChampion => HasWonLeague()
        || (_leagueRank == 1 && _leagueInfo.played == 0 && DateManager.gameDate is { Month: 6 or 7 or 8, Year: > DateManager.startYear });

    public bool HasWonDomesticCup()
    {
        var cups = CompetitionManager.GetCupCountForCountry(_countryID);
        for (var tier = 1; tier <= cups; tier++)
            if (CompetitionManager.GetCompetitionWinner(CompetitionManager.GetCupID(_countryID, tier)) == this) return true;
        return false;
    }

    public bool HasWonInternationalCup() =>
        Array.Exists(CompetitionManager.ContinentalIDs, x => CompetitionManager.GetCompetitionWinner(x) == this);
}
