namespace Pitchvane.Engine;

/// <summary>Something that moves by itself for a while: quick at first, then settling.</summary>
public sealed class Motion : Lapse
{
    private readonly Action<float> step;
    private readonly bool isEven;

    private Motion(float seconds, Action<float> step, Action? done, bool isEven) : base(seconds, done) =>
        (this.step, this.isEven) = (step, isEven);

    /// <summary>Calls the step each frame with how far it got, from 0 to 1.</summary>
    /// <param name="isEven">All the way at one speed.</param>
    public static Motion Start(float seconds, Action<float> step, Action? done = null, bool isEven = false)
    {
        var motion = new Motion(seconds, step, done, isEven);
        step(0);
        return motion;
    }

    protected override void Show(float part) => step(isEven ? part : 1 - MathF.Pow(1 - part, 3));
}
