using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>Speaks to the objects that a Mac's windows are made of.</summary>
internal static class Cocoa
{
    private const string Objects = "/usr/lib/libobjc.A.dylib";

    /// <summary>The object that stands for a whole kind of them.</summary>
    public static nint Find(string kind) => objc_getClass(kind);

    /// <summary>For messages with one argument at most, whose answer is an object, a whole number or nothing.</summary>
    public static nint Send(nint receiver, string message, nint argument = 0) =>
        objc_msgSend(receiver, sel_registerName(message), argument);

    /// <summary>For messages whose answer is a length.</summary>
    public static double Measure(nint receiver, string message) => objc_msgSend(receiver, sel_registerName(message));

    /// <summary>Hands a message to all objects of a kind on to a function of the game's. Gives the one that had it, or 0.</summary>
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

    [DllImport(Objects)]
    private static extern nint objc_msgSend(nint receiver, nint selector, nint argument);

    [DllImport(Objects)]
    private static extern double objc_msgSend(nint receiver, nint selector);
}
