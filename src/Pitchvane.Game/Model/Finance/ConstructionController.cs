namespace Pitchvane.Game;

/// <summary>Building work at the clubs.</summary>
public static partial class ConstructionController
{
    [NotYet("tells running work")]
    public static bool JobExists(int clubID, ConstructionType type) => false;
}
