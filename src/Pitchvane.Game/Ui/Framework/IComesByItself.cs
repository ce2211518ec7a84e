namespace Pitchvane.Game;

/// <summary>Whose turn it is when several have something to show: the first here goes first. Letters wait for all pop-ups.</summary>
public enum Turn { NewSigning, PhoneCall, Rating, FrontPage, Reward, Awards, Table, Conversation, Letter }

/// <summary>
/// A pop-up that comes by itself when something waits for it. A panel of the scene that is one needs to do nothing more: it is
/// asked whenever the next message is wanted, and again once the pop-up before it has gone.
/// </summary>
public interface IComesByItself
{
    Turn Turn { get; }

    /// <summary>Something waits that it could show now.</summary>
    bool IsPending { get; }

    /// <summary>Takes what waits first and comes in.</summary>
    void ShowNext();
}
