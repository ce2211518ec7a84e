using static Pitchvane.Game.AchievementManager.Achievement;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What a competitive match leaves behind at the user's club. The result is 1, 0 or -1.</summary>
internal sealed partial class AfterMatch(Club club, Fixture match, int result, int meddling) : ClubVoices(club)
{
    /// <summary>Nobody breathes out who has not held his breath.</summary>
    private const int matchesToFret = 4;

    private readonly Club opponent = match.GetOpponentOf(club)!;
    private readonly bool isAtHome = match._homeTeam == club, isSeasonOn = FixtureManager.AnyRemainingSeasonFixturesForClub(club._clubID);
    private bool hasManagerLeft;

    private bool IsWon => result > 0;

    private bool IsLost => result < 0;

    /// <summary>The lower, the better: places in the league, elsewhere classes.</summary>
    private int OurRank => GetRank(Club);

    private int TheirRank => GetRank(opponent);

    /// <summary>On paper, whatever the table says.</summary>
    private bool AreTheyBetter => opponent.GetClubRating() > Club.GetClubRating();

    private List<Player> Starters => Squad._lastStartingEleven;

    private List<Player> Substitutes => Squad._lastStartingSubs;

    public void Run()
    {
        if (IsWon) CelebrateWin();
        KeepRecords();
        if (!IsLost) CountUnbeaten();
        if (!IsWon) MournWinless();
        if (IsLost) ExplainDefeats();
        RewardPlay();
        Club.CheckForCompetitionMessages(result, match, OurRank, opponent, TheirRank);
        LookAfterInjured();
        ReviewForm();
        if (!IsEverythingSaid()) SettleWithPeople();
        JudgeAgreements();
        Club.CheckForBasicMatchHeadline(result, match, opponent, Starters);
    }

    private int GetRank(Club side) => match._fixtureType == FixtureType.League ? side._leagueRank : 100 - side.GetClubRating();

    private void CelebrateWin()
    {
        Reward.Pay(Reward.RewardType.MatchWin);
        Reward.Pay(Reward.RewardType.MatchWinXP);
        if (opponent.GetTier(true) < Club.GetTier(true)) AchievementManager.UnlockAchievement(GiantKiller);
        if (match._fixtureType == FixtureType.League) AchievementManager.UnlockAchievement(WinLeagueGame);
        if (match.WentToPenalties()) AchievementManager.UnlockAchievement(WinOnPenalties);

        var wins = CountRun(HasWon);
        var own = CountOwn(wins, User._currentClubRecords);
        if (own == 3) AchievementManager.UnlockAchievement(Win3GamesInARow);
        if (own == 10) AchievementManager.UnlockAchievement(Win10GamesInARow);
        if (isSeasonOn && wins >= 4 && wins % 2 == 0) Print(WinStreak, new(wins));
        KeepWinningRun(wins);
        if (Club._seasonStats.won == 1 && Club._seasonStats.played >= matchesToFret) Tell(Club, FirstWin);
        PraiseForm(wins);
    }

    private void MournWinless()
    {
        var winless = CountRun(x => !HasWon(x), 20);
        if (winless >= 5 && (winless - 5) % 3 == 0) Print(WinlessRun, new(winless));
        if (winless >= 10 && isSeasonOn && Manager?.GetRating() <= 39 && Rank > Expected && DrawFrom(Starters) is { } starter
            && IsTimeFor(ref Story.PlayersAskforChangeMsgShown, 9))
            Tell(starter, PlayersAskforChange, delay: 1);
    }

    private void CountUnbeaten()
    {
        var unbeaten = CountRun(x => !HasLost(x));
        if (CountOwn(unbeaten, User._currentClubRecords) >= 10) AchievementManager.UnlockAchievement(TenGamesUnbeaten);
        if (!IsWon && unbeaten >= 6 && unbeaten % 3 == 0) Print(UnbeatenRun, new(unbeaten));
        KeepUnbeatenRun(unbeaten);
    }

    private void RewardPlay()
    {
        if ((isAtHome ? match.AwayGoals : match.HomeGoals) == 0) AchievementManager.UnlockAchievement(KeepCleanSheet);
        if (match.GetTeamStats(isAtHome) is not { } play) return;
        if (play._successfulPasses >= 500) AchievementManager.UnlockAchievement(Make500PassesInMatch);
        if (play._shotsOnTarget >= 20) AchievementManager.UnlockAchievement(Have20ShotsOnTargetInAMatch);
    }

    /// <summary>True when somebody has said enough for today.</summary>
    private bool IsEverythingSaid()
    {
        if (IsLost) return TakeDefeat();
        if (!IsWon) return false;
        if (OurRank > TheirRank + 17) Print(ExceptionalResult, opponent);
        if (OurRank <= TheirRank + 10 || !InBoardroom || !AreTheyBetter) return false;
        Tell(Manager, ManagerLadsPerformedWell);
        // A trip that has been paid for stays in the diary.
        if (User.diary.GetDaysEvent(Today.AddDays(1)) is { Away: DiaryEvent.none }) User.diary.SetTomorrowsEvent(DiaryEvent.training, 0);
        return true;
    }
}
