namespace Pitchvane.Game;

/// <summary>
/// Coaching badges 1 to 6 and business levels 1 to 4. The settings remember them, so that the next career in the same slot starts
/// with them.
/// </summary>
public sealed partial class PVXUser
{
    private const int bestFreeBadge = 4;

    private static string BadgeKey => "Badge" + DataManager.currentSaveSlot;

    private static string BusinessBadgeKey => "BusinessBadge" + DataManager.currentSaveSlot;

    public event Action? BadgeChanged;

    /// <summary>The managerial rating that a coaching badge stands for.</summary>
    public static int GetRatingsForLevel(int toLevel) => Math.Min(toLevel, Staff.CoachingLevels) * 10 + 35;

    /// <summary>The business rating that a business level stands for.</summary>
    public static int GetRatingsForBusinessLevel(int toBusinessLevel) => Math.Min(toBusinessLevel, Staff.BusinessLevels) * 10;

    /// <summary>The reputation that earns a manager a badge for nothing; -1 for a badge that must be bought.</summary>
    public static int GetRepNeededForFreeBadgeUpgrade(int level) => level is >= 2 and <= bestFreeBadge ? level * 15 + 35 : -1;

    public int GetCoachingLevel() => Staff.GetCoachingLevelFromRating(managerialRating) + 1;

    public int GetBusinessLevel()
    {
        businessRating = Math.Max(businessRating, startingBusinessRating);
        return Staff.GetBusinessLevelFromRating(businessRating);
    }

    public string GetCoachingLevelString() => Staff.GetCoachingQualification(managerialRating);

    public string GetBusinessLevelString() => Staff.GetBusinessStringForLevel(GetBusinessLevel());

    public void AdjustManagerialRating(int amount)
    {
        managerialRating = Math.Min(managerialRating + amount, maxManagerRating);
        RememberBadge(BadgeKey, GetCoachingLevel());
        PostRating();
    }

    public void UpgradeToLevel(int toLevel)
    {
        var target = GetRatingsForLevel(toLevel);
        if (managerialRating >= target) Log.Info("Purchasing lower or equality quality license to already owned");
        managerialRating = Math.Min(Math.Max(managerialRating, target), bestRating);
        RememberBadge(BadgeKey, Math.Min(toLevel, Staff.CoachingLevels));
    }

    public void UpgradeToBusinessLevel(int toBusinessLevel)
    {
        var target = GetRatingsForBusinessLevel(toBusinessLevel);
        if (businessRating >= target) Log.Info("Purchasing lower or equality quality business license to already owned");
        businessRating = Math.Min(Math.Max(businessRating, target), maxBusinessRating);
        RememberBadge(BusinessBadgeKey, Math.Min(toBusinessLevel, Staff.BusinessLevels));
    }

    /// <summary>For the next career in the slot.</summary>
    public void RememberBadges()
    {
        Settings.SetInt(BadgeKey, GetCoachingLevel());
        Settings.SetInt(BusinessBadgeKey, GetBusinessLevel());
    }

    private void RememberBadge(string key, int level)
    {
        BadgeChanged?.Invoke();
        Settings.SetInt(key, level);
        Settings.Save();
    }

    private void GiveFreeBadges()
    {
        for (var level = 2; level <= bestFreeBadge; level++)
        {
            if (reputation < GetRepNeededForFreeBadgeUpgrade(level) || GetCoachingLevel() >= level) continue;
            UpgradeToLevel(level);
            if (MyClub is not { } club) continue;
            RewardsList.NewReward(Reward.RewardType.Badge, level, null, 0);
            PanelManager.ShowTickerTapeMessage(club, level == 2
                ? TickerTapeEntry.TickerTapePanelType.AwardCoachingBadge
                : TickerTapeEntry.TickerTapePanelType.AwardCoachingBadgeType, null, "ButtonOkay", 0, new CoachingBadge(level));
        }
    }

    private void KeepQualificationsInBounds()
    {
        managerialRating = Math.Min(managerialRating, maxManagerRating);
        businessRating = Math.Min(businessRating, maxBusinessRating);
    }
}
