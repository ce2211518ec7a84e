namespace Pitchvane.Game;

/// <summary>What a board expects of a league season.</summary>
public enum ExpectedFinish { Win, TopFour, QualifyEuropa, MidTable, LowerMid, AvoidRelegation, Promotion, Playoffs, UpperMid }
