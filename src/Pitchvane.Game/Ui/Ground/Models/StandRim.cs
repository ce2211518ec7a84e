using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A point of the line where the seats begin, with the way out from there.</summary>
internal readonly record struct RimPoint(float X, float Z, float OutX, float OutZ)
{
    public Vector3 Outward => new(OutX, 0, OutZ);

    /// <summary>So far behind the first row, and so high.</summary>
    public Vector3 At(float distance, float height) => new(X + OutX * distance, height, Z + OutZ * distance);

    /// <summary>
    /// A rectangle round the pitch with round corners, in eight parts: north, north-east and so on. Straight stands, corners and
    /// whole bowls follow it alike.
    /// </summary>
    public static RimPoint[][] Around(float halfLength, float halfWidth, float corner, int alongParts, int acrossParts, int cornerParts)
    {
        var (x, z) = (halfLength - corner, halfWidth - corner);
        return
        [
            Straight(-x, -halfWidth, x, -halfWidth, 0, -1, alongParts), Bend(x, -z, -1),
            Straight(halfLength, -z, halfLength, z, 1, 0, acrossParts), Bend(x, z, 0),
            Straight(x, halfWidth, -x, halfWidth, 0, 1, alongParts), Bend(-x, z, 1),
            Straight(-halfLength, z, -halfLength, -z, -1, 0, acrossParts), Bend(-x, -z, 2),
        ];

        RimPoint[] Bend(float atX, float atZ, int quarter) => [.. Enumerable.Range(0, cornerParts + 1).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI / 2 * (quarter + (float)i / cornerParts));
            return new RimPoint(atX + corner * cosine, atZ + corner * sine, cosine, sine);
        })];

        static RimPoint[] Straight(float x0, float z0, float x1, float z1, float outX, float outZ, int parts) =>
            [.. Enumerable.Range(0, parts + 1)
                .Select(i => new RimPoint(x0 + (x1 - x0) * i / parts, z0 + (z1 - z0) * i / parts, outX, outZ))];
    }
}
