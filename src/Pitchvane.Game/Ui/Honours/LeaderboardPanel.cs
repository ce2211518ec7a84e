using static Pitchvane.Game.LeaderboardPanel.LeaderboardType;

namespace Pitchvane.Game;

/// <summary>The stand of the best: one board at a time, with fifty seats.</summary>
public sealed partial class LeaderboardPanel : BasePanel
{
    public enum LeaderboardType { xP, reputation, rating, trophies, ppgSeason, ppgCareer, winRatio, max }

    private const int quarterPoint = AchievementManager.leaderpointFloatingPointMultiplier / 4;

    /// <summary>A figure is round in these steps.</summary>
    private static readonly (string Statistic, Phrase Title, int Step)[] boards =
    [
        ("XP", "MostXP", 2500), ("Reputation", "HighRep", 5), ("Rating", "HighRated", 5),
        ("Trophies", "TrophiesWon", 1), ("Points Per Game Season", "BestSeason", quarterPoint),
        ("Points Per Game Career", "BestCareer", quarterPoint), ("Win Ratio", "BestWinRatio", 5),
    ];

    private LeaderboardType currentLeaderboard;
    private IReadOnlyList<LeaderboardEntry> entries = [];

    /// <summary>The user's own place, when he has no seat.</summary>
    private LeaderboardEntry? own;

    private LeaderboardType Next => (LeaderboardType)(((int)currentLeaderboard + 1) % (int)max);

    private LeaderboardType Previous => (LeaderboardType)(((int)currentLeaderboard + (int)max - 1) % (int)max);

    /// <summary>What the user has to show before the board has heard of him.</summary>
    private int Today => DataManager.CurrentUser is not { } user ? 0 : currentLeaderboard switch
    {
        xP => user.userXP,
        reputation => (int)user.reputation,
        rating => (int)user.GetRating(),
        trophies => user.GetCareerTrophies(),
        _ => 0,
    };

    internal override void BringIn(bool calledByManager)
    {
        base.BringIn(calledByManager);
        if (calledByManager) UpdateLeaderboard();
    }

    /// <summary>What the service answers after the user has gone on to another board is no longer of interest.</summary>
    public void UpdateLeaderboard()
    {
        var board = currentLeaderboard;
        PopulateLeaderboard([]);
        AchievementManager.GetLeaderboardTop(boards[(int)board].Statistic, top =>
        {
            if (board != currentLeaderboard) return;
            PopulateLeaderboard(top);
            if (!top.Exists(IsUser)) AchievementManager.GetPlayerLeaderboard(boards[(int)board].Statistic, around =>
            {
                if (board == currentLeaderboard) PopulatePlayerLeaderboardEntry(around);
            });
        });
    }

    public void OnShowPrevious() => Show(Previous);

    public void OnShowNext() => Show(Next);

    private static bool IsUser(LeaderboardEntry entry) => entry.AccountId == Platform.Backend.AccountId;

    private void Show(LeaderboardType board)
    {
        currentLeaderboard = board;
        UpdateLeaderboard();
    }

    private void PopulateLeaderboard(List<LeaderboardEntry> top)
    {
        (entries, own) = (top, null);
        Fill();
    }

    private void PopulatePlayerLeaderboardEntry(List<LeaderboardEntry> around)
    {
        own = around.Find(IsUser);
        Fill();
    }

    private int FindNext(int value)
    {
        var step = boards[(int)currentLeaderboard].Step;
        if (currentLeaderboard == xP)
            while (value >= 4 * step) step *= 10; // the more there is, the rounder the next one
        return (value / step + 1) * step;
    }

    /// <summary>Points a game travel as whole numbers.</summary>
    private string Write(int value) => currentLeaderboard is ppgSeason or ppgCareer
        ? Locale.Decimal(value / (double)AchievementManager.leaderpointFloatingPointMultiplier, "0.##")
        : Locale.Number(value);
}
