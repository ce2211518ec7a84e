namespace Pitchvane.Tests.Core;

public sealed class ListTests
{
    [Theory, InlineData(0), InlineData(1), InlineData(50)]
    public void Shuffling_keeps_everybody(int count)
    {
        Rng.Seed(3);
        var numbers = Enumerable.Range(0, count).ToList();
        Utils.Shuffle(numbers);
        Assert.Equal(Enumerable.Range(0, count), numbers.Order());
        Assert.Equal(Math.Min(count, 5), Utils.GetRandomElements(numbers, 5).Distinct().Count());
    }

    [Fact]
    public void A_casted_list_is_the_list_itself()
    {
        List<object> rows = [new Player()];
        var players = rows.CastList<Player, object>();
        var second = new Player();
        players.Add(second);
        Assert.Same(second, rows[1]);
        Assert.Equal(2, players.Count());
        rows.Add(new Staff());
        Assert.Throws<InvalidCastException>(() => players[2]);
    }
}
