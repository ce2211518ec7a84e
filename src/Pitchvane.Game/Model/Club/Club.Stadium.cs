namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>The share of its fans who want to see a match.</summary>
    [NotYet("follows results and ticket prices")]
    public float FanDesire => 0.0225f;

    [NotYet("counts the seats")]
    public int GetCapacity(bool excludeConstructionReductions) => 30_000;

    [NotYet("tells whether the stadium can grow")]
    public bool CanUpgradeStadium() => false;

    [NotYet("tells whether the stands can grow")]
    public bool CanUpgradeSeating(out int extraSeats, out int cost)
    {
        extraSeats = cost = 0;
        return false;
    }

    [NotYet("puts the sponsor into the name")]
    public string GetGroundName() => _ground;
}
