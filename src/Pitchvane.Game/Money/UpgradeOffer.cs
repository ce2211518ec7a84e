namespace Pitchvane.Game;

/// <summary>
/// Work on the user's ground before it is ordered. The club pays all of it, or the user pays in coins and leaves the club a
/// part of the bill.
/// </summary>
public sealed class UpgradeOffer(Club club, ConstructionType type, int newLevel)
{
    private const int daysAMonth = 30, coinsALevel = 5_000, coinsATier = 10_000, coinsForLastTier = 100_000;

    private readonly FinanceController money = club._financeController;

    public ConstructionType Type => type;

    public int NewLevel => newLevel;

    /// <summary>What the club pays when it pays alone.</summary>
    public int Cost { get; } = type switch
    {
        ConstructionType.stadium => Club.GetNewStadiumCost(newLevel),
        ConstructionType.seating => club.GetSeatingUpgradeCost(newLevel),
        _ => club.GetFacility(type)!.Value.UpgradeCost,
    };

    /// <summary>What is left for the club when the user puts in coins; a stadium is paid month by month.</summary>
    public int DiscountedCost => (int)((type == ConstructionType.stadium ? 0.1f : 0.25f) * Cost);

    public int DiscountedMonths => type == ConstructionType.stadium ? Math.Min(6 * newLevel + 6, 24) : 0;

    public int CoinCost => GetUpgradeCoinCost(club, type, newLevel);

    public int Days => ConstructionController.GetDefaultJobDuration(type, newLevel, club.GetStadiumTier(), Steps);

    /// <summary>No club on earth could pay for the largest stadium.</summary>
    public bool IsForCoinsOnly => Cost == 0 || type == ConstructionType.stadium && newLevel == Club.GetMaxStadiumTier();

    private int Steps => type == ConstructionType.seating ? newLevel - club.GetSeatingTier() : 1;

    public static int GetUpgradeCoinCost(Club club, ConstructionType type, int newLevel)
    {
        if (type != ConstructionType.stadium) return newLevel * (DataManager.CurrentUser?.GetStoreMultiplier() ?? 1) * coinsALevel;
        var (tiers, price) = (newLevel - club.GetStadiumTier(), StoreManager.GetBasePrice(StoreManager.PurchaseID.StadiumUpgrade));
        return newLevel == Club.GetMaxStadiumTier() ? coinsForLastTier + price * (tiers - 1) : newLevel * coinsATier + price * tiers;
    }

    /// <summary>Why nobody may order anything now, or a chairman not this; null when nothing is in the way.</summary>
    public static string? GetVeto(ConstructionType type, int cost)
    {
        if (DateManager.IsOutOfSeason()) return Texts.Get("NoTransactions");
        if (DataManager.UserMsgData()?.IsSpendingLocked() == true) return Texts.Get("BankBlockSpend");
        return type != ConstructionType.stadium && !UserMessageData.WillBankSanctionSpendingOnFacilities(cost)
            ? Texts.Get("InsufficientFunds")
            : null;
    }

    public bool CanAffordUpgrade() => DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman
        ? UserMessageData.WillBankSanctionSpendingOnFacilities(Cost)
        : Cost <= money.GetProjectedSurplusDeficitWithThreshold(1.1f, 1);

    /// <summary>One stadium must be paid off before the next; whatever is more than one step must not sink the club.</summary>
    public bool CanFinanceUpgrade()
    {
        if (type == ConstructionType.stadium && DiscountedCost > 0)
        {
            if (DataManager.UserMsgData() is { StadiumConstructionPaymentDaysRemaining: > 0 }) return false;
            if (newLevel == club.GetStadiumTier() + 1) return true;
        }
        return (long)money._balance + money.GetCurrentWeekPending() - DiscountedCost / 2 >= -3L * money.GetThreshold();
    }

    public bool PayWithMoney()
    {
        if (!IsPossible() || IsForCoinsOnly || !CanAffordUpgrade()) return false;
        money.SpendDevFunds(Cost);
        ProcessUpgrade();
        return true;
    }

    public bool PayWithCoins()
    {
        if (!IsPossible() || !CanFinanceUpgrade()) return false;
        if (DataManager.CurrentUser is not { userMessageData: var story } user || !user.SpendCoins(CoinCost)) return false;
        if (type != ConstructionType.stadium) money.SpendDevFundsBesideBudget(DiscountedCost);
        else if (DiscountedCost > 0)
        {
            story.StadiumConstructionInstalmentsAmount = DiscountedCost / DiscountedMonths;
            story.StadiumConstructionPaymentDaysRemaining = DiscountedMonths * daysAMonth;
        }
        ProcessUpgrade();
        return true;
    }

    /// <summary>Since the offer was made a job may have begun, or the season ended.</summary>
    private bool IsPossible() => GetVeto(type, Cost) is null && !ConstructionController.JobExists(club._clubID, type) && type switch
    {
        ConstructionType.stadium => newLevel > club.GetStadiumTier() && newLevel <= Club.GetMaxStadiumTier(),
        ConstructionType.seating => newLevel > club.GetSeatingTier() && newLevel <= Club.GetMaxSeatingTier()
            && !ConstructionController.JobExists(club._clubID, ConstructionType.stadium),
        _ => BuildingState.Of(club, type) is { CanUpgrade: true } building && newLevel == building.Level + 1,
    };

    /// <summary>Whoever builds a stadium is to see it finished. An owner has no contract that could be longer.</summary>
    private void ProcessUpgrade()
    {
        ConstructionController.BeginNewConstructionJob(club, type, newLevel, Cost, false, Steps);
        if (type != ConstructionType.stadium || club.IsCustomClub()) return;
        if (DataManager.CurrentUser is not { playingAnyClubMode: false, userRole: not PVXUser.UserRole.Chairman } user) return;
        user.ExtendContract(1, moveOutOfAnyClubIfApplicabe: true);
        MailManager.AddMail(Mail.MailType.StadiumUpgradeNewContract, MailManager.GetFromMyClubAddress(), 7, 0, Mail.WantsAttention);
    }
}
