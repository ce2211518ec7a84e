namespace Pitchvane.Game;

/// <summary>What a match's counters come to, in whole per cent; nothing before the first pass.</summary>
public static class MatchFigures
{
    public static int PassAccuracy(MatchStats side) => side._successfulPasses + side._failedPasses == 0 ? 0 : (int)side.GetPassAccuracy();

    /// <summary>A side's share of the play.</summary>
    public static int Possession(MatchStats side, MatchStats other) =>
        side._possession + other._possession is > 0 and var all
            ? (int)MathF.Round(side._possession / all * 100, MidpointRounding.ToEven) : 0;
}
