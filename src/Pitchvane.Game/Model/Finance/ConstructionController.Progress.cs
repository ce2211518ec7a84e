/*
 * Runs the daily side of construction: first the user's stadium instalment, then one step for each
 * job in the shared activeJobs list. A job whose Advance returns true is applied to its club by
 * Complete and then dropped from the list. Complete writes the new level for any club, but mail,
 * headlines and ticker messages go out only when the club is the user's. Each call takes one day
 * off the payment countdown, so UpdateConstruction must run once per game day.
 */
namespace Pitchvane.Game;

public static partial class ConstructionController
{
    private const int daysBetweenInstalments = 30;

    /// <summary>Every day. Work goes on at its club even when the user has left.</summary>
    public static void UpdateConstruction()
    {
        var myClub = GameController.Instance?._myClub;
        if (DataManager.UserMsgData() is { } story) PayInstalment(story, myClub);
        var jobs = activeJobs;
        // Runs backwards, so RemoveAt(i) shifts only jobs already visited and none is skipped.
        for (var i = jobs.Count - 1; i >= 0; i--)
        {
            var job = jobs[i];
            if (!job.Advance()) continue;
            // A finished job leaves the list even when no club has its id; then no level is set
            // and no mail is sent.
            if (DataManager.GetClub(job._clubID) is { } club) Complete(job, club, club == myClub);
            jobs.RemoveAt(i);
        }
    }

    /// <summary>A stadium may be paid month by month.</summary>
    private static void PayInstalment(UserMessageData story, Club? myClub)
    {
        if (story.StadiumConstructionPaymentDaysRemaining <= 0) return;
        story.StadiumConstructionPaymentDaysRemaining--;
        // Tested after the decrement, so a payment falls due when one day is left of each block of
        // 30: a countdown from 90 pays at 61, 31 and 1, three times in all. Without a club the
        // countdown still runs, but no cost is booked.
        if (story.StadiumConstructionPaymentDaysRemaining % daysBetweenInstalments == 1 && story.StadiumConstructionInstalmentsAmount > 0)
            myClub?._financeController.AccrueOperatingCosts(story.StadiumConstructionInstalmentsAmount);
    }

    private static void Complete(ConstructionJob job, Club club, bool mine)
    {
        switch (job._jobType)
        {
            case ConstructionType.stadium:
                club.SetStadiumTier(job._newLevel, 1, false);
                // The capacity is asked for after the tier is set; the other way round the mail
                // would be filled from the old stadium.
                if (mine) Tell(Mail.MailType.UpgradeStadiumCompleted, club.GetCapacity(false));
                break;
            case ConstructionType.seating:
                club.SetSeatingTier(job._newLevel);
                if (mine) Tell(Mail.MailType.UpgradeSeatingCompleted, club.GetCapacity(false));
                break;
            case ConstructionType.facilities:
                club._facilitiesLevel = job._newLevel;
                if (mine) Tell(Mail.MailType.UpgradeFacilitiesCompleted);
                break;
            case ConstructionType.trainingGround:
                club._trainingLevel = job._newLevel;
                if (mine) OpenTrainingGround(club);
                break;
            case ConstructionType.academy:
                club._youthLevel = job._newLevel;
                if (!mine) break;
                Tell(Mail.MailType.UpgradeAcademyCompleted);
                SetFrontPage(Newspaper.NewsPaperHeadline.NewAcademyFacilitiesOpen);
                break;
            case ConstructionType.fitness:
                club._fitnessLevel = job._newLevel;
                if (mine) Tell(Mail.MailType.UpgradeFitnessCompleted);
                break;
            case ConstructionType.medical:
                club._medicalLevel = job._newLevel;
                if (mine) Tell(Mail.MailType.UpgradeMedicalCompleted);
                break;
        }
    }

    private static void OpenTrainingGround(Club club)
    {
        Tell(Mail.MailType.UpgradeTrainingGCompleted);
        var players = club._squadController.GetFirstStringPlayers();
        // Picking from an empty squad would fail on the index, so the player's message is left out
        // then; the mail and the front page go out either way.
        if (players.Count > 0)
            PanelManager.ShowTickerTapeMessage(players[Rng.Next(0, players.Count)],
                TickerTapeEntry.TickerTapePanelType.PlayerLikeTrainingGround, null, Texts.Get("ButtonOkay"), 7);
        SetFrontPage(Newspaper.NewsPaperHeadline.NewTrainingGroundOpen);
    }
}
