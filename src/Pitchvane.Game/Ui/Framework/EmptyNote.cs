namespace Pitchvane.Game;

/// <summary>In place of what is not there: a scene that says so, why, and what can be done about it.</summary>
internal sealed class EmptyNote : Layers
{
    /// <summary>Below that only the words have room.</summary>
    private const float lowest = 170, widestWay = 420;

    /// <summary>In lower boxes the button would lie over what the scene shows, which then stands beside it.</summary>
    private const float standsBelow = 320, besideWay = 364;

    private readonly Label why;

    /// <param name="scene">One of the <see cref="EmptyScenes"/>.</param>
    public EmptyNote(Action<Canvas, float> scene, Phrase why, Phrase heading = default, Element? way = null) : base(grow: 1)
    {
        Clips = true;
        var isNight = scene == EmptyScenes.Tray;
        Add(new Scenery((canvas, box) =>
        {
            if (box.Height < lowest)
            {
                canvas.Fill(box, Palette.SheetAlt);
                return;
            }
            var size = box.Height / EmptyScenes.High;
            var aside = way is not null && box.Height < standsBelow ? besideWay : 0;
            canvas.Move(box.Width / 2 + aside, 0);
            canvas.Scale(size);
            scene(canvas, (box.Width / 2 + aside) / size);
        }));
        this.why = new Label(why, Font.Text17, lines: 0);
        var words = new Column(gap: 6, padding: (16, 20))
        {
            heading.IsNothing ? null : new Label(heading, Font.Head34, lines: 0), this.why,
        };
        Add(words.Corner(4).Fill((isNight ? Palette.Night : Palette.Sheet).Fade(0.86f)).In(isNight ? Theme.Night : Theme.Paper)
            .Most(width: 520).At(left: 20, top: 20));
        if (way is not null) Add(way.Width(widestWay).With(x => x.Place = new(Length.Part(0.5f), default, default, 24, 0.5f)));
    }

    public Phrase Why { set => why.Value = value; }

    /// <summary>A whole page that only somebody with a club has.</summary>
    public static Card WithoutClub(Phrase why) => new(padding: 0, grow: 1)
    {
        new EmptyNote(EmptyScenes.Gate, why, "UI_WithoutClub", To(Destination.Jobs, "UI_FindAClub")),
    };

    /// <summary>Where it goes on.</summary>
    public static Button To(Destination room, Phrase name) =>
        new(name, () => Destinations.Go(new(room)), ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right");
}
