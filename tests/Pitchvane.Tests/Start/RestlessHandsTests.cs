namespace Pitchvane.Tests.Start;

/// <summary>Somebody presses whatever there is, and nothing may break, hang or stay locked.</summary>
public sealed class RestlessHandsTests : IDisposable
{
    private static readonly Key[] keys =
        [Key.Tab, Key.Enter, Key.Space, Key.Escape, Key.Up, Key.Down, Key.Left, Key.Right, Key.Backspace, Key.PageDown, Key.Home, Key.End, Key.A];

    private readonly Func<Uri, bool> opener = Links.Opener;
    private readonly List<string> errors = [];
    private readonly List<Control> controls = [];
    private readonly StartedGame game = new();

    public RestlessHandsTests()
    {
        Links.Opener = _ => true;
        Log.Written += Note;
    }

    private HeadlessHost Host => game.Host;

    public void Dispose()
    {
        Log.Written -= Note;
        Links.Opener = opener;
        game.Dispose();
    }

    [Fact]
    public void A_thousand_presses_do_no_harm() => Press(1_000, seed: 1);

    [Fact]
    [Trait("Category", "Slow")]
    public void Twenty_thousand_presses_do_no_harm() => Press(20_000, Environment.TickCount);

    private void Press(int times, int seed)
    {
        var hand = new Random(seed);
        var done = new Queue<string>();
        for (var i = 0; i < times; i++)
        {
            done.Enqueue(PressSomething(hand));
            if (done.Count > 12) done.Dequeue();
            if (i % 50 == 49) Host.Tick(1);
            Assert.True(errors.Count == 0, $"Seed {seed}, after {string.Join(", ", done)}: {string.Join("\n", errors)}");
            Assert.False(i % 50 == 49 && Ui.IsLocked, $"Seed {seed}, locked after {string.Join(", ", done)}");
        }
    }

    private string PressSomething(Random hand)
    {
        if (hand.Next(5) == 0)
        {
            var key = keys[hand.Next(keys.Length)];
            Host.Press(key);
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
            Host.Tick(0.1f);
            return "waiting";
        }
        var control = controls[hand.Next(controls.Count)];
        var name = $"{Scenes.ActiveName}/{Ui.NameOf(control)}";
        Host.Click(control);
        if (control is TextField) Host.Type("Żółć <color=#fff>");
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
