namespace Pitchvane.Game;

/// <summary>What the club's purse would gain and lose if the user said yes.</summary>
internal sealed class DealNote : Column
{
    /// <param name="fee">For a player of his; some boards leave nothing of it, and its agent wants to be paid all the same.</param>
    public DealNote(PurseChange deal, int fee) : base(gap: 4, padding: new Sides(32, 12, 32, 0), fill: Palette.Paper)
    {
        var purse = new Purse(MyClub!);
        Add(new Row(gap: 24, wraps: true)
        {
            new Label("UI_IfYouAgree").Soft(),
            new[] { Pocket.Fees, Pocket.Wages }.Select(x => (Pocket: x, Change: purse.GetChange(x, deal))).Where(x => x.Change != 0)
                .Select(x => new Text(Font.Text15)
                {
                    $"{Purse.NameOf(x.Pocket)} ", { Sums.Signed(x.Change), Font.Bold15, Sums.Warning(x.Change) },
                }),
        });
        if (deal.IsSpending && purse.GetShortfall(deal) is var (missing, sum))
            Add(new Text(Font.Text15, Palette.Bad) { $"{missing} ", { Money(sum), Font.Bold15 } });
        if (fee > 0 && purse.IsKeptByBoard(fee)) Add(new Label("UI_FeeIsTheBoards", lines: 0));
    }
}
