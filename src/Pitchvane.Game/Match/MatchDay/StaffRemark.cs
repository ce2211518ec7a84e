namespace Pitchvane.Game;

/// <summary>What somebody of the staff says about a match, and the player he names.</summary>
public sealed record StaffRemark(Staff From, string Words, Player? About = null);
