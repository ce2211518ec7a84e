using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>The closed skin of the two largest stadiums, above their glass foot. It leans outwards.</summary>
internal sealed class StadiumShell(GroundModel model, RimPoint[][] rim, float depth, float height)
{
    private const float foot = 6, lean = 2.6f;

    private readonly RimPoint[] points = [.. rim.SelectMany(side => side[..^1])];
    private readonly float top = height - 0.6f;

    /// <param name="isStriped">Stripes that lean by one part on their way up, or else level bands between ribs.</param>
    public void Build(bool isStriped)
    {
        for (var i = 0; i < points.Length; i++)
            if (isStriped) BuildStripes(i);
            else BuildBands(i);
    }

    private void BuildStripes(int part)
    {
        var middle = foot + (top - foot) / 2;
        foreach (var (start, end, color) in new[] { (0f, 0.62f, Club1), (0.62f, 1f, part % 2 == 1 ? White : Plaster) })
        {
            Patch(part + start, part + end, foot, middle, color, 0.5f);
            Patch(part + start + 0.5f, part + end + 0.5f, middle, top, color, 0.5f);
        }
    }

    private void BuildBands(int part)
    {
        foreach (var (low, high, color) in new[] { (0f, 0.3f, Plaster), (0.3f, 0.5f, Glass), (0.5f, 0.84f, White), (0.84f, 1f, Club1) })
            Patch(part, part + 1, foot + (top - foot) * low, foot + (top - foot) * high, color, 0);
        model.Beam(At(part, foot), At(part, top), 0.7f, White);
        var line = foot + (top - foot) * 0.84f;
        model.Beam(At(part, line), At(part + 1, line), 0.7f, Club2);
    }

    private void Patch(float start, float end, float low, float high, Color color, float shift)
    {
        var (a, b) = (At(start, low), At(end, low));
        model.Face(color, new(a.X + b.X, 0, a.Z + b.Z), a, b, At(end + shift, high), At(start + shift, high));
    }

    private Vector3 At(float along, float level)
    {
        var index = (int)MathF.Floor(along);
        var distance = depth + lean * (level - foot) / (top - foot);
        return Vector3.Lerp(points[index % points.Length].At(distance, level),
            points[(index + 1) % points.Length].At(distance, level), along - index);
    }
}
