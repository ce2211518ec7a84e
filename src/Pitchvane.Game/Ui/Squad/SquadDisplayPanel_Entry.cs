namespace Pitchvane.Game;

/// <summary>A small card of one player: rating, wage, end of contract and fitness.</summary>
public sealed class SquadDisplayPanel_Entry : Tile
{
    public SquadDisplayPanel_Entry(Player player) : base(() => Destinations.Go(new Way(Destination.Player, player)))
    {
        (Background, Border, Corner, Clips) = (Color.White, Palette.Rule, 3, true);
        var isEnding = player.PlayerScouted() && player._contractEnd <= DateManager.GetEndOfSeasonDate().Year;
        Add(PlayerInfoEntry.Face(player, 34).At(1, 4));
        Add(new Column(gap: 2)
        {
            new Row(gap: 2, justify: Justify.Between)
            {
                new RatingColour((int)player._overall, Font.Head15, 26, 20),
                new Text(PlayerInfo_Panel.Known(player, player.GetContractExpiryYearString(), 2),
                    isEnding ? Font.Bold12 : Font.Text12, isEnding ? Palette.Bad : Palette.InkSoft),
            },
            new Text(PlayerInfo_Panel.Known(player, Money(player._wage), 2), Font.Text12).Soft(),
        }.At(39, 4, 3));
        Add(new Text(player.GetSurname(), Font.Bold15) { IsName = true }.At(6, 42, 4));
        Add(PlayerInfoEntry.ConditionBar(player._fitness, height: 4).At(0, default, 0, 0));
    }
}
