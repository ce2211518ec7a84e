namespace Pitchvane.Game;

public sealed partial class FinancialBreakdown_Panel
{
    private const int rowsAPage = 13;

    private static readonly Color ruling = Color.Hex(0xE3E2D6);
    private static readonly Length[] inColumns = [128, Length.Rest, 92, 104, 96], outColumns = [156, Length.Rest, 100, 104];

    private static float HeadHeight => Ui.IsLow ? 46 : 64;

    private static float RowHeight => Ui.IsUpright ? 34
        : Math.Clamp((Ui.Size.Y - TitleBand.Tall - PurseStrip.Tall - 48 - HeadHeight - 168) / rowsAPage, 24, 36);

    private static Column MoneyIn(FinanceController money)
    {
        var lines = LedgerEntry.Income(money);
        var (revenue, lastWeek) = (money.GetAnnualRevenue(), money.GetLastWeekIncome() - money._lwLoansRecieved);
        var isFirst = money._lastYearsRevenue == 0;
        var most = isFirst ? lines.Max(x => x.Amounts.Season) : 0;
        var page = Sheet("UI_MoneyIn", new Sides(24, 0, 40, 0), inColumns,
            [new Label(isFirst ? "" : "UI_AgainstLastSeason", Font.Text12).Soft().Margin(new Sides(Left: 12)), Head("UI_LastWeek"),
            Head("UI_ThisSeason"), Head("UI_LastSeason")]);
        foreach (var line in lines)
            page.Add(Entry(inColumns, line.Name, line.Room, new SeasonLane(line.Amounts.Season, line.Amounts.LastSeason, most),
                Amount(line.Amounts.LastWeek), Amount(line.Amounts.Season, Font.Bold15),
                new Text(Sums.OfLastSeason(line.Amounts), align: TextAlign.Right).Soft()).Tip(line.How));
        page.Add(Total(inColumns, "UI_InAll", new SeasonLane(revenue, money._lastYearsRevenue, 0), Amount(lastWeek, Font.Bold15),
            Amount(revenue, Font.Bold15), Amount(money._lastYearsRevenue, Font.Bold15)));
        page.Add(Entry(inColumns, "", Destination.Nowhere,
            new Text(isFirst ? "" : GetNote(lines, money._lastYearsRevenue), Font.Text14).Soft().Cells(4)));
        page.Add(Entry(inColumns, "UI_OutsideTheLedger", Destination.Nowhere, new Element(), new Element(),
            Amount(money._outsideLedger, signed: true), new Element()).Tip(Texts.Get("UI_OutsideTheLedgerTip")));
        page.Add(Entry(inColumns, "UI_LoansTaken", Destination.Nowhere, new Element(), Amount(money._lwLoansRecieved),
            Amount(money._netLoansRecieved), new Element()));
        page.Add(Entry(inColumns, "UI_LoansRepaid", Destination.Nowhere, new Element(), Amount(money._lwLoanRepayements),
            Amount(money._netLoanRepayements), new Element()));
        page.Add(CastUp("UI_TheWeek", Purse.NameOf(Pocket.Bank), money._balance,
        [
            ("UI_AWeekAgo", Money(money._balance - money.GetLastWeekNet()), Sums.Warning(money._balance - money.GetLastWeekNet())),
            ("UI_CameIn", Sums.Signed(lastWeek), null),
            ("UI_WentOut", Sums.Signed(money._lwLoanRepayements - money.GetLastWeekOutgoings()), null),
            ("UI_Loans", Sums.Signed(money._lwLoansRecieved - money._lwLoanRepayements), null),
            ("UI_SeasonBegan", Money(money.GetSeasonsOpeningBalance()), Palette.InkSoft),
        ]));
        return page;
    }

    /// <summary>What stands in the sum of last season without a line of its own; where there is nothing, how the lanes are read.</summary>
    private static string GetNote(LedgerEntry[] lines, int lastSeason)
    {
        var kept = lines.Where(x => x.Amounts.LastSeason != LedgerAmounts.NotKept).Sum(x => x.Amounts.LastSeason);
        return kept == lastSeason ? Texts.Get("UI_WeeksGone", (int)MathF.Round(SeasonLane.Pace * weeksInYear))
            : Texts.Get("UI_NotKept", Money(lastSeason - kept));
    }

    private static Column MoneyOut(FinanceController money, PVXUser user, SeasonForecast forecast)
    {
        var lines = LedgerEntry.Costs(money);
        float most = Math.Max(1, lines.Max(x => x.Amounts.Season));
        var page = Sheet("UI_MoneyOut", new Sides(36, 0, 24, 0), outColumns, [new Element(), Head("UI_LastWeek"), Head("UI_ThisSeason")]);
        foreach (var line in lines)
            page.Add(Entry(outColumns, line.Name, line.Room,
                new Row { new Element().Size(Length.Part(0.95f * line.Amounts.Season / most), 12).Fill(Palette.Bad) },
                Amount(line.Amounts.LastWeek), Amount(line.Amounts.Season, Font.Bold15)).Tip(line.How));
        var (costs, lastWeek, net) = (money.GetAnnualCosts(), money.GetLastWeekOutgoings() - money._lwLoanRepayements,
            money.GetLastWeekNet() + money._lwLoanRepayements - money._lwLoansRecieved);
        page.Add(Total(outColumns, "UI_OutInAll", LastSeason(money._lastYearsRevenue - money._lastYearsNet), Amount(lastWeek, Font.Bold15),
            Amount(costs, Font.Bold15)));
        page.Add(Total(outColumns, "UI_LeftOver", LastSeason(money._lastYearsNet), new ProfitLossTextColour(net),
            new ProfitLossTextColour(money.GetAnnualNet())));
        var income = forecast.Income - money.GetAnnualRevenue();
        var loans = money._twLoansRecieved - money._twLoanRepayements - forecast.LoanRepayments;
        var season = forecast.Income - forecast.Outgoings - forecast.Tax;
        page.Add(CastUp("UI_ToTheSeasonsEnd", Phrase.Plain(Locale.Date(DateManager.GetEndOfSeasonDate())), forecast.ClosingBalance,
        [
            ("UI_StillToComeIn", Sums.Signed(income), null),
            ("UI_StillToGoOut", Sums.Signed(forecast.ClosingBalance - loans - income - money._balance), null),
            ("UI_BankLoan", Sums.Signed(loans), null),
            ("UI_SeasonAsAWhole", Sums.Signed(season), Sums.Warning(season)),
            .. user.userRole == PVXUser.UserRole.Chairman ? [Borrowing(money, forecast)] : Array.Empty<(Phrase, string, Color?)>(),
        ]));
        return page;
    }

    /// <summary>How far a chairman's bank goes with him or, if that isn't enough, what he lacks.</summary>
    private static (Phrase Name, string Amount, Color? Colour) Borrowing(FinanceController money, SeasonForecast forecast) =>
        forecast is { Short: > 0, Shortfall: var (name, missing) } ? (name, Money(missing), Palette.Bad)
            : ("UI_AgreedOverdraft", Money(money.GetAgreedOverdraft()), Palette.InkSoft);

    private static Column Sheet(Phrase heading, Sides edges, Length[] columns, IEnumerable<Element> heads) =>
        new Column(padding: Ui.IsUpright ? 16 : edges, fill: Ui.IsUpright ? Palette.Sheet : null)
    {
        new Grid(columns, [HeadHeight], align: Align.Centre) { new Label(heading, Font.Head28) { Shrink = 0 }, heads },
    };

    private static Text Head(Phrase words) => new Label(words, Font.Text12, align: TextAlign.Right).Soft();

    private static Text Amount(int amount, Font? font = null, bool signed = false) =>
        new(signed ? Sums.Signed(amount) : Sums.OrDash(amount), font, amount == 0 ? Palette.InkFaint : null, TextAlign.Right);

    private static Text LastSeason(int amount) =>
        new Text(amount == 0 ? "" : Texts.Get("PreviousYearAmount", Money(amount)), Font.Text14).Soft();

    /// <summary>A line that comes about somewhere leads there.</summary>
    private static Layers Entry(Length[] columns, Phrase name, Destination room, params IEnumerable<Element> cells) =>
        Ruled(columns, new Label(name), room, cells);

    private static Layers Total(Length[] columns, Phrase name, params IEnumerable<Element> cells) =>
        Ruled(columns, new Label(name, Font.Bold15), Destination.Nowhere, cells);

    private static Layers Ruled(Length[] columns, Label name, Destination room, IEnumerable<Element> cells)
    {
        var row = new Grid(columns, [RowHeight - 1], align: Align.Centre, grow: 1) { name, cells };
        return new Layers(height: RowHeight)
        {
            room == Destination.Nowhere ? row : new Tile(() => Destinations.Go(new Way(room))) { row },
            new Line(color: ruling).At(0, default, 0, 0),
        };
    }

    private static Column CastUp(Phrase heading, Phrase caption, int sum, (Phrase Name, string Amount, Color? Colour)[] lines)
    {
        var red = Palette.Bad;
        return new(grow: 1)
        {
            new Line(color: red), new Line(new Sides(Top: 3), red),
            new Row(gap: 24, padding: new Sides(Top: 10, Bottom: 8), align: Align.Centre, grow: 1)
            {
                new Column(gap: Ui.IsLow ? 2 : 8, grow: 1)
                {
                    Ui.IsLow ? null : new Label(heading, Font.Head22), lines.Select(x => Facts.Line(x.Name, x.Amount, x.Colour)),
                }.Least(width: 220).Align(Align.Start),
                new Column(align: Align.End, grow: 1)
                {
                    new Label(caption).Soft(), new Text(Money(sum), Ui.Size.X < 1500 ? Font.Head38.AsWritten : Font.Head66.AsWritten,
                        Sums.Warning(sum), TextAlign.Right) { IsName = true },
                    new Line(new Sides(Top: 6), Palette.Ink).Height(2).Align(Align.Stretch),
                    new Line(new Sides(Top: 3), Palette.Ink).Height(2).Align(Align.Stretch),
                },
            },
        };
    }
}
