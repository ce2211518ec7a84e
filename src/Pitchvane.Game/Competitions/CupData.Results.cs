namespace Pitchvane.Game;

public sealed partial class CupData
{
    /// <param name="skipChecks">Set for invented results: the next draw then neither moves games nor mails anybody.</param>
    public override void ReportMatchResult(Fixture fixture, bool skipChecks)
    {
        if (GetRound(fixture._round) is not { } round) return;
        if (round._roundType == RoundType.TwoLeg)
        {
            var other = !fixture.IsReturn
                ? FixtureManager.InCompetition(_compID).Find(x => x._replay == fixture._gameID)
                : FixtureManager.GetLinked(fixture);
            if (other is { _played: true })
            {
                round._matchesRemaining--;
                AwardTie(fixture, other);
            }
        }
        else if (fixture.IsReturn)
        {
            round._matchesRemaining--;
        }
        else if (round._roundType == RoundType.ReplayOnDraw && fixture.HomeGoals == fixture.AwayGoals)
        {
            AddReplay(fixture);
        }
        else
        {
            round._matchesRemaining--;
            GiveResultAward(fixture, fixture.GetWinner(), fixture.GetLoser());
        }
        if (round._matchesRemaining == 0) RoundComplete(round, skipChecks);
    }

    /// <summary>Pays the winner of every tie, the loser of the final and, in a main cup, those of the semi-finals.</summary>
    public void GiveResultAward(Fixture fixture, Club? winner, Club? loser)
    {
        if (winner is null || loser is null || fixture._fixtureType != FixtureType.DomCup) return;
        var (round, rounds) = (fixture._round, _rounds.Count);
        winner._financeController.GrantAwardMoney(CompetitionManager.GetDomesticCupAwardMoney(_tier, round, rounds, 1));
        if (round == rounds || round == rounds - 1 && _tier == 1)
            loser._financeController.GrantAwardMoney(CompetitionManager.GetDomesticCupAwardMoney(_tier, round, rounds, -1));
    }

    private void AwardTie(Fixture fixture, Fixture other)
    {
        var lead = fixture.GetLeadWith(other);
        if (lead > 0) GiveResultAward(fixture, fixture._homeTeam, fixture._awayTeam);
        else if (lead < 0) GiveResultAward(fixture, fixture._awayTeam, fixture._homeTeam);
    }

    private void AddReplay(Fixture drawn)
    {
        var replay = new Fixture
        {
            _fixtureType = FixtureType.DomCup,
            _compID = _compID,
            _round = drawn._round,
            _matchDate = drawn._matchDate.AddDays(3),
        };
        replay.SetReturnOf(drawn);
        FixtureManager.PutOthersOff(replay);
        FixtureManager.AddFixture(replay, false);
        FixtureGenerator.ResheduleGameIfCupClash(replay);
    }
}
