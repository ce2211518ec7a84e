namespace Pitchvane.Game;

public abstract partial class ContinentalCompetition
{
    public override void ReportMatchResult(Fixture fixture, bool skipChecks)
    {
        if (fixture._round < GroupRound) ReportQualifier(fixture);
        else if (fixture._round == GroupRound) ReportGroupMatch(fixture);
        else if (fixture._round == FinalRound) ReportFinal(fixture);
        else if (EndsRound(fixture)) EndKnockoutRound(fixture._round);
    }

    protected virtual void ReportQualifier(Fixture fixture) { }

    /// <summary>The row of the prize table that belongs to a round.</summary>
    internal virtual int GetPrizeRound(int round) => round;

    protected virtual void PayGroupMatch(Fixture fixture)
    {
        var prizeRound = GetPrizeRound(GroupRound);
        if (fixture.GetWinner() is { } winner)
        {
            Pay(winner, prizeRound, 1);
            return;
        }
        Pay(fixture._homeTeam, prizeRound, 0);
        Pay(fixture._awayTeam, prizeRound, 0);
    }

    /// <summary>The last group match is played: the first knockout round takes its clubs.</summary>
    protected abstract void EndGroups();

    /// <summary>Draws the next round. Reaching the final is paid with the final.</summary>
    protected virtual void EndKnockoutRound(int round)
    {
        var winners = CompleteRound(round);
        if (round < FinalRound - 1) PayAll(winners, GetPrizeRound(round), 1);
    }

    protected abstract void SetHolder(PVXUser user, int clubID);

    private void ReportGroupMatch(Fixture fixture)
    {
        _matchesRemaining--;
        RecordGroupMatch(fixture);
        PayGroupMatch(fixture);
        if (_matchesRemaining == 0) EndGroups();
    }

    private void ReportFinal(Fixture final)
    {
        var prizeRound = GetPrizeRound(FinalRound);
        Pay(final.GetWinner(), prizeRound, 1);
        Pay(final.GetLoser(), prizeRound, -1);
        if (final.GetWinner() is not { } winner || DataManager.CurrentUser is not { } user) return;
        SetHolder(user, winner._clubID);
        user.competitionHistoryManager.AddCupWinner(ID, winner._clubID, true);
        var club = MyClub;
        if (!final.Involves(club)) Newspaper.ReportTitle(Newspaper.NewsPaperHeadline.TeamWinsCups, winner, ID, isGreat: true);
        if (club == winner) Celebrate(user, club);
    }
}
