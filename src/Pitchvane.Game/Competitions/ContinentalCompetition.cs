namespace Pitchvane.Game;

/// <summary>What the three continental competitions share: groups, ties, counters and the rebuild after a load.</summary>
public abstract partial class ContinentalCompetition : Competition
{
    protected const int GroupCount = 8;

    protected readonly CupEntry?[][] _groups = [.. Enumerable.Range(0, GroupCount).Select(_ => new CupEntry?[4])];
    protected int _matchesRemaining;
    protected int _currentRound;

    /// <summary>The four rows in table order; empty before the draw. A sort replaces the array.</summary>
    public CupEntry?[] GetGroup(int index) => _groups[index];

    public int GetCurrentRound() => _currentRound;

    public static string GetRoundName(int round) => "";
}
