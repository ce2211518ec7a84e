namespace Pitchvane.Game;

public sealed partial class Fixture
{
    private static readonly (int Crowd, AchievementManager.Achievement Achievement)[] crowds =
    [
        (10_000, AchievementManager.Achievement.HomeAttendance10000),
        (20_000, AchievementManager.Achievement.HomeAttendance20000),
        (40_000, AchievementManager.Achievement.HomeAttendance40000),
        (80_000, AchievementManager.Achievement.HomeAttendance80000),
    ];

    /// <summary>The crowd. At the end of a match it also counts for records and for the fans' patience.</summary>
    public int GetAttendance(bool onMatchCompletion)
    {
        if (_homeTeam is null || _awayTeam is null) return 0;
        if (IsOnNeutralGround) return GetNeutralCrowd(_homeTeam, _awayTeam);
        var demand = GetDemand(_homeTeam, _awayTeam);
        var capacity = _homeTeam.GetCapacity(true);
        var attendance = Math.Min(demand, capacity);
        if (!onMatchCompletion || _homeTeam != MyClub) return attendance;
        CheckTicketShortage(_homeTeam, demand, capacity);
        RecordAttendance(attendance);
        if (attendance >= capacity) AchievementManager.UnlockAchievement(AchievementManager.Achievement.StadiumSellOut);
        return attendance;
    }

    private int GetNeutralCrowd(Club home, Club away)
    {
        var crowd = (int)((home.FanDesire + away.FanDesire) * (home._fanbase + away._fanbase) * 0.75f);
        if (_fixtureType == FixtureType.Playoffs) crowd += 15_000;
        return Math.Min(crowd, 100_000);
    }

    private int GetDemand(Club home, Club away)
    {
        if (home._fanbase <= 0) return 0;
        var desire = home.FanDesire * (0.85f + 0.15f * away._fanbase / home._fanbase);
        var demand = (int)MathF.Ceiling((desire + 0.0015f * (home.GetTier(true) - away.GetTier(true))) * home._fanbase);
        if (_fixtureType == FixtureType.U23) demand /= 10;
        if (_fixtureType == FixtureType.Playoffs && _round == 1) demand += (int)(demand * 1.75f);
        return demand;
    }

    /// <summary>Fans who can't get tickets too often lose patience with the user.</summary>
    private static void CheckTicketShortage(Club club, int demand, int capacity)
    {
        if (DataManager.UserMsgData() is not { } story || DataManager.CurrentUser is not { } user) return;
        if (demand < capacity || ConstructionController.JobExists(club._clubID, ConstructionType.stadium)
            || ConstructionController.JobExists(club._clubID, ConstructionType.seating))
        {
            if (story.GamesTicketWhereDamandExceededAvailability >= 1) story.GamesTicketWhereDamandExceededAvailability--;
            return;
        }
        story.GamesTicketWhereDamandExceededAvailability++;
        if (story.GamesTicketWhereDamandExceededAvailability <= 3) return;
        if (!club.CanUpgradeStadium() && !club.CanUpgradeSeating(out _, out _)) return;
        var shown = story.FansUnhappyWithTicketAvailabilityShown;
        if (shown != 0 && DateManager.GetWeek() < shown + 17) return;
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.FansUnhappyWithTicketAvailability);
        if (user.InBoardroom)
        {
            MoraleManager.UpdateFansConfidenceInYou(-8);
            PanelManager.ShowTickerTapeMessage(club, TickerTapeEntry.TickerTapePanelType.TicketAvailability, null, "ButtonOkay", 1);
        }
        story.FansUnhappyWithTicketAvailabilityShown = DateManager.GetWeek();
    }

    private void RecordAttendance(int attendance)
    {
        foreach (var record in new[] { DataManager.CurrentUser?._currentClubRecords, DataManager.CurrentUser?._currentManagerRecords })
        {
            if (record is null || attendance <= record.highestAttendanceAmount) continue;
            record.highestAttendanceAmount = attendance;
            record.highestAttendanceSeason = DateManager.gameDate.Year;
            record.highestAttendanceOpponent = _awayTeamID;
        }
        foreach (var (crowd, achievement) in crowds)
            if (attendance > crowd) AchievementManager.UnlockAchievement(achievement);
    }
}
