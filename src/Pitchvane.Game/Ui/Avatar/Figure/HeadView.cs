using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Where the points of a head are seen that is turned and nods. The skull is a little deeper than wide; the nose stands out
/// from it, and glasses stand before it.
/// </summary>
internal sealed class HeadView
{
    private const float Middle = BodyShape.Middle, Depth = 1.1f;

    private readonly Func<float, float> skull, hair, chin;
    private readonly Roundness firm, soft;
    private readonly float nod;

    /// <param name="turn">In degrees, and so is the nod.</param>
    public HeadView(float turn, float nod, float firmFrom, Func<float, float> skull, Func<float, float> hair, Func<float, float> chin)
    {
        (this.skull, this.hair, this.chin) = (skull, hair, chin);
        Turn = turn * MathF.PI / 180;
        (Sin, Cos) = MathF.SinCos(Turn);
        this.nod = MathF.Sin(nod * MathF.PI / 180);
        (firm, soft) = (new(Turn, firmFrom), new(Turn, 0));
        Gaze = new(Math.Clamp(-turn * 0.09f, -2.4f, 2.4f), 0);
    }

    public float Turn { get; }

    /// <summary>Far enough for one ear to come before the hair.</summary>
    public bool IsTurned => Math.Abs(Turn) > 0.07f;

    public float Sin { get; }

    public float Cos { get; }

    /// <summary>The side that is turned away, -1 the left of the picture.</summary>
    public int Far => Turn >= 0 ? 1 : -1;

    /// <summary>How far the eyes move to stay with the viewer.</summary>
    public Vector2 Gaze { get; }

    public Vector2 OnFace(Vector2 point)
    {
        var wide = Math.Max(8, skull(point.Y));
        var (x, z) = firm.Move(point.X - Middle, wide, Depth * wide, chin(point.Y));
        return new(Middle + x, point.Y + z * nod);
    }

    public Vector2 OnNose(Vector2 point) => OnFace(point) + new Vector2(Sin, nod) * 10;

    /// <summary>Long hair hangs flat.</summary>
    public Vector2 OnHair(Vector2 point)
    {
        var wide = Math.Max(hair(point.Y), point.Y is > 28 and < 150 ? skull(point.Y) + 2 : 6);
        var (x, z) = soft.Move(point.X - Middle, wide, Depth * wide * float.Lerp(1, 0.15f, Math.Clamp((point.Y - 120) / 70, 0, 1)), 0);
        return new(Middle + x, point.Y + z * nod);
    }

    /// <summary>Tails and plaits.</summary>
    public Vector2 Behind(Vector2 point) =>
        new(Middle + (point.X - Middle) * float.Lerp(1, Cos, 0.6f) - 18 * Sin, point.Y - 18 * nod);

    /// <summary>An ear leans back from the temple.</summary>
    public Vector2 OnEar(Vector2 point) =>
        new(Middle + (point.X - Middle) * Cos + (9 - 2 * Math.Max(0, Math.Abs(point.X - Middle) - 58)) * Sin, point.Y);

    public Vector2 OnGlasses(Vector2 point)
    {
        var aside = (point.X - Middle) / 60;
        var ahead = 72 - 24 * aside * aside;
        return new(Middle + (point.X - Middle) * Cos + ahead * Sin, point.Y + ahead * nod);
    }
}
