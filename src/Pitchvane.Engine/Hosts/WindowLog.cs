using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Pitchvane.Engine;

/// <summary>What the window library has to say.</summary>
internal static class WindowLog
{
    /// <summary>No OpenGL, too old a version, no fitting pixels, no display, and whatever else Windows has against OpenGL.</summary>
    private static readonly string[] hopeless = ["65542", "65543", "65545", "65550", "WGL: "];

    public static unsafe void Listen()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Hear);
    }

    /// <summary>
    /// The library would go on without a window and crash, so the program ends here, with a word about it. Once there is a window, the
    /// same numbers mean little, such as a picture on the clipboard in place of a text.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe void Hear(int level, sbyte* format, sbyte* arguments)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)arguments);
        Log.Warning(text);
        if (Raylib.IsWindowReady() || !text.StartsWith("GLFW: Error") || !hopeless.Any(text.Contains)) return;
        Alert.Show(Texts.Get("UI_NoWindow"));
        Environment.Exit(1);
    }
}
