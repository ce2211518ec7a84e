namespace Pitchvane.Game;

/// <summary>A scout watches a player for the user; the report is finished when no days remain.</summary>
public sealed class PlayerScoutReport
{
    public enum PlayerScoutReportType { ScoutReport, PotentialReport }

    public int playerID;
    public int daysRemaining;
    public PlayerScoutReportType reportType;
    public StaffType staffRole;
}
