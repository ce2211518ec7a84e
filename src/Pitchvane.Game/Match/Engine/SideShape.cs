using System.Runtime.Intrinsics;

namespace Pitchvane.Game;

/// <summary>Where the men of a side stand in one phase of play: rows of numbers with a column for each of them.</summary>
internal sealed class SideShape
{
    private readonly int[] x = new int[SideInPlay.Columns], y = new int[SideInPlay.Columns];

    /// <summary>What part of a distance his pace leaves.</summary>
    private readonly float[] distanceLeft = new float[SideInPlay.Columns];

    public PitchCoord this[int slot] => new(x[slot], y[slot]);

    public void Place(int slot, PitchCoord place, float reach = 0)
    {
        (x[slot], y[slot]) = (place.x, place.y);
        distanceLeft[slot] = 1 - reach;
    }

    /// <summary>As <see cref="PitchCoord.Distance"/>, for the eight men from this one on.</summary>
    public Vector256<int> GetDistances(int first, PitchCoord cell) =>
        Vector256.Abs(Vector256.Create(y, first) - Vector256.Create((int)cell.y))
        + (Vector256.Abs(Vector256.Create(x, first) - Vector256.Create((int)cell.x)) >> 1);

    /// <summary>What is left of eight men at a cell, when each cell on the way costs them so much.</summary>
    public Vector256<float> GetNearness(int first, PitchCoord cell, float falloff)
    {
        var steps = Vector256.ConvertToSingle(GetDistances(first, cell) + Vector256<int>.One);
        return Vector256<float>.One - Vector256.Create(distanceLeft, first) * steps * Vector256.Create(falloff);
    }
}
