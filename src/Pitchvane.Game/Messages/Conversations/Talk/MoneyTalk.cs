using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Budgets, investors, banks and administrators.</summary>
internal static class MoneyTalk
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => MyClub?._financeController is { } finance
            ? Say(e, Money((long)finance.GetTotalWageBudget() + finance.GetRemainingTransferBudget(true)))
            : null, [BoardBudgetsSet, BoardBudgetsSetHC, AdvisorBudgets]),
        (e => Say(e, Money(e.param1)),
        [
            Boardurgesimprovements, GlobalLocalInvestment, NewBoardReducedInvestment, ManagerWantsImprovedDeal,
            BoardAnnouncesStadiumBuild, PersonalFundsResults, FansFundsResults, ClubAdministration, StadiumSellOff,
        ]),
        (e => Say(InDugout ? "NewBoardInvestmentManMode" : "NewBoardInvestment", Money(e.param1)), [NewBoardInvestment]),
        (e => Say(e, Money(e.param2)), [StaffUnderContractDiscussedCompensation, DirectorBidMade]),
        (e => Say(e, Money(e.param1), Money(e.param2)), [SupportersCelebInvestment]),
        (e => Say(e, Money(e.param1), Money(e.param2), Money(e.param3)), [BillionaireInvestment]),
        (e => Say(e, Money(e.param1), Money(e.param2), Money(e.param3)), [BillionaireInvestmentNoDeal]),
        (e => Say(e, Money(e.param1), Money(e.param1), e.param2), [NewBillionaireInvestment]),
        (e => Say(e, Money(e.param1), Money(e.param1), e.param2), [NewBillionaireInvestmentNonewDeal]),
        (e => Say(e, e.param1),
        [
            ContractDismissCompensation, ManagerMoraleLow, ManagerRequestFitnessCamp, ManagerRequestMoraleCamp, DailyBonus,
            CashInjConfirm, AdministratorClubSale, SellClub, CoinRewardSup,
        ]),
        (e => Say(e, e.param1), [FundRaiserConfirm]),
        (e => Say(e, e.param1, e.param2, e.param2), [TooManyPlayersNoU23Manager, TooManyPlayersU23ManagerHired]),
        (e => Say(e, e.param1, Money(e.param2)), [AssistantManPromoteOfferYes]),
        (e => Say(e, StoreManager.GetBasePrice(StoreManager.PurchaseID.LuxuryStay)), [ManagerRequestsLuxuryStay]),
        (e => MyClub is { } club ? Say(e, StoreManager.GetBackManagerCost(club)) : null, [BackManagerBoard]),
        (e => Say(e, User.GetMonthlyWage()), [AdvisorSetBudgets]),
        (e => MyClub != null
            ? Say(e, Money((int)FinanceController.GetActualTicketPrice((PVXUser.GatePriceEnum)User.GatePrice)),
                Money((int)FinanceController.GetActualTicketPrice((PVXUser.GatePriceEnum)e.param1)))
            : null, [LowerPricesRequest]),
        (e => Say(e, Money(e.param1), Locale.Date(User.overdraftExpiryDate)), [BankIntro]),
        (e => MyClub is { } club
            ? Say(e, Money(club._financeController.GetOverdraftLimit()), Locale.Date(PVXUser.GetOverdraftExpiryDate()), StoreManager.GetOverdraftCost())
            : null, [BankODApplied]),
        (e => MyClub is { } club && ChairmanLoan.Of(club, isLong: e.param1 != 0) is var loan
            ? Say(e, Money(loan.Amount), loan.Term, Money(loan.MonthlyPayment), loan.Fee)
            : null, [BankLoanApplied]),
        (e => Say(e, Money(e.param2), e.param1), [AdministrationWarning2]),
        (e => Say(e, e.param2 switch
        {
            1 => Texts.Get("Facilities"),
            2 => Texts.Get("MedicalFacilities"),
            3 => Texts.Get("FitnessFacilities"),
            4 => Texts.Get("Academy Facilites"),
            5 => Texts.Get("Training Ground"),
            _ => "",
        }, Money(e.param1)), [AssetSellOff]),
        (PresentUltimatum, [AdministratorUltimatum]),
        (e => MyClub is { } club
            ? Say(e, FanbaseCampaignController.GetName((FanbaseCampaignController.CampaignType)e.param1),
                Money(User.campaignController.GetCampaignCost(club, (FanbaseCampaignController.CampaignType)e.param1)))
            : null, [CampaignConf]),
        (e => MyClub is { } club
            ? Say(e, Texts.Get("EmergingMarketsCampaign"),
                User.campaignController.GetCampaignCost(club, FanbaseCampaignController.CampaignType.EmergingMarkets))
            : null, [EMCampaignConf]),
    ];

    private static string PresentUltimatum(TickerTapeEntry entry)
    {
        User.GetPersonalInvestmentDetails(out var coinCost, out var moneyRaised);
        return Say(entry, Money(moneyRaised), coinCost);
    }
}
