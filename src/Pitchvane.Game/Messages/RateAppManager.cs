namespace Pitchvane.Game;

/// <summary>Asks happy players for a rating in the store.</summary>
public static partial class RateAppManager
{
    [NotYet("marks the question as pending")]
    public static void RateOurApp() { }
}
