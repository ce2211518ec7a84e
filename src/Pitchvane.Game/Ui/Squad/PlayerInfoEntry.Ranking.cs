namespace Pitchvane.Game;

public static partial class PlayerInfoEntry
{
    /// <summary>Players of a league by their season's figures. A keeper's matches without a goal stand where others have fouls.</summary>
    public static Table<Player> MakeRanking(Action<Player> pressed)
    {
        var list = new Table<Player>(pressed, rowHeight: Ui.IsUpright ? 56 : 44)
        {
            { "", 12, _ => new Element() },
            { "", 44, Head },
            { "UI_Position", 46, x => PositionPlate(x._position) },
            { "UI_Name", Length.Rest, x => new Text(x._playerName, Font.Bold15).Padding((0, 8)), x => x.GetSurname() },
            { "UI_RatingColumn", 58, x => new RatingColour(x.GetRoundedOverallRating()), x => x._overall },
        };
        if (!Ui.IsUpright) list.Add("UI_Club", Length.Share(0.9f), ClubWithBadge, ClubOf);
        Add("UI_Games", x => x._matchesPlayed);
        list.Add("UI_GoalsColumn", 70,
            x => new Text($"{x._seasonStats._leagueGoals + x._seasonStats._nlGoals} ({x._seasonStats._leagueGoals})"),
            x => x._seasonStats._leagueGoals, TextAlign.Right);
        list.Add("UI_PerGame", 60, x => new Text(PerGame(x._seasonStats)),
            x => PlayerRanking.GetValue(x._seasonStats, PlayerRanking.StatType.GoalsPerGame), TextAlign.Right);
        Add("SHOTS", x => x._shots);
        Add("UI_AssistsColumn", x => x._assists);
        if (!Ui.IsUpright)
        {
            list.Add("UI_Passing", 60, x => new Text(x._seasonStats.GetPassSuccess() is { } success ? Locale.PerCent(success) : "–"),
                x => x._seasonStats.GetPassSuccess() ?? -1, TextAlign.Right);
            list.Add("UI_Fouls", 70,
                x => x._position == PlayingPosition.GK
                    ? new Row(gap: 4) { new Icon("gloves", 16), new Text($"{x._seasonStats.CleanSheets}") }.Tip(Texts.Get("UI_CleanSheets"))
                    : new Text($"{x._seasonStats._fouls}"),
                x => x._seasonStats._fouls, TextAlign.Right);
        }
        Add("UI_Star", x => x._starPlayer);
        list.Add("", 16, _ => new Element());
        return list;

        void Add(Phrase caption, Func<PlayerSeasonStats, int> value) =>
            list.Add(caption, 56, x => new Text($"{value(x._seasonStats)}"), x => value(x._seasonStats), TextAlign.Right);
    }

    /// <summary>What he is ranked by.</summary>
    internal static string FigureOf(Player player, PlayerRanking.StatType stat) => stat == PlayerRanking.StatType.GoalsPerGame
        ? PerGame(player._seasonStats) : $"{PlayerRanking.GetValue(player._seasonStats, stat):0}";

    private static string PerGame(PlayerSeasonStats season) =>
        season._matchesPlayed == 0 ? "–" : Locale.Decimal((float)(season._leagueGoals + season._nlGoals) / season._matchesPlayed);
}
