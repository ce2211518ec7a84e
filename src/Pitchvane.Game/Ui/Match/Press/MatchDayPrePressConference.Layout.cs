using static Pitchvane.Game.MatchDayPrePressConference.ConferenceState;

namespace Pitchvane.Game;

public sealed partial class MatchDayPrePressConference
{
    private const float timeToNextLetter = 0.01f;

    /// <summary>The same man comes to every match.</summary>
    internal const int Journalist = 1713133208;

    private readonly StandingFigure figure = new() { Units = 250, Facing = 8 };
    private TypedText introText = null!;
    private Grid responseBtns = null!;

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        figure.Avatar.Show(Person.Of(Journalist, Trade.Press));
        introText = new TypedText(timeToNextLetter, PressRoom.Speech) { MinHeight = 3 * PressRoom.Speech.LineHeight };
        yield return new PressRoom(wall, figure, new Column(gap: 18) { PressRoom.MatchLine(fixture, fixture.GetTitle()), introText });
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
            new SpokenAnswer(Texts.Get(GetWording(conferenceType).Positive), () => Respond(Tone.Positive), "praise", Palette.Lime),
            new SpokenAnswer(Texts.Get(GetWording(conferenceType).Negative), () => Respond(Tone.Negative), "criticism", Palette.NightWarn),
            new SpokenAnswer(Texts.Get("PressConfNeutral"), () => Respond(Tone.Neutral), "no-comment", Palette.NightSoft),
        ]);
    }
}
