/*
 * Writes nothing and reads nothing, so both sides agree on an empty record; a field added to one
 * must be added to the other in the same place.
 */
namespace Pitchvane.Game;

public sealed partial class Staff
{
    [NotYet("the saved record of a staff member")]
    public void Serialize(RecordWriter writer) { }

    [NotYet("the saved record of a staff member")]
    public void Deserialize(ref RecordReader reader) { }
}
