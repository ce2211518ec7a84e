namespace Pitchvane.Game;

public partial class Player : IRecord
{
    public void PassFields(RecordPass pass)
    {
        pass.Int16(ref _pID);
        pass.Text(ref _playerName);
        pass.Date(ref _dob);
        pass.KnownCode(ref _countryID, sizeof(short));
        pass.Int16(ref _clubID);
        pass.Int32(ref _wages);
        pass.Date(ref _contractStartDate);
        pass.Int16(ref _contractEnd);
        pass.KnownCode(ref _position);
        pass.SByte(ref _preferredPlaystyle);
        _morale = pass.Float(_morale);
        pass.Float(ref _moraleChange);
        pass.Byte(ref _aggression);
        pass.Byte(ref _baseLevel);
        pass.Float(ref _fitness);
        pass.Float(ref _matchSharpness);
        pass.Byte(ref m_goalkeeping);
        pass.Byte(ref m_defending);
        pass.Byte(ref m_midfielding);
        pass.Byte(ref m_attacking);
        pass.Byte(ref m_finishing);
        pass.Byte(ref _crossing);
        pass.Byte(ref m_pace);
        pass.Float(ref _cumulativeGrowth);
        pass.Int32(ref _avatarID);
        pass.Int32(ref _listedValue);
        pass.SByte(ref _transferState);
        pass.Float(ref _overall);
        pass.Int16(ref _lastClubID);
        pass.KnownCode(ref _squadStatus);
        pass.SByte(ref _banDuration);
        pass.Int32(ref _lastFitnessUpdate);
        pass.SByte(ref _injuryIndex);
        pass.KnownCode(ref _secondaryPosition);
        _seasonStats.PassFields(pass);
        foreach (ref var rating in _matchRating.AsSpan()) pass.Int16(ref rating);
        pass.Byte(ref _personality);
        pass.Byte(ref _behaviour);
        pass.SByte(ref _loanExpiryMonth);
        pass.Int16(ref _totalMatchesPlayedForClub);
        pass.SByte(ref _shirtNumber);
        pass.KnownCode(ref _dominantFoot);
        pass.Byte(ref _weight);
        pass.Byte(ref _height);
        pass.Int16(ref _lastClubMatchStartTime);
        pass.Bit(ref _onInternationalDuty, 0);
        pass.Bit(ref _retiring, 1);
        pass.Bit(ref _wontRenew, 2);
        pass.Bit(ref _potentialScouted, 3);
        pass.Bit(ref _canRecallFromLoan, 4);
        pass.Bit(ref _optionToBuy, 5);
        if (pass.Version >= 8) pass.Bit(ref _isToLeave, 6);
        if (pass.Version >= 14) pass.Byte(ref _goalsLastSeason);
        if (pass.Version == 16) PassLastMatch(pass);
        if (pass.IsReading) Repair();
    }

    /// <summary>The short record of the name packs.</summary>
    public static byte[] SerializeEditorExportData(Player player) => PersonExport.Write(player._pID, player._playerName, player._avatarID);

    public static int DeserializeEditorExportData(byte[] data, int index, out short playerID, out string name, out int avatarID) =>
        PersonExport.Read(data, index, out playerID, out name, out avatarID);

    /// <summary>Where one version kept it.</summary>
    private void PassLastMatch(RecordPass pass)
    {
        var match = _lastMatchStats ??= new();
        pass.Byte(ref match._goals);
        pass.Byte(ref match._yellowCards);
        pass.Byte(ref match._redCards);
    }

    /// <summary>Puts right what no rule could have produced; what no game ever wrote tells that the file is scrambled.</summary>
    private void Repair()
    {
        if (_position == PlayingPosition.Count || !float.IsFinite(_cumulativeGrowth) || !float.IsFinite(_overall))
            throw new InvalidDataException("A player without a position or a rating");
        if (_contractEnd > DateTime.MaxValue.Year) throw new InvalidDataException($"A contract until {_contractEnd}");
        _wage = _wages;
        if (_preferredPlaystyle is < 1 or > 4) _preferredPlaystyle = (sbyte)Rng.Next(1, 5);
        if (float.IsNaN(_morale)) _morale = 50;
        if (float.IsNaN(_moraleChange)) _moraleChange = 0;
        if (float.IsNaN(_fitness)) _fitness = 60;
        if (float.IsNaN(_matchSharpness)) _matchSharpness = 70;
        if (!InjuryData.Exists(_injuryIndex)) _injuryIndex = -1; // fit, or an injury that would never heal
        if (_weight == 0) _weight = (byte)Rng.Next(75, 91);
        if (_height == 0) _height = (byte)Rng.Next(150, 181);
    }
}
