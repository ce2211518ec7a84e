namespace Pitchvane.Game;

public sealed partial class CommentaryManager
{
    private static readonly Font latestFont = Font.Bold20 with { LineHeight = 26 };

    private readonly Column log = new();
    private LowerThird speech = new();

    /// <summary>What is being said, and what stands at the head of the list.</summary>
    private Commentary? shown, latest;

    public CommentaryManager(MatchDisplayPanel_Pitch pitchDisplay)
    {
        this.pitchDisplay = pitchDisplay;
        Grow = 1;
        Add(new ScrollArea(padding: new Sides(24, 10, 24, 10)) { log });
    }

    /// <summary>The sentence that is being spoken, and whom it is about, made for the window as it is now.</summary>
    public LowerThird MakeSpeech()
    {
        speech = new();
        if (shown is not null) Say(shown);
        return speech;
    }

    private void Say(Commentary line)
    {
        speech.Say(line.Words, Of(0), Of(1));

        Player? Of(int side) => new[] { line.Who, line.Other }.FirstOrDefault(x => x is not null && SideOf(x) == side);
    }

    /// <summary>What was said before goes down into the list.</summary>
    private void ShowCommentary(Commentary line)
    {
        Say(line);
        pitchDisplay.PointOut([.. new[] { line.Who, line.Other }.OfType<Player>()]);
        timeSinceLastCommentary = 0;
        if (shown is { } before && line.IsOutcome && line.Minute == before.Minute)
        {
            shown = line with
            {
                Words = $"{before.Words} {line.Words}",
                Mark = line.Mark == CommentaryMark.None ? before.Mark : line.Mark,
            };
            return;
        }
        if (shown is not null) Write(shown);
        shown = line;
    }

    private void FallSilent()
    {
        speech.FallSilent();
        pitchDisplay.PointOut();
    }

    /// <summary>The last one stands large at the head of the list.</summary>
    private void Write(Commentary line)
    {
        if (latest is not null)
        {
            log.Children[0].Remove();
            log.Insert(0, Row(latest, isLatest: false));
        }
        log.Insert(0, Row(line, isLatest: true));
        latest = line;
    }

    private static Column Row(Commentary line, bool isLatest) => new()
    {
        new Row(gap: 12, padding: (10, 0), align: Align.Start)
        {
            new Text(line.Minute.Replace("'", ""), (isLatest ? Font.Head22 : Font.Head17).AsWritten,
                isLatest ? Palette.Lime : Palette.NightFaint).Width(36),
            line.Club is null ? new Element().Width(18) : new ClubBadge(line.Club, 18).Margin(new Sides(Top: isLatest ? 3 : 1)),
            new Text(line.Words, isLatest ? latestFont : Font.Text15, isLatest ? Color.White : null, lines: 0).Grow(),
            Icon(line.Mark),
        },
        new Line(),
    };

    private static Icon? Icon(CommentaryMark mark) => mark switch
    {
        CommentaryMark.Goal => new("goal", 18, Palette.Lime),
        CommentaryMark.Yellow => new("card-filled", 18, Color.Hex(0xF2C230)),
        CommentaryMark.Red => new("card-filled", 18, Palette.NightBad),
        CommentaryMark.Injury => new("injured", 18, Palette.NightBad),
        CommentaryMark.Change => new("substitution", 18, Palette.NightGood),
        _ => null,
    };
}
