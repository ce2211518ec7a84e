namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>A club lifts nobody higher above itself than this.</summary>
    private const int mostAboveClub = 15;

    /// <summary>The rating at which changes count in full.</summary>
    private const float averageRating = 65;

    public event Action? ReputationChanged;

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

    public void RaiseReputationTo(float least)
    {
        if (reputation >= least) return;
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
