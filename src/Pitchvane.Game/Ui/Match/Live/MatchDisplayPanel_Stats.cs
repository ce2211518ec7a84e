namespace Pitchvane.Game;

/// <summary>Both sides in figures, and whose is the larger part.</summary>
public sealed class MatchDisplayPanel_Stats : MatchDisplayPanel
{
    private readonly record struct Figure(Phrase Caption, Func<MatchStats, MatchStats, float> Of, bool IsPart = false);

    private static readonly Figure[] figures =
    [
        new("UI_Possession", (x, y) => MatchFigures.Possession(x, y), IsPart: true),
        new("UI_Shots", (x, _) => x._shotsOnTarget + x._shotsOffTarget),
        new("UI_ShotsOnTarget", (x, _) => x._shotsOnTarget),
        new("UI_Corners", (x, _) => x._corners),
        new("UI_ShotsOffTarget", (x, _) => x._shotsOffTarget),
        new("UI_Passes", (x, _) => x._successfulPasses + x._failedPasses),
        new("UI_PassAccuracy", (x, _) => MatchFigures.PassAccuracy(x), IsPart: true),
        new("UI_Fouls", (x, _) => x._foulsMade),
        new("UI_YellowCards", (x, _) => x._yellowCards),
        new("UI_RedCards", (x, _) => x._redCards),
    ];

    private const int mostImportant = 4;

    private readonly (Figure Figure, ShareBar Bar)[] rows;

    private bool isOutdated;

    /// <summary>What the match waits for has still to be seen, so it doesn't count yet.</summary>
    private bool IsToBeSeen => engine is { IsPaused: true, _activeFixture._played: false };

    /// <param name="isBrief">Only what matters at a glance.</param>
    public MatchDisplayPanel_Stats(bool isBrief = false)
    {
        (Justify, Gap) = (Justify.Between, isBrief ? 9 : 12);
        rows = [.. figures.Take(isBrief ? mostImportant : figures.Length).Select(x => (x, new ShareBar(x.Caption, isBrief ? 12 : 10)))];
        Add(rows.Select(x => x.Bar));
    }

    /// <summary>The same figures, for whoever shows them in his own way.</summary>
    internal static IEnumerable<(Phrase Caption, float Home, float Away, bool IsPart)> Read(MatchStats home, MatchStats away) =>
        figures.Select(x => (x.Caption, x.Of(home, away), x.Of(away, home), x.IsPart));

    public override void ChangesMade() => UpdateStats();

    public override void Frame(float seconds)
    {
        if (isOutdated && !IsToBeSeen) UpdateStats();
    }

    protected override void Listen(MatchEngine match) => match.MatchUpdated_Event += UpdateStats;

    private void UpdateStats()
    {
        isOutdated = IsToBeSeen;
        if (isOutdated) return;
        var (home, away) = (homeTeam!._stats, awayTeam!._stats);
        foreach (var (figure, bar) in rows) bar.Show(figure.Of(home, away), figure.Of(away, home), figure.IsPart);
    }
}
