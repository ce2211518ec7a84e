namespace Pitchvane.Game;

/// <summary>The season's ceremony waits until the player has a moment for it.</summary>
public static class SeasonAwards
{
    public static bool ArePending { get; private set; }

    public static void Announce() => ArePending = true;

    public static void Begin() => ArePending = false;

    public static void HardReset() => ArePending = false;
}
