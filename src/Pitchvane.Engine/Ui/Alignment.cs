namespace Pitchvane.Engine;

/// <summary>Where children stand across the direction in which they follow each other.</summary>
public enum Align { Stretch, Start, Centre, End, Baseline }

/// <summary>Where children stand along it, when there is room to spare.</summary>
public enum Justify { Start, Centre, End, Between }
