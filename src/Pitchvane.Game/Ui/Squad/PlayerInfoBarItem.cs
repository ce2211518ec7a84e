namespace Pitchvane.Game;

/// <summary>A player in one strip, for lists that are about something else. Pressed, it leads to his page.</summary>
public sealed class PlayerInfoBarItem : Tile
{
    public PlayerInfoBarItem(Player player)
        : base(() => Destinations.Go(new Way(Destination.Player, player)), gap: 12, padding: (0, 12), height: 52)
    {
        var shirt = new KitColorer(36);
        if ((player._currentClub ?? MyClub) is { } club) shirt.Kit = Kit.Of(club);
        Add(shirt);
        Add(PlayerInfoEntry.PositionPlate(player._position));
        Add(new Column(grow: 1)
        {
            new Text(player._playerName, Font.Bold15),
            new Text($"{Texts.Get("UI_AgeOf", player.GetAge())} · "
                + Locale.Entry("Contract Exp", PlayerInfo_Panel.Known(player, player.GetContractExpiryYearString(), 2)),
                Font.Text14).Soft(),
        });
        Add(new RatingColour(player.GetRoundedOverallRating()));
    }
}
