using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

/// <summary>
/// The life of a figure. He glides from pose to pose, slow at both ends, breathes and blinks. While he talks there is always
/// something going on. Silent, he stirs now and then for a moment, never after the same time, and stands still in between.
/// </summary>
public sealed class Acting
{
    private const float Glide = 0.5f, Early = 0.1f, WholeGlide = Glide + 2 * Early;
    private const float Breath = 2.4f, BlinkFrom = 0.45f, BlinkTo = 0.57f, Syllable = 0.18f, NextBlink = 3.7f;

    private Pose from = Gestures.Stands, to = Gestures.Stands;
    private (float Seconds, Pose Pose)[] motion = Motions.Of(AvatarAnimation.Idle);
    private float time = Breath, untilNext = 3;
    private int step, syllable;
    private float mouth;
    private bool isNew = true;

    public Pose Pose { get; private set; } = Gestures.Stands;

    public bool IsTalking { get; private set; }

    /// <summary>For so long nothing about him changes.</summary>
    public float Rest => IsTalking || time < Breath ? 0 : Math.Max(0, untilNext);

    /// <summary>Whoever has nothing to say when he is first seen stands there like that already.</summary>
    public void Play(AvatarAnimation animation)
    {
        (motion, step, IsTalking) = (Motions.Of(animation), 0, Motions.IsTalking(animation));
        if (isNew && !IsTalking) Pose = motion[0].Pose;
        Next();
    }

    public void Advance(float seconds)
    {
        isNew = false;
        time += seconds;
        untilNext -= seconds;
        if (untilNext <= 0)
        {
            step = (step + 1) % motion.Length;
            Next();
        }
        if (IsTalking && (int)(time / Syllable) is var now && now != syllable) (syllable, mouth) = (now, Rng.Show.Next(0.35f, 1));
        Pose = Now();
    }

    private void Next()
    {
        (from, to, time) = (Pose, motion[step].Pose, 0);
        untilNext = motion[step].Seconds * (IsTalking ? Rng.Show.Next(0.9f, 1.2f) : Rng.Show.Next(1.5f, 3.5f));
    }

    private Pose Now()
    {
        var pose = time >= WholeGlide ? to : Pose.Between(from, to, Soft(time - Early), Soft(time), Soft(time - 2 * Early));
        var open = IsTalking ? mouth * MathF.Sin(MathF.PI * (time / Syllable % 1)) : 0;
        return pose with
        {
            Breath = time < Breath ? MathF.Sin(MathF.PI * time / Breath) : 0,
            // A mouth that is hardly open is closed.
            Head = pose.Head with { Talk = open < 0.15f ? 0 : open, Blinks = time % NextBlink is >= BlinkFrom and < BlinkTo },
        };
    }

    private static float Soft(float seconds)
    {
        var t = Math.Clamp(seconds / Glide, 0, 1);
        return t * t * (3 - 2 * t);
    }
}
