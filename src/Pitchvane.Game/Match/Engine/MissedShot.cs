namespace Pitchvane.Game;

/// <summary>A shot that was no goal: held, parried or turned behind when it was on target, otherwise wide.</summary>
public readonly record struct MissedShot(Player Striker, ShotType Kind, bool IsOnTarget = false, bool GoesBehind = false,
    bool IsLoose = false);
