using static Pitchvane.Game.Brightfold_Enums;
using static Pitchvane.Game.ManagerHalfTimeTeamTalk.TeamTalkState;

namespace Pitchvane.Game;

/// <summary>After his words to all the user turns to one man, then to the board: what matters with the ball, and without it.</summary>
public sealed partial class ManagerHalfTimeTeamTalk : TodaysMatchPanel
{
    private TeamTalk talk = null!;
    private string opening = "";
    private TeamTalkState currentState;

    /// <summary>What was answered last, and what it did to the man's morale.</summary>
    private int response = -1;
    private float moraleChange;

    public enum TeamTalkState
    {
        individual, individualFeedback, inPossession, inPossessionFeedback, outOfPossession, outOfPossessionFeedback, finish,
    }

    /// <param name="begun">Everybody has heard the opening.</param>
    public void StartTeamTalk(TeamTalk begun, string opening)
    {
        (talk, this.opening, currentState, response) = (begun, opening, individual, -1);
        BringIn();
    }

    private void OnSelectIndividualResponse(int answer)
    {
        if (answer < talk.Players.Count)
        {
            moraleChange = talk.Tell(answer);
            SoundManager.PlaySoundEffect(SFX.Hoover);
            React(answer, individualFeedback, 1.5f);
        }
        else SetState(inPossession);
    }

    private void OnSelectInPossession(int answer)
    {
        talk.RecallWithBall(answer);
        React(answer, inPossessionFeedback, 1);
    }

    private void OnSelectOutOfPossession(int answer)
    {
        talk.RecallWithoutBall(answer);
        React(answer, outOfPossessionFeedback, 1);
    }

    /// <summary>He says it, and they take it in.</summary>
    private void React(int answer, TeamTalkState feedback, float seconds)
    {
        (response, currentState) = (answer, feedback);
        Fill();
        Later(seconds, () => SetState(feedback + 1));
    }

    private void SetState(TeamTalkState newState)
    {
        (currentState, response) = (newState, -1);
        SoundManager.PlaySoundEffect(newState == finish ? SFX.WindSwoosh : SFX.panelswish);
        if (newState != finish)
        {
            Fill();
            return;
        }
        talk.End();
        PanelManager.Show<MatchChangesPanel>();
    }
}
