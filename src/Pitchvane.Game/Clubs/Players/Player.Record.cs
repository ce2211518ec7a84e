namespace Pitchvane.Game;

public partial class Player
{
    public void Serialize(RecordWriter writer)
    {
        writer.Int16(_pID);
        writer.Text(_playerName);
        writer.Date(_dob);
        writer.Int16((short)_countryID);
        writer.Int16(_clubID);
        writer.Int32(_wages);
        writer.Date(_contractStartDate);
        writer.Int16(_contractEnd);
        writer.Byte((byte)_position);
        writer.SByte(_preferredPlaystyle);
        writer.Float(_morale);
        writer.Float(_moraleChange);
        writer.Byte(_aggression);
        writer.Byte(_baseLevel);
        writer.Float(_fitness);
        writer.Float(_matchSharpness);
        writer.Byte(m_goalkeeping);
        writer.Byte(m_defending);
        writer.Byte(m_midfielding);
        writer.Byte(m_attacking);
        writer.Byte(m_finishing);
        writer.Byte(_crossing);
        writer.Byte(m_pace);
        writer.Float(_cumulativeGrowth);
        writer.Int32(_avatarID);
        writer.Int32(_listedValue);
        writer.SByte(_transferState);
        writer.Float(_overall);
        writer.Int16(_lastClubID);
        writer.Byte((byte)_squadStatus);
        writer.SByte(_banDuration);
        writer.Int32(_lastFitnessUpdate);
        writer.SByte(_injuryIndex);
        writer.Byte((byte)_secondaryPosition);
        _seasonStats.Serialize(writer);
        foreach (var rating in _matchRating) writer.Int16(rating);
        writer.Byte(_personality);
        writer.Byte(_behaviour);
        writer.SByte(_loanExpiryMonth);
        writer.Int16(_totalMatchesPlayedForClub);
        writer.SByte(_shirtNumber);
        writer.Byte((byte)_dominantFoot);
        writer.Byte(_weight);
        writer.Byte(_height);
        writer.Int16(_lastClubMatchStartTime);
        writer.Byte((byte)((_onInternationalDuty ? 1 : 0) | (_retiring ? 2 : 0) | (_wontRenew ? 4 : 0)
            | (_potentialScouted ? 8 : 0) | (_canRecallFromLoan ? 16 : 0) | (_optionToBuy ? 32 : 0)));
    }

    /// <summary>Reads one record; values that no rule could have produced are put right on the way.</summary>
    public void Deserialize(ref RecordReader reader)
    {
        _pID = reader.Int16();
        _playerName = reader.Text();
        _dob = reader.Date();
        _countryID = (Country)reader.Int16();
        _clubID = reader.Int16();
        _wage = reader.Int32();
        _contractStartDate = reader.Date();
        _contractEnd = reader.Int16();
        _position = (PlayingPosition)Code(reader.Byte(), (int)PlayingPosition.CF);
        _preferredPlaystyle = reader.SByte();
        if (_preferredPlaystyle is < 1 or > 4) _preferredPlaystyle = (sbyte)Rng.Next(1, 5);
        _morale = NumberOr(50, reader.Float());
        _moraleChange = NumberOr(0, reader.Float());
        _aggression = reader.Byte();
        _baseLevel = reader.Byte();
        _fitness = NumberOr(60, reader.Float());
        _matchSharpness = NumberOr(70, reader.Float());
        m_goalkeeping = reader.Byte();
        m_defending = reader.Byte();
        m_midfielding = reader.Byte();
        m_attacking = reader.Byte();
        m_finishing = reader.Byte();
        _crossing = reader.Byte();
        m_pace = reader.Byte();
        _cumulativeGrowth = Finite(reader.Float());
        _avatarID = reader.Int32();
        _listedValue = reader.Int32();
        _transferState = reader.SByte();
        _overall = Finite(reader.Float());
        _lastClubID = reader.Int16();
        _squadStatus = (SquadStatus)Code(reader.Byte(), (int)SquadStatus.Surplus);
        _banDuration = reader.SByte();
        _lastFitnessUpdate = reader.Int32();
        _injuryIndex = reader.SByte();
        if (!InjuryData.Exists(_injuryIndex)) _injuryIndex = -1; // fit, or an injury that would never heal
        _secondaryPosition = (PlayingPosition)Code(reader.Byte(), (int)PlayingPosition.Count);
        _seasonStats = new PlayerSeasonStats();
        _seasonStats.Deserialize(ref reader);
        for (var i = 0; i < _matchRating.Length; i++) _matchRating[i] = reader.Int16();
        _personality = reader.Byte();
        _behaviour = reader.Byte();
        _loanExpiryMonth = reader.SByte();
        _totalMatchesPlayedForClub = reader.Int16();
        _shirtNumber = reader.SByte();
        _dominantFoot = (Side)Code(reader.Byte(), (int)Side.RightPrefersLeft);
        _weight = reader.Byte();
        if (_weight == 0) _weight = (byte)Rng.Next(75, 91);
        _height = reader.Byte();
        if (_height == 0) _height = (byte)Rng.Next(150, 181);
        _lastClubMatchStartTime = reader.Int16();
        var flags = reader.Byte();
        _onInternationalDuty = (flags & 1) != 0;
        _retiring = (flags & 2) != 0;
        _wontRenew = (flags & 4) != 0;
        _potentialScouted = (flags & 8) != 0;
        _canRecallFromLoan = (flags & 16) != 0;
        _optionToBuy = (flags & 32) != 0;
    }

    /// <summary>The short record of the name packs.</summary>
    public static void SerializeEditorExportData(Player player, RecordWriter writer)
    {
        writer.Int16(player._pID);
        writer.Text(player._playerName);
        writer.Int32(player._avatarID);
    }

    public static void DeserializeEditorExportData(ref RecordReader reader, out short id, out string name, out int avatarID)
    {
        id = reader.Int16();
        name = reader.Text();
        avatarID = reader.Int32();
    }

    // What no game ever wrote tells that the file is scrambled.
    private static byte Code(byte value, int highest) =>
        value <= highest ? value : throw new InvalidDataException($"A player's record holds the code {value}, {highest} is the highest");

    private static float Finite(float value) =>
        float.IsFinite(value) ? value : throw new InvalidDataException($"A player's record holds the rating {value}");

    private static float NumberOr(float fallback, float value) => float.IsNaN(value) ? fallback : value;
}
