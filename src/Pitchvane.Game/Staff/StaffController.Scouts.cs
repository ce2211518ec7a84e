namespace Pitchvane.Game;

public sealed partial class StaffController
{
    private const int LongestReport = 6;

    /// <summary>Who looks at a player: the academy manager at the user's scholars, a scout at everybody else.</summary>
    public Staff? GetScoutForPlayer(Player player)
    {
        if (player.IsScholar) return GetStaffMember(StaffType.AcademyManager);
        var headScout = _allStaff[(int)StaffType.HeadScout];
        return PlaysAtHome(player) ? headScout : _allStaff[(int)StaffType.OverseasScout] ?? headScout;
    }

    /// <summary>How much longer the scout needs than a man of the club's standing.</summary>
    public float GetScoutMod(Player player) => GetScoutForPlayer(player) is { } scout
        ? Math.Clamp((_parentClub.GetClubRating() / (float)scout.GetRating() - 1) * 4 + 1, 0.5f, 2)
        : 0;

    /// <summary>What a report on a player's potential costs and when it comes. False when nobody can write it.</summary>
    public bool GetPotentialReportDetails(Player player, out int coinCost, out int days, out int expeditedCost,
        out float expeditedDays)
    {
        coinCost = days = expeditedCost = 0;
        expeditedDays = 0;
        if (GetScoutForPlayer(player) is not { } scout) return false;

        (coinCost, var factor) = player.IsScholar ? (250, 2)
            : PlaysAtHome(player) ? (400, 2)
            : (scout._position == StaffType.OverseasScout ? 500 : 750, 4);
        days = (int)MathF.Ceiling(GetScoutMod(player) * factor);
        foreach (var report in TransferMarket.scoutReports)
        {
            if (report.reportType == PlayerScoutReport.PlayerScoutReportType.PotentialReport && report.daysRemaining > 0
                && report.staffRole == scout._position)
                days++;
        }
        days = Math.Min(days, LongestReport);
        expeditedCost = coinCost;
        expeditedDays = 2;
        return true;
    }

    private bool PlaysAtHome(Player player) => (player._currentClub?._countryID ?? player._countryID) == _parentClub._countryID;
}
