using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What somebody does, moment by moment: between two of them his limbs glide, and on his way he never stops.</summary>
/// <param name="how">His limbs do: slow at both ends, or quick at the start as in a dive.</param>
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
        var part = Easing.Part(time, a.At, b.At);
        var curve = (b.At - a.At) * part * (1 - part) * ((1 - part) * Pace(i) - part * Pace(i + 1));
        return new(time, Stance.Between(a.Stance, b.Stance, how(part)), Vector2.Lerp(a.Place, b.Place, Easing.Both(part)) + curve);
    }

    /// <summary>How fast he passes the place of a moment, in metres a second; none where he turns back.</summary>
    private Vector2 Pace(int i)
    {
        var (before, after) = (Between(Math.Max(1, i)), Between(Math.Min(i + 1, moments.Length - 1)));
        return new(Calmer(before.X, after.X), Calmer(before.Y, after.Y));

        Vector2 Between(int to) => (moments[to].Place - moments[to - 1].Place) / (moments[to].At - moments[to - 1].At);

        static float Calmer(float a, float b) => a * b <= 0 ? 0 : 2 * a * b / (a + b);
    }
}
