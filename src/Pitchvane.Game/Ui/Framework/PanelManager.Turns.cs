namespace Pitchvane.Game;

/// <summary>One pop-up at a time comes by itself, and none while another is being shown or the days pass.</summary>
public sealed partial class PanelManager
{
    private bool isNextWanted;

    /// <summary>The pop-up of the scene whose turn it is; null when nothing waits.</summary>
    public static IComesByItself? Next => Instance?.m_panelGroups.SelectMany(x => x.Panels).OfType<IComesByItself>()
        .Where(x => x.IsPending).MinBy(x => x.Turn);

    /// <summary>Somebody has sent the user to another room: whoever still waits can wait until he is back.</summary>
    internal static void LetUserGo()
    {
        if (Instance is { } manager) manager.isNextWanted = false;
    }

    /// <summary>After a conversation the user has the word: he may be on his way to another room.</summary>
    private void ShowNext()
    {
        if (GameController.pauseMessagesWhileNewClubSetUp) return;
        isNextWanted = IsPopUpActive || GameController.Instance is { _advancing: true };
        if (isNextWanted || Next is not { } next) return;
        isNextWanted = next.Turn != Turn.Conversation;
        next.ShowNext();
    }

    private void ShowNextWhenFree()
    {
        if (isNextWanted && !IsPopUpActive && GameController.Instance is not { _advancing: true }) ShowNext();
    }
}
