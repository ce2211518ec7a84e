namespace Pitchvane.Tests;

public class ControlTests : IDisposable
{
    private readonly HeadlessHost host;

    public ControlTests()
    {
        Ui.Reset();
        host = new HeadlessHost(800, 600);
    }

    public void Dispose()
    {
        host.Dispose();
        Ui.Reset();
    }

    private T Show<T>(T element) where T : Element
    {
        Ui.Root.Add(element);
        host.Tick();
        return element;
    }

    [Fact]
    public void A_table_sorts_by_the_pressed_caption_and_keeps_the_order_among_equals()
    {
        string[] chosen = [];
        var table = Show(new Table<string>(x => chosen = [.. chosen, x])
        {
            { "Name", Length.Rest, x => new Text(x), x => x },
            { "Length", 100, x => new Text($"{x.Length}"), x => x.Length },
        }.With(x => x.Items = ["Vance", "Doyle", "Cole", "Lindqvist"]));
        (string Caption, string First)[] presses =
            [("", "Vance"), ("Length", "Lindqvist"), ("Length", "Cole"), ("Name", "Cole"), ("Name", "Vance")];
        foreach (var (caption, first) in presses)
        {
            if (caption.Length > 0) host.Click(table.Find<Text>(x => x.Value == caption)!);
            host.PointTo(100, 60);
            host.Hold();
            host.LetGo();
            Assert.Equal(first, chosen[^1]);
        }
    }

    [Fact]
    public void The_first_of_a_table_stand_in_large_until_its_rows_move_and_the_head_stays()
    {
        var large = new Row(height: 200);
        var table = new Table<string> { { "Name", Length.Rest, x => new Text(x), x => x } };
        table.Feature(2, x => large.With(y => y.Replace(x.Select(name => new Text(name)))));
        table.Items = [.. Enumerable.Range(0, 500).Select(x => $"Player {x:000}")];
        Show(new Column { table });
        var head = table.Find<Text>(x => x.Value == "Name")!;
        Assert.Equal(["Player 000", "Player 001"], large.Children.Select(x => ((Text)x).Value));
        Assert.InRange(head.InWindow.Centre.Y, 200, 236);
        Assert.True(table.Find<Text>(x => x.Value == "Player 002")!.InWindow.Y > head.InWindow.Bottom);
        host.PointTo(100, 400);
        host.TurnWheel(-5);
        host.Tick();
        Assert.True(large.InWindow.Bottom < 0);
        Assert.InRange(head.InWindow.Centre.Y, 0, 36);
        host.Click(head);
        host.Click(head);
        Assert.Equal("Player 499", ((Text)large.Children[0]).Value);
    }

    [Fact]
    public void A_stepper_goes_on_while_it_is_held_and_stops_at_its_end()
    {
        var told = new List<long>();
        var stepper = Show(new Stepper(10, 0, 20, 5, x => $"{x}", told.Add).At(100, 100).Width(300));
        host.Click(stepper.Find<Button>()!);
        host.PointTo(385, 122);
        host.Hold();
        host.Tick(3);
        host.LetGo();
        Assert.Equal([5, 10, 15, 20], told);
    }

    [Fact]
    public void One_toggle_of_a_group_is_on()
    {
        var chosen = new List<int>();
        var choice = Show(new Choice(["a", "b", "c"], chosen.Add).At(10, 10));
        foreach (var name in new[] { "b", "b", "c" }) host.Click(choice.Find<Text>(x => x.Value == name)!);
        Assert.Equal((2, 1), (choice.Selected, choice.Children.Count(x => x is Toggle { IsOn: true })));
        Assert.Equal([1, 2], chosen);
    }

    [Fact]
    public void Sliders_follow_the_hand_and_the_keys_in_steps()
    {
        var range = Show(new RangeSlider(0, 100, 20, 80, step: 10).At(0, 0).Width(518));
        host.PointTo(109, 14);
        host.Hold();
        host.PointTo(590, 14);
        host.LetGo();
        Assert.Equal((80, 80), (range.Low, range.High));
        host.Press(Key.Left);
        Assert.Equal((70, 80), (range.Low, range.High));
    }
}
