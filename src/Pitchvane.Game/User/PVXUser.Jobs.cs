using static Pitchvane.Game.DateManager;

namespace Pitchvane.Game;

/// <summary>Which clubs would have the user, and where he has been.</summary>
public sealed partial class PVXUser
{
    /// <summary>Clubs below this take anybody.</summary>
    private const int ratingWithoutConditions = 60;

    /// <summary>How far above his own rating a user may look; further before his first job.</summary>
    private const int reach = 6, reachOfNewcomer = 12, newcomerRating = 50;

    private const int lastDayForTheBrave = 10, daysToSettle = 90, daysOfPatience = 28;

    /// <summary>By badge, the highest division that it opens.</summary>
    private static readonly int[] bestTierForCoach = [6, 5, 4, 3, 2, 1], bestTierForBusiness = [5, 4, 3, 1];

    /// <summary>His career has not begun yet: he looks for his first club, or comes to it today.</summary>
    public bool IsNewcomer => GetTimeSinceLastJobBegan() == -1 && (MyClub is null || GetTimeInCurrentJob() == 0);

    /// <summary>What a club wants to see of somebody who has worked before.</summary>
    public static int RatingFor(Club club) => club.GetClubRating() - reach;

    public float MaxRatedJobYouCanApplyFor() => GetCoachingLevel() == Staff.CoachingLevels ? 100 : GetRating() + reach;

    public bool CanApplyForJob(Club? club) => club?._currentLeague is not null && (IsRatedFor(club) || HasBadgeFor(club));

    public bool IsRatedFor(Club club)
    {
        var limit = MaxRatedJobYouCanApplyFor();
        if (IsNewcomer && GetRating() <= newcomerRating) limit += reachOfNewcomer;
        var rating = club.GetClubRating();
        return limit >= rating || rating < ratingWithoutConditions || (IsNewcomer && club.IsModest);
    }

    /// <summary>Clubs that wouldn't pay him listen all the same for a few days in June, to whoever dares.</summary>
    public bool IsHeardBy(Club club) => CanApplyForJob(club)
        || (club._currentLeague is not null && gameDate is { Month: startMonth, Day: >= startDay and <= lastDayForTheBrave });

    /// <summary>Not at a club that he has just left, nor at one that he would lose within days.</summary>
    public bool MayApplyAt(Club club) => !HasManangedClubInTheLastYear(club) && IsHeardBy(club) && !club.IsOutOfLeagues;

    /// <summary>Whoever wants a club of his own looks for no job where he can have one.</summary>
    public bool WouldBuy(Club club) => userRole == UserRole.Chairman && club.GetPriceFor(this) is not null;

    /// <summary>Who manages and is out of work can have a manager removed, for a favour; but not where nobody would take him.</summary>
    public bool CanHaveManagerRemoved(Club club) => !InBoardroom && !IsNewcomer && MyClub is null && MayApplyAt(club)
        && club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false };

    /// <summary>False when there is nobody to remove, or he has too few points for it.</summary>
    public bool HaveManagerRemoved(Club club)
    {
        if (club.GetStaffMember(StaffType.Manager) is not { IsCaretaker: false } manager
            || !SpendDP(StoreManager.GetPersuadeClubForManagementRoleCost(club))) return false;
        club._staffController.Fire(manager, severance: false, retiring: manager.RetirementRoll(), firedByBoard: false);
        return true;
    }

    public bool HasBadgeFor(Club club) => club.GetTier(true) >= BestTier;

    /// <summary>From December on only clubs in trouble look for somebody new.</summary>
    public bool CanTakeJobAtThisStageOfSeason(Club? club)
    {
        if (club?._currentLeague is not { } league || club.IsOutOfLeagues) return false;
        if ((gameDate.Month, gameDate.Day).CompareTo((startMonth, startDay)) >= 0 && gameDate.Month < 12) return true;
        var teams = league.GetTeamCount();
        return club._leagueRank > Math.Min(teams / 2, 10)
            && (club._leagueRank >= teams - 4 || club._leagueRank > club._expectedRank + 5);
    }

    public bool CanResignFromJob() => true;

    public bool HasManagedInAnotherCountry(Country country)
    {
        foreach (var spell in Career)
            if (spell.HasClub && DataManager.GetClub(spell._clubID) is { } club && club._countryID != country) return true;
        return false;
    }

    /// <summary>The present club and the last one always count.</summary>
    public bool HasManangedClubInTheLastYear(Club? club)
    {
        if (club is null) return false;
        if (club == MyClub || _playerClubRecords.LastOrDefault()?._clubID == club._clubID) return true;
        return _playerClubRecords.Exists(x => x._clubID == club._clubID
            && TryReadDate(x._endDate, out var end) && (gameDate - end).Days < 365);
    }

    /// <summary>Whoever comes after a season's last match has no part in how it has ended, unless he had another job there.</summary>
    public bool HasComeTooLate => _currentClubRecords is { _played: 0 } spell && _playerClubRecords.LastOrDefault()?._clubID != _club
        && TryReadDate(spell._startDate, out var start) && FixtureManager.GetResults(_club).FirstOrDefault()?._matchDate.Date <= start;

    /// <summary>In days.</summary>
    public int GetTimeInCurrentJob() => _currentClubRecords is { } spell && TryReadDate(spell._startDate, out var start)
        ? (gameDate - start).Days
        : 0;

    /// <summary>Whoever waits for a new contract asks him then: what his predecessor was asked, he hasn't read.</summary>
    public bool IsOnFirstMorning => GetTimeInCurrentJob() == 1;

    /// <summary>In days, the present job left aside; -1 when there was none before.</summary>
    public int GetTimeSinceLastJobBegan()
    {
        for (var i = _playerClubRecords.Count - 1; i >= 0; i--)
            if (_playerClubRecords[i].HasClub && TryReadDate(_playerClubRecords[i]._startDate, out var start))
                return (gameDate - start).Days;
        return -1;
    }

    /// <summary>No board holds it against him yet how its club stands.</summary>
    public bool HasJustCome => GetCurrentJobStartDate(out var start) && (gameDate - start).Days < daysOfPatience;

    /// <summary>Agents ring nobody for a man who has only just unpacked.</summary>
    public bool IsSettlingIn => MyClub is not null && GetCurrentJobStartDate(out var start) && (gameDate - start).Days < daysToSettle;

    public bool GetCurrentJobStartDate(out DateTime jobStartDate)
    {
        jobStartDate = gameDate;
        return _currentClubRecords is { } spell && TryReadDate(spell._startDate, out jobStartDate);
    }

    private int BestTier => InBoardroom ? bestTierForBusiness[GetBusinessLevel() - 1] : bestTierForCoach[GetCoachingLevel() - 1];
}
