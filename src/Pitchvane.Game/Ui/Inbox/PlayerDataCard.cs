namespace Pitchvane.Game;

/// <summary>Who a player is, what he costs and how he is. A press on him opens his page.</summary>
public sealed class PlayerDataCard : Card
{
    /// <param name="isSold">What he is worth to his new club is no price of ours, nor what he is worth where he plays on loan.</param>
    public PlayerDataCard(Player player, bool isSold = false) : base(padding: 0, gap: 0)
    {
        Element[] states = [.. PlayerStates.Of(player, Theme.Paper)];
        var hasContract = player._currentClub is not null || player.IsScholar;
        Add(new Tile(() => Destinations.Go(new Way(Destination.Player, player))) { PersonHead.Of(player).Grow() });
        Add(new Column(gap: 8, padding: new Sides(16, 10, 16, 14))
        {
            ClubOf(player),
            states.Length == 0 ? null : new Row(gap: 14, wraps: true) { states },
            new Line(),
            isSold || player.IsOnLoan() ? null : Facts.Line("UI_ValueColumn", Money(player.GetGenericPlayerValuation())),
            hasContract ? Facts.Line("UI_WageAWeek", PlayerInfo_Panel.Known(player, Money(player._wage), 2)) : null,
            hasContract ? Facts.Line("Contract Exp", PlayerInfo_Panel.Known(player, player.GetContractExpiryYearString(), 2)) : null,
            new Grid([Length.Rest, Length.Rest], gap: 18)
            {
                HomeCards.Gauge("UI_Fitness", (int)player._fitness), HomeCards.Gauge("UI_Sharpness", (int)player._matchSharpness),
            },
        });
    }

    private static Row ClubOf(Player player)
    {
        var status = new ContractStatusColour();
        status.SetContractStatus(player);
        var club = player._currentClub;
        return new Row(gap: 8)
        {
            club is null ? null : new ClubBadge(club, 26),
            new Text(club is null ? Texts.Get("FreeAgent") : player.IsOnLoan() ? Texts.Get("OnLoanTo", club._clubName)
                : club._clubName, Font.Bold15).Grow(),
            status,
        };
    }
}
