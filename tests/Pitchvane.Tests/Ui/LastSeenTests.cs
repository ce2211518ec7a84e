namespace Pitchvane.Tests.UserInterface;

public sealed class LastSeenTests : IDisposable
{
    private readonly HeadlessHost host;

    public LastSeenTests()
    {
        Ui.Reset();
        LastSeen.Forget();
        host = new HeadlessHost();
    }

    public void Dispose()
    {
        host.Dispose();
        LastSeen.Forget();
        Ui.Reset();
    }

    [Fact]
    public void A_number_counts_on_from_where_it_was_seen_last()
    {
        Assert.Equal("100", Show(100));
        Assert.Equal("100", Show(200));
        host.Tick(0.2f);
        var onTheWay = int.Parse(Shown);
        Assert.InRange(onTheWay, 101, 199);
        Assert.Equal($"{onTheWay}", Show(200)); // the screen was filled once more meanwhile
        host.Tick(1);
        Assert.Equal("200", Shown);
        Assert.False(Motion.IsAnyRunning);
    }

    [Fact]
    public void A_row_glides_to_its_new_place()
    {
        new Row().Since("a club", place: 5, height: 30);
        var row = new Row().Since("a club", place: 3, height: 30);
        Assert.Equal(60, row.Offset.Y);
        host.Tick(1);
        Assert.Equal(0, row.Offset.Y);
    }

    private static string Shown => Ui.Root.Find<Figure>()!.Value;

    private static string Show(int money)
    {
        Ui.Root.Replace([new Figure(money, x => $"{x}").Since("money")]);
        return Shown;
    }
}
