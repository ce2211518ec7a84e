namespace Pitchvane.Tests;

/// <summary>Somebody presses whatever there is, and nothing may break, hang or stay locked.</summary>
public sealed class RestlessHand : IDisposable
{
    private static readonly Key[] keys =
        [Key.Tab, Key.Enter, Key.Space, Key.Escape, Key.Up, Key.Down, Key.Left, Key.Right,
        Key.Backspace, Key.PageDown, Key.Home, Key.End, Key.A];

    private readonly HeadlessHost host;
    private readonly List<string> errors = [];
    private readonly List<Control> controls = [];

    public RestlessHand(HeadlessHost host)
    {
        this.host = host;
        Log.Written += Note;
    }

    public void Dispose() => Log.Written -= Note;

    /// <param name="then">After every press.</param>
    public void Press(int times, int seed, Action? then = null)
    {
        Rng.Seed(seed);
        var hand = new Random(seed);
        var done = new Queue<string>();
        for (var i = 0; i < times; i++)
        {
            done.Enqueue(PressSomething(hand));
            if (done.Count > 12) done.Dequeue();
            if (i % 50 == 49) host.Tick(1);
            Assert.True(errors.Count == 0, $"Seed {seed}, after {string.Join(", ", done)}: {string.Join("\n", errors)}");
            Assert.False(i % 50 == 49 && StaysLocked(), $"Seed {seed}, locked after {string.Join(", ", done)}");
            then?.Invoke();
        }
    }

    /// <summary>Long work may lock the input for as long as it takes, on a busy machine too.</summary>
    private bool StaysLocked()
    {
        for (var wait = 0; wait < 2_000 && Ui.IsLocked; wait++) host.Tick(0.1f);
        return Ui.IsLocked;
    }

    private string PressSomething(Random hand)
    {
        if (hand.Next(5) == 0)
        {
            var key = keys[hand.Next(keys.Length)];
            host.Press(key);
            return $"{key}";
        }
        controls.Clear();
        Ui.Desk.Find<Control>(x =>
        {
            if (x.IsActive && x is not ScrollArea && IsInSight(x)) controls.Add(x);
            return false;
        });
        if (controls.Count == 0)
        {
            host.Tick(0.1f);
            return "waiting";
        }
        var control = controls[hand.Next(controls.Count)];
        var name = $"{Scenes.ActiveName}/{Ui.NameOf(control)}";
        host.Click(control);
        if (control is TextField) host.Type("Żółć <color=#fff>");
        return name;
    }

    private static bool IsInSight(Element? element)
    {
        while (element is { Visible: true } && element != Ui.Desk) element = element.Parent;
        return element == Ui.Desk;
    }

    private void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }
}
