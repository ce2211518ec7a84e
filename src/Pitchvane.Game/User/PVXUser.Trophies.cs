namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>The club that holds a domestic cup; -1 for none.</summary>
    public int GetDomCupWinner(string cupID)
    {
        if (domCupWinners.Count == 0) SetInitialDomCupWinners();
        return domCupWinners.GetValueOrDefault(cupID, -1);
    }

    public void SetDomCupWinner(string comp, int clubID) => domCupWinners[comp] = clubID;

    public void SetInitialDomCupWinners()
    {
        foreach (var cup in Catalogue.Cups)
            if (cup.FirstHolder >= 0) domCupWinners[cup.ID] = cup.FirstHolder;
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
        AchievementManager.PostTrophyWinsToLeaderboard(GetCareerTrophies());
    }
}
