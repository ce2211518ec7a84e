using Raylib_cs;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>Drawn by the processor; the changed lines go to the window as a texture.</summary>
internal sealed class MemorySurface : WindowSurface
{
    /// <summary>The drawing library keeps blue first, the window library red.</summary>
    private const string SwapRedAndBlue = """
        #version 330
        in vec2 fragTexCoord;
        uniform sampler2D texture0;
        out vec4 color;
        void main() { color = texture(texture0, fragTexCoord).bgra; }
        """;

    private readonly Shader swap = Raylib.LoadShaderFromMemory(null, SwapRedAndBlue);
    private Texture2D texture;

    public override void Dispose()
    {
        base.Dispose();
        Raylib.UnloadTexture(texture);
        Raylib.UnloadShader(swap);
    }

    protected override void Make()
    {
        Surface = SKSurface.Create(new SKImageInfo(Width, Height, SkiaTypes.QuickPixels, SKAlphaType.Premul));
        if (texture.Id != 0) Raylib.UnloadTexture(texture);
        var blank = Raylib.GenImageColor(Width, Height, new Raylib_cs.Color(0, 0, 0, 255));
        texture = Raylib.LoadTextureFromImage(blank);
        Raylib.UnloadImage(blank);
    }

    protected override unsafe void Copy(Rect changed)
    {
        using var pixels = Surface!.PeekPixels();
        var top = Math.Clamp((int)(changed.Y * Ui.PixelScale), 0, Height);
        var bottom = Math.Clamp((int)MathF.Ceiling(changed.Bottom * Ui.PixelScale), 0, Height);
        var lines = (byte*)pixels.GetPixels() + (long)top * pixels.RowBytes;
        Raylib.UpdateTextureRec(texture, new Rectangle(0, top, Width, bottom - top), lines);
        Raylib.BeginDrawing();
        var window = new Rectangle(0, 0, Width / WindowFrame.PixelsPerUnit, Height / WindowFrame.PixelsPerUnit);
        Raylib.BeginShaderMode(swap);
        Raylib.DrawTexturePro(texture, new Rectangle(0, 0, Width, Height), window, default, 0, new Raylib_cs.Color(255, 255, 255, 255));
        Raylib.EndShaderMode();
        Rlgl.DrawRenderBatchActive();
    }
}
