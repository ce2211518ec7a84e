namespace Pitchvane.Game;

/// <summary>How a squad is, in one line: its rating, the dressing room, mood, fitness and sharpness.</summary>
internal static class SquadPulse
{
    public static Row Of(Club club, SquadSummary squad) => new(gap: 14, wraps: true)
    {
        new Row(gap: 8) { new Label("UI_Squad").Soft(), new RatingColour(club.GetClubRating()) },
        new Row(gap: 8) { new Label("UI_DressingRoom").Soft(), new Text(club._squadController.GetDressingRoomRatingString(), Font.Bold15) },
        new Row(gap: 6) { PlayerInfoEntry.MoodIcon(squad.Mood, 20), new Text(Utils.GetMoraleString(squad.Mood), Font.Bold15) },
        Gauge("UI_Fitness", squad.Fitness), Gauge("UI_Sharpness", squad.Sharpness),
    };

    /// <summary>The same in the head of another club's page, each with its caption above.</summary>
    public static IEnumerable<Element> InBand(Club club, SquadSummary squad) =>
    [
        Above("UI_Squad", new RatingColour(club.GetClubRating())), Above("UI_BestEleven", new RatingColour(squad.BestEleven)),
        Above("UI_Reserves", new RatingColour(squad.Depth)),
        Above("UI_DressingRoom", new Text(club._squadController.GetDressingRoomRatingString(), Font.Bold15)),
        Above("UI_Mood", new Text(Utils.GetMoraleString(squad.Mood), Font.Bold15)),
        Above("UI_Fitness", new Text($"{(int)squad.Fitness}", Font.Bold15)),
        Above("UI_Sharpness", new Text($"{(int)squad.Sharpness}", Font.Bold15)),
    ];

    private static Column Above(Phrase caption, Element value) =>
        new(gap: 2, align: Align.Centre) { new Label(caption, Font.Text14).Soft(), value };

    private static Column Gauge(Phrase caption, float value) => new(gap: 2)
    {
        new Row(gap: 14) { new Label(caption).Soft(), new Text($"{(int)value}", Font.Bold15) },
        PlayerInfoEntry.ConditionBar(value, height: 4),
    };
}
