namespace Pitchvane.Game;

using static AchievementManager.Achievement;

public sealed partial class League
{
    /// <summary>Titles by country, from the top league down.</summary>
    internal static readonly Dictionary<Country, AchievementManager.Achievement[]> titles = new()
    {
        [Country.England] = [WinE1, WinE2, WinE3, WinE4, WinE5],
        [Country.France] = [WinF1, WinF2],
        [Country.Germany] = [WinG1, WinG2],
        [Country.Italy] = [WinI1, WinI2],
        [Country.Spain] = [WinS1, WinS2],
        [Country.Scotland] = [WinSco1, WinSco2],
        [Country.Argentina] = [WinA1],
        [Country.Brazil] = [WinB1],
        [Country.Mexico] = [WinM1],
        [Country.US] = [WinUS1],
        [Country.Russia] = [WinR1],
        [Country.Turkey] = [WinT1],
        [Country.Netherlands] = [WinN1],
        [Country.Portugal] = [WinP1],
        [Country.Other] = [WinW1],
    };

    /// <summary>Records the champions when the last match is played.</summary>
    public void CheckForLeagueTableHeadlines(Fixture fixture)
    {
        if (matchesRemaining != 0 || DataManager.CurrentUser is not { } user) return;
        var champion = _teams[0];
        if (champion != MyClub && this == MyClub?._currentLeague)
            Newspaper.SetOwnNewspaper(Newspaper.NewsPaperHeadline.TeamwinsLeague, new(champion, fixture._compID));
        else if (champion != MyClub && _country == user._prefCountry)
            Newspaper.ReportTitle(Newspaper.NewsPaperHeadline.TeamwinsLeague, champion, fixture._compID, isGreat: _tier == 1);
        else if (champion != MyClub && _tier == 1 && FindWhatIsNew(champion) is { } news)
            SocialMediaNews.NewMessage(new(news, champion) { Competition = _compID });
        user.competitionHistoryManager.AddLeagueWinner(_compID!, champion._clubID, true);
        if (champion == MyClub) user.IncreaseLeagueTitles(_compID!, DateManager.gameDate.Year);
    }

    /// <summary>His first title, or the one that nobody else has as many of.</summary>
    private SocialMediaNewsEntry.EntryType? FindWhatIsNew(Club champion)
    {
        if (!HasWonBefore(champion)) return SocialMediaNewsEntry.EntryType.NewsBarFirstTitle;
        var titles = DataManager.CurrentUser!.competitionHistoryManager.GetLeagueWinners(_compID!)!.CountBy(x => x).ToDictionary();
        var own = titles[champion._clubID];
        return own == titles.Where(x => x.Key != champion._clubID).Select(x => x.Value).DefaultIfEmpty().Max()
            ? SocialMediaNewsEntry.EntryType.NewsBarMostTitles : null;
    }

    public bool HasWonBefore(Club club) =>
        DataManager.CurrentUser?.competitionHistoryManager.GetLeagueWinners(_compID!)?.Contains(club._clubID) == true;

    public override void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank)
    {
        if (MyClub is not { } club) return;
        if (fixture._compID == _playoffID) CheckPlayoff(fixture, club, opponent);
        else if (matchesRemaining == 0) CheckFinalTable(fixture, club, ourRank);
    }

    private void CheckPlayoff(Fixture fixture, Club club, Club opponent)
    {
        var isDecided = fixture._round == FinalRound || (IsDefender(club) && fixture.GetLoser() == club);
        var (winner, loser) = DefendsInOwnPlayoff ? GetTwoLegResult() : isDecided ? (fixture.GetWinner(), fixture.GetLoser()) : default;
        if (winner == club && IsDefender(club))
        {
            Newspaper.SetOwnNewspaper(Newspaper.NewsPaperHeadline.AvoidRelegation);
            if (club.GetRankDifference() <= 0) RewardTarget(club);
        }
        else if (winner == club)
        {
            Newspaper.SetOwnNewspaper(Newspaper.NewsPaperHeadline.TeamPromoted, new(null, fixture._compID));
            RewardsList.NewReward(Reward.RewardType.Promotion, 0);
            MoraleManager.UpdateConfidenceImmediatlyAfterPromotion();
            if (club.GetRankDifference() > 0) RewardTarget(club); // the table hasn't shown it
        }
        else if (loser == club && IsDefender(club))
        {
            if (!club.IsKeptInLeagues) RewardsList.NewReward(Reward.RewardType.Relegation, 0); // his place is lost, and nothing was near
        }
        else if (loser == club)
        {
            Newspaper.SetOwnNewspaper(Newspaper.NewsPaperHeadline.CupFinalLoss, new(opponent, fixture._compID));
        }
    }

    /// <summary>It plays for its place in the division above the challengers'.</summary>
    public bool IsDefender(Club club) =>
        (DefendsInOwnPlayoff && club._currentLeague == this) || (PlaysThreeClubs && club._currentLeague == Upper);

    /// <summary>What the user hears when his club's match was the last of the league.</summary>
    private void CheckFinalTable(Fixture fixture, Club club, int rank)
    {
        var mustDefend = HasRelegationPlayoff() && club == LastSafe;
        if (club._leagueInfo.lost == 0) AchievementManager.UnlockAchievement(SeasonUnbeaten);
        if (rank == 1)
        {
            CelebrateTitle(fixture, club);
        }
        else if (rank <= _automaticPromotion)
        {
            Newspaper.SetOwnNewspaper(Newspaper.NewsPaperHeadline.TeamPromoted, new(null, fixture._compID));
            RewardsList.NewReward(Reward.RewardType.Promotion, 0);
            MoraleManager.UpdateConfidenceImmediatlyAfterPromotion();
            RateAppManager.RateOurApp();
        }
        else if (rank > _teamCount - _automaticRelegation)
        {
            if (!club.IsKeptInLeagues) RewardsList.NewReward(Reward.RewardType.Relegation, 0);
        }
        else if (!mustDefend && DataManager.UserMsgData() is { RelegationFearsAdmitted: true })
        {
            Newspaper.SetOwnNewspaper(Newspaper.NewsPaperHeadline.AvoidRelegation);
        }

        if (!mustDefend && club.GetRankDifference() <= 0) RewardTarget(club);
    }

    private static void RewardTarget(Club club)
    {
        if (DataManager.CurrentUser?.GetHitTargetBonus() > 0) RewardsList.NewReward(Reward.RewardType.HitSeasonTarget, 0);
        AchievementManager.UnlockAchievement(MeetTarget);
        club._financeController.PayEndOfSeasonRewardBonus();
    }

    private void CelebrateTitle(Fixture fixture, Club club)
    {
        var tier = club.GetTier(false);
        MoraleManager.UpdateConfidenceImmediatlyAfterWinningCompetition();
        Newspaper.SetOwnNewspaper(Newspaper.NewsPaperHeadline.TeamwinsLeague, new(club, fixture._compID));
        RewardsList.NewReward(Reward.RewardType.WinLeague, 0, _compID, 0);
        if (tier != 1) RewardsList.NewReward(Reward.RewardType.Promotion, 0);
        RateAppManager.RateOurApp();
        if (titles.TryGetValue(_country, out var title) && tier <= title.Length) AchievementManager.UnlockAchievement(title[tier - 1]);
        var cup = club.HasWonDomesticCup();
        var continental = club.HasWonInternationalCup();
        if (cup || continental) AchievementManager.UnlockAchievement(WinLeagueAndCupDouble);
        if (cup && continental) AchievementManager.UnlockAchievement(DoTheTreble);
    }
}
