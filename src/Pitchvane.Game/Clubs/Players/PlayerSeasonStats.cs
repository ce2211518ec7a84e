namespace Pitchvane.Game;

/// <summary>A player's figures of the current season.</summary>
public sealed class PlayerSeasonStats : IRecord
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

    /// <summary>A goalkeeper's are not counted: his <see cref="CleanSheets"/> are.</summary>
    public ushort _fouls;

    /// <summary>Player-of-the-match awards.</summary>
    public byte _starPlayer;

    /// <summary>A goalkeeper's matches without a goal against him.</summary>
    public ref ushort CleanSheets => ref _fouls;

    /// <summary>Of the matches he could have played.</summary>
    public float ShareStarted =>
        _matchesAvailableForSelection == 0 ? 0 : (_matchesPlayed - _subbedOn) / (float)_matchesAvailableForSelection;

    public bool HasHardlyPlayed => _matchesPlayed < 0.5f * _matchesAvailableForSelection;

    /// <summary>Among the scorers of his new league he begins with none.</summary>
    public void ChangeLeague() => (_nlGoals, _leagueGoals) = ((ushort)(_nlGoals + _leagueGoals), 0);

    /// <summary>Passes that arrived, in whole per cent; nothing before the first pass.</summary>
    public int? GetPassSuccess() =>
        _successfulPasses + _failedPasses is > 0 and var passes ? (int)Math.Round(100.0 * _successfulPasses / passes) : null;

    public void PassFields(RecordPass pass)
    {
        pass.Byte(ref _matchesPlayed);
        pass.UInt16(ref _assists);
        pass.UInt16(ref _successfulPasses);
        pass.UInt16(ref _failedPasses);
        pass.UInt16(ref _shots);
        pass.UInt16(ref _leagueGoals);
        pass.UInt16(ref _nlGoals);
        pass.UInt16(ref _yellowCards);
        pass.UInt16(ref _redCards);
        pass.Byte(ref _matchesAvailableForSelection);
        pass.Int16(ref _subbedOn);
        pass.UInt16(ref _fouls);
        pass.Byte(ref _starPlayer);
    }
}
