using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>A foul that costs a man his place: studs first, turf flies, and the referee has come.</summary>
public sealed class CloseFoul : CloseScene
{
    private const float hit = 0.58f;

    private static readonly LawnCamera eye = new(2500, 540, 0.62f);

    private static readonly Moves running = new(Moves.Evenly,
        new(0, Stance.Dribbles, -0.9f, 9.4f), new(0.3f, Stance.Dribbles.Mirrored, -0.62f, 8.6f), new(hit, Stance.Dribbles, -0.45f, 7.9f),
        new(0.92f, Stance.Trips, -0.62f, 7.2f), new(1.3f, Stance.IsHurt, -1.05f, 7));
    private static readonly Moves sliding = new(Easing.Out,
        new(0, Stance.Dribbles with { Body = new(-48, 18, 0) }, 1.95f, 8.7f), new(0.3f, Stance.Slides, 1.2f, 8.1f),
        new(hit, Stance.Slides, 0.4f, 7.8f), new(0.92f, Stance.Slides, 0.2f, 7.7f), new(1.35f, Stance.Sits, 0.15f, 7.7f));
    private static readonly Moves coming = new(Easing.Both,
        new(0.7f, Stance.Walks, 3.7f, 10), new(0.93f, Stance.Walks.Mirrored, 3.05f, 9.8f), new(1.16f, Stance.Walks, 2.4f, 9.55f),
        new(1.4f, Stance.Walks.Mirrored, 1.8f, 9.3f),
        new(1.62f, Stance.ShowsCard, 1.62f, 9.2f));

    private static readonly Appearance official = new() { Face = 7, HairStyle = 18, HairColor = 1, SkinColor = 1, Eyes = 1 };

    private static readonly ShapeBuilder flying = new();

    private readonly ManAtPlay victim, fouler, referee;

    public CloseFoul(GroundDay day, Player fouler, bool isAtHome, Player victim) : base(day)
    {
        this.fouler = Cast(fouler, isAtHome, Mood.Worried);
        this.victim = Cast(victim, !isAtHome);
        referee = Cast(Person.Of(official, MatchKits.OfReferee()));
    }

    public override float Climax => hit;

    private protected override (float First, float Last) Middle => (770, 770);

    public override IReadOnlyList<(float At, SFX Sound)> Sounds => [(hit, SFX.CrowdAngry)];

    private protected override void PaintScene(Canvas canvas, float time)
    {
        Ground.Paint(canvas, eye, 1.15f, time, joy: 0);
        var (runs, slides, comes) = (running.At(time), sliding.At(time), coming.At(time));
        foreach (var man in (ReadOnlySpan<Moves.Moment>)[slides, runs, comes]) PaintShadow(canvas, eye, man);
        Paint(canvas, eye, referee, comes, card: Easing.Part(time, 1.45f, 1.62f));
        if (runs.Place.Y > slides.Place.Y) PaintVictim();
        Paint(canvas, eye, fouler, slides, shouts: time > 1.2f);
        if (runs.Place.Y <= slides.Place.Y) PaintVictim();
        PaintTurf(canvas, time - hit);
        PaintBall(canvas, eye, BallAt(time), time * 3);

        void PaintVictim() => Paint(canvas, eye, victim, runs, shouts: time > hit);
    }

    /// <summary>At his foot, then it hops away.</summary>
    private static Vector3 BallAt(float time)
    {
        if (time < hit) return new(float.Lerp(-0.85f, -0.5f, time / hit), CloseBall.Radius, float.Lerp(8.9f, 7.5f, time / hit));
        var gone = Easing.Part(time, hit, 1.5f);
        return new(float.Lerp(-0.5f, -2.7f, gone), CloseBall.Radius + MathF.Abs(MathF.Sin(gone * 6.3f)) * 0.62f * (1 - gone), 7);
    }

    private static void PaintTurf(Canvas canvas, float since)
    {
        if (since is <= 0 or >= 0.5f) return;
        var (random, from) = (new RandomSource(7), eye.At(0.05f, 7.7f));
        for (var i = 0; i < 34; i++)
        {
            var (sin, cos) = MathF.SinCos(random.Next(0, 3.1f));
            var at = from + new Vector2(cos, -sin) * random.Next(180f, 600f) * since + new Vector2(0, 900 * since * since);
            var size = 6 + i % 4 * 3;
            flying.Add([at, at + new Vector2(size, -size / 2f), at + new Vector2(0.7f * size, size / 2f)]);
            if (i % 17 == 16) canvas.FillShape(flying, Color.Hex(i < 17 ? 0x5B4A2C : 0x2F6B3A));
        }
    }
}
