namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>What the people at the user's club have to say about a result (1, 0 or -1).</summary>
    [NotYet("sends the messages after a match")]
    public void CheckForPostMatchMessages(int result, int matchLength, int meddlingCost) { }
}
