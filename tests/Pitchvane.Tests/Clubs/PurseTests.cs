using Pitchvane.Tests.Market;
using static Pitchvane.Game.Pocket;
using static Pitchvane.Game.PVXUser.UserRole;

namespace Pitchvane.Tests.Clubs;

/// <summary>A club's money in five figures, before and after every deal and order.</summary>
public class PurseTests : MarketWorld
{
    private static readonly Pocket[] spent = [Promised, Fees, Wages];

    private static FinanceController Money => Ours._financeController;

    private static Player Mine => Ours._squadController._allPlayers[4];

    /// <summary>What each says beforehand that it would do to the purse, and the doing.</summary>
    public static TheoryData<string, Func<(PurseChange Said, Action Do)>> Deals => new()
    {
        { "a player bought", () =>
            {
                var player = Seller._squadController._allPlayers[6];
                TransferMarket.PlayerTransferBidMade(player, 3_000_000, accepted: true, newBid: true);
                return Sign(new PlayerClient(player, Ours));
            }
        },
        { "a contract renewed", () => Sign(new PlayerClient(Mine, Ours)) },
        { "a letter agreed to", () =>
            {
                MailManager.AddMail(Mail.MailType.PlayerWantsImprovedContract, "x", 7, 0, Mail.DecideNow, Mine,
                    carries: new ContractTerms(Mine._wage + 1_000, Years: 3));
                var letter = Letter.Of(MailManager.GetMail(Mail.MailType.PlayerWantsImprovedContract)!);
                return (letter.Change, () => letter.Answers[1].Choose());
            }
        },
        { "a player sold", () => (new Purse(Ours).IfSold(Mine, 2_000_000),
            () => Buyer._squadController.Hire(Mine, 9_000, 2_000_000, 3, -1)) },
        { "a player paid off", () => (PurseChange.Pay(Ours._squadController.GetDefaultSeverence(Mine), -Mine._wage),
            () => Ours._squadController.ReleasePlayer(Mine, true, null, 0)) },
        { "seats ordered", () =>
            {
                User.constructionJobs.Clear();
                (Ours._stadiumLevel, Money._transferBudget) = (11, 90_000_000);
                var seats = new UpgradeOffer(Ours, ConstructionType.seating, Ours.GetSeatingTier() + 1);
                return (PurseChange.Pay(seats.Cost), () => Assert.True(seats.PayWithMoney()));
            }
        },
    };

    [Theory]
    [MemberData(nameof(Deals))]
    public void What_is_agreed_or_ordered_counts_at_once_and_as_was_said(string deal, Func<(PurseChange Said, Action Do)> arrange)
    {
        foreach (var (role, isBudgetSpent) in new[] { (Director, false), (Director, true), (Chairman, false) })
        {
            User.userRole = role;
            Money._balance = 60_000_000;
            if (isBudgetSpent)
                Money._netWageChanges = DateManager.CountWeeklyCloses() * Money.GetTotalWageBill(true) - Money._wageBudget;
            var (said, carryOut) = arrange();
            var purse = new Purse(Ours);
            var (before, changes) = (spent.Select(x => purse[x]).ToList(), spent.Select(x => purse.GetChange(x, said)).ToList());
            var ahead = Money.GetForecast(said).ClosingBalance;
            carryOut();
            // With a new man the league may pay for a better place.
            if (said.IsSpending) Assert.InRange(Money.GetForecast().ClosingBalance - ahead, -50_000, 50_000);
            Assert.Equal($"{deal}, {role}: {string.Join(", ", changes)}",
                $"{deal}, {role}: {string.Join(", ", spent.Select((x, i) => purse[x] - before[i]))}");
            Assert.Equal(60_000_000, purse[Bank]);
        }
    }

    /// <summary>Four small works for more than there is: the bank sees the last one as the purse does.</summary>
    [Fact]
    public void Nobody_spends_the_same_money_twice_in_a_week()
    {
        User.userRole = Chairman;
        Money._balance = 1_000_000;
        var purse = new Purse(Ours);
        for (var left = 1_000_000; left >= 300_000; left -= 300_000)
        {
            Assert.True(UserMessageData.WillBankSanctionSpendingOnFacilities(300_000));
            Money.SpendDevFunds(300_000);
        }
        Assert.Equal((1_000_000, 900_000, 100_000), (purse[Bank], purse[Promised], purse[Fees]));
        Assert.False(UserMessageData.WillBankSanctionSpendingOnFacilities(300_000));
        User.ApplyOverDraft(200_000);
        Assert.True(UserMessageData.WillBankSanctionSpendingOnFacilities(300_000));
        Assert.Equal(purse[Fees], purse.PartsOf(Fees).Sum(x => x.Amount));
        Assert.Equal(purse[Promised], purse.PartsOf(Promised).Sum(x => x.Amount));
    }

    /// <summary>What no bank has agreed to is no money, and nobody but the owner borrows any.</summary>
    [Fact]
    public void The_bank_adds_for_a_chairman_only()
    {
        (Money._balance, Money._financialHealth, User.userRole) = (-500_000, 4, Chairman);
        var purse = new Purse(Ours);
        Assert.Equal(-500_000, purse[Fees]);
        Assert.Equal(Money.GetOverdraftLimit() + ChairmanLoan.Of(Ours, isLong: true).Amount, purse[Loan]);
        User.userRole = Director;
        Assert.Equal((0, false, Money.GetRemainingTransferBudget(true)), (purse[Loan], purse.Pockets.Contains(Loan), purse[Fees]));
    }

    private static (PurseChange Said, Action Do) Sign(ContractClient client)
    {
        var talks = new ContractTalks(client);
        return (talks.Costs, () => client.Sign(talks.OfferedWage, talks.Term, talks.SigningOnFee));
    }
}
