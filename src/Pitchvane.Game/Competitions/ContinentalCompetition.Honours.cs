namespace Pitchvane.Game;

public abstract partial class ContinentalCompetition
{
    /// <summary>The user's club and its place after the groups, if it took part.</summary>
    protected (Club Club, int Place)? FindUsersPlace()
    {
        if (GameController.Instance?.GetMyClub() is not { } club) return null;
        foreach (var group in _groups)
        {
            var place = Array.FindIndex(group, x => x?._club == club);
            if (place >= 0) return (club, place);
        }
        return null;
    }

    protected static void TellGroupPlace(Club club, int place)
    {
        var kind = place switch
        {
            0 or 1 => TickerTapeEntry.TickerTapePanelType.ChampLeagueKnockOutQual,
            2 => TickerTapeEntry.TickerTapePanelType.ChampLeagueKnockoutFailUEFAQual,
            _ => TickerTapeEntry.TickerTapePanelType.ChampLeagueKnockoutFail,
        };
        PanelManager.ShowTickerTapeMessage(club, kind, null, Texts.Get("ButtonOkay"), 0, -1, -1, -1, null);
    }

    /// <summary>History, prizes, the front page and, when the user's club has won, its rewards.</summary>
    protected void CelebrateFinal(
        Fixture final, int prizeRound, Reward.RewardType reward, AchievementManager.Achievement achievement)
    {
        var winner = final.GetWinner();
        if (winner is not null) DataManager.CurrentUser?.competitionHistoryManager.AddCupWinner(ID, winner._clubID, true);
        Pay(winner, prizeRound, 1);
        Pay(final.GetLoser(), prizeRound, -1);
        if (winner is null) return;

        var club = GameController.Instance?.GetMyClub();
        if (!final.Involves(club))
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.TeamWinsCups, winner._clubID, ID, -1, -1, 1);
        if (club != winner) return;
        MoraleManager.UpdateConfidenceImmediatlyAfterWinningCompetition(false, 1, ID);
        DataManager.CurrentUser?.IncreaseCupWins(ID, DateManager.gameDate.Year);
        RewardsList.NewReward(reward, 0);
        AchievementManager.UnlockAchievement(achievement);
        if (club.HasWonLeague())
        {
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.WinLeagueAndCupDouble);
            if (club.HasWonDomesticCup()) AchievementManager.UnlockAchievement(AchievementManager.Achievement.DoTheTreble);
        }
        RateAppManager.RateOurApp();
    }
}
