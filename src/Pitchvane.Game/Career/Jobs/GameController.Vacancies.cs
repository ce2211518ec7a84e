namespace Pitchvane.Game;

/// <summary>For somebody out of work the days stop when there is a new place to look at.</summary>
public sealed partial class GameController
{
    private HashSet<Club>? lastWeeksVacancies;

    public void WatchVacancies()
    {
        if (DataManager.CurrentUser is not { } user) return;
        var clubs = user.InBoardroom ? JobManager.GetJobs().OfType<Job>().Select(x => x._club) : ManagerVacancies.FindOpen();
        var vacancies = clubs.Where(user.CanApplyForJob).ToHashSet();
        if (lastWeeksVacancies is { } known && !vacancies.IsSubsetOf(known)) HaltAdvance();
        lastWeeksVacancies = vacancies;
    }
}
