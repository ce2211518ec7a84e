using Move = Pitchvane.Game.KRBData.Frame;

namespace Pitchvane.Game;

/// <summary>
/// What is seen of somebody on the pitch. Men on foot turn aside, stop or change their step for a blink, and some do so again and
/// again: shown at once, they would quiver.
/// </summary>
/// <param name="Height">Of his feet above the grass.</param>
/// <param name="Doubts">For so many steps he has done something else.</param>
internal readonly record struct SeenMan(FigureFrame Frame, float Height = 0, int Doubts = 0)
{
    /// <summary>So many steps he must stand or run, or look an eighth further to one side.</summary>
    private const int believed = 6;

    /// <summary>In yards a step: whoever is in the air doesn't lie on the grass a moment later.</summary>
    private const float falls = 0.1f;

    /// <summary>One step on; a sixtieth of a second.</summary>
    public SeenMan Follow(FigureFrame now, float height = 0)
    {
        height = Math.Max(height, Height - falls);
        if (now.Move == Frame.Move && now.Move is Move.RUN or Move.G_RUN) // also when he begins to back away
            now = now with { Step = Frame.Step + Math.Clamp(Between(Frame.Step, now.Step), -1, 1) & 7 };
        if (!IsOnFoot(Frame) || !IsOnFoot(now) || Doubts == believed) return new(now, height);
        var turn = Between(Frame.Direction, now.Direction);
        if (Math.Abs(turn) > 1) return new(now with { Direction = now.Direction - Math.Sign(turn) & 7 }, height);
        if ((now.Move, turn) == (Frame.Move, 0)) return new(now, height);
        return new(now.Move == Frame.Move ? Frame with { Step = now.Step } : Frame, height, Doubts + 1);
    }

    /// <summary>The shorter way round: both a turn and a stride have eight parts.</summary>
    private static int Between(int from, int to) => (to - from + 4 & 7) - 4;

    private static bool IsOnFoot(FigureFrame frame) => frame.Move is Move.RUN or Move.STAND or Move.G_RUN or Move.G_STAND;
}
