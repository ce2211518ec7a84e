namespace Pitchvane.Game;

public sealed partial class TickerTapePopUp
{
    private const float figureWidth = 300, headroom = 48, leastHeight = 330;

    /// <summary>Above his words, and small where many answers need the room.</summary>
    private static float FigureHeight => Ui.Size.Y < 900 ? 180 : 300;

    private Speaker speaker = null!;
    private Text titleTextTop = null!, titleTextBottom = null!;
    private TypedText words = null!;
    private Grid answers = null!;
    private Column companions = null!;

    protected override Element Layout()
    {
        speaker = new Speaker(headroom);
        var speech = new Column(grow: 1, padding: Ui.IsUpright ? 24 : new Sides(32, 24, 32, 28))
        {
            (titleTextBottom = new Text(Font.Caption).Soft()),
            (titleTextTop = new Text(Font.Head34)),
            (words = new TypedText(timeToNextLetter)).Margin((12, 0)),
            (companions = new Column(gap: 8).Margin(new Sides(Bottom: 12))),
            new Spacer(),
            (answers = new Grid(Ui.IsUpright ? [Length.Rest] : [Length.Share(1), Length.Share(1)], gap: 12)),
        };
        // The card cuts off what reaches out of it, so he stands before it and not inside.
        return new Column(justify: Justify.End, align: Align.Centre, padding: Ui.IsUpright ? 20 : new Sides(24, 24 + headroom, 24, 64))
        {
            Ui.IsUpright
                ? new Layers(width: Length.Part(1))
                {
                    new Card(padding: 0) { new Element().Height(FigureHeight), speech },
                    speaker.At(left: 1, top: -headroom, right: 1).Height(FigureHeight + headroom),
                }
                : new Layers(width: Length.Part(1))
                {
                    new Card(padding: 0).Least(height: leastHeight)
                        .With(x => x.Add(new Row(align: Align.Stretch, grow: 1) { new Element().Width(figureWidth), speech })),
                    speaker.At(left: 1, top: -headroom, bottom: 1).Width(figureWidth),
                }.Most(width: 1000),
        }.With(x => x.TrapsFocus = true);
    }

    private void ShowSpeaker(Conversation talk)
    {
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
        offered.AddRange(ForAll(offered, company).ToList());
        ShowCompany(company);
        if (offered.Count == 0) offered.Add(new("ButtonOkay", () => Outcome.Settled));
        else if (wasRefused && offered.Count == 1) offered.Add(new("Dismiss", () => Outcome.Settled));
        answers.Replace(offered.Select((x, i) => new AnswerButton(x, Choose, i == 0 ? ButtonStyle.Strong : ButtonStyle.Plain)));
        answers.Alpha = moment == Moment.Listening ? 1 : 0;
        answers.Interactable = moment == Moment.Listening;
    }

    private void ShowWords(Conversation talk)
    {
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
