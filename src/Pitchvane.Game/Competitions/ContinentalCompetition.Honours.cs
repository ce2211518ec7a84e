namespace Pitchvane.Game;

public abstract partial class ContinentalCompetition
{
    protected virtual Reward.RewardType FinalReward => Reward.RewardType.WinChampionsLeague;

    protected virtual AchievementManager.Achievement FinalAchievement => AchievementManager.Achievement.WinChampionsLeague;

    /// <summary>The user's club and its place after the groups, if it took part.</summary>
    protected (Club Club, int Place)? FindUsersPlace()
    {
        if (MyClub is not { } club) return null;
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
        PanelManager.ShowTickerTapeMessage(club, kind, null, "ButtonOkay");
    }

    /// <summary>The user's club has won.</summary>
    protected virtual void Celebrate(PVXUser user, Club club)
    {
        MoraleManager.UpdateConfidenceImmediatlyAfterWinningCompetition();
        user.IncreaseCupWins(ID, DateManager.gameDate.Year);
        RewardsList.NewReward(FinalReward, 0, ID, 0);
        AchievementManager.UnlockAchievement(FinalAchievement);
        if (club.HasWonLeague())
        {
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.WinLeagueAndCupDouble);
            if (club.HasWonDomesticCup()) AchievementManager.UnlockAchievement(AchievementManager.Achievement.DoTheTreble);
        }
        RateAppManager.RateOurApp();
    }
}
