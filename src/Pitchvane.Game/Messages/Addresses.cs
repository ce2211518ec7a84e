namespace Pitchvane.Game;

/// <summary>Where the people behind the game can be found. The publisher puts in his own; what has none is not offered.</summary>
internal static class Addresses
{
    public static readonly string Support = "";
    public static readonly string Feedback = "";
    public static readonly string News = "";
    public static readonly string Rating = "";
    public static readonly string Community = "";
    public static readonly string Forum = "";
    public static readonly string Privacy = "";
}
