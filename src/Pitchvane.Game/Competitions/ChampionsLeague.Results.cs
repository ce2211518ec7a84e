namespace Pitchvane.Game;

public sealed partial class ChampionsLeague
{
    protected override void ReportQualifier(Fixture fixture)
    {
        if (!EndsRound(fixture)) return;
        if (fixture._round == 1) DrawSecondQualifyingRound();
        else AssembleGroups();
    }

    protected override void EndGroups()
    {
        TellUser();
        PairGroupWinners();
    }

    protected override void SetHolder(PVXUser user, int clubID) => user.champsWinner = clubID;

    private void DrawSecondQualifyingRound()
    {
        var played = new HashSet<Club>();
        var clubs = new List<Club>();
        foreach (var second in GetGames(1).FindAll(x => x.IsReturn))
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
