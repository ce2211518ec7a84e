namespace Pitchvane.Game;

/// <summary>
/// Both sides in figures, and the best man. Whoever has watched the match sees all its shots once more; a press shows the end of
/// them at once.
/// </summary>
public sealed partial class PostMatchSummary_Panel : BasePanel
{
    private const float retold = 2.5f;

    private Motion? telling;

    private static Fixture Today => GameController.Instance!._todaysFixture!;

    private static MatchNotes? Notes => GameController.Instance!.Notes is { } notes && notes.Match == Today ? notes : null;

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (timeline is not { } line) return;
        telling = Motion.Start(retold, x => ShowUntil(x * line.Last), isEven: true);
    }

    protected override void ActivePanelUpdate()
    {
        if (telling is not { IsRunning: true } || !Input.IsPressed(PointerButton.Left)) return;
        telling.Stop();
        ShowUntil(timeline!.Last);
    }

    private void ShowUntil(float minute)
    {
        if (timeline is null || shots is null) return;
        (timeline.Minute, shots.Minute) = (minute, minute);
    }

    private static void GoOn() => PanelManager.Show<PMResults_Panel>();
}
