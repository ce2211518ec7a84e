namespace Pitchvane.Tests.Diary;

internal static class Learning
{
    /// <summary>From now on the side knows all its tactics that well.</summary>
    public static void Teach(this DiaryManager diary, float effectiveness)
    {
        foreach (var tactic in typeof(DiaryManager).GetFields().Where(x => x.Name.EndsWith("TE"))) tactic.SetValue(diary, effectiveness);
    }
}
