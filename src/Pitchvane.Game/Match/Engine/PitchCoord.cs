namespace Pitchvane.Game;

/// <summary>One cell of the match grid as a side sees it: row 0 is its own goal line.</summary>
public struct PitchCoord(int inX, int inY)
{
    public byte x = (byte)inX;
    public byte y = (byte)inY;

    /// <summary>On a flank.</summary>
    public readonly bool IsWide => x is < 4 or > 16;

    /// <summary>Rows count in full, columns by half.</summary>
    public readonly int Distance(PitchCoord other) => Math.Abs(other.y - y) + Math.Abs(other.x - x) / 2;
}
