namespace Pitchvane.Game;

/// <summary>A country's super cup: one match, made afresh for every question.</summary>
public sealed class WinnersCup : Competition
{
    private int _currentRound = 1;

    public int GetCurrentRound() => _currentRound;

    [NotYet("counts the user's super cups")]
    public override void ReportMatchResult(Fixture fixture, bool skipChecks) => _currentRound = fixture._round;

    public override bool GoToExtraTime(Fixture fixture) => fixture._homeScore == fixture._awayScore;
}
