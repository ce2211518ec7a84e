namespace Pitchvane.Game;

public sealed partial class ChampionsLeague
{
    public override void ReportMatchResult(Fixture fixture, bool skipChecks)
    {
        switch (fixture._round)
        {
            case 1 when EndsRound(fixture):
                DrawSecondQualifyingRound();
                break;
            case 2 when EndsRound(fixture):
                AssembleGroups();
                break;
            case 3:
                ReportGroupMatch(fixture);
                break;
            case 4 or 5 or 6 when EndsRound(fixture):
                var winners = CompleteRound(fixture._round);
                if (fixture._round < 6) PayAll(winners, fixture._round, 1);
                break;
            case 7:
                if (fixture.GetWinner() is { } winner && DataManager.CurrentUser is { } user) user.champsWinner = winner._clubID;
                CelebrateFinal(fixture, 7, Reward.RewardType.WinChampionsLeague, AchievementManager.Achievement.WinChampionsLeague);
                break;
        }
    }

    private void DrawSecondQualifyingRound()
    {
        var played = new HashSet<Club>();
        var clubs = new List<Club>();
        foreach (var second in GetGames(1).FindAll(x => x._replay >= 0))
        {
            played.Add(second._homeTeam!);
            played.Add(second._awayTeam!);
            clubs.Add(GetTieWinner(GetFirstLeg(second), second));
            Pay(second._homeTeam, 1, 1);
            Pay(second._awayTeam, 1, 1);
        }
        clubs.AddRange(GetThisSeasonsChampionsLeagueQ2QualifiersFromMajorLeagues());
        var holders = GetHolderList();
        FillUp(clubs, x => x._lastSeasonRank == 1 && !played.Contains(x) && !holders.Contains(x)
            && x._countryID is Country.Norway or Country.Sweden or Country.Romania or Country.Poland or Country.ROI
                or Country.Finland or Country.Wales);
        Utils.Shuffle(clubs);
        SetTies(GetGamesByDate(2), clubs);
        Start(2, 6);
    }

    private void ReportGroupMatch(Fixture fixture)
    {
        _matchesRemaining--;
        RecordGroupMatch(fixture);
        if (fixture._homeScore == fixture._awayScore)
        {
            Pay(fixture._homeTeam, 3, 0);
            Pay(fixture._awayTeam, 3, 0);
        }
        else
        {
            Pay(fixture._homeScore > fixture._awayScore ? fixture._homeTeam : fixture._awayTeam, 3, 1);
        }
        if (_matchesRemaining != 0) return;
        TellUser();
        PairGroupWinners(prizeRound: 3);
    }

    /// <summary>The better a club was rated, the more it hurts to go out.</summary>
    private void TellUser()
    {
        if (FindUsersPlace() is not var (club, place)) return;
        var rank = 1 + GroupClubs.Count(x => x != club && x.GetClubRating() > club.GetClubRating());
        var blow = place switch
        {
            2 => Math.Max(18 - rank, 0) * 0.6f,
            3 => 18 - rank,
            _ => 0f,
        };
        if (blow > 0)
        {
            MoraleManager.AdjustAllStaffMoraleByPercentage(club, -blow);
            MoraleManager.AdjustAllPlayersMoraleByPrecentage(club, -blow);
            MoraleManager.UpdateBoardConfidenceInYou(-blow);
            MoraleManager.UpdateBoardConfidenceInManager(-blow);
            MoraleManager.UpdateFansConfidenceInYou(-blow);
            MoraleManager.UpdateFansConfidenceInManager(-blow);
        }
        TellGroupPlace(club, place);
    }
}
