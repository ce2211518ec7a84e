using Pitchvane.Tests.Messages;
using static System.StringComparison;
using static Pitchvane.Game.PVXUser.UserRole;

namespace Pitchvane.Tests.Clubs;

/// <summary>Whichever screen somebody looks at, the club has the same money.</summary>
public sealed class PurseScreenTests : IDisposable
{
    private readonly HubWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(Chairman)]
    [InlineData(Director)]
    [InlineData(Manager)]
    public void All_screens_of_one_moment_tell_the_same_figures(PVXUser.UserRole role)
    {
        Talks.HearOut(world.Host);
        DateManager.SetDate(new DateTime(2023, 8, 20));
        var (club, money) = (world.Club, world.Club._financeController);
        (DataManager.CurrentUser!.userRole, money._balance) = (role, 2_345_678);
        money.SpendDevFunds(123_456);
        money.ReceiveFunds(98_765);
        money.WitholdTransferFunds(54_321);
        var stranger = DataManager.Players.First(x => x._currentClub is { } now && now != club && !x.IsOnLoan());
        var purse = new Purse(club);
        foreach (var (room, least) in new (Way, int)[]
        {
            (new(Destination.Finances), 5), (new(Destination.Ledger), 5), (new(Destination.Budgets), 4), (new(Destination.Sponsors), 4),
            (new(Destination.Commerce), 4), (new(Destination.RaiseFinance), 4), (new(Destination.Stadium), 4),
            (new(Destination.TransferMarket), 4), (new(Destination.Targets), 4), (new(Destination.LoanOffers), 4),
            (new(Destination.Player, stranger), 2), (new(Destination.Home), 3), (new(Destination.LoanTalks, stranger), 4),
        })
        {
            Destinations.Go(room);
            world.Host.Tick(1);
            var told = purse.Pockets.SelectMany(pocket => Find(Ui.Root, x => $"{x.Shown} ".StartsWith($"{Purse.NameOf(pocket)} ", Ordinal))
                .Select(name => (Name: name, Amount: Utils.GetFormattedCurrency(purse[pocket])))).ToList();
            Assert.All(told, x => Assert.True(IsBeside(x.Name, x.Amount), $"{room.To}: {x.Name.Shown} isn't {x.Amount}"));
            Assert.True(told.Count >= least, $"{room.To}: {told.Count}");
        }
    }

    /// <summary>Money that won't last is missing everywhere, and by one name.</summary>
    [Theory]
    [InlineData(Chairman, 0, "UI_ShortThisSeason", true)]
    [InlineData(Chairman, 90_000_000, "UI_DebtAtSeasonsEnd", false)]
    [InlineData(Director, 0, "UI_DebtAtSeasonsEnd", false)]
    public void All_who_speak_of_the_season_say_what_it_will_lack(PVXUser.UserRole role, int overdraft, string name, bool isInLedger)
    {
        Talks.HearOut(world.Host);
        var (club, user, money) = (world.Club, DataManager.CurrentUser!, world.Club._financeController);
        (user.userRole, money._financialHealth) = (role, 3);
        user.ApplyOverDraft(overdraft);
        money._balance -= money.GetForecast().ClosingBalance + 1_234_567;
        var (missing, amount) = new Purse(club).GetShortfall()!.Value;
        Assert.Equal(name, missing);
        foreach (var room in new[] { Destination.Home, Destination.Budgets, isInLedger ? Destination.Ledger : Destination.Home })
        {
            Destinations.Go(new Way(room));
            world.Host.Tick(1);
            Assert.Contains(Find(Ui.Root, x => x.Shown == Texts.Get(name)), x => IsBeside(x, Utils.GetFormattedCurrency(amount)));
        }
        Assert.Equal(Texts.Get("HealthWeak"), money.GetFinancialHealthString());
        Assert.NotEqual(Health.Good, ClubHealth.GetHealth(HintType.ProfitLoss));
        Assert.True(money.GetOutlook() is MoneyOutlook.Debt or MoneyOutlook.Weaker);
    }

    /// <summary>Tax and dividends are in no line of the ledger, and gone from the bank all the same.</summary>
    [Fact]
    public void Home_says_by_how_much_the_season_has_changed_the_balance()
    {
        Talks.HearOut(world.Host);
        var money = world.Club._financeController;
        (DataManager.CurrentUser!.userRole, money._balance) = (Director, 90_000_000);
        var opening = money.GetSeasonsOpeningBalance();
        money.UpdateBalance(-1_234_567);
        Destinations.Go(new Way(Destination.Home));
        world.Host.Tick(1);
        var change = Utils.GetFormattedCurrency(Math.Abs(money._balance - opening));
        Assert.NotEqual(money._balance - opening, money.GetAnnualNet());
        Assert.Single(Find(Ui.Root, x => x.Shown == Texts.Get(money._balance > opening ? "UI_UpThisSeason" : "UI_DownThisSeason", change)));
    }

    /// <summary>The nearest amount to a name is the one it names.</summary>
    private static bool IsBeside(Text name, string amount)
    {
        for (var around = (Element)name; around.Parent is { } parent; around = parent)
            if (Find(around, x => x.Shown.Any(char.IsDigit)) is { Count: > 0 } figures)
                return figures.Exists(x => x.Shown.Contains(amount, Ordinal));
        return false;
    }

    private static List<Text> Find(Element within, Predicate<Text> match)
    {
        List<Text> found = [];
        within.Find<Text>(x =>
        {
            if (x.IsShown && match(x)) found.Add(x);
            return false;
        });
        return found;
    }
}
