namespace Pitchvane.Tests;

public class DrawingTests : IDisposable
{
    private readonly HeadlessHost host;
    private readonly List<string> errors = [];

    public DrawingTests()
    {
        Stage.Reset();
        Ui.Reset();
        host = new HeadlessHost(400, 300);
        Log.Written += Note;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        host.Dispose();
        Ui.Reset();
    }

    private void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }

    [Fact]
    public void A_still_screen_draws_nothing_and_allocates_nothing()
    {
        Ui.Root.Add(new Page("Squad") { new Card("Money") { new Text("£640,000") } });
        host.Tick(1);
        host.Draw();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            host.Tick();
            Assert.False(host.Draw());
        }
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100);
    }

    [Fact]
    public void What_moves_behind_a_scene_that_hides_it_is_not_drawn()
    {
        var moving = new Card("Money");
        var hidden = new Column { moving };
        Ui.Root.Add(hidden);
        host.Tick(1);
        hidden.Alpha = 0;
        host.Draw();
        moving.Repaint();
        Assert.False(host.Draw());
    }

    [Fact]
    public void Whatever_changes_the_picture_is_as_if_drawn_afresh()
    {
        var text = new Text("Kilbrack Athletic");
        var face = new Column(width: 30, height: 80, fill: Palette.Club1).At(10, -30);
        var card = new Card { text, face }.With(x => x.Clips = false);
        var rows = new Element().Height(400);
        var list = new ScrollArea(padding: (0, 18)) { rows }.Size(60, 100).At(left: 320, top: 10);
        Ui.Root.Add(new Column(padding: 60, fill: Palette.Paper) { card, new Button("Below"), list });
        Action[] changes =
        [
            () => text.Value = "Two\nlines",
            () => text.Lines = 2,
            () => card.Offset = new(30, 40),
            () => card.Turn = 20,
            () => card.Alpha = 0,
            () => text.Lines = 1,
            () => card.Alpha = 0.5f,
            () => face.Visible = false,
            () => card.Theme = Theme.Night,
            () => rows.Height = 20,
            () => card.Remove(),
        ];
        foreach (var change in changes)
        {
            host.Draw();
            change();
            var partly = host.Picture();
            Ui.DamageAll();
            AssertSame(host.Picture(), partly);
        }
    }

    [Fact]
    public void What_stirs_below_a_ceremony_brings_no_piece_of_its_next_picture()
    {
        var below = new Column(width: 100, height: 100, fill: Palette.Club1);
        var sweep = new Sweep();
        Ui.Root.Add(new Layers { below, sweep });
        host.Tick();
        sweep.Begin();
        for (var frame = 0; frame < 10; frame++)
        {
            host.Tick();
            below.Repaint();
            var partly = host.Picture();
            Ui.DamageAll();
            AssertSame(host.Picture(), partly);
        }
    }

    /// <summary>Rounding may differ by a shade where things are laid over each other.</summary>
    private static void AssertSame(Bitmap expected, Bitmap actual) =>
        Assert.DoesNotContain(expected.ToPixels().Zip(actual.ToPixels()), x => Math.Abs(x.First - x.Second) > 8);

    [Fact]
    public void A_part_that_fails_is_named_and_goes_and_the_rest_stays()
    {
        var clicks = 0;
        var button = new Button("Back", () => clicks++);
        Ui.Root.Add(new Column
        {
            button, new Drawing((_, _) => throw new InvalidOperationException("no paint")).Size(50, 50),
            new Button("Save", () => throw new InvalidOperationException("no disk")),
        });
        host.Draw();
        host.Click(Ui.Root.Find<Button>(x => x.Caption == "Save")!);
        host.Click(button);
        Assert.Equal(1, clicks);
        Assert.Collection(errors, x => Assert.Contains("Drawing", x), x => Assert.Contains("Button 'Save'", x));
        Assert.NotNull(Ui.Top.Find<Icon>());
    }

    /// <summary>A curtain that opens.</summary>
    private sealed class Sweep : Ceremony
    {
        public void Begin() => Play(1, () => { }, []);

        protected override void Forget() { }

        protected override void Paint(Canvas canvas, Rect box) => canvas.Fill(box with { X = Time * box.Width }, Palette.Night);
    }
}
