namespace Pitchvane.Engine;

/// <summary>
/// Korean and Chinese words are put together outside the game, which hears their keys all the same: Backspace took a letter back there,
/// and another one here.
/// </summary>
internal static class Composition
{
    /// <summary>On their keys. A vowel takes the last consonant along into a syllable of its own.</summary>
    private const string KoreanVowels = "YUIOPHJKLBNM";

    private const char FirstEastAsian = '\u2E80';

    /// <summary>Letters whose keys were pressed, and that haven't been written yet.</summary>
    private static int open;

    private static Key last;

    /// <summary>Told of each key before the game is; true when the key mends what is not here yet.</summary>
    /// <param name="written">What was written since the last look at the keyboard.</param>
    public static bool Takes(Key key, string written)
    {
        var takes = key is Key.Backspace && open > 0 && written.Length == 0;
        if (key is >= Key.A and <= Key.Z && !Input.Command && !Input.IsHeld(Key.LeftAlt) && !Input.IsHeld(Key.RightAlt)) open++;
        else if (takes) open--;
        else if (key < Key.LeftShift) open = 0;
        last = key;
        return takes;
    }

    /// <summary>Told last of what was written since the last look.</summary>
    public static void Hear(string written)
    {
        if (written.Length == 0) return;
        var goesOn = open > 0 && written[^1] >= FirstEastAsian && last is >= Key.A and <= Key.Z;
        open = !goesOn ? 0 : KoreanVowels.Contains((char)last) ? 2 : 1;
    }
}
