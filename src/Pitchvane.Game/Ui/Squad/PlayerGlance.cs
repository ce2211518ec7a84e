namespace Pitchvane.Game;

/// <summary>One player beside the list, for as long as the pointer rests on his row.</summary>
public static class PlayerGlance
{
    public static Element Of(Player player) => new Column(grow: 1) { PersonHead.Of(player), new ScrollArea(gap: 14, padding: (16, 18)) { Facts(player) } };

    private static IEnumerable<Element> Facts(Player player)
    {
        var season = player._seasonStats;
        var scouted = player.PlayerScouted();
        yield return new Grid([Length.Rest, Length.Rest], gap: 24, rowGap: 8)
        {
            PlayerInfo_Panel.Skills(player).Select(x => new Column
            {
                new Row { new Label(x.Caption).Grow(), new Text($"{(int)x.Value}", Font.Bold15) },
                new Bar((int)x.Value / 100f, PlayerInfoEntry.BarColour((int)x.Value / 100f)),
            }),
        };
        yield return new Line();
        yield return new Grid([Length.Auto, Length.Rest], gap: 12, rowGap: 7)
        {
            Fact("UI_ValueColumn", Utils.GetFormattedCurrency(player.GetGenericPlayerValuation())),
            Fact("UI_WagesAWeek", scouted ? Utils.GetFormattedCurrency(player._wage) : PlayerInfo_Panel.GetUnScoutedInforString(2)),
            Fact("Contract Exp", scouted ? player.GetContractExpiryYearString() : PlayerInfo_Panel.GetUnScoutedInforString(2)),
            Fact("UI_Games", scouted ? $"{season._matchesPlayed} ({season._subbedOn})" : PlayerInfo_Panel.GetUnScoutedInforString(1)),
            Fact("UI_GoalsColumn", scouted ? $"{season._leagueGoals + season._nlGoals}" : PlayerInfo_Panel.GetUnScoutedInforString(1)),
            Fact("UI_AverageLong", scouted ? player.GetAverageMatchRatingString() : PlayerInfo_Panel.GetUnScoutedInforString(1)),
        };
    }

    internal static IEnumerable<Element> Fact(Phrase caption, string value) => [new Label(caption).Soft(), new Text(value, Font.Bold15, align: TextAlign.Right)];
}
