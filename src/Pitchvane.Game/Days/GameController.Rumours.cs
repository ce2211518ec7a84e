namespace Pitchvane.Game;

/// <summary>In spring the papers write about those whose contracts run out.</summary>
public sealed partial class GameController
{
    private const int MonthsLeft = 5, LikelyGap = 5;

    public void CheckForStaffAndPlayerRumours(DateTime today)
    {
        if (_myClub is not { } myClub || today.Month is not (3 or 4)) return;
        var place = today.Month - 3;
        if (today.Day <= 7) SpreadManagerRumour(myClub, place);
        if (today.Day > DateTime.DaysInMonth(today.Year, today.Month) - 7) SpreadPlayerRumour(myClub, place);
    }

    private static void SpreadManagerRumour(Club myClub, int place)
    {
        var managers = DataManager.Staffs.Where(x => x._position == StaffType.Manager && IsRival(x._currentClub, myClub)
            && x.GetRemainingContractMonths() <= MonthsLeft).OrderByDescending(x => x.GetRating());
        if (managers.ElementAtOrDefault(place) is { } manager && IsFamous(manager.GetRating(), manager._currentClub!))
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.ManagertoLeave, manager);
    }

    private static void SpreadPlayerRumour(Club myClub, int place)
    {
        var players = DataManager.Players.Where(x => IsRival(x._currentClub, myClub) && x.GetRemainingContractMonths() <= MonthsLeft)
            .OrderByDescending(x => x.GetRoundedOverallRating());
        if (players.ElementAtOrDefault(place) is not { } player
            || !IsFamous(player.GetRoundedOverallRating(), player._currentClub!)) return;
        var takers = DataManager.Clubs.FindAll(x => x != myClub && x != player._currentClub
            && Math.Abs(x.GetClubRating() - player.GetRoundedOverallRating()) <= LikelyGap);
        if (takers.Count > 0)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.PlayerRumour, new(player, takers[Rng.Next(0, takers.Count)]));
    }

    private static bool IsRival(Club? club, Club myClub) => club != myClub && Newspaper.Covers(club);

    /// <summary>His whole division knows him.</summary>
    private static bool IsFamous(int rating, Club club) => rating > club._currentLeague!.GetAverageSquadRating();
}
