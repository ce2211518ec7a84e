namespace Pitchvane.Game;

/// <summary>How near a play-off game is to its prize. A tie is all of a play-off that only two clubs play.</summary>
public enum PlayoffStage { None, Tie, FirstRound, SemiFinal, Final }
