namespace Pitchvane.Game;

/// <summary>A squad at a glance, or the man who runs the second team.</summary>
public static class SquadCard
{
    private static readonly Theme night = Theme.Night with { Sheet = Palette.PitchDeep };
    private static readonly (Phrase Caption, PlayerRole Role)[] lines =
    [
        ("UI_Goalkeepers", PlayerRole.GoalKeeper), ("UI_Defenders", PlayerRole.Defender),
        ("UI_Midfielders", PlayerRole.Midfielder), ("UI_Forwards", PlayerRole.Forward),
    ];

    public static Element Of(Club club, SquadSummary squad, Staff? u23Manager)
    {
        var head = new Engine.Column(gap: 14, padding: 18, fill: Palette.PitchDeep)
        {
            u23Manager is null ? Head(club, squad) : Manager(u23Manager),
        }.In(night);
        Element[] parts = [People(squad), new Line(), Figures(squad)];
        return Ui.IsUpright
            ? new Engine.Column { head, new Grid([Length.Share(4), 1, Length.Share(5)], gap: 18, padding: (14, 18)) { parts } }
            : new Engine.Column(grow: 1) { head, new ScrollArea(gap: 14, padding: (16, 18)) { parts } };
    }

    private static IEnumerable<Element?> Head(Club club, SquadSummary squad)
    {
        var name = new Row(gap: 14, grow: 1) { new ClubBadge(club, 64), new Text(club._clubName, Font.Head28, lines: 2).Grow() };
        var ratings = new Row(gap: 16)
        {
            Rating("UI_ClubRating", club.GetClubRating()), Rating("UI_BestEleven", squad.BestEleven), Rating("UI_Reserves", squad.Depth),
        };
        if (Ui.IsUpright) yield return new Row(gap: 16) { name, ratings };
        else
        {
            yield return name;
            yield return ratings;
        }
        yield return squad.LacksDepth ? Warning("UI_LacksDepth") : null;
        yield return squad.LacksPlayers ? Warning("UI_LacksPlayers") : null;
    }

    private static IEnumerable<Element?> Manager(Staff manager)
    {
        var face = new Portrait(84);
        face.Avatar.SetFromStaff(manager);
        return
        [
            new Row(gap: 12)
            {
                face,
                new Engine.Column(gap: 6, grow: 1)
                {
                    new Label("U23Manager", Font.Text14).Soft(), new Text(manager._name, Font.Head22, lines: 2),
                    new Row { new RatingColour(manager.GetRating()) },
                },
            },
            new Text($"{Utils.GetPersonalityString(manager._personality)} · {Utils.GetFormationString(manager._preferredFormation)} · "
                + Utils.GetPlayingStyleString(manager.GetPreferredPlaystyle(withoutIntervention: true)), Font.Text15, lines: 2),
        ];
    }

    private static Engine.Column People(SquadSummary squad) => new(gap: 12)
    {
        new Row(gap: 8) { lines.Select(x => Count(x.Caption, squad.Count(x.Role))) },
        Gauge("UI_Fitness", squad.Fitness, squad.Everyone),
        Gauge("UI_Sharpness", squad.Sharpness, squad.Everyone),
        new Row(gap: 8)
        {
            new Label("UI_Mood").Grow(), PlayerInfoEntry.MoodIcon(squad.Mood), new Text(Utils.GetMoraleString(squad.Mood), Font.Bold15),
        },
    };

    private static Grid Figures(SquadSummary squad) => new([Length.Rest, Length.Auto], rowGap: Ui.IsUpright ? 2 : 6)
    {
        Facts.Cells("UI_AvailablePlayers", $"{squad.Available}/{squad.Everyone}"),
        Facts.Cells("UI_InjuredPlayers", $"{squad.Injured}"),
        Facts.Cells("UI_SuspendedPlayers", $"{squad.Suspended}"),
        Facts.Cells("UI_PlayersOnLoan", $"{squad.LoanedOut}"),
        Facts.Cells("UI_AverageAge", $"{squad.AverageAge}"),
        Facts.Cells("UI_SquadValue", Utils.GetFormattedCurrency(squad.Value)),
        Facts.Cells("UI_WagesAWeek", Utils.GetFormattedCurrency(squad.Wages)),
        Facts.Cells("UI_AverageWage", Utils.GetFormattedCurrency(squad.AverageWage)),
    };

    private static Engine.Column Rating(Phrase caption, int rating) => new(gap: 4, grow: Ui.IsUpright ? 0 : 1)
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
