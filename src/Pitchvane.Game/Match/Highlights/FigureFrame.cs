using Move = Pitchvane.Game.KRBData.Frame;

namespace Pitchvane.Game;

/// <summary>One picture of a player: what he does, where he looks, in eighths clockwise from the top goal, and how far he is.</summary>
public readonly record struct FigureFrame(Move Move, int Direction, int Step = 0)
{
    private static readonly (Move Move, int Steps)[] moves =
    [
        (Move.DIVEHEAD, 1), (Move.FALL, 2), (Move.G_DIVEL, 4), (Move.G_DIVER, 4), (Move.G_RUN, 8), (Move.G_STAND, 1),
        (Move.JUMPHEAD, 3), (Move.RUN, 8), (Move.SLIDE, 1), (Move.STAND, 1), (Move.THROW, 2), (Move.SHIELD, 1),
    ];

    private static readonly FigureFrame[] all = [.. Enumerable.Range(0, KRBData.iPlayerFrameCount).Select(Read)];

    /// <summary>Keepers dive only before one of the goals, so there are two directions.</summary>
    private bool IsDive => Move is Move.G_DIVEL or Move.G_DIVER;

    public int Number => (int)Move + (IsDive ? Direction / 4 : Direction) * StepsOf(Move) + Step;

    public static FigureFrame Of(int number) => all[Math.Clamp(number, 0, all.Length - 1)];

    /// <summary>With left and right exchanged. A dive keeps its goal and changes its side.</summary>
    public FigureFrame FlipX() => IsDive
        ? this with { Move = Move == Move.G_DIVEL ? Move.G_DIVER : Move.G_DIVEL }
        : this with { Direction = (8 - Direction) % 8 };

    /// <summary>At the other end of the pitch; a dive stays on its side of the screen.</summary>
    public FigureFrame FlipY() => this with { Direction = (12 - Direction) % 8 };

    private static int StepsOf(Move move) => Array.Find(moves, x => x.Move == move).Steps;

    private static FigureFrame Read(int number)
    {
        var (move, steps) = moves.Last(x => (int)x.Move <= number);
        var (direction, step) = Math.DivRem(number - (int)move, steps);
        return new(move, move is Move.G_DIVEL or Move.G_DIVER ? direction * 4 : direction, step);
    }
}
