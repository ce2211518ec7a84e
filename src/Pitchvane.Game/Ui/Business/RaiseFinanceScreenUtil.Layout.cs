namespace Pitchvane.Game;

public sealed partial class RaiseFinanceScreenUtil
{
    private Page page = null!;

    protected override Element Layout() => page = new Page("UI_RaiseFinance", GoToLastPanel);

    protected override void Fill()
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user)
        {
            page.Clear();
            page.Add(EmptyNote.WithoutClub("UI_NoBooksWithoutClub"));
            return;
        }
        page.Clear();
        page.Add((user.userRole == PVXUser.UserRole.Chairman ? Bank(club, user) : Investors(club)).Grow());
    }

    /// <summary>Their cards lie on the table; whoever is asked says more.</summary>
    private static Column Investors(Club club)
    {
        var note = ClubInvestments.AreClosed ? "UI_InvestorsOnHoliday"
            : ClubInvestments.AreOpen ? (Phrase)"UI_InvestorsWait"
            : "UI_InvestorsNotNeeded";
        return new Column(gap: 16)
        {
            new Row(gap: 12)
            {
                new Icon(ClubInvestments.AreOpen ? "handshake" : "lock", 24), new Label(note, Font.Text17, lines: 0).Grow(),
            },
            new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 2 : 3)], [.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 3 : 2)],
                gap: 16, grow: 1)
            {
                ClubInvestments.all.Select((x, i) => new InvestorCard(club, x, i) { Enabled = ClubInvestments.IsOpen(x) }),
            },
        };
    }

    /// <summary>The bank manager has everything ready on his table.</summary>
    private static Element Bank(Club club, PVXUser user)
    {
        var means = new ChairmansMeans(club, user);
        Element?[] helpers =
            [Overdraft(club, user, means), .. Loans(club, user, means), Fundraiser(club, user, means), OwnCash(user, means)];
        var isNeeded = helpers.Any(x => x is not null); // a billionaire gives to whom he likes
        var words = new Card { new Label(isNeeded ? "UI_BankReceives" : "UI_BankSeesNoNeed", Font.Text17, lines: 0) };
        var host = new DeskHost(Person.OfAgent(Utils.BankManager),
            [new Text(Utils.GetThirdPartyStaffName(Utils.BankManager), Font.Head20)], [words]);
        var letters = new ScrollArea(padding: 20)
        {
            new Grid([Length.Rest, Length.Rest], gap: 16) { helpers, Billionaire(user, means) },
        }.Fill(BoardroomWall.dark).Corner(4);
        return Ui.IsUpright ? new Column(gap: 16) { host.Height(420), letters }
            : new Row(gap: 16, align: Align.Stretch) { host.Width(Length.Part(0.34f)), letters.Grow() };
    }

    private static Card? Overdraft(Club club, PVXUser user, ChairmansMeans means)
    {
        if (!means.HasOverdraft && !means.CanApplyForOverdraft) return null;
        var (limit, until) = means.CanApplyForOverdraft
            ? (club._financeController.GetOverdraftLimit(), PVXUser.GetOverdraftExpiryDate())
            : (user.GetOverDraftLimit(), user.overdraftExpiryDate);
        return Letter("UI_Overdraft", "bank", limit, means.CanApplyForOverdraft ? (StoreManager.GetOverdraftCost(), OnBankOverdraft) : null,
            Facts.Line("UI_Until", Locale.Date(until)));
    }

    /// <summary>One at a time.</summary>
    private static IEnumerable<Card> Loans(Club club, PVXUser user, ChairmansMeans means)
    {
        if (means.HasLoan)
        {
            yield return Letter("UI_RunningLoan", "loan-money", WithInterest(user._bankLoanOutstanding), null,
                Facts.Line("UI_AMonth", Money(WithInterest(user._bankLoanMonthlyPayment))),
                new Text(Texts.Get("LoanMonths", ChairmanLoan.GetMonthsLeft(user._bankLoanOutstanding, user._bankLoanMonthlyPayment))));
            yield break;
        }
        if (!means.CanApplyForLoan) yield break;
        foreach (var isLong in (bool[])[false, true])
        {
            var loan = ChairmanLoan.Of(club, isLong);
            yield return Letter(isLong ? "UI_LongLoan" : "UI_ShortLoan", "loan-money", loan.Amount, (loan.Fee, () => OnBankLoan(isLong)),
                Facts.Line(Phrase.Plain(Texts.Get("UI_InterestOf", loan.InterestPercentage)), Money(loan.Interest)),
                Facts.Line("UI_ToRepay", Money(loan.Amount + loan.Interest)),
                Facts.Line("UI_AMonth", Money(loan.MonthlyPayment)), new Text(Texts.Get("LoanMonths", loan.Term)));
        }

        int WithInterest(int repayment) => ChairmanLoan.WithInterest(repayment, user._bankLoanInterestRate);
    }

    private static Card? Fundraiser(Club club, PVXUser user, ChairmansMeans means)
    {
        if (!means.CanAskFans) return null;
        user.GetSupportersFundraiserDetails(out var coins, out var money);
        var threshold = club._financeController.GetThreshold() * 4f;
        var least = Money((int)Utils.RoundToSignificantFigure(threshold * 0.5f));
        var most = Money((int)Utils.RoundToSignificantFigure(threshold * 1.5f));
        return Letter("UI_Fundraiser", "fans", money, (coins, () => OnSupportersFundrasier(coins, money)),
            new Text(Texts.Get("FansFundsInfo", least, most), lines: 0));
    }

    private static Card? OwnCash(PVXUser user, ChairmansMeans means)
    {
        if (!means.CanInjectCash) return null;
        user.GetPersonalInvestmentDetails(out var coins, out var money);
        return Letter("UI_OwnCash", "chairman", money, (coins, () => OnCashInjection(coins, money, false)),
            new Text(Texts.Get("CashInjInfo", Money(money)), lines: 0));
    }

    private static Card? Billionaire(PVXUser user, ChairmansMeans means)
    {
        if (!means.CanFindBillionaire) return null;
        user.GetChairmanBillionaireInvestmentDetails(out var coins, out var money);
        return Letter("UI_Billionaire", "investment-billionaire", money, (coins, () => OnCashInjection(coins, money, true)),
            new Text(Texts.Get("CashInjInfo", Money(money)), lines: 0));
    }

    /// <summary>Nothing is signed here: whoever lends or gives wants to talk first.</summary>
    private static Card Letter(Phrase heading, IconName icon, int amount, (int Coins, Action Ask)? price,
        params IEnumerable<Element> terms) =>
        new(heading, new Icon(icon, 28), gap: Ui.IsLow ? 4 : 10)
    {
        new Text(Money(amount), Font.Head38.AsWritten) { IsName = true }, new Line(), terms, new Spacer(),
        price is not { } at ? new Label("UI_Agreed", Font.Head20, Palette.Good) : new Row(gap: 12)
        {
            new Icon("coin", 18, Palette.Warn), new Text(Locale.Number(at.Coins), Font.Bold17).Grow(),
            new Button("UI_TalkAboutIt", at.Ask, ButtonStyle.Strong),
        },
    };
}
