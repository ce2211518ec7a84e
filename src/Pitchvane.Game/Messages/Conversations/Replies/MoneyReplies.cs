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
        new(CampaignConf) { Does = talk => Talk.User.campaignController.StartCampaign(Campaign.Of(talk)) },
        new(EMCampaignConf)
            { Accept = _ => BuyCampaign(), Costs = _ => StoreManager.GetBasePrice(StoreManager.PurchaseID.EmergingMarketsCampaign) },
        new(BankODApplied)
        {
            Accept = _ => Pay(StoreManager.GetOverdraftCost(), x => Talk.User.ApplyOverDraft(x._financeController.GetOverdraftLimit())),
            Costs = _ => StoreManager.GetOverdraftCost(),
        },
        new(BankLoanApplied)
        {
            Accept = talk => MyClub is { } club ? Borrow(ChairmanLoan.Of(club, LoanWish.Of(talk))) : Outcome.Settled,
            Costs = talk => MyClub is { } club ? ChairmanLoan.Of(club, LoanWish.Of(talk)).Fee : 0,
        },
        new(AdministrationWarning2, CashInjConfirm)
        {
            Accept = talk => Pay(CashInjection.Of(talk), Talk.User.DoChairmanCashInjection),
            Costs = talk => CashInjection.Of(talk).Coins,
        },
        new(FundRaiserConfirm)
        {
            Accept = talk => Pay(CashInjection.Of(talk), (money, _) => Talk.User.DoSupportersFundraiser(money)),
            Costs = talk => CashInjection.Of(talk).Coins,
        },
        new(AdministratorUltimatum) { Accept = _ => SaveClub(), Decline = _ => PutClubUpForSale() },
        new(FansFundsResults) { Does = talk => TakeFansMoney(Amount.Of(talk)) },
        new(AdministratorClubSale) { Accept = talk => Sell(Amount.Of(talk), fired: true) },
        new(SellClub) { Accept = talk => Sell(Amount.Of(talk), fired: false) },
        new(CoinRewardSup) { Does = talk => CareerReplies.Pay(Amount.Of(talk)) },
    ];

    /// <summary>Nobody pays for a club that he no longer has.</summary>
    private static Outcome Pay(int coins, Action<Club> does) => MyClub is { } club ? ForCoins(coins, () => does(club)) : Outcome.Settled;

    private static Outcome Pay(CashInjection offer, Action<int, bool> collect) =>
        Pay(offer.Coins, _ => collect(offer.Money, offer.IsInvestors));

    private static Outcome BuyCampaign() =>
        StoreManager.MakeCurrencyPurchase(StoreManager.GetPurchaseData(StoreManager.PurchaseID.EmergingMarketsCampaign))
            ? Outcome.Settled
            : NotEnoughCoins;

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
            Say(club, AdministratorClubSale, delay: 0,
                carries: new Amount((int)Utils.RoundToSignificantFigure(club.GetTakoverCost() * shareInAdministration)));
    }

    private static void TakeFansMoney(int amount)
    {
        if (MyClub?._financeController is not { } money) return;
        money.UpdateBalance(amount);
        Print(Newspaper.NewsPaperHeadline.FansInv, new(amount));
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
