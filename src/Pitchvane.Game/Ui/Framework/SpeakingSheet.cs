namespace Pitchvane.Game;

/// <summary>
/// A small window in which somebody speaks: he looks out of his room, and beside him stand his words, what is in the braces, and the
/// ways out.
/// </summary>
public sealed class SpeakingSheet : Element
{
    private const float sheetWidth = 668, leastHeight = 352, roomWidth = 262, headroom = 64, seen = 476;
    private const float secondsALetter = 0.03f;
    private const int shortSentence = 80;

    private static readonly Font loud = Font.Text20 with { Size = 28, LineHeight = 34 };

    /// <summary>His picture is too narrow for hands that speak.</summary>
    private readonly Speaker speaker = new(headroom, units: seen) { Arms = ArmPose.Hanging };
    private readonly string words;
    private readonly IReadOnlyCollection<Button> ways;
    private readonly Column content = new(gap: 12, grow: 1, justify: Justify.Centre);

    public SpeakingSheet(SpeakerData who, string words, IReadOnlyCollection<Button> ways)
    {
        (this.words, this.ways) = (words, ways);
        var edge = Ui.IsLow ? 10 : 24;
        (Align, Justify, Padding, TrapsFocus) = (Align.Centre, Justify.Centre, new Sides(24, edge + headroom, 24, edge), true);
        speaker.Show(who);
        base.Add(new Layers(width: Length.Part(1))
        {
            new Card(padding: 0, gap: 0).Least(height: leastHeight).With(x => x.Add(new Row(align: Align.Stretch, grow: 1)
            {
                new Element().Width(roomWidth),
                new Column(gap: 12, grow: 1, padding: new Sides(28, 22, 24, 20))
                {
                    Said(), content, new Row(gap: 10, justify: Justify.End, wraps: true) { ways },
                },
            })),
            speaker.At(left: 1, top: -headroom, bottom: 1).Width(roomWidth),
            NamePlate(who).At(left: 0, bottom: 0).Most(width: roomWidth),
        }.Most(width: sheetWidth));
    }

    /// <summary>What comes next, and never what destroys something.</summary>
    public override Control? FirstFocus =>
        ways.LastOrDefault(x => x is { IsShown: true, IsActive: true, Style: not ButtonStyle.Danger });

    public override void Add(Element? child) => content.Add(child);

    /// <summary>The one large number that it is about.</summary>
    public static Row Number(int sum, string note) => Number(new Text(Money(sum), Font.Head66.AsWritten), note);

    public static Row Number(Text figure, string note) => new(gap: 12, align: Align.End, wraps: true)
    {
        figure, new Text(note, Font.Text14, lines: 2).Soft(),
    };

    /// <summary>Whoever speaks, in the dark corner of his picture.</summary>
    public static Column NamePlate(SpeakerData who) => new Column(padding: new Sides(14, 6, 14, 7), fill: Palette.Ink)
    {
        new Text(who.Name, Font.Head22) { IsName = true }, new Text(who.Title, Font.Text14, lines: 2).Soft().Shown(who.Title.Length > 0),
    }.Corner(4).In(Theme.Night);

    protected override void Entered()
    {
        speaker.Say(words);
        Countdown.Start(words.Length * secondsALetter, speaker.Listen);
    }

    /// <summary>A first sentence is heard across the room, unless it is a long one.</summary>
    private Column Said()
    {
        var (first, rest) = Sentences.Open(words);
        return first.Length > shortSentence
            ? new Column { new Text(words, Font.Text20, lines: 0) }
            : new Column(gap: 8) { new Text(first, loud, lines: 0), new Text(rest, Font.Text17, lines: 0).Soft().Shown(rest.Length > 0) };
    }
}
