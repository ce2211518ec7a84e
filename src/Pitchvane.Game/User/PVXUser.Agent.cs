namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    public int GetAgent() => currentAgent;

    public bool HasAgent => currentAgent != -1;

    /// <summary>Another agent knows of other jobs. His contract runs to the end of the winter window.</summary>
    public void SetAgent(int agent)
    {
        currentAgent = agent;
        if (HasAgent) agentContractExpireYear = DateManager.gameDate.Year + (DateManager.gameDate.Month <= 2 ? 0 : 1);
        JobManager.ClearJobs();
        JobManager.GenerateVacancies();
    }
}
