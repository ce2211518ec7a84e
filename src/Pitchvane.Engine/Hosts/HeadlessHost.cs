using System.Numerics;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>The game without a window: it moves on by ticks, hands and keys are played to it, and it draws in memory.</summary>
public sealed class HeadlessHost : IDisposable
{
    private readonly SKSurface surface;
    private readonly Canvas canvas;

    public HeadlessHost(float width = 1440, float height = 900, float pixelScale = 1)
    {
        var (across, down) = ((int)(width * pixelScale), (int)(height * pixelScale));
        surface = SKSurface.Create(new SKImageInfo(across, down, SkiaTypes.QuickPixels, SKAlphaType.Premul));
        surface.Canvas.Scale(pixelScale);
        canvas = new Canvas(surface.Canvas, isScreen: true);
        LongWork.IsFrameEndless = true;
        Window.Open();
        Ui.Resize(width, height, pixelScale);
        Ui.DamageAll();
    }

    /// <summary>So many seconds pass, frame by frame.</summary>
    public void Tick(float seconds = 1 / 60f)
    {
        for (var left = seconds; left > 0.0001f; left -= 1 / 60f) Frames.Run(Math.Min(left, 1 / 60f));
    }

    public void PointTo(float x, float y)
    {
        Input.MoveTo(new(x, y));
        Tick();
    }

    public void PointTo(Element element)
    {
        Ui.Layout();
        var middle = element.InWindow.Centre;
        PointTo(middle.X, middle.Y);
    }

    public void Hold(PointerButton button = PointerButton.Left)
    {
        Input.Set(button, isDown: true);
        Tick();
    }

    public void LetGo(PointerButton button = PointerButton.Left)
    {
        Input.Set(button, isDown: false);
        Tick();
    }

    public void Click(Element element)
    {
        PointTo(element);
        Hold();
        LetGo();
    }

    public void Press(Key key)
    {
        Input.Set(key, isDown: true);
        Tick();
        Input.Set(key, isDown: false);
        Tick();
    }

    public void Type(string text)
    {
        Input.Type(text);
        Tick();
    }

    public void TurnWheel(float notches)
    {
        Input.Turn(new Vector2(0, notches));
        Tick();
    }

    /// <summary>Draws what changed; false when nothing did.</summary>
    public bool Draw() => !Ui.Draw(canvas).IsEmpty;

    /// <summary>The whole window as a picture.</summary>
    public Bitmap Picture()
    {
        Draw();
        return new Bitmap(surface.Snapshot());
    }

    public void Dispose()
    {
        LongWork.IsFrameEndless = false;
        surface.Dispose();
    }
}
