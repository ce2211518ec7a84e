namespace Pitchvane.Game;

/// <summary>A player's figures of the current season.</summary>
public sealed class PlayerSeasonStats
{
    public byte _matchesPlayed;
    public ushort _assists;
    public ushort _successfulPasses;
    public ushort _failedPasses;
    public ushort _shots;
    public ushort _leagueGoals;

    /// <summary>Goals outside the league.</summary>
    public ushort _nlGoals;

    public ushort _yellowCards;
    public ushort _redCards;
    public byte _matchesAvailableForSelection;
    public short _subbedOn;

    /// <summary>A goalkeeper's clean sheets are counted here too.</summary>
    public ushort _fouls;

    /// <summary>Player-of-the-match awards.</summary>
    public byte _starPlayer;

    /// <summary>Passes that arrived, in whole per cent; nothing before the first pass.</summary>
    public int? GetPassSuccess() => _successfulPasses + _failedPasses is > 0 and var passes ? (int)Math.Round(100.0 * _successfulPasses / passes) : null;

    public void Serialize(RecordWriter writer)
    {
        writer.Byte(_matchesPlayed);
        writer.UInt16(_assists);
        writer.UInt16(_successfulPasses);
        writer.UInt16(_failedPasses);
        writer.UInt16(_shots);
        writer.UInt16(_leagueGoals);
        writer.UInt16(_nlGoals);
        writer.UInt16(_yellowCards);
        writer.UInt16(_redCards);
        writer.Byte(_matchesAvailableForSelection);
        writer.Int16(_subbedOn);
        writer.UInt16(_fouls);
        writer.Byte(_starPlayer);
    }

    public void Deserialize(ref RecordReader reader)
    {
        _matchesPlayed = reader.Byte();
        _assists = reader.UInt16();
        _successfulPasses = reader.UInt16();
        _failedPasses = reader.UInt16();
        _shots = reader.UInt16();
        _leagueGoals = reader.UInt16();
        _nlGoals = reader.UInt16();
        _yellowCards = reader.UInt16();
        _redCards = reader.UInt16();
        _matchesAvailableForSelection = reader.Byte();
        _subbedOn = reader.Int16();
        _fouls = reader.UInt16();
        _starPlayer = reader.Byte();
    }
}
