namespace Pitchvane.Game;

/// <summary>The small notice that leaves by itself, and the one behind which the game is saved.</summary>
[NotYet("the notice itself")]
public static class NotificationPopUp
{
    /// <summary>A match that the user ran away from was lost, and no save knows of it yet.</summary>
    public static bool s_lossForced;
}
