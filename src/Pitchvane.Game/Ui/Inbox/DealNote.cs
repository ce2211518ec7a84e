namespace Pitchvane.Game;

/// <summary>What the club's purse would gain and lose if the user said yes.</summary>
internal sealed class DealNote : Column
{
    /// <param name="fee">For a player of his; some boards leave nothing of it, and its agent wants to be paid all the same.</param>
    public DealNote(PurseChange deal, int fee) : base(gap: 4, padding: new Sides(32, 12, 32, 0), fill: Palette.Paper)
    {
        Add(new Row(gap: 24, wraps: true)
        {
            new Label("UI_IfYouAgree").Soft(),
            new[] { Pocket.Fees, Pocket.Wages }.Where(x => deal[x] != 0).Select(x => new Text(Font.Text15)
            {
                $"{Purse.NameOf(x)} ", { Sums.Signed(deal[x]), Font.Bold15, Sums.Warning(deal[x]) },
            }),
        });
        if (fee > 0 && new Purse(MyClub!).IsKeptByBoard(fee)) Add(new Label("UI_FeeIsTheBoards", lines: 0));
    }
}
