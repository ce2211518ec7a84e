namespace Pitchvane.Game;

public static partial class ConstructionController
{
    private const int daysBetweenInstalments = 30;

    /// <summary>Every day. Work goes on at its club even when the user has left.</summary>
    public static void UpdateConstruction()
    {
        var myClub = MyClub;
        if (DataManager.UserMsgData() is { } story) PayInstalment(story, myClub);
        var jobs = activeJobs;
        for (var i = jobs.Count - 1; i >= 0; i--)
        {
            var job = jobs[i];
            if (!job.Advance()) continue;
            if (DataManager.GetClub(job._clubID) is { } club) Complete(job, club, club == myClub);
            jobs.RemoveAt(i);
        }
    }

    /// <summary>What the user's club still has to pay for its stadium until the season ends.</summary>
    public static int GetInstalmentsToCome()
    {
        if (DataManager.UserMsgData() is not { StadiumConstructionPaymentDaysRemaining: > 0 and var left } story) return 0;
        return story.StadiumConstructionInstalmentsAmount
            * Enumerable.Range(1, Math.Min(left, DateManager.GetDaysUntilEndOfSeason())).Count(x => IsInstalmentDue(left - x));
    }

    /// <summary>A stadium may be paid month by month.</summary>
    private static void PayInstalment(UserMessageData story, Club? myClub)
    {
        if (story.StadiumConstructionPaymentDaysRemaining <= 0) return;
        if (IsInstalmentDue(--story.StadiumConstructionPaymentDaysRemaining) && story.StadiumConstructionInstalmentsAmount > 0)
            myClub?._financeController.SpendDevFundsBesideBudget(story.StadiumConstructionInstalmentsAmount);
    }

    private static bool IsInstalmentDue(int daysLeft) => daysLeft % daysBetweenInstalments == 1;

    private static void Complete(ConstructionJob job, Club club, bool mine)
    {
        var type = job._jobType;
        if (type == ConstructionType.stadium) club.SetStadiumTier(job._newLevel, 1, false);
        else if (type == ConstructionType.seating) club.SetSeatingTier(job._newLevel);
        else if (type < ConstructionType.max) GetLevel(club, type) = job._newLevel;
        if (!mine || type >= ConstructionType.max) return;

        var isAboutSeats = type is ConstructionType.stadium or ConstructionType.seating;
        Tell(works[(int)type].Done, isAboutSeats ? new Amount(club.GetCapacity(false)) : null);
        if (type == ConstructionType.trainingGround) OpenTrainingGround(club);
        else if (type == ConstructionType.academy) SetFrontPage(Newspaper.NewsPaperHeadline.NewAcademyFacilitiesOpen);
    }

    private static ref sbyte GetLevel(Club club, ConstructionType facility)
    {
        switch (facility)
        {
            case ConstructionType.facilities: return ref club._facilitiesLevel;
            case ConstructionType.trainingGround: return ref club._trainingLevel;
            case ConstructionType.academy: return ref club._youthLevel;
            case ConstructionType.fitness: return ref club._fitnessLevel;
            default: return ref club._medicalLevel;
        }
    }

    private static void OpenTrainingGround(Club club)
    {
        var players = club._squadController.GetFirstStringPlayers();
        if (players.Count > 0)
            PanelManager.ShowTickerTapeMessage(players[Rng.Next(0, players.Count)],
                TickerTapeEntry.TickerTapePanelType.PlayerLikeTrainingGround, null, "ButtonOkay", 7);
        SetFrontPage(Newspaper.NewsPaperHeadline.NewTrainingGroundOpen);
    }
}
