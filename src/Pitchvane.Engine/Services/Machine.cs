using System.Runtime.InteropServices;
using System.Text;

namespace Pitchvane.Engine;

/// <summary>What the machine knows of the person before it.</summary>
public static class Machine
{
    private const int LongestLocale = 85;
    private const string Foundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";
    private const uint Utf8 = 0x08000100;

    /// <summary>Language and perhaps region, such as "de" or "en-GB"; nothing when the machine doesn't say.</summary>
    public static string Language
    {
        get
        {
            if (OperatingSystem.IsWindows())
            {
                var name = new char[LongestLocale];
                var length = LCIDToLocaleName(GetUserDefaultUILanguage(), name, name.Length, 0);
                return length > 1 ? new string(name, 0, length - 1) : "";
            }
            if (OperatingSystem.IsMacOS())
            {
                var languages = CFLocaleCopyPreferredLanguages();
                if (CFArrayGetCount(languages) == 0) return "";
                var name = new byte[LongestLocale];
                CFStringGetCString(CFArrayGetValueAtIndex(languages, 0), name, name.Length, Utf8);
                return Encoding.UTF8.GetString(name).TrimEnd('\0');
            }
            string[] sources = ["LC_ALL", "LC_MESSAGES", "LANG"];
            var locale = sources.Select(Environment.GetEnvironmentVariable).FirstOrDefault(x => !string.IsNullOrEmpty(x)) ?? "";
            return locale.Split('.', '@')[0].Replace('_', '-');
        }
    }

    /// <summary>What Windows itself speaks; dates and prices may follow another country.</summary>
    [DllImport("kernel32")]
    private static extern ushort GetUserDefaultUILanguage();

    [DllImport("kernel32", CharSet = CharSet.Unicode)]
    private static extern int LCIDToLocaleName(uint language, [Out] char[] name, int size, uint flags);

    /// <summary>The one that the player likes best comes first.</summary>
    [DllImport(Foundation)]
    private static extern nint CFLocaleCopyPreferredLanguages();

    [DllImport(Foundation)]
    private static extern nint CFArrayGetCount(nint array);

    [DllImport(Foundation)]
    private static extern nint CFArrayGetValueAtIndex(nint array, nint index);

    [DllImport(Foundation)]
    private static extern byte CFStringGetCString(nint text, [Out] byte[] copy, nint size, uint encoding);
}
