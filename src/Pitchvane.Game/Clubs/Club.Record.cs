namespace Pitchvane.Game;

/// <summary>A club in the save, and in the name packs that players share.</summary>
public sealed partial class Club
{
    /// <summary>The two bytes of a text without a letter, and a number.</summary>
    private const int smallestGoalsEntry = 4;

    public void Serialize(RecordWriter writer)
    {
        PassFields(new RecordPass(writer));
        writer.Byte((byte)_seasonStats.goalsScored.Count);
        foreach (var (competition, goals) in _seasonStats.goalsScored)
        {
            writer.Text(competition);
            writer.Int16(goals);
        }
        _financeController.Serialize(writer);
    }

    /// <summary>Fills a new club.</summary>
    public void Deserialize(ref RecordReader reader)
    {
        reader = PassFields(new RecordPass(reader)).Reader;
        if (_boardType <= 0) _boardType = (sbyte)Rng.Next(1, 6);
        var entries = reader.Count(reader.Byte(), smallestGoalsEntry);
        for (var i = 0; i < entries; i++)
        {
            var competition = reader.Text();
            _seasonStats.goalsScored[competition] = reader.Int16();
        }
        _financeController.Deserialize(ref reader);
    }

    public static void SerializeEditorExportData(Club club, RecordWriter writer)
    {
        writer.Int16(club._clubID);
        writer.Text(club._clubName);
        writer.Text(club._ground);
        writer.SByte(club._kitStyle);
        writer.Text(club._color1);
        writer.Text(club._color2);
        writer.Text(club._color3);
    }

    public static void DeserializeEditorExportData(ref RecordReader reader, out short clubID, out string clubName, out string ground,
        out sbyte kitStyle, out string color1, out string color2, out string color3)
    {
        clubID = reader.Int16();
        clubName = reader.Text();
        ground = reader.Text();
        kitStyle = reader.SByte();
        color1 = reader.Text();
        color2 = reader.Text();
        color3 = reader.Text();
    }

    private RecordPass PassFields(RecordPass pass)
    {
        var country = (short)_countryID;
        pass.Int16(ref _clubID);
        pass.Text(ref _clubName);
        pass.Int16(ref country);
        _countryID = (Country)country;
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
        return pass;
    }
}
