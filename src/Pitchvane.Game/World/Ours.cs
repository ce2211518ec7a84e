namespace Pitchvane.Game;

/// <summary>What every rule may ask without a running game; its members are known by their bare names everywhere.</summary>
internal static class Ours
{
    /// <summary>The user's club; null while he is out of work, and without a game.</summary>
    public static Club? MyClub => GameController.Instance?._myClub;
}
