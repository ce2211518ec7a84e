namespace Pitchvane.Game;

public enum PlayStyle { Possession = 1, Direct, LongBall, Counter, max }

public enum Mentality { Cautious, Balanced, Attacking, Count }

public enum DefensiveTactic { DropOff, Balanced, HighPressing, Count }

public enum ShootingTactic { WhenPossible, Balanced, Patient, Count }

public enum Final3rdTactic { CrossEarly, Balanced, Patient, Count }

public enum ExploitTactic { Balanced, Centrally, BothSides, LeftSide, RightSide, Count }

/// <summary>How far a side bends its set-up to the state of the match.</summary>
public enum GamePlan { VeryDefensive, Cautious, Normal, Attacking, AllOutAttack }
