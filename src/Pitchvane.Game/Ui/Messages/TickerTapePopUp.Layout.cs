namespace Pitchvane.Game;

public sealed partial class TickerTapePopUp
{
    private const float sceneWidth = 1216, sceneHeight = 660, headroom = 72, seen = 563;
    private const int fewWords = 130;

    /// <summary>From his middle, with open hands.</summary>
    private const float reach = 285;

    private static readonly Font loud = Font.Text20 with { Size = 28, LineHeight = 38 };

    private Speaker speaker = null!;
    private Text titleTextTop = null!, titleTextBottom = null!;
    private TypedText words = null!;
    private Label sameForOthers = null!;
    private Grid answers = null!;
    private Column together = null!;

    /// <summary>What they talk about lies on the table.</summary>
    private readonly Layers matter = new();

    /// <summary>Above his words, and small where many answers need the room.</summary>
    private static float RoomUpright => Ui.IsLow ? 120 : Ui.Size.Y < 900 ? 180 : 400;

    protected override Element Layout()
    {
        together = new Column(gap: 14, grow: 1);
        answers = new Grid(Ui.IsUpright ? [Length.Rest] : [Length.Share(1), Length.Share(1)], gap: 12).Margin(new Sides(Top: 16));
        return new Column(justify: Justify.Centre, align: Align.Centre, padding: new Sides(20, 12 + headroom, 20, 20))
        {
            Ui.IsUpright ? Upright() : Scene(),
        }.With(x => x.TrapsFocus = true);
    }

    /// <summary>He receives the user in his room, and whoever came with him sits along the wall.</summary>
    private Layers Scene()
    {
        speaker = new Speaker(headroom, units: seen, hasCompany: true);
        return new Layers(width: Length.Part(1), height: Math.Min(sceneHeight, Ui.Size.Y - headroom - 32))
        {
            speaker.At(left: 0, top: -headroom, right: 0, bottom: 0).Corner(6),
            new Column(gap: 12)
            {
                new Bubble(BubbleTip.Left, at: 0.3f, gap: 4) { Speech() }.Padding((18, 28)), together,
            }.At(left: Length.Part(0.455f), top: 24, right: 26, bottom: 24),
            matter.At(left: Length.Part(0.455f), right: 26, bottom: 10).Height(OnTheTable.High),
        }.Most(width: sceneWidth);
    }

    private Layers Upright()
    {
        speaker = new Speaker(headroom, units: Math.Max(350, 2 * reach * (RoomUpright + headroom) / (Ui.Size.X - 40)));
        return new Layers(width: Length.Part(1))
        {
            new Card(padding: 0)
            {
                new Element().Height(RoomUpright), new Column(gap: 4, padding: 24) { Speech(), together },
            },
            speaker.At(left: 1, top: -headroom, right: 1).Height(RoomUpright + headroom),
        };
    }

    private IEnumerable<Element> Speech() =>
    [
        new Row(gap: 12, align: Align.End, wraps: true)
        {
            (titleTextTop = new Text(Font.Head34)), (titleTextBottom = new Text(Font.Text15)).Soft(),
        },
        (words = new TypedText(timeToNextLetter)).Margin(new Sides(Top: 6)),
        (sameForOthers = new Label("UI_OthersSaySo", Font.Bold15).Margin(new Sides(Top: 6))),
        answers,
    ];

    private void ShowSpeaker(Conversation talk)
    {
        matter.Replace(OnTheTable.For(talk.Talk) is { } thing ? [thing] : []);
        if (talk.Speaker is not { } who) return;
        speaker.Show(who);
        (titleTextTop.Value, titleTextBottom.Value, titleTextBottom.Visible) = (who.Name, who.Title, who.Title.Length > 0);
    }

    /// <summary>
    /// The answers have their place from the start, and are seen when he has finished. Nobody is held by an only answer that he
    /// cannot pay for.
    /// </summary>
    private void ShowAnswers(Conversation talk, bool wasRefused = false)
    {
        var (offered, company) = (Offer(talk), FindCompany(talk));
        if (offered.Count == 0) offered.Add(new("ButtonOkay", () => Outcome.Settled));
        else if (wasRefused && offered.Count == 1) offered.Add(new("Dismiss", () => Outcome.Settled));
        ShowCompany(talk, company);
        answers.Visible = company.Count == 0;
        var advised = offered.Find(x => x.IsAdvised) ?? offered[0];
        answers.Replace(offered.Select(x => new AnswerButton(x, Choose, x == advised ? ButtonStyle.Strong : ButtonStyle.Plain)));
        answers.Alpha = moment == Moment.Listening ? 1 : 0;
        answers.Interactable = together.Interactable = moment == Moment.Listening;
    }

    private void ShowWords(Conversation talk)
    {
        words.Font = talk.Text.Length > fewWords || together.Visible || Ui.IsUpright ? Font.Text20 : loud;
        words.Value = talk.Text;
        words.CharactersShown = moment == Moment.Listening ? int.MaxValue : 0;
    }

    private void Speak(Conversation talk)
    {
        speaker.Say(talk.Text);
        words.Type(talk.Text, Listen);
    }

    private void Listen()
    {
        moment = Moment.Listening;
        speaker.Listen();
        ShowAnswers(conversation!); // others may have come with the same question
        Motion.Start(0.15f, x => answers.Alpha = x);
    }
}
