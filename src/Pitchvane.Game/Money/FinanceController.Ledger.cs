using static Pitchvane.Game.LedgerLine;

namespace Pitchvane.Game;

/// <summary>
/// The ledger, a table of lines. Money moves within the open week; the weekly close makes it last week's and adds it to the season's.
/// </summary>
public sealed partial class FinanceController
{
    private readonly LedgerAmounts[] ledger = new LedgerAmounts[Enum.GetValues<LedgerLine>().Length];

    /// <summary>Fills during the open week, whatever its name says; the close takes it off the wages.</summary>
    public int _lwWageFines;

    // Matches that brought gate money: the whole gate, a shared one, or one at a neutral ground.
    public int _homeGateReceiptsCollected, _netHomeGateReceiptsCollected;
    public int _awayGateReceiptsCollected, _netAwayGateReceiptsCollected;
    public int _neutralGateReceiptsCollected, _netNeutralGateReceiptsCollected;

    /// <summary>The ticket prices of those matches added up: the open week's, and the season's.</summary>
    public int _seasonTotalTicketPrice, _netSeasonTotalTicketPrice;

    public ref LedgerAmounts this[LedgerLine line] => ref ledger[(int)line];

    private LedgerAmounts Revenue => Sum(Gate, OtherIncome);

    private LedgerAmounts Costs => Sum(Wages, Interest);

    /// <summary>What only the close works out has been added to the open week by now.</summary>
    private void CloseWeek()
    {
        foreach (ref var line in ledger.AsSpan())
        {
            line.LastWeek = line.ThisWeek;
            line.Season += line.ThisWeek;
            line.ThisWeek = 0;
        }
        Add(ref _homeGateReceiptsCollected, ref _netHomeGateReceiptsCollected);
        Add(ref _awayGateReceiptsCollected, ref _netAwayGateReceiptsCollected);
        Add(ref _neutralGateReceiptsCollected, ref _netNeutralGateReceiptsCollected);
        Add(ref _seasonTotalTicketPrice, ref _netSeasonTotalTicketPrice);
        _lwWageFines = 0;
    }

    private LedgerAmounts Sum(LedgerLine first, LedgerLine last)
    {
        var sum = new LedgerAmounts();
        foreach (ref readonly var line in ledger.AsSpan((int)first..((int)last + 1)))
        {
            sum.ThisWeek += line.ThisWeek;
            sum.LastWeek += line.LastWeek;
            sum.Season += line.Season;
            sum.LastSeason += line.LastSeason;
        }
        return sum;
    }

    private static void Add(ref int openWeek, ref int season)
    {
        season += openWeek;
        openWeek = 0;
    }
}
