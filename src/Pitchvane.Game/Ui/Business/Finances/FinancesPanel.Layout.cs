namespace Pitchvane.Game;

public sealed partial class FinancesPanel
{
    private static readonly Color board = Color.Hex(0x143A2C);

    protected override Element Show(Club club, PVXUser user)
    {
        var money = club._financeController;
        var cards = new[] { Income(money), Outgoings(money), People(club, user) };
        return new Column(gap: 16, padding: new Sides(24, 20, 24, 24))
        {
            Bank(money),
            Ui.IsUpright ? new Column(gap: 16) { cards }
                : new Grid([Length.Share(1.35f), Length.Share(0.85f), Length.Rest], [Length.Rest], gap: 16, grow: 1) { cards },
        };
    }

    private static Element Bank(FinanceController money)
    {
        var week = money.GetLastWeekNet();
        var today = new Column(gap: 4, padding: (22, 28), fill: Palette.PitchDeep, width: Ui.IsUpright ? Length.Auto : 440)
        {
            new Label(Purse.NameOf(Pocket.Bank), Font.Caption).Soft(), new Text(Sums.Money(money._balance), Font.Head66.AsWritten,
                money._balance < 0 ? Palette.NightBad : null) { IsName = true },
            new Row(gap: 8)
            {
                new Icon(week switch { > 0 => "arrow-solid-up", < 0 => "arrow-solid-down", _ => "arrow-solid-level" }, 14,
                    week < 0 ? Palette.NightBad : Palette.NightGood),
                new Text(Texts.Get(week switch { < 0 => "UI_DownOnLastWeek", > 0 => "UI_UpOnLastWeek", _ => "UI_SameAsLastWeek" },
                    Sums.Money(Math.Abs(week))), Font.Text17),
            },
            new Spacer(),
            new Row(gap: 32)
            {
                Fact("UI_ThisSeasonsNet", Sums.Signed(money.GetAnnualNet())),
                Fact("UI_Health", money.GetFinancialHealthString() ?? "",
                    Palette.Legible(money.GetFinancialHealthStringColour(), Palette.PitchDeep)),
            },
        };
        var future = new Column(gap: 4, padding: new Sides(24, 22, 24, 8), grow: 1, fill: board)
        {
            new Label("UI_ToTheSeasonsEnd", Font.Caption).Soft(), new Waterfall(money).Grow(),
        };
        return (Ui.IsUpright ? (Element)new Column { today.Height(210), future.Height(250) }
            : new Row(align: Align.Stretch, height: IsLow ? 190 : 256) { today, future }).Corner(4).Clip().In(Theme.Night);
    }

    private static Column Fact(Phrase caption, string value, Color? colour = null) => new(gap: 2)
    {
        new Label(caption, Font.Text14).Soft(), new Text(value, Font.Bold17, colour),
    };

    private static Card Income(FinanceController money)
    {
        var lines = LedgerEntry.Income(money);
        var isFirst = money._lastYearsRevenue == 0;
        var most = isFirst ? lines.Max(x => x.Amounts.Season) : 0;
        Length[] amounts = isFirst ? [Length.Auto] : [Length.Auto, Length.Auto];
        var list = new Grid([Length.Auto, Length.Rest, .. amounts], [24, .. Enumerable.Repeat(Length.Rest, lines.Length)], gap: 14,
            rowGap: 4, align: Align.Centre, grow: 1)
        {
            new Element(), new Element(), Head("UI_ThisSeason"),
        };
        if (!isFirst) list.Add(Head("UI_LastSeason"));
        foreach (var line in lines)
        {
            var (season, last) = (line.Amounts.Season, line.Amounts.LastSeason);
            list.Add([new Label(line.Name), new SeasonLane(season, last, most),
                new Text(Sums.OrDash(season), Font.Bold15, align: TextAlign.Right)]);
            if (!isFirst) list.Add(new Text(Sums.OfLastSeason(line.Amounts), Font.Text15, align: TextAlign.Right).Soft());
        }
        return new Card("UI_WhereItComesFrom",
            new Tile(() => Destinations.Go(new Way(Destination.Ledger)), gap: 4)
            {
                new Text(Sums.Money(money.GetAnnualRevenue()), Font.Head22.AsWritten), new Icon("chevron-right", 18),
            },
            gap: IsLow ? 8 : 14) { list };
    }

    private static Label Head(Phrase words) => (Label)new Label(words, Font.Text12, align: TextAlign.Right).Soft();

    /// <summary>The largest costs of the season; the ledger has them all.</summary>
    private static Card Outgoings(FinanceController money) => new Card("UI_MoneyOut", gap: IsLow ? 8 : 14)
    {
        Sums.Door("UI_OutInAll", Sums.Money(money.GetAnnualCosts()), Destination.Ledger), new Line(),
        LedgerEntry.Costs(money).OrderByDescending(x => x.Amounts.Season).Take(IsLow ? 3 : 5)
            .Select(x => Sums.Line(x.Name, Sums.OrDash(x.Amounts.Season))),
        new Line(), Sums.Line("UI_TransferBalance", Sums.Signed(money.GetTransferProfitLoss()),
            Sums.Warning(money.GetTransferProfitLoss())),
        new Column(gap: 6)
        {
            Sums.Line("UI_WagesOfIncome", Locale.PerCent(money.GetFinancialFairPlay())),
            new Bar(money.GetFinancialFairPlay() / 100f, height: 10),
        },
        new Button("UI_Budgets", () => Destinations.Go(new Way(Destination.Budgets)), icon: "budget"),
    }.With(x => x.Justify = Justify.Between);

    private static Card People(Club club, PVXUser user)
    {
        var (trust, money) = (user.userMoraleData, club._financeController);
        var demand = club.GetTicketDemand() - money._seasonTicketSales;
        var capacity = club.GetCapacity(false);
        var spare = capacity - demand - money._seasonTicketSales;
        var price = Sums.Money((int)FinanceController.GetActualTicketPrice((PVXUser.GatePriceEnum)user.GatePrice));
        return new Card("UI_BoardAndFans", gap: IsLow ? 8 : 12)
        {
            user.userRole == PVXUser.UserRole.Chairman
                ? HomeCards.Believer(BoardMember.Of(club, BoardMember.Seat.FinanceDirector).Person, "UI_BoardOnMoney",
                    trust.boardConfidenceInFinances)
                : HomeCards.Believer(BoardMember.ChairmanOf(club).Person, "UI_BoardsTrust", trust.boardConfidenceInYou),
            HomeCards.Believer(Person.OfFans(club), "UI_FansInManager", trust.fansConfidenceInManager),
            new Line(),
            new Row(gap: 10)
            {
                new Text(Texts.Get(spare < 0 ? "UI_SeatsShort" : "UI_SeatsSpare", Locale.Number(Math.Abs(spare)), Locale.Number(capacity)),
                    lines: 2).Grow(),
            },
            new Seats(capacity, money._seasonTicketSales, demand),
            new Row(gap: 10)
            {
                MatchdayRevenuePanel.IsPriceOpen
                    ? new Button(Phrase.Plain(Texts.Get("UI_TicketPriceNow", price)), OnChangeMatchDayTicketPrice, icon: "ticket", grow: 1)
                    : new Label(Phrase.Plain(Texts.Get("UI_TicketPriceNow", price))).Grow(),
                new Button("", OnClubFanbase, icon: "fans").Tip(Texts.Get("UI_WinMoreFans")),
            },
        };
    }
}
