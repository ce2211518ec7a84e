namespace Pitchvane.Tests;

public class ListTests : IDisposable
{
    private readonly HeadlessHost host;
    private readonly RowList<int> list;
    private readonly List<int> pressed = [];

    public ListTests()
    {
        Ui.Reset();
        host = new HeadlessHost(800, 600);
        list = new RowList<int>(30, (x, _) => new Tile(() => pressed.Add(x)) { new Text($"{x}") });
        list.Items = [.. Enumerable.Range(0, 20_000)];
        Ui.Root.Add(new Column { list });
        host.Tick();
    }

    public void Dispose()
    {
        host.Dispose();
        Ui.Reset();
    }

    [Fact]
    public void Only_the_rows_in_sight_exist_wherever_it_stands()
    {
        foreach (var position in new[] { 0f, 12_345, 1e9f, 400 })
        {
            list.Position = position;
            host.Tick();
            Assert.InRange(list.Children.Count, 20, 24);
            Assert.Contains(list.Children, x => x.InWindow.Y <= 0);
            Assert.Contains(list.Children, x => x.InWindow.Bottom >= 600);
        }
    }

    [Fact]
    public void Wheel_drag_and_keys_scroll()
    {
        host.PointTo(100, 300);
        host.TurnWheel(-3);
        Assert.Equal(300, list.Position);
        host.Hold();
        host.PointTo(100, 250);
        host.PointTo(100, 200);
        host.LetGo();
        Assert.InRange(list.Position, 350, 420);
        Assert.Empty(pressed);
        host.Press(Key.End);
        host.Tick(1);
        Assert.Equal(20_000 * 30 - 600, list.Position);
    }

    [Fact]
    public void The_bar_goes_anywhere_at_once_and_presses_no_row()
    {
        host.PointTo(796, 300);
        host.Hold();
        Assert.InRange(list.Position, 299_000, 300_400);
        host.PointTo(700, 599);
        host.LetGo();
        Assert.InRange(list.Position, 590_000, 600_000);
        Assert.Empty(pressed);
    }

    [Fact]
    public void Arrows_walk_on_beyond_the_edge()
    {
        host.Press(Key.Tab);
        for (var i = 0; i < 30; i++)
        {
            host.Press(Key.Down);
            host.Tick(0.3f);
        }
        host.Press(Key.Enter);
        Assert.Equal([30], pressed);
    }
}
