using System.Runtime.InteropServices;

namespace Pitchvane.Engine;

/// <summary>What the machine knows of the person before it.</summary>
public static class Machine
{
    private const int LongestLocale = 85;

    /// <summary>Language and perhaps region, such as "de" or "en-GB"; nothing when the machine doesn't say.</summary>
    public static string Language
    {
        get
        {
            if (OperatingSystem.IsWindows())
            {
                var name = new char[LongestLocale];
                var length = GetUserDefaultLocaleName(name, name.Length);
                return length > 1 ? new string(name, 0, length - 1) : "";
            }
            string[] sources = ["LC_ALL", "LC_MESSAGES", "LANG"];
            var locale = sources.Select(Environment.GetEnvironmentVariable).FirstOrDefault(x => !string.IsNullOrEmpty(x)) ?? "";
            return locale.Split('.', '@')[0].Replace('_', '-');
        }
    }

    [DllImport("kernel32", CharSet = CharSet.Unicode)]
    private static extern int GetUserDefaultLocaleName([Out] char[] name, int size);
}
