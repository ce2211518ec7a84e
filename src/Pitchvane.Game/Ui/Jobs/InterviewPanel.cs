namespace Pitchvane.Game;

/// <summary>A chairman in his office tells the user about a job, and newcomers about the game.</summary>
public sealed partial class InterviewPanel : BasePanel
{
    private const float timeToNextLetter = 0.008f, introPauseTime = 0.7f;

    private JobInterview? interview;

    protected override bool AllowBackOnEsc => false;

    protected internal override NavigationStyle Navigation => NavigationStyle.None;

    /// <param name="plan">What he would make of the club that he buys.</param>
    public void StartInterview(Club club, InterviewType type, int termOffered, ClubCreationData? plan = null) =>
        Start(new(club, type, termOffered, plan));

    public void StartGameIntroduction() => Start(new(null, InterviewType.GameIntroduction, -1));

    protected override void Fill()
    {
        if (interview is null) return;
        Dress(interview);
        Countdown.Start(introPauseTime, ShowLine);
    }

    protected override void ActivePanelUpdate()
    {
        if (!Keys.IsBack || !accept.IsShown) return;
        Input.Clear();
        OnDecline();
    }

    private void Start(JobInterview newInterview)
    {
        interview = newInterview;
        interview.Ended += GoToLastPanel;
        Outdate();
        BringIn();
    }

    private void OnAccept()
    {
        if (interview is null) return;
        var before = interview.State;
        if (!interview.Accept()) PanelManager.ShowNotification(Texts.Get("UI_NotEnoughCoins"), "", false);
        else if (interview.State != before) ShowLine();
    }

    private void OnDecline() => interview?.Decline();
}
