using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>Speaks to the objects that a Mac's windows are made of.</summary>
internal static class Cocoa
{
    private const string Objects = "/usr/lib/libobjc.A.dylib";

    /// <summary>Hands a message for all objects of a kind to a function of the game's. Gives the one that had it, 0 if there is none.</summary>
    public static nint Redirect(string kind, string message, nint function)
    {
        var method = class_getInstanceMethod(objc_getClass(kind), sel_registerName(message));
        return method == 0 ? 0 : method_setImplementation(method, function);
    }

    [DllImport(Objects)]
    private static extern nint objc_getClass(string name);

    [DllImport(Objects)]
    private static extern nint sel_registerName(string name);

    [DllImport(Objects)]
    private static extern nint class_getInstanceMethod(nint kind, nint selector);

    [DllImport(Objects)]
    private static extern nint method_setImplementation(nint method, nint function);
}
