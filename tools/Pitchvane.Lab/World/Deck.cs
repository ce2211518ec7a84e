namespace Pitchvane.Lab;

/// <summary>Draws like a lottery, but in the long run each comes as often as its weight says: no cast is older by chance.</summary>
public sealed class Deck<T>(IEnumerable<(T Card, int Weight)> cards)
{
    private readonly List<T> cards = [.. cards.SelectMany(x => Enumerable.Repeat(x.Card, x.Weight))];
    private int drawn;

    public T Draw()
    {
        if (drawn % cards.Count == 0) Utils.Shuffle(cards);
        return cards[drawn++ % cards.Count];
    }
}
