namespace Pitchvane.Game;

public sealed partial class FinancesPanel
{
    private const float adviceWidth = 336;

    /// <summary>The money's way through the club, and beside it whoever keeps the books, with the decision that comes next.</summary>
    protected override Element Show(Club club, PVXUser user)
    {
        var width = Ui.Size.X - NavigationBar.RoomFor(NavigationStyle.Icons).Left;
        var advice = Advice(club, user);
        return Ui.IsUpright
            ? new Column { new MoneyStreams(club, width, 620), advice }
            : new Row(align: Align.Stretch)
            {
                new MoneyStreams(club, width - adviceWidth, Ui.Size.Y - TitleBand.Tall - PurseStrip.Tall).Grow(), advice.Width(adviceWidth),
            };
    }

    private static Column Advice(Club club, PVXUser user)
    {
        var (trust, money) = (user.userMoraleData, club._financeController);
        var capacity = club.GetCapacity(usableToday: true);
        var spare = capacity - club.GetTicketDemand();
        var price = Texts.Get("UI_TicketPriceNow",
            Money((int)FinanceController.GetActualTicketPrice((PVXUser.GatePriceEnum)user.GatePrice)));
        var keeper = BoardMember.Of(club, BoardMember.Seat.FinanceDirector);
        var figure = new LargeFigure();
        figure.Show(keeper.Person, club);
        return new Column(fill: Palette.Sheet)
        {
            Ui.IsLow ? figure.Grow() : figure.Height(330),
            new Column(gap: Ui.IsLow ? 8 : 12, padding: (Ui.IsLow ? 10 : 18, 22), grow: Ui.IsLow ? 0 : 1)
            {
                new Text(Texts.Get(spare < 0 ? "UI_SeatsShort" : "UI_SeatsSpare", Locale.Number(Math.Abs(spare)), Locale.Number(capacity)),
                    Ui.IsLow ? Font.Text17 : Font.Text20, lines: 3),
                new Text(Texts.Get("UI_KeepsBooks", keeper.Name), Font.Text14).Soft(),
                MatchdayRevenuePanel.IsPriceOpen
                    ? new Button(Phrase.Plain(price), OnChangeMatchDayTicketPrice, ButtonStyle.Main, "ticket", ButtonSize.Large)
                    : new Text(price, Font.Bold17),
                new Row(gap: 10)
                {
                    new Button("UI_Budgets", () => Destinations.Go(new Way(Destination.Budgets)), icon: "budget", grow: 1),
                    new Button("UI_Fans", OnClubFanbase, icon: "fans", grow: 1),
                },
                new Spacer(), new Line(),
                user.userRole == PVXUser.UserRole.Chairman ? Facts.Gauge("UI_BoardOnMoney", trust.boardConfidenceInFinances)
                    : Facts.Gauge("UI_BoardsTrust", trust.boardConfidenceInYou),
                Facts.Gauge("UI_FansTrust", trust.fansConfidenceInYou),
                Ui.IsLow ? null : Facts.Line("UI_WagesOfIncome", Locale.PerCent(money.GetFinancialFairPlay())),
                Ui.IsLow ? null : Facts.Line("UI_Health", money.GetFinancialHealthString(),
                    Palette.Legible(money.GetFinancialHealthStringColour(), Palette.Sheet)),
            },
        };
    }
}
