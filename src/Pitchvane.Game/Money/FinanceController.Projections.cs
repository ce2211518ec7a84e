namespace Pitchvane.Game;

/// <summary>What the rest of the season should bring if the club gets as far as its board expects.</summary>
public sealed partial class FinanceController
{
    public int GetProjectedDomesticCupIncomeInGamesNotYetPlayed()
    {
        var income = 0;
        var cups = CompetitionManager.GetCupCountForCountry(_parentClub._countryID);
        for (var tier = 1; tier <= cups; tier++)
            income += GetProjectedCupIncome(tier, CompetitionManager.GetCupID(_parentClub._countryID, tier));
        return income;
    }

    /// <summary>Home games still to play.</summary>
    public void GetProjectedGateAndMerchIncom(out int projectedGateIncome, out int projectedMerchIncome)
    {
        projectedGateIncome = projectedMerchIncome = 0;
        var capacity = _parentClub.GetCapacity(true);
        var price = GetHomeVenueTicketPrice(_parentClub);
        foreach (var fixture in FixtureManager.GetAllFixturesForClub(_parentClub._clubID))
        {
            if (fixture._played || fixture._homeTeam != _parentClub || fixture._awayTeam is not { } visitors) continue;
            var crowd = Math.Min(capacity, GetProjectedDemand(visitors));
            projectedGateIncome += GetHomeGate(Math.Max(crowd - _seasonTicketSales, 0), price);
            projectedMerchIncome += GetHomeMerchandise(crowd);
        }
    }

    public int GetProjectedFinishingPositionTVMoney() =>
        _parentClub._currentLeague is null ? 0 : _parentClub.GetTVRewardMoney(_parentClub._leagueRank);

    private int GetProjectedCupIncome(int cupTier, string cup)
    {
        List<Club> entrants = [];
        foreach (var league in CompetitionManager.GetAllParticipatingLeagues(cup) ?? [])
            if (CompetitionManager.GetLeagueByID(league) is { } found) entrants.AddRange(found._teams);
        if (!entrants.Contains(_parentClub) || IsOutOf(cup, out var current)) return 0;

        var rounds = CompetitionManager.GetRoundCount(cup);
        var target = TargetsController.GetDomesticCupTarget(entrants);
        var last = target switch
        {
            TargetsController.CupTarget.Final => rounds,
            TargetsController.CupTarget.SemiFinals => rounds - 1,
            TargetsController.CupTarget.QuarterFinals => rounds - 2,
            TargetsController.CupTarget.Last16 => rounds - 3,
            TargetsController.CupTarget.ThirdRound => 3,
            _ => 0,
        };
        if (last == 0) return 0;
        var income = current <= last ? CompetitionManager.GetDomesticCupAwardMoney(cupTier, last, rounds, -1) : 0;
        for (var round = Math.Max(1, current); round < last; round++)
            income += CompetitionManager.GetDomesticCupAwardMoney(cupTier, round, rounds, 1);
        return income;
    }

    /// <summary>Every game played: knocked out, or waiting for a draw. Otherwise the round the club has reached, -1 for none.</summary>
    private bool IsOutOf(string competition, out int round)
    {
        round = -1;
        var open = false;
        foreach (var fixture in FixtureManager.GetAllFixturesForClubInCompetition(_parentClub._clubID, competition))
        {
            round = Math.Max(round, fixture._round);
            open |= !fixture._played;
        }
        return round != -1 && !open;
    }

    /// <summary>Fans follow a club that stands high.</summary>
    private int GetProjectedDemand(Club visitors)
    {
        float own = _parentClub._fanbase;
        var tiers = _parentClub.GetTier(true) - visitors.GetTier(true);
        var demand = (int)MathF.Ceiling((_parentClub.FanDesire * (visitors._fanbase / own * 0.15f + 0.85f) + tiers * 0.0015f) * own);
        return (int)(demand * ((25 - _parentClub._leagueRank) / 500f + 0.02f + 1));
    }
}
