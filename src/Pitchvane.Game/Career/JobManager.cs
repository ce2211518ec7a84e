namespace Pitchvane.Game;

/// <summary>The job market of the user.</summary>
public static class JobManager
{
    public static event Action? JobsUpdated;

    [NotYet("ages the vacancies by a day")]
    public static void UpdateJobs() => JobsUpdated?.Invoke();

    [NotYet("fills the job market")]
    public static void GenerateVacancies() { }

    [NotYet("empties the job market")]
    public static void ClearJobs() { }

    public static void HardReset() => JobsUpdated = null;
}
