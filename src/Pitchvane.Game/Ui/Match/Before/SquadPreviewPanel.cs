namespace Pitchvane.Game;

/// <summary>A side is introduced: the home club's first, then the visitors'.</summary>
public sealed partial class SquadPreviewPanel : BasePanel
{
    private const int form = 6;

    private Club club = null!;

    private static Fixture Today => GameController.Instance!._todaysFixture!;

    private bool IsHome => club == Today._homeTeam;

    public void SetTeam(Club side)
    {
        club = side;
        Outdate();
    }

    protected override void ActivePanelUpdate() => newsBar.Move(Clock.FrameTime);

    private void ShowOthers() => SetTeam(IsHome ? Today._awayTeam! : Today._homeTeam!);
}
