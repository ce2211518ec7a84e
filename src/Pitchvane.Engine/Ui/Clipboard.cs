namespace Pitchvane.Engine;

/// <summary>What was copied last, here or, when there is a window, in any program.</summary>
public static class Clipboard
{
    private static string text = "";

    internal static Func<string>? Read { get; set; }

    internal static Action<string>? Write { get; set; }

    public static string Text
    {
        get => Read?.Invoke() ?? text;
        set
        {
            text = value;
            Write?.Invoke(value);
        }
    }
}
