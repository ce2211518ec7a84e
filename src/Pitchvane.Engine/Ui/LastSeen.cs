namespace Pitchvane.Engine;

/// <summary>
/// What was on the screen the last time, so that a change can be seen: a screen that is filled anew, or comes back a week later,
/// goes on from there.
/// </summary>
public static class LastSeen
{
    private const float time = 0.6f;

    private static readonly Dictionary<string, Memory> memories = [];

    /// <summary>Shows the way from the value that was seen last to the one that holds now; at the first look only that.</summary>
    /// <param name="what">One name for the same thing, whatever element shows it.</param>
    public static void Follow(string what, double now, Action<double> show)
    {
        if (!memories.TryGetValue(what, out var memory)) memories[what] = memory = new() { Value = now };
        memory.End();
        var from = memory.Value;
        show(from);
        if (from == now) return;
        memory.Motion = Motion.Start(time, x => show(memory.Value = from + (now - from) * x), memory.End);
    }

    /// <summary>Somebody else's career.</summary>
    public static void Forget() => memories.Clear();

    /// <summary>The number counts on from the one that was seen last.</summary>
    public static Figure Since(this Figure figure, string what)
    {
        Follow(what, figure.Number, figure.Show);
        return figure;
    }

    /// <summary>The bar fills from where it was seen last.</summary>
    public static Bar Since(this Bar bar, string what)
    {
        Follow(what, bar.Value, bar.Show);
        return bar;
    }

    /// <summary>The row glides from the place in its table where it was seen last.</summary>
    public static T Since<T>(this T row, string what, int place, float height) where T : Element
    {
        Follow(what, place, x => row.Offset = new(0, (float)(x - place) * height));
        return row;
    }

    private sealed class Memory
    {
        public double Value { get; set; }

        public Motion? Motion { get; set; }

        /// <summary>A motion knows its element, and that all the rooms around it: nobody may remember it for long.</summary>
        public void End()
        {
            Motion?.Stop();
            Motion = null;
        }
    }
}
