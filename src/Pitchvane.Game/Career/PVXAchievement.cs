namespace Pitchvane.Game;

/// <summary>How far the user is with one achievement.</summary>
public sealed class PVXAchievement : IRecord
{
    private const double completedPerecentage = 100;

    public double percentCompleted;
    public bool completed;

    public void ReportProgress(double progress, AchievementManager.Achievement achievement)
    {
        if (completed || progress <= percentCompleted) return;
        percentCompleted = progress;
        if (progress < completedPerecentage) return;
        completed = true;
        PanelManager.ShowAchievementMessage(AchievementManager.GetAchievementWonString(achievement));
    }

    public void PassFields(RecordPass pass)
    {
        pass.Double(ref percentCompleted);
        pass.Bool(ref completed);
    }
}
