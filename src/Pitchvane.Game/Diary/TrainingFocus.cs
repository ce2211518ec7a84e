namespace Pitchvane.Game;

/// <summary>What the squad works on between two matches. Saved as its number.</summary>
public enum TrainingFocus { Balanced, Defending, Possession, Attacking, Finishing, Tactics, SetPlays, Morale, Condition }
