namespace Pitchvane.Game;

/// <summary>What a side can lose a match by.</summary>
public enum Weakness { Preparation, Legs, Places, Style, Quality, HeadCoach, Choice }

/// <summary>A weakness in a figure, ours and the other side's.</summary>
public readonly record struct Shortfall(Weakness What, int Ours, int Theirs)
{
    private const int most = 255;

    internal static Shortfall? Read(int kept) =>
        kept < 0 ? null : new((Weakness)(kept & most), kept >> 8 & most, kept >> 16 & most);

    internal int Write() => (int)What | Math.Clamp(Ours, 0, most) << 8 | Math.Clamp(Theirs, 0, most) << 16;
}

/// <summary>So many defeats in a row, and what cost most in the last one.</summary>
public sealed record Defeats(int Count, Shortfall Worst, Shortfall? Next) : ITalkContent
{
    public static Defeats? Of(TickerTapeEntry talk) =>
        Shortfall.Read(talk.param2) is { } worst ? new(talk.param1, worst, Shortfall.Read(talk.param3)) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2, talk.param3) = (Count, Worst.Write(), Next?.Write() ?? -1);
}
