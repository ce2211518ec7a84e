namespace Pitchvane.Game;

/// <summary>One player beside the list, for as long as the pointer rests on his row.</summary>
public static class PlayerGlance
{
    public static Element Of(Player player) =>
        new Column(grow: 1) { PersonHead.Of(player), new ScrollArea(gap: 14, padding: (16, 18)) { Details(player) } };

    private static IEnumerable<Element> Details(Player player)
    {
        var season = player._seasonStats;
        yield return new Grid([Length.Rest, Length.Rest], gap: 24, rowGap: 8)
        {
            PlayerInfo_Panel.Skills(player).Select(x => Facts.Gauge(x.Caption, (int)x.Value, gap: 0)),
        };
        yield return new Line();
        yield return new Grid([Length.Auto, Length.Rest], gap: 12, rowGap: 7)
        {
            Facts.Cells("UI_ValueColumn", Utils.GetFormattedCurrency(player.GetGenericPlayerValuation())),
            Facts.Cells("UI_WagesAWeek", Known(Utils.GetFormattedCurrency(player._wage), 2)),
            Facts.Cells("Contract Exp", Known(player.GetContractExpiryYearString(), 2)),
            Facts.Cells("UI_Games", Known($"{season._matchesPlayed} ({season._subbedOn})")),
            Facts.Cells("UI_GoalsColumn", Known($"{season._leagueGoals + season._nlGoals}")),
            Facts.Cells("UI_AverageLong", Known(player.GetAverageMatchRatingString())),
        };

        string Known(string words, int length = 1) => PlayerInfo_Panel.Known(player, words, length);
    }
}
