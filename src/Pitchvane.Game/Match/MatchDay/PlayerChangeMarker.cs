namespace Pitchvane.Game;

/// <summary>One man of a side that the user is about to change, and for whom he comes or goes.</summary>
public sealed class PlayerChangeMarker
{
    /// <summary>Nobody on an empty seat or place: he was sent off, or has gone off before.</summary>
    public Player? Player { get; internal set; }

    /// <summary>Where he stood when the changes began.</summary>
    public int OldPlace { get; internal set; }

    /// <summary>He goes off, and this one comes on.</summary>
    public PlayerChangeMarker? OffFor { get; internal set; }

    /// <summary>He comes on, and this one goes off.</summary>
    public PlayerChangeMarker? OnFor { get; internal set; }
}
