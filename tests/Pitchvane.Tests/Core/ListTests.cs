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
    }
}
