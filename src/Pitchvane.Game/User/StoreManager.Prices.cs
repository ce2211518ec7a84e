using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Game;

/// <summary>The price list. Nearly everything is in coins; the rich pay a multiple.</summary>
public static partial class StoreManager
{
    /// <summary>An action on offer, with its texts and its price.</summary>
    public record struct CurrencyPurchase(PurchaseID _type, string _name, string _description, string _info, int _basePrice);

    private static readonly PurchaseID[] fullyDescribed =
    [
        FitnessCamp, MoraleCamp, LuxuryRetreat, SquadRehabilitation, PRCampaign, BillionaireInvestment, LocalInvestment, GlobalInvestment,
        SupportersInvestment, CelebrityInvestment, FanbaseIncrease, ManagerAwayTrip, BoostReputation,
    ];

    private static readonly PhraseFamily<PurchaseID>
        purchaseNames = new("Purchase{0}Name", fullyDescribed),
        purchaseDescriptions = new("Purchase{0}Description", fullyDescribed),
        purchaseInfos = new("Purchase{0}Info", fullyDescribed);

    public static int GetBasePrice(PurchaseID id) => GetListPrice(id) * (DataManager.CurrentUser?.GetStoreMultiplier() ?? 1);

    public static CurrencyPurchase GetPurchaseData(PurchaseID id)
    {
        (Phrase name, Phrase description, Phrase info) = id switch
        {
            _ when purchaseNames.Has(id) => (purchaseNames[id], purchaseDescriptions[id], purchaseInfos[id]),
            MultiMillionareInvestment
                => ("MultiMillionaireInvestment", "PurchaseBillionaireInvestmentDescription", "PurchaseBillionaireInvestmentInfo"),
            ClubRepBoost => ("BoostClubRep", "BoostClubRepInfo", ""),
            TicketSalesBoost => ("TicketPromotion", "TicketPromotionInfo", ""),
            _ => ("", "", ""),
        };
        var more = id == ManagerAwayTrip ? Texts.Get(info, MoraleManager.GetManagerMoraleStringAfterSendManagerAway()) : Texts.Get(info);
        // Builders are paid by the day.
        var hurried = id == StadiumExpedite && MyClub is { } club
            ? ConstructionController.GetJob(club._clubID, ConstructionType.stadium)
            : null;
        return new CurrencyPurchase(id, Texts.Get(name), Texts.Get(description), more,
            hurried is null ? GetBasePrice(id) : GetExpeditePrice(hurried));
    }

    /// <summary>Before the multiplier.</summary>
    private static int GetListPrice(PurchaseID id) => id switch
    {
        PlayerRehab => 25,
        FitnessCamp => GetDayPrice(DiaryEvent.squadRecoveryResort),
        MoraleCamp => GetDayPrice(DiaryEvent.squadMoraleCamp),
        LuxuryRetreat => GetDayPrice(DiaryEvent.squadStaffLuxeryBreak),
        ManagerAwayTrip => GetDayPrice(DiaryEvent.managerAwayTrip),
        SquadRehabilitation => GetRehabilitationPrice(),
        BillionaireInvestment => 30_000 * (DataManager.UserMsgData()?.BillionaireInvestmentsThisSeason ?? 0) + 30_000,
        MultiMillionareInvestment => 18_000,
        GlobalInvestment => 16_000,
        CelebrityInvestment => 14_000,
        SupportersInvestment => 10_000,
        LocalInvestment => 7_500,
        FanbaseIncrease => 10_000,
        EmergingMarketsCampaign => 15_000,
        PRCampaign => 3_000,
        ClubRepBoost or TicketSalesBoost => 4_000,
        NamingRights => 20_000,
        ScoreboardPartner => 5_000,
        DigitalPartner => 4_000,
        StadiumAdvertisingPush => 2_000,
        StadiumUpgrade => 10_000,
        StadiumExpedite => 50,
        ConstructionExpedite => 40,
        BoostReputation => 5_000,
        ChooseAnyClubMode => 10_000,
        TrainStaff => 10_000,
        MoraleBoost => 250,
        SpeedUpScout => 500,
        LuxuryStay => 1_000,
        PlayerTraining => 1_500,
        PlayerFitnessProgram or PlayerSharpnessProgram => 400,
        PlayerPsycologyBoost => 1_000,
        PlayerGrowthBoost => 5_000,
        RetrainPlayerFirstPos => 12_000,
        RetrainPlayerSecondPos => 10_000,
        RetrainPlayerThirdPos => 8_000,
        RetrainPlayerFourthPos => 7_500,
        // In directors' points.
        PlayerMoraleBoost => 2,
        _ => 0,
    };

    private static int GetDayPrice(DiaryEvent activity) => DiaryManager.GetActivityIAPCost(activity, 0, withDiscount: false);

    private static int GetRehabilitationPrice() => MyClub is { _squadController: var squad }
        ? squad.GetInjuredPlayers().Sum(x => x.GetEstimatedDaysLeftUntilRecovery()) * GetBasePrice(PlayerRehab) + 1_000
        : 0;
}
