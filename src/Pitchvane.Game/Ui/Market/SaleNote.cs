namespace Pitchvane.Game;

/// <summary>What a sale would do to the club's purse, for whoever is about to agree.</summary>
internal static class SaleNote
{
    public static Column Of(Player player, int fee, int compensation = 0)
    {
        var sale = new Purse(MyClub!).IfSold(player, fee, compensation);
        return new(gap: 4)
        {
            new Row(gap: 24, wraps: true)
            {
                new Label("UI_IfYouAgree").Soft(),
                new[] { Pocket.Fees, Pocket.Wages }.Select(x => new Text(Font.Text15)
                {
                    $"{Purse.NameOf(x)} ", { Sums.Signed(sale[x]), Font.Bold15, Sums.Warning(sale[x]) },
                }),
            },
            Warning(fee),
        };
    }

    /// <summary>Some boards leave nothing of a fee, and its agent wants to be paid all the same.</summary>
    public static Text? Warning(int fee) =>
        MyClub is { } club && new Purse(club).IsKeptByBoard(fee) ? new Label("UI_FeeIsTheBoards", lines: 0) : null;
}
