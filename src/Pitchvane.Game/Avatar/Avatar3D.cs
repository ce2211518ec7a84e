namespace Pitchvane.Game;

/// <summary>Somebody who stands before the user.</summary>
public sealed partial class Avatar3D
{
    /// <summary>The place behind him.</summary>
    public enum AvatarBackground { LockerRoom, Office, Advertisers, StadiumBox, None }
}
