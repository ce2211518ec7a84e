namespace Pitchvane.Game;

/// <summary>One tie: both clubs, and the scores of its game or of both its legs.</summary>
public sealed class KnockoutEntry : Element
{
    private readonly bool isOurs;

    public KnockoutEntry(Fixture? firstLeg, Fixture? secondLeg, Club? winner)
    {
        (Corner, BorderWidth, Clips) = (3, 1, true);
        isOurs = MyClub is { } club && firstLeg?.Involves(club) == true;
        Add([Side(firstLeg?._homeTeam, winner, firstLeg, secondLeg), new Line(), Side(firstLeg?._awayTeam, winner, firstLeg, secondLeg)]);
    }

    protected override bool IsSolid => true;

    protected override void Paint(Canvas canvas, Rect box) => canvas.Fill(box, Colours.Sheet, Corner);

    protected override void PaintOver(Canvas canvas, Rect box) =>
        canvas.Frame(box, isOurs ? Palette.ClubOnPaper : Colours.Rule, BorderWidth, Corner);

    /// <summary>Goals in a column for each game; whoever has won on penalties says so.</summary>
    private static Row Side(Club? club, Club? winner, Fixture? first, Fixture? second)
    {
        var isOurs = club is not null && club == MyClub;
        var font = (winner is not null && winner == club) || isOurs ? Font.Bold15 : Font.Text15;
        var name = new Text(club?._clubName ?? "???", font);
        var row = new Row(gap: 8, padding: (0, 10), height: Ui.IsLow ? 25 : 33)
        {
            new ClubBadge(club, 20), (winner is null || winner == club ? name : name.Soft()).Grow(),
            MatchOutcome.Kicks(second ?? first, club), Goals(first), second is null ? null : Goals(second),
        };
        return isOurs ? row.Fill(Palette.ClubOnPaper.Fade(0.08f)) : row;

        Element Goals(Fixture? game)
        {
            var goals = game is not { _played: true } ? "–" : $"{(game._homeTeam == club ? game.HomeGoals : game.AwayGoals)}";
            return new Text(goals, font, align: TextAlign.Right).Least(width: 18);
        }
    }
}
