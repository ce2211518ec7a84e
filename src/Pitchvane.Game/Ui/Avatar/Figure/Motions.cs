using static Pitchvane.Game.Avatar3D;
using static Pitchvane.Game.Gestures;

namespace Pitchvane.Game;

/// <summary>What people do for how many seconds, over and over, by the number of the animation.</summary>
public static class Motions
{
    private static readonly (float Seconds, Pose Pose)[][] all =
    [
        [(5, Stands), (4, Shifts)],
        [(5, Listens), (3, Stands)],
        [(6, Folds), (4, Thinks)],
        [(1.8f, Explains), (1.2f, Stands)],
        [(1.6f, Counts), (1.4f, Explains)],
        [(1.6f, Explains), (1.4f, Asks), (1, Stands)],
        [(1.8f, Calms), (1.2f, Stands)],
        [(2, Reassures), (1.4f, Asks)],
        [(1.4f, Insists), (1.4f, Counts), (1, Stands)],
    ];

    public static (float Seconds, Pose Pose)[] Of(AvatarAnimation animation) => all[(int)animation];

    public static bool IsTalking(AvatarAnimation animation) => animation >= AvatarAnimation.Talk1;

    /// <summary>The hands say the same as the words: they ask, count, insist, or calm down.</summary>
    public static AvatarAnimation For(string words)
    {
        if (words.Contains('?')) return AvatarAnimation.Talk3;
        if (words.Contains('!')) return AvatarAnimation.Talk6;
        if (words.Any(char.IsDigit)) return AvatarAnimation.Talk2;
        return (words.Length % 3) switch { 0 => AvatarAnimation.Talk1, 1 => AvatarAnimation.Talk4, _ => AvatarAnimation.Talk5 };
    }
}
