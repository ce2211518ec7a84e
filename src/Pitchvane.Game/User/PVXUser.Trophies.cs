namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>Who holds the domestic cups when a career begins.</summary>
    private static readonly (string Cup, int Club)[] firstHolders =
    [
        ("E_1C", 36), ("F_1C", 8), ("I_1C", 14), ("G_1C", 781), ("S_1C", 45), ("B_1C", 201), ("A_1C", 169), ("M_1C", 293),
        ("U_1C", 810), ("SC1C", 52), ("P_1C", 64), ("R_1C", 172), ("T_1C", 455), ("N_1C", 47), ("W_1C", 960),
    ];

    /// <summary>The club that holds a domestic cup; -1 for none.</summary>
    public int GetDomCupWinner(string cupID)
    {
        if (domCupWinners.Count == 0) SetInitialDomCupWinners();
        return domCupWinners.GetValueOrDefault(cupID, -1);
    }

    public void SetDomCupWinner(string comp, int clubID) => domCupWinners[comp] = clubID;

    public void SetInitialDomCupWinners()
    {
        foreach (var (cup, club) in firstHolders) domCupWinners[cup] = club;
    }

    public void IncreaseLeagueTitles(string leagueID, int year)
    {
        (_currentClubRecords ??= StartSpell()).leagueTitles++;
        (_currentManagerRecords ??= StartSpell()).leagueTitles++;
        var titles = Career.Sum(x => x.leagueTitles);
        if (titles >= 3) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Win3LeagueTitles);
        if (titles >= 5) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Win5LeagueTitles);
        if (titles >= 10) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Win10LeagueTitles);
        TakeTrophy(leagueID, year);
    }

    public void IncreaseCupWins(string cupID, int year)
    {
        (_currentClubRecords ??= StartSpell()).cupWins++;
        (_currentManagerRecords ??= StartSpell()).cupWins++;
        if (Career.Sum(x => x.cupWins) >= 3) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Achieve3CupWins);
        TakeTrophy(cupID, year);
    }

    public void IncreaseWinnersCupWins(string cupID, int year) => IncreaseCupWins(cupID, year);

    private void TakeTrophy(string competition, int year)
    {
        trophiesWon.Add(new TrophiesWon { competitionID = competition, year = year });
        RewardsList.NewReward(Reward.RewardType.Trophy, 5, competition, 0);
        AchievementManager.PostTrophyWinsToLeaderboard(GetCareerTrophies());
    }
}
