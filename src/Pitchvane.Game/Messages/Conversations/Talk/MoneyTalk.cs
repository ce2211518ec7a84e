using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Budgets, investors, banks and administrators.</summary>
internal static class MoneyTalk
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => MyClub is { } club ? Say(e, Locale.Sentences(OpenPurse(new(club)))) : null,
            [BoardBudgetsSet, BoardBudgetsSetHC, AdvisorBudgets]),
        (e => Say(e, Money(Amount.Of(e))),
        [
            Boardurgesimprovements, GlobalLocalInvestment, NewBoardReducedInvestment, ManagerWantsImprovedDeal,
            BoardAnnouncesStadiumBuild, PersonalFundsResults, FansFundsResults, ClubAdministration, StadiumSellOff,
            SupportersCelebInvestment, BillionaireInvestment, BillionaireInvestmentNoDeal, NewBillionaireInvestment,
            NewBillionaireInvestmentNonewDeal,
        ]),
        (e => Say(InDugout ? "NewBoardInvestmentManMode" : "NewBoardInvestment", Money(Amount.Of(e))), [NewBoardInvestment]),
        (e => DirectorsBid.Of(e) is { Bid.Fee: var fee } ? Say(e, Money(fee)) : null, [DirectorBidMade]),
        (e => Say(e, Amount.Of(e)),
        [
            ContractDismissCompensation, DailyBonus, AdministratorClubSale, SellClub, CoinRewardSup,
        ]),
        (e => SayTrip(e, DiaryEvent.squadRecoveryResort), [ManagerRequestFitnessCamp]),
        (e => SayTrip(e, DiaryEvent.squadMoraleCamp), [ManagerRequestMoraleCamp]),
        (e => SayTrip(e, DiaryEvent.managerAwayTrip), [ManagerMoraleLow]),
        // an owner at the foot of the last league has read of it, and nobody can say yet how he stays up
        (e => MyClub?.CheckForRelegation() != true ? Say(e) : MyClub.IsKeptInLeagues ? null : Say("AdminPointsDeductedBelow"),
            [AdminPointsDeducted]),
        (e => Say(e, CashInjection.Of(e).Coins), [CashInjConfirm, FundRaiserConfirm]),
        (e => Say(e, SquadSize.Of(e).Players, SquadSize.Of(e).Enough), [TooManyPlayersNoU23Manager, TooManyPlayersU23ManagerHired]),
        (e => Say(e, AssistantsAnswer.Of(e).Years, Money(AssistantsAnswer.Of(e).Wage)), [AssistantManPromoteOfferYes]),
        (e => Say(e, StoreManager.GetBasePrice(StoreManager.PurchaseID.LuxuryStay)), [ManagerRequestsLuxuryStay]),
        (e => MyClub is { } club ? Say(e, StoreManager.GetBackManagerCost(club)) : null, [BackManagerBoard]),
        (e => Say(e, User.GetMonthlyWage()), [AdvisorSetBudgets]),
        (e => MyClub != null
            ? Say(e, Money((int)FinanceController.GetActualTicketPrice((PVXUser.GatePriceEnum)User.GatePrice)),
                Money((int)FinanceController.GetActualTicketPrice((PVXUser.GatePriceEnum)TicketPrice.Of(e))))
            : null, [LowerPricesRequest]),
        (e => Say(e, Money(Amount.Of(e)), Locale.Date(User.overdraftExpiryDate)), [BankIntro, OverdraftEnds]),
        (e => MyClub is { } club
            ? Say(e, Money(club._financeController.GetOverdraftLimit()), Locale.Date(PVXUser.GetOverdraftExpiryDate()),
                StoreManager.GetOverdraftCost())
            : null, [BankODApplied]),
        (e => MyClub is { } club && ChairmanLoan.Of(club, LoanWish.Of(e)) is var loan
            ? Say(e, Money(loan.Amount), loan.Term, Money(loan.MonthlyPayment), loan.Fee)
            : null, [BankLoanApplied]),
        (e => Say(e, Money(CashInjection.Of(e).Money), CashInjection.Of(e).Coins), [AdministrationWarning2]),
        (e => Say(e, AssetSale.Of(e).Asset switch
        {
            ConstructionType.facilities => Texts.Get("Facilities"),
            ConstructionType.medical => Texts.Get("MedicalFacilities"),
            ConstructionType.fitness => Texts.Get("FitnessFacilities"),
            ConstructionType.academy => Texts.Get("Academy Facilites"),
            ConstructionType.trainingGround => Texts.Get("Training Ground"),
            _ => "",
        }, Money(AssetSale.Of(e).Proceeds)), [AssetSellOff]),
        (PresentUltimatum, [AdministratorUltimatum]),
        (e => e.AboutPlayer is { } player ? Say(e, Locale.Date(TransferMarket.GetNextOpening()), player._playerName) : null,
            [AdministratorsWait]),
        // the taxes of the same evening can take it all back
        (e => MyClub is { } club && !club._financeController.WillBeOverdrawn() ? Say(e) : null, [OverLimited]),
        (e => MyClub is { } club
            ? Say(e, FanbaseCampaignController.GetName(Campaign.Of(e)),
                Money(User.campaignController.GetCampaignCost(club, Campaign.Of(e))))
            : null, [CampaignConf]),
        (e => MyClub is { } club
            ? Say(e, Texts.Get("EmergingMarketsCampaign"),
                User.campaignController.GetCampaignCost(club, FanbaseCampaignController.CampaignType.EmergingMarkets))
            : null, [EMCampaignConf]),
    ];

    /// <summary>
    /// What there is for players, as the purse has it. Who spends what the bank lends has to know when it is due, and everybody what it
    /// means to spend all.
    /// </summary>
    private static IEnumerable<string> OpenPurse(Purse purse)
    {
        var (fees, wages) = (purse[Pocket.Fees], purse[Pocket.Wages]);
        yield return NameFees(fees);
        if (purse.Borrowed > 0) yield return Texts.Get("PurseBorrowed", Money(purse.Borrowed), Locale.Date(User.overdraftExpiryDate));
        yield return wages < 0 ? Texts.Get("PurseNoWages", Money(-wages)) : Texts.Get("PurseWages", Money(wages));
        if (purse.Warn(fees, wages) is { } warning) yield return warning;
    }

    internal static string NameFees(int left) => left > 0 ? Texts.Get("PurseFees", Money(left)) : Texts.Get("PurseNoFees");

    /// <summary>Two trips can't begin on the same day, and whoever has paid for one is not asked for another.</summary>
    private static string? SayTrip(TickerTapeEntry entry, DiaryEvent trip) =>
        User.diary.HasRoomToday(trip) ? Say(entry, Amount.Of(entry)) : null;

    private static string PresentUltimatum(TickerTapeEntry entry)
    {
        User.GetPersonalInvestmentDetails(out var coinCost, out var moneyRaised);
        return Say(entry, Money(moneyRaised), coinCost);
    }
}
