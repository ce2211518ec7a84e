namespace Pitchvane.Game;

public sealed partial class Staff : IRecord
{
    public void PassFields(RecordPass pass)
    {
        var style = _preferredPlaystyle;
        pass.Int16(ref _staffID);
        pass.Text(ref _name);
        pass.Date(ref _dob);
        pass.KnownCode(ref _position);
        pass.Int16(ref _clubID);
        pass.Int32(ref wage);
        pass.KnownCode(ref _countryID, sizeof(short));
        pass.SByte(ref _personality);
        pass.Code(ref _preferredFormation);
        pass.SByte(ref style);
        pass.Code(ref _mentality);
        pass.Code(ref _tactic);
        pass.Code(ref _shootingTactic);
        pass.Code(ref _final3rdTactic);
        pass.Code(ref _exploitTactic);
        pass.SByte(ref _rating);
        pass.Int32(ref _avatarID);
        morale = pass.Float(morale);
        pass.Text(ref _contractStart);
        pass.UInt16(ref _contractEnd);
        pass.Int16(ref _lastClub);
        pass.Bool(ref _wontRenew);
        pass.Bool(ref _retiring);
        pass.SByte(ref _selection);
        pass.Float(ref _attribute1);
        pass.Float(ref _attribute2);
        pass.Float(ref _attribute3);
        pass.Float(ref _attribute4);
        pass.Float(ref _attribute5);
        if (pass.Version == 16) pass.Float(ref _moraleChange);
        if (!pass.IsReading) return;
        _preferredPlaystyle = style;
        Repair();
    }

    private void Repair()
    {
        if (_position == StaffType.Max) throw new InvalidDataException("A staff member without a post");
        _wage = wage;
        if (_preferredPlaystyle is < 1 or > 4) _preferredPlaystyle = (sbyte)Rng.Next(1, 5);
        if (_selection is < 1 or > 4) _selection = (sbyte)Rng.Next(1, 4);
    }
}
