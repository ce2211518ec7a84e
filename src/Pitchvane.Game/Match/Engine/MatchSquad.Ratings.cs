namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    [NotYet("tells the players their places")]
    public void UpdateActivePlayers() { }

    [NotYet("works the three ratings out")]
    public void UpdateRatings() { }

    [NotYet("the side's strength in attack")]
    public float GetAttackRating(bool withMods, bool useMentality) => 0;

    [NotYet("the side's strength in midfield")]
    public float GetMidRating(bool withMods, bool useMentality) => 0;

    [NotYet("the side's strength in defence")]
    public float GetDefensiveRating(bool withMods, bool useDefTactic) => 0;

    [NotYet("what the staff makes of the side")]
    public float GetStaffMod() => 1;

    [NotYet("how well staff and players agree on the manager's style")]
    public float GetStyleRating() => 0;

    [NotYet("the side's average fitness")]
    public int GetFitnessRating() => 0;
}
