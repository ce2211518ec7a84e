namespace Pitchvane.Game;

public sealed partial class Club
{
    [NotYet("what the user's club has to tell him each day")]
    public void CheckDailyMessage() { }
}
