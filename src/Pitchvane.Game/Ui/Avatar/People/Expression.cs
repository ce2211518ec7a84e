namespace Pitchvane.Game;

[Flags]
public enum Expression
{
    Calm = 0,
    Talking = 1,
    Blinking = 2,

    /// <summary>A black silhouette.</summary>
    Nobody = 4,
}
