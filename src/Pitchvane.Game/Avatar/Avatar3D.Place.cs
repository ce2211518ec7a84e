namespace Pitchvane.Game;

public sealed partial class Avatar3D
{
    public enum AvatarPosition
    {
        Left_Close, Left, Central, Central_Close, Central_High, Central_Talk, LeftPlayer, LeftLeft, LeftHub, Central_Neg, Player_Sign,
        PostMatchLand, PostMatchPort, PreMatchPress, YourProfile, Coach, Awards,
    }

    /// <summary>Null for wherever his frame puts him.</summary>
    public AvatarPosition? Position { get; private set; }

    public AvatarBackground Background { get; private set; } = AvatarBackground.None;

    /// <summary>Nobody can stand in a place that there isn't; the room behind him changes all the same.</summary>
    public void SetAvatarPosition(AvatarPosition position, AvatarBackground background)
    {
        if (Enum.IsDefined(position)) Position = position;
        Background = background;
        Changed?.Invoke();
    }

    public void SetBackground(AvatarBackground background)
    {
        Background = background;
        Changed?.Invoke();
    }
}
