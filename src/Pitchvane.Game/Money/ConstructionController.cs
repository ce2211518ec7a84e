using static Pitchvane.Game.AchievementManager;

namespace Pitchvane.Game;

/// <summary>What is being built at all clubs. The jobs are kept in the user's record.</summary>
public static partial class ConstructionController
{
    /// <summary>By type: what the user reads before and after, and what he has achieved by starting.</summary>
    private static readonly (Mail.MailType Begun, Mail.MailType Done, Achievement Achievement)[] works =
    [
        (Mail.MailType.UpgradeStadiumConfirmed, Mail.MailType.UpgradeStadiumCompleted, default),
        (Mail.MailType.UpgradeSeatingConfirmed, Mail.MailType.UpgradeSeatingCompleted, Achievement.UpgradeSeating),
        (Mail.MailType.UpgradeFacilitiesConfirmed, Mail.MailType.UpgradeFacilitiesCompleted, Achievement.UpgradeFacilities),
        (Mail.MailType.UpgradeTrainingGConfirmed, Mail.MailType.UpgradeTrainingGCompleted, Achievement.UpgradeTraining),
        (Mail.MailType.UpgradeAcademyConfirmed, Mail.MailType.UpgradeAcademyCompleted, Achievement.UpgradeYouth),
        (Mail.MailType.UpgradeFitnessConfirmed, Mail.MailType.UpgradeFitnessCompleted, Achievement.UpgradeFacilities),
        (Mail.MailType.UpgradeMedicalConfirmed, Mail.MailType.UpgradeMedicalCompleted, Achievement.UpgradeFacilities),
    ];

    private static readonly List<ConstructionJob> withoutUser = [];

    public static List<ConstructionJob> activeJobs => DataManager.CurrentUser?.constructionJobs ?? withoutUser;

    /// <summary>Whoever calls pays. The user hears of it when his own club builds.</summary>
    public static ConstructionJob BeginNewConstructionJob(Club club, ConstructionType type, int newLevel, int cost, bool expedited,
        int upgradeNumber)
    {
        var days = GetDefaultJobDuration(type, newLevel, club.GetStadiumTier(), upgradeNumber);
        var job = new ConstructionJob(club._clubID, type, days, newLevel, expedited);
        activeJobs.Add(job);
        if (MyClub != club || DataManager.CurrentUser is not { } user) return job;
        user.upgradesThisSeason[(int)type] = true;
        Announce(club, type, newLevel, cost);
        return job;
    }

    /// <summary>In days. Seating goes by the steps added and the stadium's tier, all else by the new level.</summary>
    public static int GetDefaultJobDuration(ConstructionType type, int newLevel, int stadiumLevel, int increaseAmount) =>
        type switch
        {
            ConstructionType.stadium => 70 * newLevel + 154,
            ConstructionType.seating => increaseAmount * (49 * stadiumLevel - 42) + 49,
            ConstructionType.facilities => 70 * newLevel + 70,
            ConstructionType.trainingGround or ConstructionType.academy => 70 * newLevel + 56,
            ConstructionType.fitness or ConstructionType.medical => 56 * newLevel + 28,
            _ => 0,
        };

    public static Phrase NameOf(ConstructionType type) => type switch
    {
        ConstructionType.stadium => "Stadium",
        ConstructionType.seating => "Seating",
        ConstructionType.facilities => "Facilities",
        ConstructionType.trainingGround => "Training Ground",
        ConstructionType.academy => "Academy Facilites",
        ConstructionType.fitness => "FitnessFacilities",
        ConstructionType.medical => "MedicalFacilities",
        _ => default,
    };

    public static void ExpediteConstruction(int clubID, ConstructionType type)
    {
        if (GetJob(clubID, type) is { } job) job.Expedite();
        else Log.Error("Trying to expedite none existant job");
    }

    public static List<ConstructionJob> GetActiveJobsForClub(int clubID) => activeJobs.FindAll(x => x._clubID == clubID);

    public static bool JobExists(int clubID, ConstructionType type) => GetJob(clubID, type) is not null;

    public static bool AnyJobExists(int clubID)
    {
        foreach (var job in activeJobs)
            if (job._clubID == clubID) return true;
        return false;
    }

    public static void HardReset() => withoutUser.Clear();

    public static ConstructionJob? GetJob(int clubID, ConstructionType type)
    {
        foreach (var job in activeJobs)
            if (job._clubID == clubID && job._jobType == type) return job;
        return null;
    }

    private static void Announce(Club club, ConstructionType type, int newLevel, int cost)
    {
        var work = works[(int)type];
        if (type == ConstructionType.stadium)
        {
            if (cost == 0) Tell(work.Begun);
            SetFrontPage(Newspaper.NewsPaperHeadline.NewStadiumPlanned);
            MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.PressConfQ7, -1);
            return;
        }
        if (type == ConstructionType.seating)
            Tell(work.Begun, new SeatingWork(Club.GetCapacity(club.GetStadiumTier(), newLevel), cost, club.GetCapacity(true)));
        else
            Tell(work.Begun, new Amount(cost));
        UnlockAchievement(work.Achievement);
    }

    private static void Tell(Mail.MailType type, IMailContent? carries = null) => MailManager.AddMail(type,
        MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention, carries: carries);

    private static void SetFrontPage(Newspaper.NewsPaperHeadline headline) =>
        Newspaper.SetPendingNewspaper(headline);
}
