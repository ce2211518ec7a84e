using Raylib_cs;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>Drawn by the graphics card.</summary>
internal sealed class CardSurface(GRContext context) : WindowSurface
{
    private const uint Rgba8 = 0x8058;
    private GRBackendRenderTarget? target;
    private SKSurface? window;

    public override void Dispose()
    {
        base.Dispose();
        window?.Dispose();
        target?.Dispose();
        context.Dispose();
    }

    protected override void Make()
    {
        window?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(Width, Height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        window = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        Surface = SKSurface.Create(context, budgeted: true, new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
    }

    protected override void Copy(Rect changed)
    {
        window!.Canvas.DrawSurface(Surface, 0, 0);
        context.Flush();
        Forget();
    }

    /// <summary>Both libraries believe to be alone with OpenGL; each must forget what it remembers of it.</summary>
    protected override void Begin() => context.ResetContext();

    private static void Forget()
    {
        Rlgl.DisableScissorTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableVertexArray();
        Rlgl.DisableVertexBuffer();
        Rlgl.DisableVertexBufferElement();
        Rlgl.DisableShader();
        Rlgl.DisableFramebuffer();
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Additive);
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }
}
