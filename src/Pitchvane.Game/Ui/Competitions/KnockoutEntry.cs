namespace Pitchvane.Game;

/// <summary>One tie: both clubs, and the scores of its game or of both its legs.</summary>
public sealed class KnockoutEntry : Element
{
    private readonly bool isOurs;

    public KnockoutEntry(Fixture? firstLeg, Fixture? secondLeg, Club? winner)
    {
        (Corner, BorderWidth, Clips) = (3, 1, true);
        isOurs = MyClub is { } club && firstLeg?.Involves(club) == true;
        Add([Side(firstLeg?._homeTeam, winner, HomeScores(firstLeg, secondLeg)), new Line(), Side(firstLeg?._awayTeam, winner, AwayScores(firstLeg, secondLeg))]);
    }

    protected override bool IsSolid => true;

    protected override void Paint(Canvas canvas, Rect box) => canvas.Fill(box, Colours.Sheet, Corner);

    protected override void PaintOver(Canvas canvas, Rect box) => canvas.Frame(box, isOurs ? Palette.ClubOnPaper : Colours.Rule, BorderWidth, Corner);

    private static Row Side(Club? club, Club? winner, IEnumerable<string> scores)
    {
        var isOurs = club is not null && club == MyClub;
        var font = (winner is not null && winner == club) || isOurs ? Font.Bold15 : Font.Text15;
        var name = new Text(club?._clubName ?? "???", font);
        var row = new Row(gap: 8, padding: (0, 10), height: Ui.Size.Y < 800 ? 25 : 33)
        {
            new ClubBadge(club, 20), (winner is null || winner == club ? name : name.Soft()).Grow(),
            scores.Select(x => new Text(x, font, align: TextAlign.Right).Least(width: 18)),
        };
        return isOurs ? row.Fill(Palette.ClubOnPaper.Fade(0.08f)) : row;
    }

    /// <summary>The second leg is played at the other ground.</summary>
    private static IEnumerable<string> HomeScores(Fixture? first, Fixture? second) => second is null
        ? [Score(first, true)]
        : [Score(first, true), Score(second, false)];

    private static IEnumerable<string> AwayScores(Fixture? first, Fixture? second) => second is null
        ? [Score(first, false)]
        : [Score(first, false), Score(second, true)];

    /// <summary>The goals of play, and the kicks of a shoot-out in brackets.</summary>
    private static string Score(Fixture? fixture, bool ofHomeSide)
    {
        if (fixture is not { _played: true }) return "–";
        var (goals, kicks) = ofHomeSide ? (fixture.HomeGoals, fixture.HomeKicks) : (fixture.AwayGoals, fixture.AwayKicks);
        return fixture.WentToPenalties() ? $"{goals}({kicks})" : $"{goals}";
    }
}
