namespace Pitchvane.Game;

/// <summary>Something a club is building.</summary>
public sealed class ConstructionJob : IRecord
{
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

    /// <summary>Whole days of work, which a hurry is paid by.</summary>
    public int GetRemainingJobDuration() => (_jobLength - _daysPassed) / Pace;

    /// <summary>Until it is done; builders in a hurry may need only a part of the last one.</summary>
    public int GetRemainingDays() => (_jobLength - _daysPassed + Pace - 1) / Pace;

    /// <summary>The one that has begun counts.</summary>
    public int GetRemainingWeeks() => (GetRemainingDays() + 6) / 7;

    public void PassFields(RecordPass pass)
    {
        pass.Int32(ref _clubID);
        pass.Code(ref _jobType);
        pass.Int16(ref _jobLength);
        pass.Int16(ref _daysPassed);
        pass.Bool(ref _expedited);
        pass.SByte(ref _newLevel);
    }
}
