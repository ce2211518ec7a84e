namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>A club lifts nobody higher above itself than this.</summary>
    private const int mostAboveClub = 15;

    /// <summary>The rating at which changes count in full.</summary>
    private const float averageRating = 65;

    public event Action? ReputationChanged;

    /// <summary>How much his name can still gain at his club.</summary>
    public float RoomForReputation =>
        Math.Min(bestReputation, MyClub is { } club ? club.GetClubRating() + mostAboveClub : bestReputation) - reputation;

    /// <summary>With modifiers, the better the user the less he gains and the more he loses; without a club only the bare amount.</summary>
    public void AdjustReputation(float amount, bool useModifiers)
    {
        if (MyClub is { } club)
        {
            if (useModifiers) amount = Weigh(amount, club);
            if (amount > 0)
            {
                club.UpdateClubRating();
                var ceiling = club.GetClubRating() + mostAboveClub;
                if (reputation > ceiling) return;
                if (reputation + amount > ceiling)
                {
                    reputation = ceiling;
                    return;
                }
            }
        }
        reputation += amount;
        if (!InBoardroom) GiveFreeBadges();
        ReputationChanged?.Invoke();
        AchievementManager.PostReputationToLeaderboard((int)reputation);
        PostRating();
    }

    public void AddXP(int amount)
    {
        userXP += amount;
        BadgeChanged?.Invoke();
        AchievementManager.PostXPToLeaderboard(userXP);
        PostRating();
    }

    /// <summary>
    /// The first games began careers with a reputation far below their club's. The settings know whether one of those has mended it
    /// already; careers that were saved since have it behind them.
    /// </summary>
    public void RaiseOldReputation(Club club)
    {
        var least = club.GetClubRating() - 8;
        if (Settings.GetInt("RepFixed") != 0 || reputation >= least) return;
        reputation = least;
        ReputationChanged?.Invoke();
    }

    private float Weigh(float amount, Club club)
    {
        var rating = Math.Max(GetRating(), 1);
        return amount > 0
            ? amount * averageRating / rating * 0.6f
            : amount * rating / averageRating * Math.Clamp(rating / club.GetClubRating(), 0.8f, 2.5f);
    }

    private void PostRating() => AchievementManager.PostRatingToLeaderboard((int)GetRating());
}
