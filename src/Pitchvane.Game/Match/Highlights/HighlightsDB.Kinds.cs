namespace Pitchvane.Game;

public sealed partial class HighlightsDB
{
    public enum Outcome { Invalid = -1, Goal, Miss, Save, PenAwarded, ShotBlocked, OffsideGoal, Count }

    [Flags]
    public enum Action : byte
    {
        None = 0,
        Shot = 1,
        ShotLong = 2,
        Header = 4,
        Penalty = 8,
        FreeKick = 16,
        DivingHeader = 32,
        Any = 255,
    }

    [Flags]
    public enum BuildUp : byte
    {
        None = 0,
        Open = 1,
        Cross = 2,
        Through = 4,
        LongBall = 8,
        Corner = 16,
        FreeKick = 32,
        Penalty = 64,
        Tackle = 128,
        Any = 255,
    }

    [Flags]
    public enum Quality : byte
    {
        None = 0,
        Clean = 1,
        OffGK = 2,
        Rebound = 4,
        Scrappy = 8,

        /// <summary>The keeper turned it behind his goal.</summary>
        Corner = 16,
        OwnGoal = 32,
        OneVOne = 64,
        Any = 255,
    }
}
