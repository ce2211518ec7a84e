namespace Pitchvane.Game;

/// <summary>Both sides stand on the halfway line, with what is at stake above them and their managers below.</summary>
public sealed partial class SquadPreviewPanel : BasePanel
{
    private static Fixture Today => GameController.Instance!._todaysFixture!;

    protected override void ActivePanelUpdate() => newsBar.Move(Clock.FrameTime);
}
