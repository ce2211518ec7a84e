namespace Pitchvane.Game;

public sealed partial class PlayerInfo_Panel
{
    protected override Element Layout() => new Page("", GoToLastPanel);
}
