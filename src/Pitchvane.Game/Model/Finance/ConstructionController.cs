/*
 * Keeps the list of building jobs and answers what is under way at a club. BeginNewConstructionJob
 * works out a duration, adds the job and, for the user's own club, marks the upgrade for the
 * season and hands over to Announce, which sends mail, sets front pages and unlocks achievements.
 * Searches, expediting and daily progress all go through activeJobs, which is the current user's
 * list or a static fallback. Tell and SetFrontPage carry the news both at the start of a job and
 * at its completion.
 */
using static Pitchvane.Game.AchievementManager;

namespace Pitchvane.Game;

/// <summary>What is being built at all clubs. The jobs are kept in the user's record.</summary>
public static partial class ConstructionController
{
    /// <summary>
    /// Serves only while there is no current user or his record has no list. HardReset empties this
    /// list alone and leaves the jobs in a user's record as they are.
    /// </summary>
    private static readonly List<ConstructionJob> withoutUser = [];

    /// <summary>
    /// Looked up anew on each read, so it may be another list once the user changes; a loop that
    /// removes by index should take it once beforehand.
    /// </summary>
    public static List<ConstructionJob> activeJobs => DataManager.CurrentUser?.constructionJobs ?? withoutUser;

    /// <summary>Whoever calls pays. The user hears of it when his own club builds.</summary>
    public static ConstructionJob BeginNewConstructionJob(Club club, ConstructionType type, int newLevel, int cost, bool expedited,
        int upgradeNumber)
    {
        // The plain duration is asked for even when the job is expedited; that flag goes to the
        // job itself. A stadium of level 3 takes 70 * 3 + 154 = 364 days. Two seating steps at
        // stadium tier 2 take 2 * (49 * 2 - 42) + 49 = 161 days, so for seating upgradeNumber
        // counts and newLevel does not.
        var days = GetDefaultJobDuration(type, newLevel, false, club.GetStadiumTier(), upgradeNumber);
        var job = new ConstructionJob(club._clubID, type, days, newLevel, expedited);
        activeJobs.Add(job);
        // The job is already in the list here, so other clubs build too; they only miss the season
        // mark and the news.
        if (GameController.Instance?._myClub != club || DataManager.CurrentUser is not { } user) return job;
        // The type is used as an index, so max and anything above it is kept out of the array.
        if (type < ConstructionType.max) user.upgradesThisSeason[(int)type] = true;
        Announce(club, type, newLevel, cost);
        return job;
    }

    /// <summary>In days. Seating goes by the steps added and the stadium's tier, all else by the new level.</summary>
    public static int GetDefaultJobDuration(ConstructionType type, int newLevel, bool expedited, int stadiumLevel, int increaseAmount) =>
        type switch
        {
            ConstructionType.stadium => 70 * newLevel + 154,
            ConstructionType.seating => increaseAmount * (49 * stadiumLevel - 42) + 49,
            ConstructionType.facilities => 70 * newLevel + 70,
            ConstructionType.trainingGround or ConstructionType.academy => 70 * newLevel + 56,
            ConstructionType.fitness or ConstructionType.medical => 56 * newLevel + 28,
            _ => 0,
        };

    public static void ExpediteConstruction(int clubID, ConstructionType type)
    {
        // At most one job is expedited, the first that Find meets; without a match an error is
        // logged and nothing changes.
        if (Find(clubID, type) is { } job) job.Expedite();
        else Log.Error("Trying to expedite none existant job");
    }

    /// <summary>
    /// FindAll builds a new list, so removing from the result leaves activeJobs alone, but the jobs
    /// in it are the same objects.
    /// </summary>
    public static List<ConstructionJob> GetActiveJobsForClub(int clubID) => activeJobs.FindAll(x => x._clubID == clubID);

    public static bool JobExists(int clubID, ConstructionType type) => Find(clubID, type) is not null;

    public static bool AnyJobExists(int clubID)
    {
        foreach (var job in activeJobs)
            if (job._clubID == clubID) return true;
        return false;
    }

    public static void HardReset() => withoutUser.Clear();

    /// <summary>
    /// Goes in list order and gives the first job that matches both club and type, or null;
    /// JobExists and ExpediteConstruction rest on it.
    /// </summary>
    private static ConstructionJob? Find(int clubID, ConstructionType type)
    {
        foreach (var job in activeJobs)
            if (job._clubID == clubID && job._jobType == type) return job;
        return null;
    }

    private static void Announce(Club club, ConstructionType type, int newLevel, int cost)
    {
        switch (type)
        {
            case ConstructionType.stadium:
                // Only a stadium that costs nothing is confirmed by mail here; the headline and
                // the press question follow at any cost.
                if (cost == 0) Tell(Mail.MailType.UpgradeStadiumConfirmed);
                SetFrontPage(Newspaper.NewsPaperHeadline.NewStadiumPlanned);
                MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.PressConfQ7, -1);
                break;
            case ConstructionType.seating:
                // The order of the values counts, as the mail receives them by number: first the
                // capacity worked out from the present stadium tier and the new seating tier, then
                // the cost, then the capacity the club itself reports.
                Tell(Mail.MailType.UpgradeSeatingConfirmed, Club.GetCapacity(club.GetStadiumTier(), newLevel), cost, club.GetCapacity(true));
                UnlockAchievement(Achievement.UpgradeSeating);
                break;
            case ConstructionType.facilities:
                Tell(Mail.MailType.UpgradeFacilitiesConfirmed, cost);
                UnlockAchievement(Achievement.UpgradeFacilities);
                break;
            case ConstructionType.trainingGround:
                Tell(Mail.MailType.UpgradeTrainingGConfirmed, cost);
                UnlockAchievement(Achievement.UpgradeTraining);
                break;
            case ConstructionType.academy:
                Tell(Mail.MailType.UpgradeAcademyConfirmed, cost);
                UnlockAchievement(Achievement.UpgradeYouth);
                break;
            case ConstructionType.fitness:
                Tell(Mail.MailType.UpgradeFitnessConfirmed, cost);
                UnlockAchievement(Achievement.UpgradeFacilities);
                break;
            case ConstructionType.medical:
                Tell(Mail.MailType.UpgradeMedicalConfirmed, cost);
                UnlockAchievement(Achievement.UpgradeFacilities);
                break;
        }
    }

    private static void Tell(Mail.MailType type, int value1 = 0, int value2 = 0, int value3 = 0) => MailManager.AddMail(type,
        MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention, value1: value1, value2: value2, value3: value3);

    private static void SetFrontPage(Newspaper.NewsPaperHeadline headline) =>
        Newspaper.SetPendingNewspaper(headline, -1, null, -1, -1, 1);
}
