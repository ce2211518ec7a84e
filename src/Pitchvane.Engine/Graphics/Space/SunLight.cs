using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>Which places the sun reaches: the space as seen from there.</summary>
internal sealed class SunLight : IDisposable
{
    private const int Side = 3072;
    private const int Stripe = 32;

    /// <summary>Nothing this wide throws a shadow: it is the ground.</summary>
    private const float Ground = 120;

    private readonly DepthMap map = new(Side, Side, keepsOwners: false);
    private readonly List<FlatTriangle> casters = [];

    /// <summary>From places in the world to those on the map; z grows towards the sun.</summary>
    public Matrix4x4 View { get; private set; }

    public void Dispose() => map.Dispose();

    public void Shine(Vector3 sun, List<Facet> facets, Vector3 middle, float reach)
    {
        var turned = Matrix4x4.CreateLookAt(sun, Vector3.Zero, Vector3.UnitY);
        middle = Vector3.Transform(middle, turned);
        var (least, most) = (new Vector3(1e6f), new Vector3(-1e6f));
        casters.Clear();
        casters.EnsureCapacity(facets.Count);
        foreach (var facet in facets)
        {
            if ((facet.A - facet.B).Length() > Ground || (facet.A - facet.C).Length() > Ground) continue;
            var caster = new FlatTriangle(
                Vector3.Transform(facet.A, turned), Vector3.Transform(facet.B, turned), Vector3.Transform(facet.C, turned), 0);
            if (MathF.Abs(caster.A.X - middle.X) > reach || MathF.Abs(caster.A.Y - middle.Y) > reach) continue;
            casters.Add(caster);
            least = Vector3.Min(least, Vector3.Min(caster.A, Vector3.Min(caster.B, caster.C)));
            most = Vector3.Max(most, Vector3.Max(caster.A, Vector3.Max(caster.B, caster.C)));
        }
        var scale = casters.Count == 0 ? 1 : Side / Math.Max(most.X - least.X, most.Y - least.Y);
        var fit = Matrix4x4.CreateTranslation(-least.X, -least.Y, 0) * Matrix4x4.CreateScale(scale, scale, 1);
        View = turned * fit;
        for (var i = 0; i < casters.Count; i++)
            casters[i] = new(
                Vector3.Transform(casters[i].A, fit), Vector3.Transform(casters[i].B, fit), Vector3.Transform(casters[i].C, fit), 0);
        Parallel.For(0, Side / Stripe, i => map.Draw(casters, -1e9f, i * Stripe, (i + 1) * Stripe));
    }

    /// <param name="steepness">How squarely the light falls on the surface; where it grazes, a surface would shade itself.</param>
    public bool Reaches(Vector4 place, float steepness)
    {
        var (column, row) = ((int)place.X, (int)place.Y);
        if ((uint)column >= Side || (uint)row >= Side) return true;
        return map.Nearest[row * Side + column] <= place.Z + 0.15f + 0.1f / (steepness + 0.05f);
    }
}
