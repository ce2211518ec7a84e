namespace Pitchvane.Game;

/// <summary>What somebody writes for everybody to read when the user's match is over, and what others make of it.</summary>
public sealed record MatchPost(string Handle, string Name, string Words, int Comments, int Reposts, int Likes)
{
    /// <summary>Who writes; neither for the press.</summary>
    public Staff? Fan { get; init; }

    public Player? Player { get; init; }
}
