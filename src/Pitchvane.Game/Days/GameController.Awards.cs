namespace Pitchvane.Game;

/// <summary>Honours of the month and of the week.</summary>
public sealed partial class GameController
{
    private const int TopScorers = 5;

    /// <summary>Whose leagues the user hears about.</summary>
    public Country AwardsCountry => _myClub?._countryID ?? DataManager.CurrentUser?._prefCountry ?? Country.England;

    /// <summary>The last month of a season is honoured like any other.</summary>
    public void SendManagerOfTheMonthAndTopScorersEmails(Country forCountry)
    {
        if (DataManager.CurrentUser is not { } user) return;
        user.ClearMonthlyAwards();
        foreach (var league in CompetitionManager.Leagues)
        {
            if (league._country != forCountry) continue;
            var manager = league.GetManagerOfTheMonth();
            if (manager?._currentClub != null && manager._currentClub == _myClub) HonourManagerOfTheMonth();
            user.AddMonthlyAward(league._compID!, manager?._staffID ?? -1, FindTopScorers(league));
        }
        MailManager.AddMail(Mail.MailType.MonthlyAwards, MailManager.GetFromMyClubAddress(), 3, 0, Mail.Done);
    }

    private static List<PVXUser.TopScorerInfo> FindTopScorers(League league) =>
    [
        .. league.GetLeaguePlayers().Where(x => x._seasonStats._leagueGoals > 0)
            .Select(x => new PVXUser.TopScorerInfo
            {
                playerID = x._pID,
                _leagueGoals = x._seasonStats._leagueGoals,
                totalGoals = x._seasonStats._leagueGoals + x._seasonStats._nlGoals,
            })
            .OrderByDescending(x => x.totalGoals).Take(TopScorers),
    ];

    private static void HonourManagerOfTheMonth()
    {
        RewardsList.NewReward(Reward.RewardType.ManagerOfTheMonth, 0);
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.ManagerofMonth);
        AchievementManager.UnlockAchievement(AchievementManager.Achievement.ManagerOfTheMonth);
    }
}
