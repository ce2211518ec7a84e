namespace Pitchvane.Game;

/// <summary>What a player did in his last match.</summary>
public sealed class PlayerMatchStats
{
    public ushort _shots;
    public ushort _assists;
    public ushort _successfulPasses;
    public ushort _failedPasses;
    public bool _tookPenalty;
    public byte _goals;
    public byte _yellowCards;
    public byte _redCards;

    /// <summary>The second in which he went off; -1 when he did not.</summary>
    public short _endTime = -1;

    /// <summary>The second in which he was sent off; -1 when he was not.</summary>
    public short _sentOffTime = -1;

    public ushort _fouls;

    /// <summary>When he left the pitch, for whatever reason; -1 when he played to the end.</summary>
    public short LeftAt => Math.Max(_endTime, _sentOffTime);
}
