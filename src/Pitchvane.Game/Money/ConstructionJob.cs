namespace Pitchvane.Game;

/// <summary>Something a club is building.</summary>
public sealed class ConstructionJob
{
    public const int recordSize = 11;

    public int _clubID;
    public ConstructionType _jobType;

    /// <summary>In days.</summary>
    public short _jobLength;

    public short _daysPassed;
    public bool _expedited;

    /// <summary>What stands at the end: the stadium's tier, the seating step or the facility's level.</summary>
    public sbyte _newLevel;

    public ConstructionJob()
    {
    }

    public ConstructionJob(int clubID, ConstructionType type, int duration, int newLevel, bool expedited)
    {
        _clubID = clubID;
        _jobType = type;
        _jobLength = (short)duration;
        _newLevel = (sbyte)newLevel;
        _expedited = expedited;
    }

    /// <summary>How many days of work are done in one.</summary>
    private int Pace => !_expedited ? 1 : _jobType == ConstructionType.stadium ? 4 : 3;

    public void Expedite() => _expedited = true;

    /// <summary>One day passes; true when the job is done.</summary>
    public bool Advance()
    {
        _daysPassed += (short)Pace;
        return _daysPassed >= _jobLength;
    }

    public int GetRemainingJobDuration() => (_jobLength - _daysPassed) / Pace;

    public void Serialize(RecordWriter writer)
    {
        writer.Int32(_clubID);
        writer.Byte((byte)_jobType);
        writer.Int16(_jobLength);
        writer.Int16(_daysPassed);
        writer.Bool(_expedited);
        writer.SByte(_newLevel);
    }

    public void Deserialize(ref RecordReader reader)
    {
        _clubID = reader.Int32();
        _jobType = (ConstructionType)reader.Byte();
        _jobLength = reader.Int16();
        _daysPassed = reader.Int16();
        _expedited = reader.Bool();
        _newLevel = reader.SByte();
    }
}
