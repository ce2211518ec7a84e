namespace Pitchvane.Game;

public sealed partial class Club
{
    [NotYet("lets players drift towards the head coach's play style")]
    public void CheckPlayerPlayStylesAgainstCoach() { }
}
