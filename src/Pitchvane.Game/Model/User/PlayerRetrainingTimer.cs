namespace Pitchvane.Game;

/// <summary>A player learns something new; it takes so many more days.</summary>
public sealed class PlayerRetrainingTimer
{
    public enum TrainingType { newPosition, attributeGK, attributeDef, attributeMid, attributeAtt, attributeFin }

    public short pID;
    public short countdown;
    public PlayingPosition newPos;
    public TrainingType trainingType;
}
