namespace Pitchvane.Game;

/// <summary>The second European competition: a qualifying round, eight groups, four knockout rounds and a final.</summary>
public sealed partial class EuropaLeague() : ContinentalCompetition(Catalogue.EuropaLeague)
{
    protected override string LogName => "Europa League";

    /// <summary>A new season: picks the twenty clubs of the qualifying round and pairs them.</summary>
    public void InitialiseQualifiers()
    {
        ClearGroups();
        _matchesRemaining = 0;
        var clubs = GetQualifiers();
        FillUp(clubs);
        Utils.Shuffle(clubs);
        var games = GetGamesByDate(1);
        if (games.Count != 20 || clubs.Count != 20)
            throw new InvalidOperationException("Incorrect number of Fixtures found for Europa League Qualifying Round 1");
        SetTies(games, clubs);
        Start(1, 10);
    }

    public void Load()
    {
        LoadRound();
        if (_currentRound <= 1) return;
        if (GetGroupGames() is [{ _homeTeam: not null }, ..]) LoadGroups();
        else Start(1, 10);
    }

    protected override bool IsEligible(Club club) => Plan.IsFor(club._countryID) && club.GetTier(false) == 1;

    protected override Reward.RewardType FinalReward => Reward.RewardType.WinMajorCup;

    protected override AchievementManager.Achievement FinalAchievement => AchievementManager.Achievement.WinEurpaLeague;

    internal override int GetPrizeRound(int round) => round - 1;

    protected override void SetHolder(PVXUser user, int clubID) => user.uefaWinner = clubID;

    /// <summary>The papers make less of its matches than of the other two cups', but a title belongs on the front page.</summary>
    protected override void Celebrate(PVXUser user, Club club)
    {
        base.Celebrate(user, club);
        Newspaper.SetOwnNewspaper(Newspaper.NewsPaperHeadline.TeamWinsCups, new(club, ID));
    }

    protected override void EndKnockoutRound(int round)
    {
        if (round == 3) MeetGroupWinners();
        else base.EndKnockoutRound(round);
    }

    /// <summary>The runners-up meet the thirds of the Champions League; the group winners wait for those who come through.</summary>
    protected override void EndGroups()
    {
        var winners = Enumerable.Range(0, GroupCount).Select(x => GetGroupClub(x, 0)).ToList();
        var runnersUp = Enumerable.Range(0, GroupCount).Select(x => GetGroupClub(x, 1)).ToList();
        var thirds = Enumerable.Range(0, GroupCount).Select(x => CompetitionManager.GetChampionsLeagueGroup(x)[2]!._club).ToList();
        PayAll(winners, 1, 101);
        PayAll(runnersUp, 1, 102);
        PayAll([.. winners, .. thirds, .. runnersUp], 1, 100);
        Utils.Shuffle(runnersUp);
        Utils.Shuffle(thirds);
        Utils.Shuffle(winners);
        SetTies(GetGamesByDate(3), [.. runnersUp, .. thirds]);
        var later = GetGamesByDate(4);
        for (var i = 0; i < GroupCount; i++)
        {
            later[i].SetFirst();
            later[i].SetHome(winners[i]);
        }
        Start(3, GroupCount);
    }

    private void MeetGroupWinners()
    {
        var winners = GetTieWinners(3);
        Utils.Shuffle(winners);
        var games = GetGamesByDate(4);
        for (var i = 0; i < GroupCount; i++) SetTie(games[i], games[i + GroupCount], games[i]._homeTeam!, winners[i]);
        Start(4, GroupCount);
        PayAll(winners, 2, 1);
    }
}
