namespace Pitchvane.Game;

/// <summary>
/// Something round that a flat drawing lies on, after a turn. At each height it is an oval, half as wide as `wide` and half
/// as deep as `deep`, its middle `ahead` of the axis. A point on the front slides around it. A point on the edge stays on
/// the edge: from the side a head shows its other side, and that has the same outline. In between the slide fades out, so
/// that nothing tears. This holds up to 30 degrees, and nobody is ever seen further round.
/// </summary>
/// <param name="turn">In radians.</param>
/// <param name="firm">How far from the front points still slide in full, in radians; at 0 the slide fades from the start.</param>
internal readonly struct Roundness(float turn, float firm)
{
    private const float Quarter = MathF.PI / 2;

    private readonly float cos = MathF.Cos(turn), sin = MathF.Sin(turn), firm = firm;

    /// <summary>Where a point is seen, from the middle, and how far it comes forward.</summary>
    public (float X, float Z) Move(float x, float wide, float deep, float ahead)
    {
        var (across, along) = (wide * cos, deep * sin);
        var edge = MathF.Sqrt(across * across + along * along);
        var share = x / wide;
        if (Math.Abs(share) >= 1) return (ahead * sin + MathF.Sign(share) * (edge - wide) + x, ahead);
        var angle = MathF.Asin(share);
        var slides = firm > 0 ? Math.Clamp((Quarter - Math.Abs(angle)) / (Quarter - firm), 0, 1) : 1 - angle * angle / (Quarter * Quarter);
        return (ahead * sin + edge * MathF.Sin(angle + MathF.Atan2(along, across) * slides), ahead + deep * MathF.Sqrt(1 - share * share));
    }
}
