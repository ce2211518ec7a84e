namespace Pitchvane.Game;

public enum PlayingPosition : byte
{
    GK, CB, LB, RB, LWB, RWB, CDM, CM, LM, RM, CAM, LW, RW, CF,

    /// <summary>The number of positions; also stands for none.</summary>
    Count,
}

/// <summary>The line a player belongs to.</summary>
public enum PlayerRole : byte { GoalKeeper, Defender, Midfielder, Forward, None }

/// <summary>What a player counts for in his squad.</summary>
public enum SquadStatus : byte { None, FirstString, SecondString, Reserves, Prospects, Surplus }

/// <summary>The dominant foot.</summary>
public enum Side : byte { Left, Right, LeftPrefersRight, RightPrefersLeft }
