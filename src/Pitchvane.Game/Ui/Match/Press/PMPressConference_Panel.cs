using static Pitchvane.Game.PMPressConference_Panel.SpeechState;

namespace Pitchvane.Game;

/// <summary>
/// After the match the home club's manager explains himself to the press, then the visitors'. A user who manages answers in
/// his own words.
/// </summary>
public sealed partial class PMPressConference_Panel : TodaysMatchPanel
{
    private bool homeTeamScreen = true;
    private SpeechState speechState = speechFinished;
    private float timeInState;
    private PostMatchPress? press;
    private PostMatchPress.Statement said;
    private List<string> answers = [];
    private PressWall wall;
    private readonly HashSet<string> heard = [];

    public enum SpeechState
    {
        startDelay, speechPartOne, speechPause, speechPartTwo, speechFinished, questionPartOne,
        questionPause, questionPartTwo, questionDelayPress,
        questionPosed, showResponse,
    }

    private bool IsPress => speechState is startDelay or (>= questionPartOne and <= questionPosed);

    /// <summary>How long nothing is said; 0 where somebody speaks, or waits for an answer.</summary>
    private float Pause => speechState switch { startDelay or speechPause or questionPause => 0.6f, questionDelayPress => 1.5f, _ => 0 };

    public void SetNextTeam(bool homeTeam) => homeTeamScreen = homeTeam;

    internal override void BringIn(bool calledByManager)
    {
        Begin();
        base.BringIn(calledByManager);
    }

    /// <summary>Begins with the club whose turn it is.</summary>
    public void ConferenceBringIn()
    {
        if (!IsShown)
        {
            BringIn();
            return;
        }
        Begin();
        Fill();
    }

    private void Begin()
    {
        if (Today is { _homeTeam: { } home, _awayTeam: { } away } fixture && MyClub is { } club)
        {
            wall = PressWall.AfterMatch(fixture, club);
            if (homeTeamScreen) heard.Clear();
            press = new(fixture, homeTeamScreen ? home : away) { Heard = heard };
            answers = press.IsUsers ? press.GetAnswers() : [];
            heard.UnionWith(answers);
            said = press.Ask();
            (speechState, timeInState) = (startDelay, 0);
        }
    }

    /// <summary>A click or a key ends a pause as it ends a sentence, but not both at once.</summary>
    protected override void ActivePanelUpdate()
    {
        var isHurried = timeInState > 0
            && Keys.IsHurry;
        timeInState += Clock.FrameTime;
        if (Pause > 0 && (isHurried || timeInState > Pause)) GoOn();
    }

    /// <summary>After a pause or a sentence.</summary>
    private void GoOn()
    {
        if (speechState == questionDelayPress && !press!.IsUsers)
        {
            said = press.Explain();
            heard.Add(said.Second);
        }
        (speechState, timeInState) = (speechState switch
        {
            startDelay => questionPartOne,
            questionPartOne when said.Second.Length > 0 => questionPause,
            questionPause => questionPartTwo,
            questionPartOne or questionPartTwo => questionDelayPress,
            questionDelayPress => press!.IsUsers ? questionPosed : speechPartOne,
            speechPartOne when said.Second.Length > 0 => speechPause,
            speechPause => speechPartTwo,
            _ => speechFinished,
        }, 0);
        Enact();
    }

    private void Answer(int index)
    {
        said = new(answers[index], "");
        (speechState, timeInState) = (showResponse, 0);
        Enact();
    }

    /// <summary>Whoever is asked answers; then it is the visitors' turn, and after them the way leads home.</summary>
    private void OnAdvance()
    {
        if (IsPress && press is not null)
        {
            first.Silence();
            second.Silence();
            if (!press.IsUsers)
            {
                speechState = questionDelayPress;
                GoOn();
                return;
            }
            (speechState, timeInState) = (questionPosed, 0);
            Enact();
            (first.CharactersShown, second.CharactersShown) = (int.MaxValue, int.MaxValue);
        }
        else if (homeTeamScreen)
        {
            homeTeamScreen = false;
            ConferenceBringIn();
        }
        else PostMatchScene.GoHome();
    }
}
