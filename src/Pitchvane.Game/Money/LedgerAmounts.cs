namespace Pitchvane.Game;

/// <summary>What one line of the ledger has brought or cost.</summary>
public struct LedgerAmounts
{
    /// <summary>Older careers know last season's television, transfers and other income only in one sum.</summary>
    public const int NotKept = -1;

    /// <summary>Since the last weekly close.</summary>
    public int ThisWeek;

    /// <summary>In the week that was closed last.</summary>
    public int LastWeek;

    /// <summary>In all closed weeks.</summary>
    public int Season;

    /// <summary>Kept for incomes only.</summary>
    public int LastSeason;

    /// <summary>The season with its open week.</summary>
    public readonly int ToDate => Season + ThisWeek;
}
