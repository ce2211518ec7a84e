namespace Pitchvane.Game;

/// <summary>A country's super cup: one match, made afresh for every question.</summary>
public sealed class WinnersCup : Competition
{
    public override void ReportMatchResult(Fixture fixture, bool skipChecks)
    {
        if (MyClub is not { } club || fixture.GetWinner() != club) return;
        DataManager.CurrentUser?.IncreaseWinnersCupWins(fixture._compID!, DateManager.gameDate.Year);
        RewardsList.NewReward(Reward.RewardType.Trophy, 0, fixture._compID, 0); // it is worth no money
    }

    public override bool GoToExtraTime(Fixture fixture) => fixture.HomeGoals == fixture.AwayGoals;
}
