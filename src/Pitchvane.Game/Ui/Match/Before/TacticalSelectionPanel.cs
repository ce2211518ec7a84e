namespace Pitchvane.Game;

/// <summary>Formation and tactics, before the match and while it runs.</summary>
[NotYet("the match day")]
public sealed class TacticalSelectionPanel : MatchDayStep
{
    public static event Action? onFormationChange;

    public void SetOwnerPanel(TeamSelection_Panel owner) => onFormationChange?.Invoke();

    public void SetOwnerPanel(MatchChangesPanel owner) => onFormationChange?.Invoke();

    public void OnChangeTacticsMidMatch(ActiveMatch_Panel match) => BringIn();

    protected override void GoOn() => GoToLastPanel();
}
