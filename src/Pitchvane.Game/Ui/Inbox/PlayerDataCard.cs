namespace Pitchvane.Game;

/// <summary>Who a player is, what he costs and how he is. A press on him opens his page.</summary>
public sealed class PlayerDataCard : Card
{
    /// <param name="isSold">What he is worth to his new club is no price of ours.</param>
    public PlayerDataCard(Player player, bool isSold = false) : base(padding: 0, gap: 0)
    {
        var foot = Texts.Get(player._dominantFoot is Side.Left or Side.LeftPrefersRight ? "UI_LeftFoot" : "UI_RightFoot");
        Element[] states = [.. PlayerStates.Of(player, Theme.Paper)];
        Add(new Tile(() => Destinations.Go(new Way(Destination.Player, player))) { PersonHead.Of(player).Grow() });
        Add(new Column(gap: 12, padding: (16, 18))
        {
            ClubOf(player),
            states.Length == 0 ? null : new Row(gap: 14, wraps: true) { states },
            new Line(),
            new Grid([Length.Auto, Length.Rest], gap: 12, rowGap: 6)
            {
                new Text($"{player.RoleInWords} · {foot}").Soft(),
                new Row(justify: Justify.End) { PlayerInfoEntry.PositionPlate(player._position) },
                isSold ? [] : Facts.Cells("UI_ValueColumn", Utils.GetFormattedCurrency(player.GetGenericPlayerValuation())),
                Facts.Cells("UI_WagesAWeek", PlayerInfo_Panel.Known(player, Utils.GetFormattedCurrency(player._wage), 2)),
                Facts.Cells("Contract Exp", PlayerInfo_Panel.Known(player, player.GetContractExpiryYearString(), 2)),
            },
            new Grid([Length.Rest, Length.Rest], gap: 18)
            {
                HomeCards.Gauge("UI_Fitness", player._fitness), HomeCards.Gauge("UI_Sharpness", player._matchSharpness),
            },
        });
    }

    private static Row ClubOf(Player player)
    {
        var status = new ContractStatusColour();
        status.SetContractStatus(player);
        var club = player._currentClub;
        return new Row(gap: 10)
        {
            club is null ? null : new ClubBadge(club, 32),
            new Column(gap: 3, align: Align.Start, grow: 1)
            {
                new Text(club is null ? Texts.Get("FreeAgent") : player.IsOnLoan() ? Texts.Get("OnLoanTo", club._clubName)
                    : club._clubName, Font.Bold15), status,
            },
            club is null ? null : Shirt(player, club),
        };
    }

    /// <summary>Keepers with the first number wear grey.</summary>
    private static Layers Shirt(Player player, Club club)
    {
        var shirt = new KitColorer(52);
        if (player._shirtNumber == 1) shirt.SetColors(Color.Grey, Color.White);
        else shirt.SetColors(Utils.HexToColor(club._color1), Utils.HexToColor(club._color2));
        return new Layers(width: 52, height: 52)
        {
            shirt,
            new Text(player._shirtNumber > 0 ? $"{player._shirtNumber}" : "", Font.Head20, player.GetKitColor(2))
                .Centred(Length.Part(0.5f), Length.Part(0.5f)),
        };
    }
}
