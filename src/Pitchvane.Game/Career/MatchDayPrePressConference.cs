namespace Pitchvane.Game;

public sealed partial class MatchDayPrePressConference
{
    /// <summary>The press will ask this before the next match, unless something newer comes up.</summary>
    public static void SetPendingPreMatchQuestion(PreConferenceType question, int param)
    {
        if (DataManager.UserMsgData() is not { } story) return;
        story.PendingPreMatchQuestion = (int)question;
        story.PendingPreMatchParam = param;
    }

    /// <summary>The match has come and nobody was there to be asked: before another one it is no news any more.</summary>
    public static void DropPendingQuestion() => SetPendingPreMatchQuestion(PreConferenceType.None, -1);
}
