namespace Pitchvane.Game;

/// <summary>What is being built at all clubs. The jobs are kept in the user's record.</summary>
public static partial class ConstructionController
{
    private static readonly List<ConstructionJob> none = [];

    public static List<ConstructionJob> activeJobs => DataManager.CurrentUser?.constructionJobs ?? none;

    [NotYet("starts building")]
    public static ConstructionJob BeginNewConstructionJob(Club club, ConstructionType type, int newLevel, int cost, bool expedited,
        int upgradeNumber) => new();

    [NotYet("tells how long building takes")]
    public static int GetDefaultJobDuration(ConstructionType type, int newLevel, bool expedited, int stadiumLevel, int increaseAmount) => 0;

    [NotYet("speeds a job up")]
    public static void ExpediteConstruction(int clubID, ConstructionType type) { }

    [NotYet("builds for a day")]
    public static void UpdateConstruction() { }

    public static List<ConstructionJob> GetActiveJobsForClub(int clubID) => activeJobs.FindAll(x => x._clubID == clubID);

    public static bool JobExists(int clubID, ConstructionType type)
    {
        foreach (var job in activeJobs)
            if (job._clubID == clubID && job._jobType == type) return true;
        return false;
    }

    public static bool AnyJobExists(int clubID)
    {
        foreach (var job in activeJobs)
            if (job._clubID == clubID) return true;
        return false;
    }
}
