using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>
/// Something to be drawn at any size and tinted by multiplication: an SVG file, a bitmap, or a drawing made by code.
/// </summary>
public abstract class Picture
{
    private static readonly Dictionary<string, Picture> loaded = [];

    /// <summary>The packaged files that were read so far.</summary>
    public static IEnumerable<string> Loaded => loaded.Keys;

    /// <summary>Nothing at all, for what has no picture.</summary>
    public static Picture Empty { get; } = new VectorPicture(new Rect(0, 0, 1, 1), []);

    /// <summary>The picture's own coordinates. A layer may stand anywhere on the canvas that it belongs to.</summary>
    public abstract Rect Box { get; }

    public float Width => Box.Width;

    public float Height => Box.Height;

    /// <summary>A packaged file, "art/icons/back.svg" or a bitmap; read once. A missing one is reported and stays empty.</summary>
    public static Picture Load(string path)
    {
        if (loaded.TryGetValue(path, out var picture)) return picture;
        return loaded[path] = Read(path);
    }

    /// <summary>A line icon by its name: Icon("back").</summary>
    public static Picture Icon(IconName name) => Load($"art/icons/{name}.svg");

    /// <summary>A PNG, JPEG or WebP, null when it is none.</summary>
    public static Picture? FromBytes(ReadOnlySpan<byte> bytes)
    {
        using var data = SKData.CreateCopy(bytes);
        return SKImage.FromEncodedData(data) is { } image ? new Bitmap(image) : null;
    }

    /// <summary>A drawing painted once into pixels, quick to draw again. It has width × scale by height × scale of them.</summary>
    public static Bitmap Paint(float width, float height, Action<Canvas> draw, float scale = 1)
    {
        var (across, down) = (Math.Max(1, (int)MathF.Ceiling(width * scale)), Math.Max(1, (int)MathF.Ceiling(height * scale)));
        using var surface = SKSurface.Create(new SKImageInfo(across, down, SkiaTypes.QuickPixels, SKAlphaType.Premul));
        surface.Canvas.Scale(scale);
        draw(new Canvas(surface.Canvas));
        return new Bitmap(surface.Snapshot(), scale);
    }

    /// <summary>The same shapes with every colour changed; a picture without shapes stays as it is.</summary>
    public virtual Picture Recolour(Func<Color, Color> change) => this;

    /// <summary>Its shapes as points, for those who bend them; a picture without shapes has none.</summary>
    public virtual Outline[] Outlines => [];

    /// <summary>Draws in the picture's own coordinates.</summary>
    internal abstract void Draw(SKCanvas canvas, Color tint);

    private static Picture Read(string path)
    {
        var file = Assets.Read(path);
        var picture = file.Error is not null ? null : path.EndsWith(".svg") ? SvgReader.Read(file.Bytes) : FromBytes(file.Bytes);
        if (picture is null) Log.Warning(file.Error ?? $"{path} is no picture");
        return picture ?? Empty;
    }
}
