namespace Pitchvane.Game;

/// <summary>A country's super cup: one match, made afresh for every question.</summary>
public sealed class WinnersCup : Competition
{
    public override void ReportMatchResult(Fixture fixture, bool skipChecks)
    {
        if (MyClub is { } club && fixture.GetWinner() == club)
            DataManager.CurrentUser?.IncreaseWinnersCupWins(fixture._compID!, DateManager.gameDate.Year);
    }

    public override bool GoToExtraTime(Fixture fixture) => fixture.HomeGoals == fixture.AwayGoals;
}
