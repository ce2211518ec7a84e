namespace Pitchvane.Game;

/// <summary>What the club has won this season.</summary>
public sealed partial class Club
{
    public bool HasWonLeague() => _currentLeague?.AllPlayed() == true && _leagueRank == 1;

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
