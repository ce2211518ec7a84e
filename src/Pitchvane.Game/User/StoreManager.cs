using static Pitchvane.Game.FinanceController.InvestmentType;

namespace Pitchvane.Game;

/// <summary>What coins and directors' points buy. Nothing happens before it is paid.</summary>
public static partial class StoreManager
{
    /// <summary>A player below these could do with a boost.</summary>
    public const float fitnessRequiredForBoost = 70, sharpnessRequiredForBoost = 70;

    /// <summary>What a press campaign does for the trust in the user, and a better name for his reputation.</summary>
    public const int campaignTrust = 20, boughtReputation = 5;

    /// <summary>A boost, a campaign or an investment was bought.</summary>
    public static event Action? PurchaseMade;

    public static void HardReset() => PurchaseMade = null;

    /// <summary>By a fan drive. The biggest clubs win fewer.</summary>
    public static int GetFansToWin(Club club) => club.GetFanbaseWith(club._fanbase / 20) - club._fanbase;

    /// <summary>False when the user can't pay, or when the action needs to know for whom and has its own member.</summary>
    public static bool MakeCurrencyPurchase(CurrencyPurchase purchase)
    {
        if (DataManager.CurrentUser is not { } user) return false;
        var (story, trust, price) = (user.userMessageData, user.userMoraleData, purchase._basePrice);
        return purchase._type switch
        {
            PurchaseID.BoostReputation => Buy(price, () => user.AdjustReputation(boughtReputation, useModifiers: false)),
            PurchaseID.FitnessCamp => Plan(DiaryEvent.squadRecoveryResort, price, () => story.FitnessCampsThisSeason++),
            PurchaseID.MoraleCamp => Plan(DiaryEvent.squadMoraleCamp, price),
            PurchaseID.LuxuryRetreat => Plan(DiaryEvent.squadStaffLuxeryBreak, price),
            PurchaseID.SquadRehabilitation => Plan(DiaryEvent.squadRehab, GetBasePrice(purchase._type)),
            PurchaseID.ManagerAwayTrip => Plan(DiaryEvent.managerAwayTrip, price),
            PurchaseID.PRCampaign => Buy(price, () =>
            {
                trust.AdjustBoardConfidenceInYou(campaignTrust);
                trust.AdjustFansConfidenceInYou(campaignTrust);
            }),
            PurchaseID.BillionaireInvestment => Invest(Billionaire, price),
            PurchaseID.LocalInvestment => Invest(Local, price),
            PurchaseID.GlobalInvestment => Invest(Global, price),
            PurchaseID.SupportersInvestment => Invest(Supporters, price),
            PurchaseID.CelebrityInvestment => Invest(Celebrity, price),
            PurchaseID.MultiMillionareInvestment => Invest(MultiMillionaire, price),
            PurchaseID.FanbaseIncrease => MyClub is { } club && club.CanIncreaseFanbase()
                && Buy(price, () => club._fanbase += GetFansToWin(club)),
            PurchaseID.StadiumUpgrade => BuildStadium(1, price),
            PurchaseID.StadiumExpedite => MyClub is { } club && ConstructionController.JobExists(club._clubID, ConstructionType.stadium)
                && Pay(price, () => ConstructionController.ExpediteConstruction(club._clubID, ConstructionType.stadium)),
            PurchaseID.LuxuryStay => Pay(price, StayInLuxury),
            PurchaseID.RetrainPlayerFirstPos or PurchaseID.RetrainPlayerSecondPos or PurchaseID.RetrainPlayerThirdPos
                or PurchaseID.RetrainPlayerFourthPos => user.SpendCoins(price),
            PurchaseID.ChooseAnyClubMode => Pay(price, () => user.AnyClubModePurchased = true),
            PurchaseID.EmergingMarketsCampaign => Buy(price,
                () => user.campaignController.StartCampaign(FanbaseCampaignController.CampaignType.EmergingMarkets)),
            PurchaseID.ClubRepBoost => Buy(GetBasePrice(purchase._type), story.OnPurchaseClubRepBoost),
            PurchaseID.TicketSalesBoost => Buy(GetBasePrice(purchase._type), story.OnPurchaseTicketSalesBoost),
            _ => false,
        };
    }

    /// <summary>Screens show at once what has come of it.</summary>
    private static bool Buy(int coins, Action effect) => Pay(coins, () =>
    {
        effect();
        PurchaseMade?.Invoke();
    });

    private static bool Pay(int coins, Action? effect = null)
    {
        if (DataManager.CurrentUser?.SpendCoins(coins) != true) return false;
        effect?.Invoke();
        return true;
    }

    private static bool PayPoints(int points, Action? effect = null)
    {
        if (DataManager.CurrentUser?.SpendDP(points) != true) return false;
        effect?.Invoke();
        return true;
    }

    /// <summary>The diary runs it today.</summary>
    private static bool Plan(DiaryEvent activity, int price, Action? also = null) => Pay(price, () =>
    {
        DataManager.CurrentUser!.diary.SetTodaysEvent(activity, -1);
        also?.Invoke();
    });

    private static bool Invest(FinanceController.InvestmentType type, int price) =>
        MyClub is { } club && Buy(price, () => club._financeController.ClubInvestment(type));

    private static bool BuildStadium(int levels, int price) => MyClub is { } club && Pay(price, () =>
        ConstructionController.BeginNewConstructionJob(club, ConstructionType.stadium, club.GetStadiumTier() + levels, 0, false, 1));

    private static void StayInLuxury()
    {
        if (MyClub is not { } club) return;
        club._squadController.BoostSquadFitnessByAmount(4);
        club._squadController.BoostSquadMoraleByAmount(4);
        club._staffController.BoostStaffMoraleByAmount(4);
    }
}
