namespace Pitchvane.Game;

/// <summary>
/// How many clubs a league is meant to have may change from one game to the next. A season that has begun is played to its end
/// with the clubs that are in it; the next one begins with the new number.
/// </summary>
public sealed partial class League
{
    /// <summary>So many clubs may come up from outside the country's leagues in a season; without them it could not end.</summary>
    private int OutsidersNeeded => CompetitionManager.Leagues.Where(x => x._country == _country && x._bottomLeague)
        .Sum(x => x._automaticRelegation + (x.DefendsInOwnPlayoff ? 1 : 0));

    /// <summary>
    /// When everybody has gone up or down: from the top league to the last, what one has too many or too few falls to the next.
    /// </summary>
    public static void FitToPlannedSizes(IReadOnlyList<League> leagues)
    {
        var resized = leagues.Where(x => x._teamCount != x.Plan.Clubs).Select(x => x._country).ToHashSet();
        foreach (var league in leagues)
            if (resized.Contains(league._country)) league.FitToPlannedSize();
    }

    private void FitToPlannedSize()
    {
        var missing = Plan.Clubs - DataManager.Clubs.Count(x => x._countryID == _country && x.GetTier(false) == _tier);
        for (; missing < 0; missing++) GetLast()?.Relegate(Lower is { _splitLeague: true } && missing % 2 != 0);
        if (_bottomLeague) TakeInDummyClubs(Math.Min(missing, GetDummyClubs().Count - OutsidersNeeded));
        else for (; missing > 0; missing--) GetBestBelow()?.Promote((sbyte)_tier);
    }

    /// <summary>Of those that kept their place; the user has earned his.</summary>
    private Club? GetLast() => _teams.FindLast(x => x.GetTier(false) == _tier && x != MyClub);

    private Club? GetBestBelow() => CompetitionManager.Leagues
        .Where(x => x._country == _country && (x == Lower || (x._splitLeague && Lower is { _splitLeague: true })))
        .SelectMany(x => x._teams.Where(club => club.GetTier(false) == x._tier)).MinBy(x => x._leagueRank);
}
