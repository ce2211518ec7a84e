namespace Pitchvane.Game;

/// <summary>Where people get a new look.</summary>
[NotYet("the screen on which a person's looks are edited")]
public partial class AvatarCreationPanel_3D
{
    public static event Action? OnPlayerAvatarChanged;

    public static event Action? OnStaffAvatarChanged;

    public static event Action? OnUserAvatarChanged;

    public static void TellPlayerAvatarChanged() => OnPlayerAvatarChanged?.Invoke();

    public static void TellStaffAvatarChanged() => OnStaffAvatarChanged?.Invoke();

    public static void TellUserAvatarChanged() => OnUserAvatarChanged?.Invoke();
}
