namespace Pitchvane.Game;

/// <summary>A side is introduced: the home club's first, then the visitors'.</summary>
[NotYet("the match day")]
public sealed class SquadPreviewPanel : MatchDayStep
{
    public void SetTeam(Club club) { }

    protected override void GoOn() => PanelManager.Show<ActiveMatch_Panel>();
}
