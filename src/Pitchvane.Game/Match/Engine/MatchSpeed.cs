namespace Pitchvane.Game;

public enum MatchSpeed { Slow, Normal, Fast, Ultra }
