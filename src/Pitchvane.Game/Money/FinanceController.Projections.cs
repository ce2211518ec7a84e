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

    /// <summary>
    /// The matches that are drawn and still to play, as they would be if they were today, with what television pays for them. Season
    /// tickets are sold in the middle of June.
    /// </summary>
    private int GetMatchIncomeToCome()
    {
        var areTicketsToCome = DateManager.gameDate is { Month: 6, Day: >= 7 and <= 15 } && DateManager.CountWeeklyCloses() > 0;
        var holders = areTicketsToCome ? CountSeasonTickets(_parentClub.GetTicketDemand()) : _seasonTicketSales;
        var income = areTicketsToCome ? GetSeasonTicketRevenue(GetHomeVenueTicketPrice(_parentClub), holders) : 0;
        foreach (var fixture in FixtureManager.GetAllFixturesForClub(_parentClub._clubID))
        {
            if (fixture is not { _played: false, IsCompetitive: true, _homeTeam: not null, _awayTeam: not null }) continue;
            var (gate, merchandise, _) = GetTakings(fixture, holders);
            income += gate + merchandise;
            if (CompetitionManager.WillFixtureBeTelevised(fixture, sendEmailToClub: null)) income += CompetitionManager.GetTVShare(fixture);
        }
        return income;
    }

    /// <summary>
    /// The league's last payment goes by the final table. The fewer matches are played, the less the table says, and the more the squad.
    /// </summary>
    private int GetProjectedFinalTvMoney()
    {
        var games = 2f * Math.Max((_parentClub._currentLeague?.GetTeamCount() ?? 0) - 1, 1);
        var known = Math.Min(_parentClub._leagueInfo.played / games, 1);
        var place = float.Lerp(_parentClub.GetPlaceOfSquad(), _parentClub._leagueRank, known);
        return _parentClub.GetFinalTvMoney((int)MathF.Round(place));
    }

    private int GetProjectedCupIncome(int cupTier, string cup)
    {
        List<Club> entrants = [];
        foreach (var league in CompetitionManager.GetAllParticipatingLeagues(cup) ?? [])
            if (CompetitionManager.GetLeagueByID(league) is { } found) entrants.AddRange(found._teams);
        if (!entrants.Contains(_parentClub) || !CompetitionManager.HasPlaceInCup(_parentClub, cup) || IsOutOf(cup, out var current))
            return 0;

        var rounds = CompetitionManager.GetRoundCount(cup);
        var target = TargetsController.GetDomesticCupTarget(entrants);
        var last = target switch
        {
            TargetsController.CupTarget.Final => rounds,
            TargetsController.CupTarget.SemiFinals => rounds - 1,
            TargetsController.CupTarget.QuarterFinals => rounds - 2,
            TargetsController.CupTarget.Last16 => rounds - 3,
            TargetsController.CupTarget.ThirdRound => Math.Min(3, rounds - 3),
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
}
