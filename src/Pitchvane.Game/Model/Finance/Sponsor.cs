namespace Pitchvane.Game;

/// <summary>A company that pays for its name at a club, and the person who speaks for it.</summary>
public sealed record Sponsor(string name, string agentName, int agentAvatar);
