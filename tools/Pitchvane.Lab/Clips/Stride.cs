namespace Pitchvane.Lab.Clips;

/// <summary>
/// Legs turn with the way that is run, so that feet do not slide. The cycle is stretched a little so that a leg is forward
/// on the frame in which that foot plays the ball.
/// </summary>
public sealed class Stride
{
    private readonly float[] steps;
    private readonly List<(int Frame, float Shift)> touches = [(0, 0)];

    public Stride(IReadOnlyList<Moment> moments, IEnumerable<int> touched, float start)
    {
        steps = new float[moments.Count];
        steps[0] = start;
        for (var i = 1; i < steps.Length; i++)
            steps[i] = steps[i - 1] + moments[i].Pace * Film.Step * KRBData.iUnitsPerYard / UnitsOfPicture(moments[i].Pace);
        var shift = 0f;
        foreach (var frame in touched)
        {
            // pictures 2 and 6 of eight have a leg forward
            var off = MathF.IEEERemainder(steps[frame] + shift - 2, 4);
            shift -= off;
            touches.Add((frame, shift));
        }
    }

    public int At(int frame)
    {
        var next = touches.FindIndex(x => x.Frame >= frame);
        var (to, from) = next < 0 ? (touches[^1], touches[^1]) : (touches[next], touches[Math.Max(0, next - 1)]);
        var share = to == from ? 1 : (steps[frame] - steps[from.Frame]) / Math.Max(0.01f, steps[to.Frame] - steps[from.Frame]);
        return ((int)MathF.Floor(steps[frame] + Film.Mix(from.Shift, to.Shift, share)) % 8 + 8) % 8;
    }

    /// <summary>Eight pictures are 2.4 yards at a jog and 4 in a sprint.</summary>
    private static float UnitsOfPicture(float pace) => 3.6f + 2.4f * Math.Clamp((pace - 3) / 5, 0, 1);
}
