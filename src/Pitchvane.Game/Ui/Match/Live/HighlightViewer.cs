namespace Pitchvane.Game;

/// <summary>Shows a shot or a goal as a clip.</summary>
[NotYet("clips of shots and goals")]
public sealed class HighlightViewer
{
    /// <summary>Without any, nobody is asked which he would like to see.</summary>
    public static bool HasClips => false;

    /// <summary>False when it has no clip that fits; the callback has run by then.</summary>
    public bool ShowShotHighlight(Action completionCallback, Player keyPlayer, ShotType shotType, bool isGoal)
    {
        completionCallback();
        return false;
    }
}
