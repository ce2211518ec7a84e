using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What somebody does, moment by moment: between two of them he glides.</summary>
/// <param name="how">Slow at both ends, or quick at the start as a dive is.</param>
internal sealed class Moves(Func<float, float> how, params Moves.Moment[] moments)
{
    /// <param name="At">In seconds.</param>
    /// <param name="Place">Metres to the right and ahead.</param>
    internal readonly record struct Moment(float At, Stance Stance, Vector2 Place)
    {
        public Moment(float at, Stance stance, float right, float ahead) : this(at, stance, new Vector2(right, ahead)) { }
    }

    public static float Evenly(float part) => part;

    public Moment At(float time)
    {
        var i = 0;
        while (i < moments.Length - 2 && time > moments[i + 1].At) i++;
        var (a, b) = (moments[i], moments[Math.Min(i + 1, moments.Length - 1)]);
        if (a.At >= b.At) return a;
        var part = how(Easing.Part(time, a.At, b.At));
        return new(time, Stance.Between(a.Stance, b.Stance, part), Vector2.Lerp(a.Place, b.Place, part));
    }
}
