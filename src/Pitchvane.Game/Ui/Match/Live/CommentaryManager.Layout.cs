namespace Pitchvane.Game;

public sealed partial class CommentaryManager
{
    /// <summary>The man at the microphone.</summary>
    private const int commentatorsLook = 0x01123A46;

    private readonly Portrait commentator = new(64);
    private readonly Text commentary = new(Font.Bold17, lines: 4);
    private readonly Column log = new();
    private readonly Row speech;
    private Commentary? shown;

    public CommentaryManager(MatchDisplayPanel_Pitch pitchDisplay)
    {
        this.pitchDisplay = pitchDisplay;
        Grow = 1;
        commentator.Avatar.Show(Person.Of(commentatorsLook, Trade.Press));
        Add(speech = new Row(gap: 10, padding: new Sides(12, 0, 14, 0), height: 92) { commentator.Align(Align.End), commentary.Grow() });
        Add(new ScrollArea { log });
    }

    /// <summary>In the colours of the club that it is about. What was said before goes down into the list.</summary>
    private void ShowCommentary(Commentary line)
    {
        if (shown is { } before)
        {
            if (line.IsOutcome && line.Minute == before.Minute) line = line with { Words = $"{before.Words} {line.Words}" };
            else log.Insert(0, Row(before));
        }
        (shown, timeSinceLastCommentary) = (line, 0);
        commentary.Value = line.Words;
        var ground = line.IsGoal ? Palette.Lime : line.Club is { } club ? Utils.HexToColor(club._color1) : Palette.NightSheet;
        (speech.Background, commentary.Color) = (ground, Palette.TextOn(ground));
        commentator.Speak(true);
    }

    private void FallSilent()
    {
        if (speech.Background is null) return;
        (speech.Background, commentary.Color) = (null, null);
        commentator.Speak(false);
    }

    private static Row Row(Commentary line) =>
        new(gap: 8, padding: new Sides(16, 9, 16, 9), align: Align.Start, fill: line.IsGoal ? Palette.Lime : null)
    {
        new Text(line.Minute, Font.Head17.AsWritten, line.IsGoal ? Palette.Ink : Palette.NightFaint).Width(44),
        new Text(line.Words, line.IsGoal ? Font.Bold15 : Font.Text15, line.IsGoal ? Palette.Ink : null, lines: 0).Grow(),
        new Line().At(0, default, 0, 0),
    };
}
