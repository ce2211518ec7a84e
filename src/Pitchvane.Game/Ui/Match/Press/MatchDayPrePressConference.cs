using static Pitchvane.Game.MatchDayPrePressConference.ConferenceState;

namespace Pitchvane.Game;

/// <summary>
/// One question before the match, in front of the sponsors. What the user answers is heard in the dressing room, in the
/// boardroom or on the terraces.
/// </summary>
public sealed partial class MatchDayPrePressConference : TodaysMatchPanel
{
    private const float pause = 0.5f;

    private PreConferenceType conferenceType;
    private ConferenceState state;
    private float timeInState;
    private string showText = "";
    private PressWall wall;

    public enum ConferenceState { StartDelay, Intro, IntroPause, Question, WaitForResponse, Finish, EndDelay, End }

    /// <summary>Whether the press has a question today. It is decided here, so ask once.</summary>
    public bool ShowPressConference()
    {
        conferenceType = Today is { } fixture && MyClub is { } club ? ChooseQuestion(fixture, club) : PreConferenceType.None;
        return conferenceType != PreConferenceType.None;
    }

    internal override void BringIn(bool calledByManager)
    {
        (state, timeInState, showText) = (StartDelay, 0, "");
        if (Today is { } fixture && MyClub is { } club) wall = PressWall.BeforeMatch(fixture, club);
        base.BringIn(calledByManager);
    }

    /// <summary>A click or a key ends a pause as it ends a sentence, but not both at once.</summary>
    protected override void ActivePanelUpdate()
    {
        var isHurried = timeInState > 0 && state is StartDelay or IntroPause
            && Keys.IsHurry;
        timeInState += Clock.FrameTime;
        if (state is StartDelay or IntroPause or EndDelay && (isHurried || timeInState > pause)) SetState(state + 1);
    }

    private void SetState(ConferenceState newState)
    {
        (state, timeInState) = (newState, 0);
        showText = newState switch
        {
            Intro => GetIntroText(MyClub!),
            Question => GetQuestionText(conferenceType, MyClub!),
            Finish => GetFinishText(),
            _ => showText,
        };
        if (newState == End) PanelManager.Show<ActiveMatch_Panel>();
        else Enact();
    }

    private void Respond(Tone answer)
    {
        Apply(conferenceType, answer, MyClub!);
        SetState(Finish);
    }
}
