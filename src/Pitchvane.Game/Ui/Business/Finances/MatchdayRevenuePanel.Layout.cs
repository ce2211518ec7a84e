namespace Pitchvane.Game;

public sealed partial class MatchdayRevenuePanel
{
    private const float besideFan = 562, uprightSeats = 109;

    protected override Element Show(Club club, PVXUser user)
    {
        var money = club._financeController;
        var price = Money((int)FinanceController.GetActualTicketPrice((PVXUser.GatePriceEnum)user.GatePrice));
        var change = IsPriceOpen ? new Button("UI_ChangePrice", OnChangeMatchDayTicketPrice, ButtonStyle.Strong)
            : (Element)new Label(InBoardroom ? "UI_PriceFixed" : "UI_BoardSetsPrice", Font.Text14, align: TextAlign.Centre, lines: 2)
                .Soft();
        var ticket = new MatchTicket(club, "Average Ticket Price", price, Theme.Paper.Ground, change).Height(Ui.IsLow ? 130 : 188);
        Element[] left = [ticket, Crowd(club, money).Grow(), Takings(club, money)],
            right = [Following(club, user).Grow(), FanbaseCampaignsPanel.Of(club, user)];
        return Ui.IsUpright ? new Column(gap: 16, padding: 16) { left, right }
            : new Grid([Length.Rest, Length.Rest], [Length.Rest], gap: 16, padding: new Sides(24, 20, 24, 24))
            {
                new Column(gap: 16) { left }, new Column(gap: 16) { right },
            };
    }

    private static Card Crowd(Club club, FinanceController money)
    {
        var (demand, capacity) = (club.GetTicketDemand() - money._seasonTicketSales, club.GetCapacity(usableToday: true));
        var spare = capacity - demand - money._seasonTicketSales;
        var seats = new Text(Texts.Get("UI_SeatsAmount", Locale.Number(capacity)), Font.Bold15);
        return new Card("UI_WhoWantsIn", seats, gap: Ui.IsLow ? 8 : 14)
        {
            new Seats(capacity, money._seasonTicketSales, demand, Ui.IsUpright ? uprightSeats : Length.Auto),
            new Grid([Length.Rest, Length.Rest, Length.Rest], gap: 18)
            {
                Share("UI_SeasonTickets", money._seasonTicketSales, Seats.SeasonTicket), Share("UI_WantTicket", demand, Seats.Ticket),
                Share(spare < 0 ? "UI_TurnedAway" : "UI_SeatsEmpty", Math.Abs(spare), spare < 0 ? Palette.Bad : Seats.Empty),
            },
        };
    }

    private static Column Share(Phrase caption, int people, Color colour) => new()
    {
        new Text(Locale.Number(people), Font.Head28.AsWritten), new Row(gap: 6)
        {
            new Element().Size(10, 10).Fill(colour).Corner(2), new Label(caption, Font.Text14).Soft(),
        },
    };

    private static Card Takings(Club club, FinanceController money)
    {
        var kit = new KitColorer(72) { Kit = Kit.Of(club) };
        return new Card("UI_AMatchBrings", gap: 8)
        {
            new Row(gap: 20)
            {
                kit,
                new Column(gap: 6, grow: 1)
                {
                    Facts.Line(Phrase.Plain(Texts.Get("UI_AtTheGate", Math.Round(FinanceController.gateShare * 100))),
                        Money(money.GetGateReceiptsPerGame())),
                    Facts.Line("UI_LedgerMerchandise", Money(money.GetMerchRevenuePerGame())),
                    Facts.Line("UI_CommercialAWeek", Money(money.GetWeeklyCommercialIncome())),
                    Ui.IsLow ? null : Facts.Line("UI_FacilitiesLevel", $"{club._facilitiesLevel}"),
                },
            },
        };
    }

    /// <summary>What he minds most.</summary>
    private static Phrase Remark(Club club, PVXUser user) => user.GatePrice > (int)PVXUser.GatePriceEnum.Increase1 ? "UI_FanOnPrices"
        : user.userMoraleData.fansConfidenceInYou < 45 ? "UI_FanInDoubt"
        : club.GetTicketDemand() > club.GetCapacity(false) ? "UI_FanWithoutSeat" : "UI_FanContent";

    /// <summary>One of them speaks for all.</summary>
    private static Card Following(Club club, PVXUser user)
    {
        var (fans, before, trust) = (club._fanbase, user.campaignController.lastMonthsFanbase, user.userMoraleData.fansConfidenceInYou);
        var face = new Portrait(Math.Clamp(Ui.Size.Y - besideFan, 150, 290));
        face.Avatar.Show(Person.OfFans(club));
        return new Card(padding: new Sides(20, 16, 20, 0))
        {
            new Row(gap: 24, align: Align.End, grow: 1)
            {
                face.With(x => x.Shrink = 0),
                new Column(gap: 10, grow: 1, padding: new Sides(Bottom: 20))
                {
                    new Bubble(BubbleTip.Left, 0.7f) { new Label(Remark(club, user), Font.Text17, lines: 0) }.Fill(Palette.SheetAlt)
                        .Margin(new Sides(Bottom: 12)),
                    new Label("UI_Following", Font.Caption).Soft(),
                    new Row(gap: 10, wraps: true)
                    {
                        new Text(Locale.Number(fans), Font.Head38.AsWritten),
                        new Icon(fans > before ? "arrow-solid-up" : fans < before ? "arrow-solid-down" : "arrow-solid-level", 18,
                            fans < before ? Palette.Bad : Palette.Good),
                        club.CanIncreaseFanbase()
                            ? new Button("UI_WinFans", () => PurchasePopup.Show(StoreManager.PurchaseID.FanbaseIncrease),
                                size: ButtonSize.Small)
                            : null,
                    },
                    Ui.IsLow ? null : new Text(Texts.Get("LastMonthsFB", Locale.Number(before < 1 ? fans : before))).Soft(),
                    HomeCards.Trust("UI_FansTrust", trust),
                },
            },
        };
    }
}
