namespace Pitchvane.Tests.Engine;

public sealed class ListenerTests : IDisposable
{
    private static event Action? Rings;

    public void Dispose() => Stage.Reset();

    [Fact]
    public void Who_has_ended_hears_nothing_more()
    {
        Hearer first = new SceneObject("first").Add<Hearer>(), second = new SceneObject("second").Add<Hearer>();
        Rings?.Invoke();
        Objects.Destroy(first);
        Stage.Tick(0.1f);
        Rings?.Invoke();
        Assert.Equal((11, 22), (first.Heard, second.Heard));
    }

    private sealed class Hearer : Component
    {
        public int Heard { get; private set; }

        protected internal override void Created()
        {
            var more = 10;
            Rings += () => Heard++;
            Rings += () => Heard += more;
        }
    }
}
