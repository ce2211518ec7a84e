namespace Pitchvane.Game;

/// <summary>Which competition is played today, at the head of a match-day screen.</summary>
internal sealed class DayHead : Row
{
    public DayHead(Fixture fixture, Element? aside = null) : base(gap: 16, padding: (0, 24), height: 80, fill: Theme.Night.SheetAlt)
    {
        Add(
        [
            new CompetitionBadge(fixture._compID ?? "", 42), new Text(Describe(fixture), Font.Head34) { IsName = true, Shrink = 1 },
            Ui.IsUpright ? null : new Text(Locale.FullDate(fixture._matchDate), Font.Text17).Soft(), new Spacer(), aside, new Line().At(0, default, 0, 0),
        ]);
    }

    /// <summary>Cups tell the round too; a league and its play-offs have none worth telling.</summary>
    internal static string Describe(Fixture fixture)
    {
        var name = CompetitionManager.GetCompetitionName(fixture._compID);
        return fixture._compID is { Length: > 3 and not 5 } id && CompetitionManager.GetRoundName(id, fixture._round) is { Length: > 0 } round
            ? $"{name} - {round}" : name;
    }
}
