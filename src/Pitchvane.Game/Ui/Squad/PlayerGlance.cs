namespace Pitchvane.Game;

/// <summary>One player beside the list, for as long as the pointer rests on his row.</summary>
public static class PlayerGlance
{
    public static Element Of(Player player) => new Column(grow: 1) { PersonHead.Of(player), new ScrollArea(gap: 14, padding: (16, 18)) { Details(player) } };

    private static IEnumerable<Element> Details(Player player)
    {
        var season = player._seasonStats;
        var scouted = player.PlayerScouted();
        yield return new Grid([Length.Rest, Length.Rest], gap: 24, rowGap: 8)
        {
            PlayerInfo_Panel.Skills(player).Select(x => Facts.Gauge(x.Caption, (int)x.Value, gap: 0)),
        };
        yield return new Line();
        yield return new Grid([Length.Auto, Length.Rest], gap: 12, rowGap: 7)
        {
            Facts.Cells("UI_ValueColumn", Utils.GetFormattedCurrency(player.GetGenericPlayerValuation())),
            Facts.Cells("UI_WagesAWeek", scouted ? Utils.GetFormattedCurrency(player._wage) : PlayerInfo_Panel.GetUnScoutedInforString(2)),
            Facts.Cells("Contract Exp", scouted ? player.GetContractExpiryYearString() : PlayerInfo_Panel.GetUnScoutedInforString(2)),
            Facts.Cells("UI_Games", scouted ? $"{season._matchesPlayed} ({season._subbedOn})" : PlayerInfo_Panel.GetUnScoutedInforString(1)),
            Facts.Cells("UI_GoalsColumn", scouted ? $"{season._leagueGoals + season._nlGoals}" : PlayerInfo_Panel.GetUnScoutedInforString(1)),
            Facts.Cells("UI_AverageLong", scouted ? player.GetAverageMatchRatingString() : PlayerInfo_Panel.GetUnScoutedInforString(1)),
        };
    }
}
