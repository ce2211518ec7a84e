using static Pitchvane.Game.LedgerLine;

namespace Pitchvane.Game;

/// <summary>The 514 bytes that end a club's record.</summary>
public sealed partial class FinanceController : IRecord
{
    public const int recordSize = 514;

    public void PassFields(RecordPass pass)
    {
        pass.SByte(ref _financialHealth);
        pass.Int32(ref _balance);
        pass.Int32(ref _wageBudget);
        pass.Int32(ref this[TransferFees].LastSeason);
        pass.Int32(ref _initialTransferBudget);
        pass.Int32(ref _transferBudget);
        pass.Float(ref _tvMoney);
        pass.Float(ref _supplementaryMoney);
        PassIncome(pass);
        PassCosts(pass);
        pass.Int32(ref _outsideLedger);
        pass.Int32(ref _witheldTransfer);
        pass.Int32(ref _netWageChanges);
        pass.Int32(ref _lastYearsTVRevenue);
        pass.Int32(ref _lastYearsSponsorshipRevenue);
        pass.Int32(ref _lastYearsGateReceipts);
        pass.Int32(ref _lastYearsMerchandiseRevenue);
        pass.Int32(ref _lastYearsCommercialSalesRevenue);
        pass.Int32(ref _lastYearsCompetitionIncome);
        pass.Bool(ref _payHitSeasonTargetBonus);
        PassSponsors(pass);
        pass.Int32(ref _lastYearsRevenue);
        pass.Int32(ref _lastYearsNet);
        pass.Int32(ref _additionalBudgetFromFunds);
        pass.Int32(ref _seasonTicketSales);
        pass.Int32(ref _twInterestCharged);
        pass.Int32(ref _lwInterestCharged);
        pass.Int32(ref _netInterestCharged);
        pass.Int32(ref _directorSalary);
        pass.Int32(ref _lwLoansRecieved);
        pass.Int32(ref _twLoansRecieved);
        pass.Int32(ref _lwLoanRepayements);
        pass.Int32(ref _twLoanRepayements);
        pass.Int32(ref _netLoanRepayements);
        pass.Int32(ref _netLoansRecieved);
        if (!pass.IsReading) return;
        CompleteLastSeason(pass.Version);
        KeepSponsorsInList(_sponsorshipIds);
        KeepSponsorsInList(_stadiumAdvertisingIds);
    }

    private void PassIncome(RecordPass pass)
    {
        pass.Int32(ref _lwCommercialIncome);
        pass.Int32(ref _lwCompetitionIncome);
        pass.Int32(ref _lwMerchIncome);
        pass.Int32(ref _lwSponsorshipIncome);
        pass.Int32(ref _twSponsorshipIncome);
        pass.Int32(ref _lwTVIncome);
        pass.Int32(ref _twTVIncome);
        pass.Int32(ref _lwGateIncome);
        pass.Int32(ref _lwTransferFeesIncome);
        pass.Int32(ref _lwOtherIncome);
        pass.Int32(ref _twMerchIncome);
        pass.Int32(ref _twGateIncome);
        pass.Int32(ref _homeGateReceiptsCollected);
        pass.Int32(ref _awayGateReceiptsCollected);
        pass.Int32(ref _neutralGateReceiptsCollected);
        pass.Int32(ref _netHomeGateReceiptsCollected);
        pass.Int32(ref _netAwayGateReceiptsCollected);
        pass.Int32(ref _netNeutralGateReceiptsCollected);
        pass.Int32(ref _twTransferFeesIncome);
        pass.Int32(ref _twCompetitionIncome);
        pass.Int32(ref _twOtherIncome);
        pass.Int32(ref _netCommercialIncome);
        pass.Int32(ref _netMerchIncome);
        pass.Int32(ref _netCompetitionIncome);
        pass.Int32(ref _netSponsorshipIncome);
        pass.Int32(ref _netTVIncome);
        pass.Int32(ref _netGateIncome);
        pass.Int32(ref _seasonTotalTicketPrice);
        pass.Int32(ref _netSeasonTotalTicketPrice);
        pass.Int32(ref _netTransferFeesIncome);
        pass.Int32(ref _netOtherIncome);
    }

    private void PassCosts(RecordPass pass)
    {
        pass.Int32(ref _lwDevCosts);
        pass.Int32(ref _lwTransferCosts);
        pass.Int32(ref _lwAgentCosts);
        pass.Int32(ref _lwWageCosts);
        pass.Int32(ref _lwWageFines);
        pass.Int32(ref _lwOtherWageCosts);
        pass.Int32(ref _lwOperatingCosts);
        pass.Int32(ref _twOperatingCosts);
        pass.Int32(ref _lwStadCosts);
        pass.Int32(ref _lwCommercialCosts);
        pass.Int32(ref _lwTrainingCosts);
        pass.Int32(ref _lwAcademyCosts);
        pass.Int32(ref _twDevCosts);
        pass.Int32(ref _twTransferCosts);
        pass.Int32(ref _twAgentCosts);
        pass.Int32(ref _netDevCosts);
        pass.Int32(ref _netTransferCosts);
        pass.Int32(ref _netAgentCosts);
        pass.Int32(ref _netWageCosts);
        pass.Int32(ref _netOtherWageCosts);
        pass.Int32(ref _netOperatingCosts);
        pass.Int32(ref _netStadCosts);
        pass.Int32(ref _netCommercialCosts);
        pass.Int32(ref _netTrainingCosts);
        pass.Int32(ref _netAcademyCosts);
    }

    private void PassSponsors(RecordPass pass)
    {
        pass.Int32s(_sponsorshipIds);
        pass.Int32s(_sponsorshipExpiryYears);
        pass.Int32s(_sponsorshipRevenueWeekly);
        pass.Int32s(_stadiumAdvertisingIds);
        pass.Int32s(_stadiumAdvertisingRevenue);
        pass.Int32(ref _remainingStadiumAdvertisingOffers);
        pass.Int32(ref _remainingStadiumNamingRightsOffers);
        pass.Int32(ref _remainingStadiumScoreboardPartnerOffers);
        pass.Int32(ref _remainingStadiumDigitalPartnerOffers);
    }

    /// <summary>What other income brought is what the rest leaves of the sum, where the rest is known.</summary>
    private void CompleteLastSeason(int version)
    {
        if (version < 5 && _lastYearsRevenue != 0) this[Television].LastSeason = this[TransferFees].LastSeason = LedgerAmounts.NotKept;
        this[OtherIncome].LastSeason = this[TransferFees].LastSeason == LedgerAmounts.NotKept
            ? LedgerAmounts.NotKept
            : _lastYearsRevenue - Revenue.LastSeason;
    }

    /// <summary>A save may come from a game with more sponsors.</summary>
    private static void KeepSponsorsInList(int[] ids)
    {
        var count = SponsorshipManager.sponsors.Length;
        for (var i = 0; i < ids.Length; i++)
            if (ids[i] >= count) ids[i] = count == 0 ? -1 : ids[i] % count;
    }
}
