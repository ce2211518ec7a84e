namespace Pitchvane.Game;

/// <summary>What clips and their drawing agree upon.</summary>
public static partial class KRBData
{
    /// <summary>Pictures of a player; <see cref="Frame"/> says where each movement begins.</summary>
    public const int iPlayerFrameCount = 240;

    public const int iBallFrameCount = 11;

    /// <summary>Clip units to the yard.</summary>
    public const int iUnitsPerYard = 12;

    /// <summary>
    /// The first picture of each movement. Eight directions follow one another, clockwise from the top of the screen, each with all
    /// its pictures; a keeper dives only with his face (0) or his back (4) to the top, four pictures each.
    /// </summary>
    public enum Frame
    {
        DIVEHEAD = 0,
        FALL = 8,
        G_DIVEL = 24,
        G_DIVER = 32,
        G_RUN = 40,
        G_STAND = 104,
        JUMPHEAD = 112,
        RUN = 136,
        SLIDE = 200,
        STAND = 208,
        THROW = 216,
        SHIELD = 232,
    }

    /// <summary>What happens at a moment of a clip, beside the movements.</summary>
    [Flags]
    public enum HighlightEvents : ushort
    {
        None = 0,
        CROWD_CHEER = 1,
        CROWD_OOH = 2,
        GOAL_ANIM = 4,
        RESET_BALLTRAIL = 8,
        SFX_BALL = 16,
        SFX_NET = 32,
        SFX_POST = 64,
        CROWD_ANGRY = 128,
        FLAG_UP = 256,
        INTENTPASS = 512,
        WHISTLE = 1024,
        SFX_BALLQUIET = 2048,
        CELEBRATION = 4096,
    }
}
