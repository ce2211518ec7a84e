using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

internal static class OpenGl
{
    private const uint RendererName = 0x1F01;

    /// <summary>Who draws: the name of the graphics card, or of a program that stands in for one.</summary>
    public static unsafe string Renderer()
    {
        var library = OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
        if (!NativeLibrary.TryLoad(library, out var loaded)
            || !NativeLibrary.TryGetExport(loaded, "glGetString", out var function)) return "";
        return Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, nint>)function)(RendererName)) ?? "";
    }
}
