namespace Pitchvane.Game;

/// <summary>What a match sounds like at its moments, each named as its file.</summary>
public enum MatchSound
{
    KickOff, Shot, Goal, Save, Miss, MissLong, YellowCard, RedCard, EndHalfGood, EndHalfBad, PenaltyAwarded, Substitution,
}
