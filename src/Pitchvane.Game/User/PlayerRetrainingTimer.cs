namespace Pitchvane.Game;

/// <summary>A player learns something new; it takes so many more days.</summary>
public sealed class PlayerRetrainingTimer : IRecord
{
    public enum TrainingType { newPosition, attributeGK, attributeDef, attributeMid, attributeAtt, attributeFin }

    public short pID;
    public short countdown;

    /// <summary>None when an attribute is trained.</summary>
    public PlayingPosition newPos;

    public TrainingType trainingType;

    public void PassFields(RecordPass pass)
    {
        pass.Int16(ref pID);
        pass.Int16(ref countdown);
        pass.Code(ref newPos);
        pass.Code(ref trainingType);
    }
}
