namespace Pitchvane.Game;

/// <summary>
/// How a match went, told in a few seconds; a press shows the end at once. Whoever has watched it sees all its shots once more, anybody
/// else who was on top and what changed it.
/// </summary>
public sealed partial class PostMatchSummary_Panel : BasePanel
{
    private const float retold = 2.2f;

    private Motion? telling;

    private static Fixture Today => GameController.Instance!._todaysFixture!;

    private float Last => story?.Last ?? timeline?.Last ?? 0;

    private static MatchNotes? Notes => GameController.Instance!.Notes is { } notes && notes.Match == Today ? notes : null;

    /// <summary>Escape takes the same way as the button.</summary>
    protected override bool AllowBackOnEsc => false;

    /// <summary>While it comes in nothing has been told yet.</summary>
    internal override void BringIn(bool calledByManager)
    {
        base.BringIn(calledByManager);
        if (Notes is not null) ShowUntil(0);
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (Notes is not null) telling = Motion.Start(retold, x => ShowUntil(x * Last), isEven: true);
    }

    protected override void ActivePanelUpdate()
    {
        if (Keys.IsBack && !IsTransitioning)
        {
            Input.Clear();
            GoBack();
            return;
        }
        if (telling is not { IsRunning: true } || !Input.IsPressed(PointerButton.Left)) return;
        telling.Stop();
        ShowUntil(Last);
    }

    /// <summary>Whoever has come straight from the ground has seen no other page yet.</summary>
    private void GoBack()
    {
        if (GetParentGroup()?.History.Any() == true) GoToLastPanel();
        else PostMatchScene.Show<EndMatchPanel>();
    }

    private void ShowUntil(float minute)
    {
        if (story is not null) story.Minute = minute;
        if (timeline is not null) timeline.Minute = minute;
        if (shots is not null) shots.Minute = minute;
    }
}
