namespace Pitchvane.Game;

/// <summary>Everybody who is out on loan as a table, to be put in any order.</summary>
internal static class LoanTable
{
    public static Table<LoanRecord> Make()
    {
        var players = new Table<LoanRecord>(x => Destinations.Go(new Way(Destination.Player, x.Player)), rowHeight: Ui.IsUpright ? 56 : 44)
        {
            { "", 12, _ => new Element() }, { "", 44, x => PlayerInfoEntry.Head(x.Player) },
            { "UI_Position", 46, x => PlayerInfoEntry.PositionPlate(x.Player._position) },
            { "UI_Name", Length.Rest, x => new Text(x.Player._playerName, Font.Bold15), x => x.Player.GetSurname() },
            { "UI_RatingColumn", 58, x => new RatingColour(x.Player.GetRoundedOverallRating()), x => x.Player._overall },
            { "UI_AtClub", Length.Share(0.9f), x => PlayerInfoEntry.ClubWithBadge(x.Player), x => PlayerInfoEntry.ClubOf(x.Player) },
        };
        if (!Ui.IsUpright)
        {
            players.Add("UI_Mood", 64, x => new Row(gap: 6)
            {
                PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(x.Player._morale), 20), PlayerInfoEntry.Trend(x.Player._moraleChange, 16),
            }, x => x.Player._morale);
            players.Add("UI_Fitness", 84, x => Gauge(x.Player._fitness), x => x.Player._fitness);
            players.Add("UI_Sharpness", 84, x => Gauge(x.Player._matchSharpness), x => x.Player._matchSharpness);
        }
        players.Add("UI_LastGames", 60, x => new Text($"{x.Games}"), x => x.Games);
        if (!Ui.IsUpright)
            players.Add("UI_Minutes", 96, x => new Text($"{Locale.Number(x.Minutes)}/{Locale.Number(x.PossibleMinutes)}"), x => x.Minutes);
        players.Add("UI_GoalsColumn", 52, x => new Text($"{x.Goals}"), x => x.Goals);
        players.Add("UI_AssistsColumn", 52, x => new Text($"{x.Assists}"), x => x.Assists);
        if (!Ui.IsUpright) players.Add("UI_Star", 44, x => new Text($"{x.Stars}"), x => x.Stars);
        players.Add("UI_Average", 56, x => new RulePlate(Locale.Decimal(x.Average, "0.00"), Player.GetAverageMatchRatingColor(x.Average),
            Font.Head15, 44, 22), x => x.Average);
        players.Add("", 12, _ => new Element());
        return players;
    }

    private static Row Gauge(float value) => new(padding: new Sides(Right: 16)) { PlayerInfoEntry.ConditionBar(value).Grow() };
}
