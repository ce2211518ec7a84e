using static Pitchvane.Game.KRBData;

namespace Pitchvane.Game;

/// <summary>What everybody sees of a shot, so that nobody tells it otherwise.</summary>
/// <param name="BuildUp">How it came about; none when no clip shows it.</param>
/// <param name="Past">Where a ball went that missed.</param>
public readonly record struct SeenShot(bool IsHeader, HighlightsDB.BuildUp BuildUp = HighlightsDB.BuildUp.None,
    SeenShot.Miss Past = SeenShot.Miss.Unseen)
{
    public enum Miss { Unseen, Wide, Over, Post, Flag }

    public bool IsInClip => BuildUp != HighlightsDB.BuildUp.None;

    public static SeenShot Of(HighlightsDB.THDBEntry clip, Replay moves) =>
        new(clip.Action is HighlightsDB.Action.Header or HighlightsDB.Action.DivingHeader, clip.BuildUp, FindMiss(moves));

    private static Miss FindMiss(Replay moves)
    {
        const int bar = 32; // the height of the goal
        if (Array.Exists(moves.frames, x => x.iFlags.HasFlag(HighlightEvents.FLAG_UP))) return Miss.Flag;
        if (Array.Exists(moves.frames, x => x.iFlags.HasFlag(HighlightEvents.SFX_POST))) return Miss.Post;
        int height = moves.init.tBall.iPY;
        foreach (var step in moves.frames)
        {
            height += step.tBall.iPY;
            if (step.iFlags.HasFlag(HighlightEvents.CROWD_OOH)) return height > bar ? Miss.Over : Miss.Wide;
        }
        return Miss.Unseen;
    }
}
