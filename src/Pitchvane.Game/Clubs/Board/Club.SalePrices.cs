namespace Pitchvane.Game;

/// <summary>Clubs change hands: what they cost, and when.</summary>
public sealed partial class Club
{
    /// <summary>The price of a club six divisions down, or of the weakest of a country that has fewer.</summary>
    private const int cheapestTier = 6;

    /// <summary>
    /// In coins. Fans and a high division make a club dear, poor health makes it cheap, and so do many better clubs in its country.
    /// </summary>
    public int GetTakoverCost()
    {
        var depth = Math.Max(Math.Min((float)_tier, cheapestTier), cheapestTier * GetDepthAtHome());
        float fans = Math.Max(_fanbase, 1), threshold = Math.Max(_financeController.GetThreshold(), 1);
        var price = 200_000 / (0.5f * _financeController._financialHealth + depth)
            + fans / (5 * _boardType + 20)
            + _financeController._balance / threshold * 5_000 / fans;
        return (int)Utils.RoundToIncrement(price, 5_000);
    }

    /// <summary>For which the user could become its chairman today; nothing where he cannot, or would lose it tomorrow.</summary>
    public int? GetPriceFor(PVXUser user) => user.InBoardroom && MyClub is null && _currentLeague is not null
        && !user.HasManangedClubInTheLastYear(this) && CanBuyClubToday() ? GetTakoverCost() : null;

    /// <summary>What the user gets back; it takes him sixteen months to earn the full share.</summary>
    public int GetSellClubCost()
    {
        var months = (DataManager.CurrentUser?.GetTimeInCurrentJob() ?? 0) / 30f;
        return (int)Utils.RoundToSignificantFigure(GetTakoverCost() * 0.7f * Math.Min(months * 0.05f + 0.2f, 1));
    }

    /// <summary>Nobody sells during a good season.</summary>
    public bool CanBuyClubToday()
    {
        if (DateManager.gameDate.Month is >= 6 and <= 10) return true;
        if (_leagueRank <= 8) return false;
        for (var tier = 1; tier <= CompetitionManager.GetCupCountForCountry(_countryID); tier++)
            if (HasWonOrIsInLastFourOrLaterOfComp(CompetitionManager.GetCupID(_countryID, tier))) return false;
        return !Array.Exists(CompetitionManager.ContinentalIDs, HasWonOrIsInLastFourOrLaterOfComp);
    }

    /// <summary>Whoever went out in the last rounds counts until the others have played them too.</summary>
    public bool HasWonOrIsInLastFourOrLaterOfComp(string cupID)
    {
        if (CompetitionManager.GetCompetitionWinner(cupID) == this) return true;
        var games = FixtureManager.GetAllFixturesForClubInCompetition(_clubID, cupID);
        if (games.Count == 0) return false;
        var round = games.Max(x => x._round);
        return round >= CompetitionManager.GetRoundCount(cupID) - 1
            && (games.Exists(x => !x._played)
                || FixtureManager.GetAllFixturesForCompetition(cupID).Exists(x => x._round == round && !x._played));
    }
}
