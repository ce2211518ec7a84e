namespace Pitchvane.Game;

/// <summary>Friendlies and under-23 games.</summary>
public sealed class Friendly : Competition
{
    private int _currentRound;

    public void Initialise() => _currentRound = 1;

    public int GetCurrentRound() => _currentRound;

    public override void ReportMatchResult(Fixture fixture, bool skipChecks) => _currentRound = fixture._round;
}
