namespace Pitchvane.Game;

public sealed partial class Staff
{
    /// <summary>The bytes of a record without name and start of contract.</summary>
    public const int SmallestRecord = 63;

    public void Serialize(RecordWriter writer)
    {
        writer.Int16(_staffID);
        writer.Text(_name);
        writer.Date(_dob);
        writer.Byte((byte)_position);
        writer.Int16(_clubID);
        writer.Int32(wage);
        writer.Int16((short)_countryID);
        writer.SByte(_personality);
        writer.Byte((byte)_preferredFormation);
        writer.SByte(_preferredPlaystyle);
        writer.Byte((byte)_mentality);
        writer.Byte((byte)_tactic);
        writer.Byte((byte)_shootingTactic);
        writer.Byte((byte)_final3rdTactic);
        writer.Byte((byte)_exploitTactic);
        writer.SByte(_rating);
        writer.Int32(_avatarID);
        writer.Float(morale);
        writer.Text(_contractStart);
        writer.UInt16(_contractEnd);
        writer.Int16(_lastClub);
        writer.Bool(_wontRenew);
        writer.Bool(_retiring);
        writer.SByte(_selection);
        writer.Float(_attribute1);
        writer.Float(_attribute2);
        writer.Float(_attribute3);
        writer.Float(_attribute4);
        writer.Float(_attribute5);
    }

    public void Deserialize(ref RecordReader reader)
    {
        _staffID = reader.Int16();
        _name = reader.Text();
        _dob = reader.Date();
        _position = (StaffType)reader.Byte();
        _clubID = reader.Int16();
        _wage = reader.Int32();
        _countryID = (Country)reader.Int16();
        _personality = reader.SByte();
        _preferredFormation = (FormationID)reader.Byte();
        _preferredPlaystyle = reader.SByte();
        _mentality = (Mentality)reader.Byte();
        _tactic = (DefensiveTactic)reader.Byte();
        _shootingTactic = (ShootingTactic)reader.Byte();
        _final3rdTactic = (Final3rdTactic)reader.Byte();
        _exploitTactic = (ExploitTactic)reader.Byte();
        _rating = reader.SByte();
        _avatarID = reader.Int32();
        morale = reader.Float();
        _contractStart = reader.Text();
        _contractEnd = reader.UInt16();
        _lastClub = reader.Int16();
        _wontRenew = reader.Bool();
        _retiring = reader.Bool();
        _selection = reader.SByte();
        _attribute1 = reader.Float();
        _attribute2 = reader.Float();
        _attribute3 = reader.Float();
        _attribute4 = reader.Float();
        _attribute5 = reader.Float();
        Repair();
    }

    private void Repair()
    {
        if (_preferredPlaystyle is < 1 or > 4) _preferredPlaystyle = (sbyte)Rng.Next(1, 5);
        if (_selection is < 1 or > 4) _selection = (sbyte)Rng.Next(1, 4);
    }
}
