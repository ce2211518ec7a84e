namespace Pitchvane.Game;

/// <summary>Draws one of several, each as often as its weight says.</summary>
public sealed class Lottery<T>(IEnumerable<(T Prize, int Weight)> prizes)
{
    private readonly (T Prize, int Weight)[] prizes = [.. prizes];
    private readonly int total = prizes.Sum(x => x.Weight);

    public T Draw()
    {
        var ticket = Rng.Next(0, total);
        foreach (var (prize, weight) in prizes)
        {
            ticket -= weight;
            if (ticket < 0) return prize;
        }
        return prizes[^1].Prize;
    }
}
