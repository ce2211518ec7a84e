using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Campaigns, loans and gifts, and a club that changes hands.</summary>
internal static class MoneyReplies
{
    /// <summary>What an administrator offers of the club's price.</summary>
    private const float shareInAdministration = 0.4f;

    public static readonly Reply[] Rows =
    [
        new(CampaignConf) { Does = talk => Talk.User.campaignController.StartCampaign((FanbaseCampaignController.CampaignType)talk.param1) },
        new(EMCampaignConf) { Accept = _ => BuyCampaign() },
        new(BankODApplied)
            { Accept = _ => Pay(StoreManager.GetOverdraftCost(), x => Talk.User.ApplyOverDraft(x._financeController.GetOverdraftLimit())) },
        new(BankLoanApplied)
            { Accept = talk => MyClub is { } club ? Borrow(ChairmanLoan.Of(club, isLong: talk.param1 != 0)) : Outcome.Settled },
        new(AdministrationWarning2) { Accept = talk => Pay(talk.param1, _ => Talk.User.DoChairmanCashInjection(talk.param2, false)) },
        new(CashInjConfirm) { Accept = talk => Pay(talk.param1, _ => Talk.User.DoChairmanCashInjection(talk.param2, talk.param3 == 1)) },
        new(FundRaiserConfirm) { Accept = talk => Pay(talk.param1, _ => Talk.User.DoSupportersFundraiser(talk.param2)) },
        new(AdministratorUltimatum) { Accept = _ => SaveClub(), Decline = _ => PutClubUpForSale() },
        new(FansFundsResults) { Does = talk => TakeFansMoney(talk.param1) },
        new(AdministratorClubSale) { Accept = talk => Sell(talk.param1, fired: true) },
        new(SellClub) { Accept = talk => Sell(talk.param1, fired: false) },
        new(CoinRewardSup) { Does = talk => CareerReplies.Pay(talk.param1) },
    ];

    /// <summary>Nobody pays for a club that he no longer has.</summary>
    private static Outcome Pay(int coins, Action<Club> does) => MyClub is { } club ? ForCoins(coins, () => does(club)) : Outcome.Settled;

    private static Outcome BuyCampaign() =>
        StoreManager.MakeCurrencyPurchase(StoreManager.GetPurchaseData(StoreManager.PurchaseID.EmergingMarketsCampaign)) ? Outcome.Settled : NotEnoughCoins;

    /// <summary>The interest comes on top of every payment.</summary>
    private static Outcome Borrow(ChairmanLoan loan) => Pay(loan.Fee,
        _ => Talk.User.SetupBankLoan(loan.Amount, loan.Amount + loan.Interest, loan.Amount / loan.Term, loan.InterestPercentage));

    private static Outcome SaveClub()
    {
        Talk.User.GetPersonalInvestmentDetails(out var coins, out var money);
        return Pay(coins, _ => Talk.User.DoChairmanCashInjection(money, false));
    }

    private static void PutClubUpForSale()
    {
        if (MyClub is { } club)
            Say(club, AdministratorClubSale, delay: 0, param1: (int)Utils.RoundToSignificantFigure(club.GetTakoverCost() * shareInAdministration));
    }

    private static void TakeFansMoney(int amount)
    {
        if (MyClub?._financeController is not { } money) return;
        money.UpdateBalance(amount);
        Print(Newspaper.NewsPaperHeadline.FansInv, amount);
        money.CheckFinanceTargets();
    }

    private static Outcome Sell(int coins, bool fired)
    {
        var outcome = CareerReplies.Leave(fired);
        if (!fired) AchievementManager.UnlockAchievement(AchievementManager.Achievement.SellAClub);
        if (coins >= 1) CareerReplies.Pay(coins);
        return outcome;
    }
}
