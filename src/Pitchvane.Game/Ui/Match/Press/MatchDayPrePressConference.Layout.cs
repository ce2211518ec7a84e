using static Pitchvane.Game.MatchDayPrePressConference.ConferenceState;

namespace Pitchvane.Game;

public sealed partial class MatchDayPrePressConference
{
    private const float timeToNextLetter = 0.01f;

    /// <summary>The same man comes to every match.</summary>
    internal const int Journalist = 1713133208;

    private readonly StandingFigure figure = new() { Facing = 14 };
    private TypedText introText = null!;
    private Grid responseBtns = null!;

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        figure.Avatar.Show(Person.Of(Journalist, Trade.Press));
        introText = new TypedText(timeToNextLetter, PressRoom.Speech) { MinHeight = 2 * PressRoom.Speech.LineHeight };
        var (name, about) = (new Text(Texts.Get("SportsPress"), Font.Head22), new Text(fixture.GetTitle()) { IsName = true });
        yield return new PressRoom(fixture, wall, figure, new Column(gap: 12) { PressRoom.Heading(name, about, fixture), introText });
        yield return PressRoom.Foot(responseBtns = PressRoom.Answers(3));
        Enact();
    }

    /// <summary>Whoever talks moves; when he has asked, he waits for one of three answers.</summary>
    private void Enact()
    {
        var isSpeaking = state is Intro or Question or Finish;
        figure.Avatar.SpeakPress(isSpeaking);
        if (isSpeaking) introText.Type(showText, () => SetState(state + 1));
        else introText.Value = showText;
        if (state != WaitForResponse) responseBtns.Clear();
        else responseBtns.Replace(
        [
            Answer(GetWording(conferenceType).Positive, Tone.Positive), Answer(GetWording(conferenceType).Negative, Tone.Negative),
            Answer("PressConfNeutral", Tone.Neutral),
        ]);
    }

    /// <summary>What he says, and who will take it to heart.</summary>
    private SpokenAnswer Answer(Phrase words, Tone tone) => PressRoom.Answer(Texts.Get(words), () => Respond(tone), IsHarmless ? null
        : new Row(gap: 18) { Foresee(conferenceType, tone).Select(x => new Consequence(x.Who, x.By, MyClub!)) });

    /// <summary>Nobody is known to mind, whatever is answered.</summary>
    private bool IsHarmless => !Enum.GetValues<Tone>().SelectMany(x => Foresee(conferenceType, x)).Any();
}
