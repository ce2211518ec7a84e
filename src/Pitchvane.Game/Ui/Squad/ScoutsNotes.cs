namespace Pitchvane.Game;

/// <summary>
/// How an opponent plays, point by point: red hurts us, green is where we can hurt them, and a question mark costs coins.
/// In lines, a narrow column has room for them.
/// </summary>
public static class ScoutsNotes
{
    private const float good = 1, weak = 0.95f;

    public static IEnumerable<Element> Of(OpponentReport report, Theme colours, bool inLines = false) =>
    [
        Note("UI_DefendingLong", Utils.GetTacticString(report.Defending), colours.Text, colours, inLines),
        Note("UI_AttackNote", report.Attack is { } attack ? Utils.GetExploitTacticString(attack) : null,
            report.Attack == ExploitTactic.Balanced ? colours.Text : colours.Bad, colours, inLines),
        Note("UI_FinalThird", report.FinalThird is { } third ? Utils.GetFinal3rdTacticString(third) : null,
            report.FinalThird == Final3rdTactic.Balanced ? colours.Text : colours.Bad, colours, inLines),
        Note("UI_Shooting", report.Shooting is { } shooting ? Utils.GetShootingTacticString(shooting) : null,
            report.Shooting == ShootingTactic.Balanced ? colours.Text : colours.Bad, colours, inLines),
        Note("UI_SetPieces", Rate(report.SetPlays), report.SetPlays >= good ? colours.Bad : colours.Text, colours, inLines),
        Note("UI_AgainstSetPieces", Rate(report.AgainstSetPlays),
            report.AgainstSetPlays < weak ? colours.Good : colours.Text, colours, inLines),
    ];

    /// <summary>What only a full report knows. Who has trained nothing yet is as good at one thing as at another.</summary>
    public static IEnumerable<Element> Secrets(OpponentReport report, Theme colours, bool inLines = false)
    {
        var isAllTheSame = report.Strength is not null && report.Strength == report.Weakness;
        return [Secret("UI_Strength", report.Strength, colours.Bad), Secret("UI_Weakness", report.Weakness, colours.Good)];

        Element Secret(Phrase caption, DiarySession? session, Color colour) => isAllTheSame
            ? Note(caption, Texts.Get("NotApplicable"), colours.Text, colours, inLines)
            : Note(caption, Name(session), colour, colours, inLines);
    }

    private static string? Rate(float? effectiveness) => effectiveness is { } value ? Texts.Get(OpponentReport.Rate(value)) : null;

    private static string? Name(DiarySession? session) => session is { } known ? DiaryManager.GetDiarySessionDetails(known) : null;

    private static Element Note(Phrase caption, string? words, Color colour, Theme colours, bool inLines)
    {
        if (words is null) colour = colours.Faint;
        return inLines
            ? new Row(gap: 8, justify: Justify.Between)
            {
                new Label(caption).Soft(), new Text(words ?? "?", Font.Bold15, colour, TextAlign.Right) { IsName = true },
            }
            : new Column { new Label(caption, Font.Text14).Soft(), new Text(words ?? "?", Font.Head20, colour, lines: 2) };
    }
}
