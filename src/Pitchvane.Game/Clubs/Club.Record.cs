namespace Pitchvane.Game;

/// <summary>A club in the save, and in the name packs that players share.</summary>
public sealed partial class Club : IRecord
{
    public void PassFields(RecordPass pass)
    {
        pass.Int16(ref _clubID);
        pass.Text(ref _clubName);
        pass.KnownCode(ref _countryID, sizeof(short));
        pass.SByte(ref _tier);
        pass.SByte(ref _lastTier);
        pass.Text(ref _ground);
        pass.SByte(ref _boardStyle);
        pass.SByte(ref _boardType);
        pass.SByte(ref _playingStyle);
        pass.SByte(ref _stadiumLevel);
        pass.SByte(ref _facilitiesLevel);
        pass.SByte(ref _trainingLevel);
        pass.SByte(ref _youthLevel);
        pass.SByte(ref _fitnessLevel);
        pass.SByte(ref _medicalLevel);
        pass.SByte(ref _kitStyle);
        pass.Text(ref _color1);
        pass.Text(ref _color2);
        pass.Text(ref _color3);
        pass.Int32(ref _fanbase);
        pass.SByte(ref _expectedRank);
        pass.SByte(ref _oldRank);
        pass.SByte(ref _lastSeasonRank);
        pass.SByte(ref _seasonStats.played);
        pass.SByte(ref _seasonStats.won);
        pass.SByte(ref _seasonStats.drawn);
        pass.SByte(ref _seasonStats.lost);
        pass.Int32(ref _seasonStats.highestAttendance);
        pass.Int32(ref _seasonStats.lowestAttendance);
        pass.Table(_seasonStats.goalsScored, (pass, ref goals) => pass.Int16(ref goals));
        _financeController.PassFields(pass);
        if (pass.Version >= 14) LastSeason.PassFields(pass);
        if (!pass.IsReading) return;
        _leagueRank = Math.Max(_oldRank, (sbyte)1); // for those who are in no league, and have no table
        if (_tier < 1) throw new InvalidDataException($"A club plays in division {_tier}");
        if (_boardType <= 0) _boardType = (sbyte)Rng.Next(1, 6);
    }

    public static byte[] SerializeEditorExportData(Club club)
    {
        var pass = new RecordPass();
        PassEditorExportData(pass, ref club._clubID, ref club._clubName, ref club._ground,
            ref club._kitStyle, ref club._color1, ref club._color2, ref club._color3);
        return pass.Bytes.ToArray();
    }

    /// <summary>Returns where the next record begins.</summary>
    public static int DeserializeEditorExportData(byte[] data, int index, out short clubID, out string clubName, out string ground,
        out sbyte kitStyle, out string color1, out string color2, out string color3)
    {
        (clubID, kitStyle) = (0, 0);
        clubName = ground = color1 = color2 = color3 = "";
        var pass = new RecordPass(data, index: index);
        PassEditorExportData(pass, ref clubID, ref clubName, ref ground, ref kitStyle, ref color1, ref color2, ref color3);
        return pass.Index;
    }

    private static void PassEditorExportData(RecordPass pass, ref short clubID, ref string clubName, ref string ground, ref sbyte kitStyle,
        ref string color1, ref string color2, ref string color3)
    {
        pass.Int16(ref clubID);
        pass.Text(ref clubName);
        pass.Text(ref ground);
        pass.SByte(ref kitStyle);
        pass.Text(ref color1);
        pass.Text(ref color2);
        pass.Text(ref color3);
    }
}
