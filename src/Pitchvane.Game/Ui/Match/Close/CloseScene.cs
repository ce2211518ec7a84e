using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// Two seconds of football from the height of the lawn: two or three men, each with a list of moments. Every picture follows from the
/// time alone, so it can be skipped and drawn at any pace.
/// </summary>
public abstract class CloseScene(GroundDay day) : IDisposable
{
    public const float Lasts = 2;

    /// <summary>A narrower window shows so much from left to right, and follows what happens.</summary>
    private const float narrowest = 940, turns = 0.56f;

    /// <summary>Of what an upright window sees more, above the stage and not at our feet.</summary>
    private const float skyShare = 0.62f;

    private protected static readonly Color Chalk = Color.Hex(0xF4F6F0), ChalkShade = Color.Hex(0xB7C4BC), Thread = Color.Hex(0xF4F8F4);

    private static readonly Vector2 lamps = new(0.95f, 0.5f), sun = new(0.8f, 0.34f);

    private readonly List<ManAtPlay> men = [];

    private protected CloseGround Ground { get; } = new(day);

    /// <summary>When everybody knows what has come of it.</summary>
    public abstract float Climax { get; }

    /// <summary>What a narrow window has in its middle until somebody shoots, and when everybody knows.</summary>
    private protected abstract (float First, float Last) Middle { get; }

    /// <summary>What is heard on the pitch, and when.</summary>
    public abstract IReadOnlyList<(float At, SFX Sound)> Sounds { get; }

    /// <summary>Orders what takes a while, as soon as it is known where a match is played.</summary>
    public static void Prepare(GroundDay day) => CloseGround.Prepare(day);

    public void Dispose()
    {
        Ground.Dispose();
        foreach (var man in men) man.Dispose();
    }

    /// <param name="time">In seconds.</param>
    public void Paint(Canvas canvas, Rect box, float time)
    {
        var scale = Math.Max(box.Width / LawnCamera.Wide, Math.Min(box.Height / LawnCamera.High, box.Width / narrowest));
        var (wide, high) = (box.Width / scale, box.Height / scale);
        var middle = float.Lerp(Middle.First, Middle.Last, Easing.Both(Easing.Part(time, Climax - turns, Climax)));
        var left = Math.Clamp(middle - wide / 2, 0, LawnCamera.Wide - wide);
        Ground.Seen = new(0, (LawnCamera.High - high) * (high > LawnCamera.High ? skyShare : 0.5f), LawnCamera.Wide, high);
        canvas.Save();
        canvas.Clip(box);
        canvas.Move(box.X, box.Y);
        canvas.Scale(scale);
        canvas.Move(-left, -Ground.Seen.Y);
        PaintScene(canvas, time);
        canvas.Restore();
    }

    private protected abstract void PaintScene(Canvas canvas, float time);

    /// <summary>A shot on its way: it bends, and rises a little.</summary>
    private protected static Vector3 Flight(Vector3 from, Vector3 to, float part)
    {
        var place = Vector3.Lerp(from, to, part);
        var right = float.Lerp(from.X, to.X, 1 - MathF.Pow(1 - part, 1.9f));
        return place with { X = right, Y = place.Y + 0.3f * MathF.Sin(part * MathF.PI) };
    }

    private protected ManAtPlay Cast(Person who, bool isKeeper = false)
    {
        men.Add(new(who, isKeeper));
        return men[^1];
    }

    /// <summary>In what he wears today.</summary>
    private protected ManAtPlay Cast(Player player, bool atHome, Mood mood = Mood.Neutral)
    {
        var isKeeper = player._position == PlayingPosition.GK;
        return Cast(Person.Of(player) with { Outfit = MatchKits.Of(player, atHome), Mood = mood }, isKeeper);
    }

    /// <summary>Whoever stands outside costs nothing.</summary>
    private static bool Sees(LawnCamera eye, Moves.Moment now)
    {
        const float aside = 620;
        return Math.Abs(now.Place.X) * eye.Metre(now.Place.Y) < LawnCamera.Wide / 2 + aside * LawnCamera.Unit * eye.Metre(now.Place.Y);
    }

    private protected static void Paint(
        Canvas canvas, LawnCamera eye, ManAtPlay man, Moves.Moment now, bool shouts = false, float card = 0)
    {
        var (right, ahead) = (now.Place.X, now.Place.Y);
        if (Sees(eye, now)) man.Paint(canvas, eye.At(right, ahead), LawnCamera.Unit * eye.Metre(ahead), now.Stance, shouts, card);
    }

    private protected void PaintShadow(Canvas canvas, LawnCamera eye, Moves.Moment now)
    {
        var (right, ahead) = (now.Place.X, now.Place.Y);
        if (Sees(eye, now))
            ManAtPlay.PaintShadow(canvas, eye.At(right, ahead), LawnCamera.Unit * eye.Metre(ahead), now.Stance, eye.Flat(ahead),
                day.Hour == DayHour.Night ? lamps : sun, Color.Hex(0x051C14).Fade(0.42f));
    }

    private protected static void PaintBall(Canvas canvas, LawnCamera eye, Vector3 at, float spin) =>
        CloseBall.Paint(canvas, eye.At(at), CloseBall.Radius * eye.Metre(at.Z), spin);

    private protected static void PaintTrail(Canvas canvas, LawnCamera eye, Vector3 from, Vector3 to) =>
        CloseBall.PaintTrail(canvas, eye.At(from), eye.At(to), CloseBall.Radius * eye.Metre(to.Z));

    /// <summary>A chalk line from left to right.</summary>
    private protected static void PaintLine(Canvas canvas, LawnCamera eye, float ahead)
    {
        const float half = 20, width = 0.12f;
        Vector2 from = eye.At(-half, ahead), to = eye.At(half, ahead + width);
        canvas.Fill(new(from.X, to.Y, eye.At(half, ahead).X - from.X, from.Y - to.Y), Chalk);
    }

    /// <summary>From the left edge to over the post, its lower side in the shade.</summary>
    /// <param name="end">Where it lies on the post.</param>
    private protected static void PaintBar(Canvas canvas, LawnCamera eye, Vector2 end, float ahead)
    {
        var width = 0.12f * eye.Metre(ahead);
        canvas.Fill(new(-20, end.Y - width, end.X + width + 20, width), Chalk);
        canvas.Fill(new(-20, end.Y - 0.3f * width, end.X + 20, 0.3f * width), ChalkShade);
    }

    /// <summary>An upright iron, its right side in the shade.</summary>
    private protected static void PaintPost(Canvas canvas, LawnCamera eye, float right, float ahead, float top)
    {
        var (foot, width) = (eye.At(right, ahead), 0.12f * eye.Metre(ahead));
        canvas.Fill(new(foot.X, top, width, foot.Y - top), Chalk);
        canvas.Fill(new(foot.X + 0.6f * width, top, 0.4f * width, foot.Y - top), ChalkShade);
    }
}
