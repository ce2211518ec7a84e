namespace Pitchvane.Game;

public sealed class FirstClub_Panel : BasePanel
{
    protected override Element Layout() => new Page("UI_FindAClub");
}
