namespace Pitchvane.Game;

public sealed partial class League
{
    /// <summary>The manager with the best share of points since the first of the month.</summary>
    public Staff? GetManagerOfTheMonth()
    {
        var today = DateManager.gameDate;
        var from = new DateTime(today.Year, today.Month, 1);
        Staff? best = null;
        var bestShare = -1f;
        foreach (var club in _teams)
        {
            if (club.GetStaffMember(StaffType.Manager) is not { IsCaretaker: false } manager) continue;
            var share = GetShareOfPoints(club, FixtureManager.GetFixturesForClubFromDate(club, from, true)!);
            if (share <= bestShare) continue;
            (best, bestShare) = (manager, share);
        }
        return best;
    }

    /// <summary>The manager with the best share of the season's points.</summary>
    public Staff? GetManagerOfTheSeason()
    {
        Staff? best = null;
        var bestShare = 0f;
        foreach (var club in _teams)
        {
            if (club.GetStaffMember(StaffType.Manager) is not { } manager) continue;
            var fixtures = FixtureManager.OfClub(club._clubID);
            if (fixtures.Count < _teams.Count / 2) continue;
            var share = GetShareOfPoints(club, fixtures);
            if (share <= bestShare) continue;
            (best, bestShare) = (manager, share);
        }
        return best;
    }

    private static float GetShareOfPoints(Club club, List<Fixture> fixtures)
    {
        var (points, possible) = (0, 0);
        foreach (var fixture in fixtures)
        {
            if (!fixture._played) continue;
            possible += 3;
            var winner = fixture.GetWinner();
            if (winner == club) points += 3;
            else if (winner is null) points++;
        }
        return possible == 0 ? 0 : (float)points / possible;
    }
}
