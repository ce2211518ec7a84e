namespace Pitchvane.Game;

/// <summary>Where the people behind the game can be found. The publisher puts in his own.</summary>
internal static class Addresses
{
    public const string Support = "support@pitchvane.example";
    public const string Feedback = "feedback@pitchvane.example";
    public const string News = "https://pitchvane.example/news";
    public const string Community = "https://pitchvane.example/community";
    public const string Forum = "https://pitchvane.example/forum";
    public const string Privacy = "https://pitchvane.example/privacy";
}
