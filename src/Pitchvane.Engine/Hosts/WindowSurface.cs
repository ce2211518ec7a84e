using Raylib_cs;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>
/// What the interface is drawn on before it is copied to the window. It keeps its picture, so only what changed is drawn
/// again.
/// </summary>
internal abstract class WindowSurface : IDisposable
{
    protected SKSurface? Surface { get; set; }

    protected int Width { get; private set; }

    protected int Height { get; private set; }

    /// <summary>On the graphics card; or in memory where there is none, or it only pretends to be one.</summary>
    public static WindowSurface Open()
    {
        var context = GRGlInterface.Create() is { } gl ? GRContext.CreateGl(gl) : null;
        if (context is not null && (!IsSoftware() || Environment.GetEnvironmentVariable("PITCHVANE_DRAW") == "card"))
            return new CardSurface(context);
        context?.Dispose();
        return new MemorySurface();
    }

    /// <summary>True when the size is new.</summary>
    public bool Fit(int width, int height)
    {
        if (width == Width && height == Height) return false;
        (Width, Height) = (width, height);
        Surface?.Dispose();
        Make();
        return true;
    }

    public void Show()
    {
        Begin();
        var canvas = Surface!.Canvas;
        canvas.ResetMatrix();
        canvas.Scale(Ui.PixelScale);
        Copy(Ui.Draw(new Canvas(canvas, isScreen: true)));
        Raylib.SwapScreenBuffer();
    }

    public virtual void Dispose() => Surface?.Dispose();

    /// <summary>Before anything is drawn.</summary>
    protected virtual void Begin() { }

    protected abstract void Make();

    /// <summary>Brings the whole picture to the window; only the given part is new.</summary>
    protected abstract void Copy(Rect changed);

    private static bool IsSoftware()
    {
        var name = OpenGl.Renderer();
        return name.Contains("llvmpipe") || name.Contains("softpipe") || name.Contains("GDI") || name.Contains("SwiftShader");
    }
}
