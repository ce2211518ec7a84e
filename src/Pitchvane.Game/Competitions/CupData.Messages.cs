namespace Pitchvane.Game;

using static AchievementManager.Achievement;

public sealed partial class CupData
{
    internal static readonly Dictionary<Country, AchievementManager.Achievement[]> cupWins = new()
    {
        [Country.Argentina] = [WinAC1],
        [Country.Brazil] = [WinBC1],
        [Country.Mexico] = [WinMC1],
        [Country.US] = [WinUSC1],
        [Country.Russia] = [WinRC1],
        [Country.Turkey] = [WinTC1],
        [Country.England] = [WinEC1, WinEC2, WinEC3, WinEC4],
        [Country.France] = [WinFC1],
        [Country.Germany] = [WinGC1],
        [Country.Italy] = [WinIC1],
        [Country.Netherlands] = [WinNC1],
        [Country.Portugal] = [WinPC1],
        [Country.Scotland] = [WinScoC1],
        [Country.Spain] = [WinSC1],
        [Country.Other] = [WinWC1],
    };

    /// <summary>Mails the user a tie of his club.</summary>
    public bool CheckForClubCupDrawMessages(Fixture newFixture) =>
        CompetitionManager.SendDrawMail(newFixture, newFixture._round == _rounds.Count);

    public override void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank)
    {
        if (MyClub is not { } club) return;
        if (result < 0)
        {
            CheckExit(fixture, club, ourRank, opponent, opponentRank);
            return;
        }
        if (fixture.IsSecondLegMatch() && fixture.GetWinnerOfTie() != club) return; // it came too late, as the report of the match says
        if (result > 0)
        {
            if (opponentRank + 7 < ourRank) TellBoard(club, TickerTapeEntry.TickerTapePanelType.BoardDelightedCupWin);
            if (GetRound(fixture._round)?._matchCount == 1) ShowFrontPage(Newspaper.NewsPaperHeadline.TeamWinsCups, club);
        }
        else if (opponent.GetTier(true) < club.GetTier(true))
        {
            ShowFrontPage(Newspaper.NewsPaperHeadline.GoodCupResult, opponent);
        }
    }

    private static void TellBoard(Club club, TickerTapeEntry.TickerTapePanelType kind) =>
        PanelManager.ShowTickerTapeMessage(club, kind, null, "ButtonOkay");

    private void ShowFrontPage(Newspaper.NewsPaperHeadline headline, Club? about = null) =>
        Newspaper.SetOwnNewspaper(headline, new(about, _compID));

    private void CheckExit(Fixture fixture, Club club, int ourRank, Club opponent, int opponentRank)
    {
        if (fixture is { IsLeg: true, IsReturn: false }) return; // the second decides
        var linked = fixture.IsReturn ? FixtureManager.GetLinked(fixture) : null;
        if (linked is not null && (fixture.GetLeadWith(linked) < 0 ? fixture._homeTeam : fixture._awayTeam) != club) return;
        var ties = GetRound(fixture._round)?._matchCount;
        if (ties == 1)
        {
            ShowFrontPage(Newspaper.NewsPaperHeadline.CupFinalLoss, opponent);
            return;
        }
        if (ourRank < opponentRank - 7) TellBoard(club, TickerTapeEntry.TickerTapePanelType.BoardDisapointedCupExit);
        if (ties == 2) ShowFrontPage(Newspaper.NewsPaperHeadline.TeamLosesInSemiFinalOfAnyCup);
        else if (ourRank < opponentRank - 10) ShowFrontPage(Newspaper.NewsPaperHeadline.TeamLosesCupGameToLowRankedTeam);
    }

    /// <summary>The end of the cup: history, the front page and, when the user's club has won, its rewards.</summary>
    private void CupFinalDecided()
    {
        if (GetFinal() is not { _played: true } final)
            throw new InvalidOperationException($"Cup finished but unable to find final: {_compID}");
        var winner = final.GetWinner() ?? throw new InvalidOperationException($"Cup has no winner: {_compID}");
        var club = MyClub;
        if (winner == club) Celebrate(club);
        if (DataManager.CurrentUser is not { } user) return;
        user.competitionHistoryManager.AddCupWinner(_compID!, winner._clubID, true);
        if (!final.Involves(club) && _country == user._prefCountry && _tier <= 2)
            Newspaper.ReportTitle(Newspaper.NewsPaperHeadline.TeamWinsCups, winner, _compID, isGreat: _tier == 1);
    }

    private void Celebrate(Club club)
    {
        var major = _tier == 1;
        var user = DataManager.CurrentUser;
        MoraleManager.UpdateConfidenceImmediatlyAfterWinningCompetition();
        user?.IncreaseCupWins(_compID!, DateManager.gameDate.Year);
        club.AdjustFanbase(major ? 100_000 : 30_000);
        user?.AdjustReputation(major ? 5 : 3, true);
        RewardsList.NewReward(major ? Reward.RewardType.WinMajorCup : Reward.RewardType.WinMinorCup, 0, _compID, 0);
        if (club.HasWonLeague())
        {
            AchievementManager.UnlockAchievement(WinLeagueAndCupDouble);
            if (club.HasWonInternationalCup()) AchievementManager.UnlockAchievement(DoTheTreble);
        }
        RateAppManager.RateOurApp();
        if (cupWins.TryGetValue(_country, out var wins) && _tier <= wins.Length) AchievementManager.UnlockAchievement(wins[_tier - 1]);
    }
}
