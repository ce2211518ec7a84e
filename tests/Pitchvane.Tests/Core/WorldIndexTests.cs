namespace Pitchvane.Tests.Core;

public sealed class WorldIndexTests
{
    [Fact]
    public void Follows_its_list_through_additions_removals_and_doubles()
    {
        Player first = new() { _pID = 7 }, doubled = new() { _pID = 7 }, other = new() { _pID = -3 };
        List<Player> list = [first, doubled];
        var index = new WorldIndex<Player>(list, x => x._pID);
        Assert.Same(first, index.Find(7));

        list.Add(other);
        Assert.Same(other, index.Find(-3));
        Assert.Null(index.Find(7 + 65536));

        list.Remove(first);
        list.Add(first);
        Assert.Same(doubled, index.Find(7));

        list.Clear();
        Assert.Null(index.Find(7));
    }
}
