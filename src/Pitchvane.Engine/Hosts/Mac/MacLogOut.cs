using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>
/// A Mac that is to log out or shut down asks every program first, and stays on when one has a question of its own, as the window
/// library always says. There is nobody to answer it: the game comes to its own end.
/// </summary>
internal static unsafe class MacLogOut
{
    /// <summary>What only the Mac itself sends along: "why?" in four letters.</summary>
    private const int Reason = 0x7768793F;

    private static delegate* unmanaged<nint, nint, nint, nint> ask;

    public static void Prepare()
    {
        if (!OperatingSystem.IsMacOS()) return;
        delegate* unmanaged<nint, nint, nint, nint> answer = &Answer;
        ask = (delegate* unmanaged<nint, nint, nint, nint>)Cocoa.Redirect(
            "GLFWApplicationDelegate", "applicationShouldTerminate:", (nint)answer);
    }

    [UnmanagedCallersOnly]
    private static nint Answer(nint game, nint message, nint program)
    {
        var wish = Cocoa.Send(Cocoa.Send(Cocoa.Find("NSAppleEventManager"), "sharedAppleEventManager"), "currentAppleEvent");
        if (Cocoa.Send(wish, "attributeDescriptorForKeyword:", Reason) == 0) return ask(game, message, program);
        Log.Info("The Mac logs out");
        DisplayLoss.EndInTheDark();
        Environment.Exit(0);
        return 1;
    }
}
