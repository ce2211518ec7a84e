namespace Pitchvane.Game;

public sealed partial class SettingsPanel : BasePanel
{
    protected override Element Layout() => new Page("UI_Settings", GoToLastPanel);
}
