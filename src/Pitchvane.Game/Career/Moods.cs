using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>Every change of somebody's morale or trust passes here, so that the workbench can tell where it came from.</summary>
public static class Moods
{
    /// <summary>Whose, what, before and after.</summary>
    public static event Action<object, string, float, float>? Changed;

    internal static void Set(ref float mood, float value, object whose, [CallerMemberName] string what = "")
    {
        var before = mood;
        mood = value;
        if (before != value) Changed?.Invoke(whose, what, before, value);
    }
}
