namespace Pitchvane.Game;

/// <summary>A player learns something new; it takes so many more days.</summary>
public sealed class PlayerRetrainingTimer
{
    public enum TrainingType { newPosition, attributeGK, attributeDef, attributeMid, attributeAtt, attributeFin }

    internal const int recordSize = 6;

    public short pID;
    public short countdown;

    /// <summary>None when an attribute is trained.</summary>
    public PlayingPosition newPos;

    public TrainingType trainingType;

    public void Serialize(RecordWriter writer)
    {
        writer.Int16(pID);
        writer.Int16(countdown);
        writer.Byte((byte)newPos);
        writer.Byte((byte)trainingType);
    }

    public static PlayerRetrainingTimer Deserialize(ref RecordReader reader) => new()
    {
        pID = reader.Int16(),
        countdown = reader.Int16(),
        newPos = (PlayingPosition)reader.Byte(),
        trainingType = (TrainingType)reader.Byte(),
    };
}
