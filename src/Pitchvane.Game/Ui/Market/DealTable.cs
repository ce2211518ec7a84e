namespace Pitchvane.Game;

/// <summary>
/// A deal fills the window: a scene with somebody in it, below him the table with his name and his words, and on the user's half
/// of it the papers, in the braces.
/// </summary>
internal sealed class DealTable : Column
{
    private const float timeToNextLetter = 0.015f, margin = 40, wordsFrom = 0.44f;

    private static readonly Font[] sizes = [new(Face.Medium, 28, 34), Font.Text20, Font.Text17, Font.Text15];

    private readonly Element papers = DealRoom.IsTall ? new Column(gap: 16, padding: 16)
        : new Row(gap: 28, padding: new Sides(margin, 14, margin, 16), align: Align.Stretch);

    private readonly TypedText words = new(timeToNextLetter);
    private readonly Speaker speaker;

    /// <param name="plate">Where the middle of his name plate is, from 0 to 1; his words have the rest of the table.</param>
    public DealTable(Element scene, Speaker speaker, string name, float plate)
    {
        this.speaker = speaker;
        var place = !DealRoom.IsTall ? plate : plate < 0.5f ? 0.32f : 0.68f;
        var said = DealRoom.IsTall ? words.At(left: 24, top: 50, right: 24, bottom: 8)
            : plate < 0.5f ? words.At(left: Length.Part(wordsFrom), top: 8, right: margin, bottom: 4)
            : words.At(left: margin, top: 8, right: Length.Part(wordsFrom), bottom: 4);
        base.Add(scene.Grow().Clip());
        base.Add(new Layers(height: DealRoom.IsTall ? 140 : 96)
        {
            new Drawing(DealRoom.PaintTable), said, new NamePlate(name).Centred(Length.Part(place), 20),
        }.In(Theme.On(DealRoom.Top)));
        base.Add(papers.Fill(DealRoom.Deep).In(Theme.On(DealRoom.Deep)));
        TrapsFocus = true;
    }

    /// <summary>What can be said to it, the most important on top, and a word about it.</summary>
    public static Column Answers(Text? note, params IEnumerable<Element> buttons) =>
        new Column(gap: 12, justify: Justify.Centre) { buttons, note?.Soft() }
            .Width(DealRoom.IsTall ? Length.Auto : Math.Min(312, 0.26f * Ui.Size.X));

    /// <summary>The largest that has room; short words are said in large letters.</summary>
    public static Font FontFor(string words, float width, float height) =>
        Array.Find(sizes, x => TextBlock.Set(words, x, width).Height <= height) ?? sizes[^1];

    public override void Add(Element? child) => papers.Add(child);

    /// <summary>What he feels about it shows before he opens his mouth.</summary>
    public void Say(string sentence, Mood mood)
    {
        speaker.Feel(mood);
        speaker.Say(sentence);
        words.Font = DealRoom.IsTall ? FontFor(sentence, Ui.Size.X - 48, 82) : FontFor(sentence, (1 - wordsFrom) * Ui.Size.X - margin, 84);
        words.Type(sentence, speaker.Listen);
    }
}
