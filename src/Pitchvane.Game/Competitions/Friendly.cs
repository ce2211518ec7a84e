namespace Pitchvane.Game;

/// <summary>Friendlies and under-23 games.</summary>
public sealed class Friendly : Competition;
