namespace Pitchvane.Game;

/// <summary>
/// Clubs that look for a manager. When somebody who manages is out of work, boards that have lost their patience make room:
/// once a day, as many as the list lacks, and never a whole division at once.
/// </summary>
public static class ManagerVacancies
{
    private const int enough = 10, settled = 129, longSettled = 199, farBelow = 10, veryFarBelow = 12;

    private static PVXUser User => DataManager.CurrentUser!;

    public static List<Club> Find()
    {
        var vacant = FindOpen();
        if (User._club >= 0) return vacant;
        var region = Utils.GetRegionFromCountry(User._prefCountry);
        var pool = DataManager.Clubs.FindAll(x => x._currentLeague is not null
            && User.MayApplyAt(x) && !vacant.Contains(x)
            && Utils.GetRegionFromCountry(x._countryID) == region && User.CanApplyForJob(x)
            && x._leagueRank >= x._currentLeague!.GetTeamCount() / 2 && x.GetStaffMember(StaffType.Manager) is { IsCaretaker: false });
        var mayMakeRoom = User.userMessageData.LastRoomMade != DateManager.gameDate.Date;
        User.userMessageData.LastRoomMade = DateManager.gameDate.Date;
        List<Club> impatient = mayMakeRoom ? [.. ChooseImpatient(pool).Take(enough - vacant.Count)] : [];
        foreach (var club in impatient) Sack(club);
        vacant.AddRange(impatient);
        AddPersuadable(pool.FindAll(x => !impatient.Contains(x)), vacant, mayMakeRoom);
        return vacant;
    }

    /// <summary>Only caretakers there, and nobody has to go.</summary>
    public static List<Club> FindOpen() =>
    [
        .. DataManager.Clubs
            .Where(x => User.CanTakeJobAtThisStageOfSeason(x)
                && x.GetStaffMember(StaffType.Manager) is null or { IsCaretaker: true } && !User.HasManangedClubInTheLastYear(x))
            .OrderByDescending(x => Math.Abs(User.GetRating() - x.GetClubRating())),
    ];

    /// <summary>At home one club of each division; if that is not enough, up to two of each division of the region.</summary>
    private static List<Club> ChooseImpatient(List<Club> pool)
    {
        List<Club> region =
        [
            .. pool.Where(x => IsWithinReach(x, below: 6, above: 8) && TimeInJob(x) > settled && (x._leagueRank - x._expectedRank > farBelow
                || x._leagueRank >= x._currentLeague!.GetTeamCount() - x._currentLeague.GetRelegationCount(automaticOnly: true)))
                .OrderBy(x => x._countryID).ThenBy(x => x.GetTier(false)),
        ];
        List<Club> chosen = [.. region.Where(x => x._countryID == User._prefCountry).DistinctBy(x => x.GetTier(false)).Reverse()];
        var others = region.FindAll(x => x._countryID != User._prefCountry);
        for (var i = others.Count - 1; i >= 0 && chosen.Count < enough; i--)
            if (chosen.Count(x => x._currentLeague == others[i]._currentLeague) <= 1) chosen.Add(others[i]);
        return chosen;
    }

    /// <summary>They would listen; only when nobody else looks for a manager do they part with theirs at once.</summary>
    private static void AddPersuadable(List<Club> pool, List<Club> vacant, bool mayMakeRoom)
    {
        var persuadable = pool.FindAll(x => IsWithinReach(x, below: 0, above: 12) && TimeInJob(x) > longSettled
            && (x._leagueRank - x._expectedRank > veryFarBelow || x._leagueRank >= x._currentLeague!.GetTeamCount() - 1));
        if (vacant.Count == 0 && mayMakeRoom)
        {
            for (var tries = 0; tries < 2 && persuadable.Count > 0; tries++)
            {
                var club = persuadable[Rng.Next(0, persuadable.Count)];
                Sack(club);
                vacant.Add(club);
                persuadable.Remove(club);
            }
        }
        vacant.AddRange(persuadable);
    }

    private static bool IsWithinReach(Club club, int below, int above) =>
        club.GetClubRating() >= Math.Max(User.GetRating() - below, 50) && club.GetClubRating() <= User.GetRating() + above;

    private static int TimeInJob(Club club) => club.GetStaffMember(StaffType.Manager)?.GetTimeInJob() ?? 0;

    private static void Sack(Club club)
    {
        if (club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false } manager)
            club._staffController.Fire(manager, severance: true, retiring: manager.RetirementRoll(), firedByBoard: true);
    }
}
