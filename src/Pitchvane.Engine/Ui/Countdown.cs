namespace Pitchvane.Engine;

/// <summary>Something that happens after a while, unless it is stopped before.</summary>
public sealed class Countdown : Lapse
{
    private Countdown(float seconds, Action done) : base(seconds, done) { }

    public static Countdown Start(float seconds, Action done) => new(seconds, done);
}
