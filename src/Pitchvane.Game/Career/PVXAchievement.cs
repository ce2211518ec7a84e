namespace Pitchvane.Game;

/// <summary>How far the user is with one achievement.</summary>
public sealed class PVXAchievement
{
    private const double completedPerecentage = 100;

    public double percentCompleted;
    public bool completed;

    public bool IsCompleted() => completed;

    public void ReportProgress(double progress, AchievementManager.Achievement achievement)
    {
        if (completed || progress <= percentCompleted) return;
        percentCompleted = progress;
        if (progress < completedPerecentage) return;
        completed = true;
        PanelManager.ShowAchievementMessage(AchievementManager.GetAchievementWonString(achievement));
    }

    public void Serialize(RecordWriter writer)
    {
        writer.Double(percentCompleted);
        writer.Bool(completed);
    }

    public void Deserialize(ref RecordReader reader)
    {
        percentCompleted = reader.Double();
        completed = reader.Bool();
    }
}
