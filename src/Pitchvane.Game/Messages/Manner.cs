namespace Pitchvane.Game;

/// <summary>Who has several ways to say a thing keeps to the one that he has begun with. Hearing him again brings the next.</summary>
public sealed class Manner
{
    private const int anyTurn = 60;

    private readonly int turn;

    public Manner() => turn = Rng.Show.Next(0, anyTurn);

    /// <param name="number">Neighbours never sound alike.</param>
    public Manner(int number) => turn = number;

    public Phrase Of(params ReadOnlySpan<Phrase> ways) => Again(0, ways);

    /// <param name="times">How often he has said it before.</param>
    public Phrase Again(int times, params ReadOnlySpan<Phrase> ways) => ways[(turn + times) % ways.Length];
}
