using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>Solids under a sun, and where somebody looks at them from.</summary>
public sealed class Space
{
    private readonly List<Solid> solids = [];

    /// <summary>It looks different now.</summary>
    public event Action? Touched;

    public IReadOnlyList<Solid> Solids => solids;

    public Vector3 Eye { get; set => Set(ref field, value); } = new(120, 150, 220);

    public Vector3 Target { get; set => Set(ref field, value); }

    /// <summary>How much is seen from top to bottom, in degrees.</summary>
    public float FieldOfView { get; set => Set(ref field, value); } = 30;

    /// <summary>Where the target appears, away from the middle of the picture: 1 is its edge.</summary>
    public Vector2 Shift { get; set => Set(ref field, value); }

    /// <summary>Whatever stands nearer to the eye is cut away.</summary>
    public float Nearest { get; set => Set(ref field, Math.Max(1, value)); } = 1;

    /// <summary>Behind everything; none leaves the picture open there.</summary>
    public Color Sky { get; set => Set(ref field, value); } = Color.Hex(0xA9BC93);

    /// <summary>Where the light comes from.</summary>
    public Vector3 Sun { get; init; } = Vector3.Normalize(new(90, 150, 70));

    /// <summary>What falls on everything, and what the sun adds: shares of red, green and blue.</summary>
    public Vector3 Skylight { get; init; } = new(0.51f, 0.53f, 0.52f);

    public Vector3 Sunlight { get; init; } = new(0.69f, 0.63f, 0.52f);

    internal (Vector3 Middle, float Reach) Shade { get; private set; } = (default, float.PositiveInfinity);

    internal int SolidsVersion { get; private set; }

    internal int Version { get; private set; }

    public Solid Add(Model model, Matrix4x4? place = null)
    {
        var solid = new Solid(this, model, place ?? Matrix4x4.Identity);
        solids.Add(solid);
        Changed(solids: true);
        return solid;
    }

    /// <summary>Only what stands around this place throws shadows; the less that is, the finer they are.</summary>
    public void ShadeAround(Vector3 middle, float reach)
    {
        if (Shade == (middle, reach)) return;
        Shade = (middle, reach);
        Changed(solids: false);
    }

    /// <summary>Where a point appears in a picture of this size; null when it lies behind the eye.</summary>
    public Vector2? PlaceOf(Vector3 point, float width, float height)
    {
        var seen = Vector4.Transform(new Vector4(point, 1), View(width / height));
        return seen.W <= 0 ? null : new Vector2((seen.X / seen.W + 1) * width / 2, (1 - seen.Y / seen.W) * height / 2);
    }

    /// <summary>A picture that stays as it is. It may be taken on another core, while nobody changes the space.</summary>
    public Bitmap Photograph(int width, int height)
    {
        using var painter = new SpacePainter();
        return painter.Paint(this, width, height, isKept: true);
    }

    /// <summary>Takes everything out again. It is still known where a thing would appear.</summary>
    public void Clear()
    {
        solids.Clear();
        Changed(solids: true);
    }

    internal Matrix4x4 View(float shape) =>
        Matrix4x4.CreateLookAt(Eye, Target, Vector3.UnitY)
        * Matrix4x4.CreatePerspectiveFieldOfView(FieldOfView * MathF.PI / 180, shape, 1, 5000)
        * (Matrix4x4.Identity with { M41 = Shift.X, M42 = -Shift.Y });

    internal void Changed(bool solids)
    {
        Version++;
        if (solids) SolidsVersion++;
        Touched?.Invoke();
    }

    private void Set<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        Changed(solids: false);
    }
}
