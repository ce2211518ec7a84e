namespace Pitchvane.Game;

/// <summary>Substitutions while the match runs.</summary>
[NotYet("the match day")]
public sealed class MatchChangesPanel : MatchDayStep
{
    public void RepositionActiveEleven() { }

    public void UpdateChangeCount() { }

    protected override void GoOn() => PanelManager.Show<ActiveMatch_Panel>();
}
