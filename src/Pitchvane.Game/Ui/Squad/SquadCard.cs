namespace Pitchvane.Game;

/// <summary>A squad in figures.</summary>
public static class SquadCard
{
    private static readonly Theme night = Theme.Night with { Sheet = Palette.PitchDeep };
    private static readonly (Phrase Caption, PlayerRole Role)[] lines =
    [
        ("UI_Goalkeepers", PlayerRole.GoalKeeper), ("UI_Defenders", PlayerRole.Defender),
        ("UI_Midfielders", PlayerRole.Midfielder), ("UI_Forwards", PlayerRole.Forward),
    ];

    public static Element Of(Club club, SquadSummary squad) => new Engine.Column
    {
        new Engine.Column(gap: 14, padding: 18, fill: Palette.PitchDeep)
        {
            new Row(gap: 16)
            {
                Rating("UI_ClubRating", club.GetClubRating()), Rating("UI_BestEleven", squad.BestEleven),
                Rating("UI_Reserves", squad.Depth),
            },
            squad.LacksDepth ? Warning("UI_LacksDepth") : null,
            squad.LacksPlayers ? Warning("UI_LacksPlayers") : null,
        }.In(night),
        new Engine.Column(gap: 14, padding: (16, 18)) { People(squad), new Line(), Figures(squad) },
    };

    public static Engine.Column People(SquadSummary squad) => new(gap: 12)
    {
        new Row(gap: 8) { lines.Select(x => Count(x.Caption, squad.Count(x.Role))) },
        Gauge("UI_Fitness", squad.Fitness, squad.Everyone),
        Gauge("UI_Sharpness", squad.Sharpness, squad.Everyone),
        new Row(gap: 8)
        {
            new Label("UI_Mood").Grow(), PlayerInfoEntry.MoodIcon(squad.Mood), new Text(Utils.GetMoraleString(squad.Mood), Font.Bold15),
        },
    };

    private static Grid Figures(SquadSummary squad) => new([Length.Rest, Length.Auto], rowGap: 6)
    {
        Facts.Cells("UI_AvailablePlayers", $"{squad.Available}/{squad.Everyone}"),
        Facts.Cells("UI_InjuredPlayers", $"{squad.Injured}"),
        Facts.Cells("UI_SuspendedPlayers", $"{squad.Suspended}"),
        Facts.Cells("UI_PlayersOnLoan", $"{squad.LoanedOut}"),
        Facts.Cells("UI_AverageAge", $"{squad.AverageAge}"),
        Facts.Cells("UI_SquadValue", Money(squad.Value)),
        Facts.Cells("UI_WagesAWeek", Money(squad.Wages)),
        Facts.Cells("UI_AverageWage", Money(squad.AverageWage)),
    };

    private static Engine.Column Rating(Phrase caption, int rating) => new(gap: 4, grow: 1)
    {
        new Row { new RatingColour(rating, Font.Head28, 54, 40) }, new Label(caption, Font.Text14).Soft(),
    };

    private static Row Warning(Phrase text) => new(gap: 8, align: Align.Start)
    {
        new Icon("warning", 18, Palette.NightWarn), new Label(text, Font.Text14, lines: 3).Grow(),
    };

    private static Engine.Column Count(Phrase caption, int count) => new(grow: 1)
    {
        new Text($"{count}", Font.Head28), new Label(caption, Font.Text12).Soft(),
    };

    private static Engine.Column Gauge(Phrase caption, float value, int players) => new(gap: 4)
    {
        new Row { new Label(caption).Grow(), new Text(players == 0 ? "" : $"{MathF.Ceiling(value):0}", Font.Bold15) },
        PlayerInfoEntry.ConditionBar(value),
    };
}
