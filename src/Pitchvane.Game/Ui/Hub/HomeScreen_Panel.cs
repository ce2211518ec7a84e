namespace Pitchvane.Game;

/// <summary>The club at a glance.</summary>
[NotYet("the club at a glance, and the way into the next day")]
public sealed class HomeScreen_Panel : BasePanel
{
    protected override Element Layout() => new Page(GameController.Instance?._myClub?._clubName ?? "", null, $"{DateManager.GetDate():dddd d MMMM yyyy}",
        [new Button("UI_Settings", PanelManager.Show<SettingsPanel>, ButtonStyle.Quiet, "settings")]);

    protected override void ActivePanelUpdate()
    {
        if (!Input.IsPressed(Key.Escape)) return;
        Input.Clear();
        PanelManager.Get<Leave_Panel>()?.Ask();
    }
}
