using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Market;

/// <summary>Players are borrowed from managers who name their terms, and lent to clubs that ask.</summary>
public class LoanTalkTests : MarketWorld
{
    private static Player Wanted => Seller._squadController._allPlayers[5];

    [Theory]
    [InlineData(SquadStatus.Prospects, 1, "2024-02-29 no no, 2024-05-31 recall no")]
    [InlineData(SquadStatus.Prospects, 7, "2025-05-31 no no, 2024-12-31 recall no")]
    [InlineData(SquadStatus.Surplus, 1, "2024-05-31 recall buy")]
    [InlineData(SquadStatus.Surplus, 8, "2025-05-31 recall buy, 2024-12-31 recall buy")]
    public void Terms_depend_on_who_is_lent_and_when(SquadStatus status, int month, string deals)
    {
        DateManager.SetDate(new DateTime(2024, month, 10));
        Wanted._squadStatus = status;
        var talks = Open();
        var offered = talks.Deals.Select(x => $"{x.Ends:yyyy-MM-dd} {(x.CanRecall ? "recall" : "no")} {(x.CanBuy ? "buy" : "no")}");
        Assert.Equal(deals, string.Join(", ", offered));
        Assert.All(talks.Deals, x => Assert.InRange(x.Wage, 1, 1.5f * 3 * Wanted._wage));
    }

    [Fact]
    public void Nobody_is_borrowed_twice()
    {
        var (talks, others, player) = (Open(), Open(), Wanted);
        talks.Take(talks.Deals[0]);
        others.Take(others.Deals[0]);
        Assert.Equal((LoanNegState.loanAgreed, LoanNegState.showOffers), (talks.State, others.State));
        Assert.Equal((Ours, talks.Deals[0].Ends), (player._currentClub, player.GetLoanExpiryDate()));
        Assert.Contains(player, Seller._squadController._loanedOut);
        SquadWorld.AssertInStep();
    }

    [Theory]
    [InlineData(1, 1, true)]
    [InlineData(1, 2, false)]
    [InlineData(2, 3, true)]
    [InlineData(4, 3, false)]
    [InlineData(3, 4, false)]
    public void A_loan_is_too_short_to_learn_another_football(int his, int ours, bool comes)
    {
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        Ours.GetStaffMember(StaffType.Manager)!._preferredPlaystyle = (sbyte)ours;
        (Wanted._preferredPlaystyle, Wanted._squadStatus) = ((sbyte)his, SquadStatus.Prospects);
        Assert.Equal(comes, LoanApproach.IsWelcome(Wanted));
        Wanted._squadStatus = SquadStatus.Surplus;
        Assert.True(LoanApproach.IsWelcome(Wanted));
    }

    /// <summary>What somebody earns is always paid, and what a borrower pays above it is the lender's, week after week.</summary>
    [Theory]
    [InlineData(4_000, 12_000, 0)]
    [InlineData(10_000, 12_000, 0)]
    [InlineData(25_000, 12_000, 13_000)]
    public void The_lender_pays_the_rest_of_a_wage_or_earns_a_fee(int paid, int raised, int fee)
    {
        int bill = Bill(Ours), sellersBill = Bill(Seller), income = Book(Seller);
        Ours._squadController.Loan(Wanted, paid, canRecall: true, optionToBuy: false, 0);
        var lent = Ours._squadController._allPlayers[^1];
        Assert.Equal((bill + paid, sellersBill - 10_000 + Math.Max(10_000 - paid, 0)), (Bill(Ours), Bill(Seller)));
        Assert.Equal(income + Math.Max(paid - 10_000, 0), Book(Seller));
        lent.ContractWage = raised;
        Assert.Equal((sellersBill - 10_000 + Math.Max(raised - paid, 0), income + fee), (Bill(Seller), Book(Seller)));

        static int Bill(Club club) => club._financeController.GetTotalWageBill(includeLoanees: true);

        static int Book(Club club)
        {
            club._financeController.UpdateWeeklyFinances();
            return club._financeController._lwOtherIncome;
        }
    }

    [Theory, InlineData(2024, 11, false), InlineData(2025, 2, true)]
    public void Nobody_waits_for_a_window_in_which_a_player_is_still_on_loan(int year, int month, bool isWorthWaiting)
    {
        var player = Wanted;
        Rival._squadController.Loan(player, 5_000, canRecall: false, optionToBuy: false, monthExpires: 3);
        DateManager.SetDate(new DateTime(year, month, 10));
        Assert.Equal(isWorthWaiting, PlayerApproach.HasToWait(player));
    }

    [Fact]
    public void Offers_for_players_who_have_gone_are_not_shown()
    {
        var (lent, sold) = (Ours._squadController._allPlayers[8], Ours._squadController._allPlayers[9]);
        foreach (var player in new[] { lent, sold }) User.AddLoanOffer(player, Buyer, 12, 0, 0, 0);
        User.AddLoanOffer(lent, Rival, 12, 0, 0, 0);
        Assert.Equal(3, LoanBid.All.Count);
        Assert.All(LoanBid.All, x => Assert.True(x.Offer.baseWage > 0 && x.Months == 5));
        Rival._squadController.Hire(sold, 10_000, 100_000, 2, 0);
        var bids = LoanBid.All;
        Assert.Equal(2, bids.Count);
        bids[0].Accept();
        bids[1].Accept();
        Assert.Equal((Buyer, 0), (lent._currentClub, User.loanOffers.Count(x => x.playerID == lent._pID)));
        Assert.Equal(bids[0].Offer.baseWage, lent._wage);
        Assert.Equal((lent, 0, 0f), LoanRecord.All.Select(x => (x.Player, x.Games, x.Average)).Single());
        SquadWorld.AssertInStep();
    }

    private static LoanTalks Open()
    {
        var talks = new LoanTalks(Wanted, Ours);
        talks.Open();
        talks.NameTerms();
        return talks;
    }
}
