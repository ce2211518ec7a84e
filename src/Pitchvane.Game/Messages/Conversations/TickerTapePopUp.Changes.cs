namespace Pitchvane.Game;

/// <summary>An answer can change what an open screen shows: whoever changed something says so, and the screens listen.</summary>
public sealed partial class TickerTapePopUp
{
    public static event Action? OnStaffDataChange;

    public static event Action? OnPlayerDataChange;

    /// <summary>Also when the pop-up leaves: hardly an answer leaves the user as he was.</summary>
    public static event Action? OnUserDataChange;

    public static event Action? OnTacticsChanged;

    internal static void StaffChanged() => OnStaffDataChange?.Invoke();

    internal static void PlayerChanged() => OnPlayerDataChange?.Invoke();

    internal static void UserChanged() => OnUserDataChange?.Invoke();

    internal static void TacticsChanged() => OnTacticsChanged?.Invoke();
}
