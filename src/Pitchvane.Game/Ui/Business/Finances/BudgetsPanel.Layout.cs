namespace Pitchvane.Game;

public sealed partial class BudgetsPanel
{
    private const int leastSalary = 70, mostSalary = 130;

    private static readonly Color committed = Color.Hex(0x7C857F);

    protected override Element Show(Club club, PVXUser user)
    {
        var money = club._financeController;
        var isChairman = user.userRole == PVXUser.UserRole.Chairman;
        var cards = new Grid([Length.Rest, Length.Rest], gap: 16) { Wages(money, user), Transfers(money, isChairman) };
        var left = new Column(gap: 16) { Pitch(money, user).Grow(), cards, Season(money, user) };
        var right = Boardroom(club, user);
        return Ui.IsUpright ? new Column(gap: 16, padding: 16) { left, right.Height(600) }
            : new Row(gap: 16, padding: new Sides(24, 20, 24, 24), align: Align.Stretch)
            {
                left.Grow(2).With(x => x.Basis = 0), right.Grow().With(x => x.Basis = 0),
            };
    }

    /// <summary>Wages play transfers, and one step of money lies on the centre spot.</summary>
    private Layers Pitch(FinanceController money, PVXUser user)
    {
        var isChairman = user.userRole == PVXUser.UserRole.Chairman;
        var purse = new Purse(money._parentClub);
        var wages = isChairman ? Half("UI_Wages", money.GetWeeklyWageBudget(), "UI_BudgetAWeek")
            : Half("UI_Wages", purse[Pocket.Wages], Purse.NameOf(Pocket.Wages));
        var fees = isChairman ? Half("UI_LedgerTransfers", money._transferBudget, "UI_BudgetThisSeason")
            : Half("UI_LedgerTransfers", purse[Pocket.Fees], Purse.NameOf(Pocket.Fees));
        if (isChairman)
        {
            wages.Add(Steps(OnChangeWageBudget, x => shifts!.ChangeWageBudget(x, isTrial: true)));
            fees.Add(Steps(OnChangeAvailableFunds, x => shifts!.ChangeAvailableFunds(x, isTrial: true)));
        }
        else if (user.userRole != PVXUser.UserRole.Coach)
        {
            wages.Add(Kick(Texts.Get("UI_MoreAWeek", Money(shifts!.WeeklyStep)), "arrow-left", null,
                OnMoveToWageBudget, shifts.CanMoveToWages));
            fees.Add(Kick("+" + Money(shifts.Step), null, "arrow-right", OnMoveToAvailableFunds, shifts.CanMoveToTransfers));
        }
        return new Layers
        {
            new Drawing((canvas, box) => CentreSpot.Paint(canvas, box, moved, isChairman ? "" : Money(shifts!.Step))),
            new Grid([Length.Rest, Length.Rest], [Length.Rest], gap: 130, padding: (0, 44)) { wages, fees },
        }.Corner(4).Clip().In(Theme.Night).Least(height: Ui.IsLow ? 160 : 280);
    }

    private static Column Half(Phrase name, int amount, Phrase caption) => new(gap: 4, align: Align.Centre, justify: Justify.Centre)
    {
        new Label(name, Font.Head28), new Text(Money(amount), Ui.IsLow ? Font.Head38.AsWritten : Font.Head66.AsWritten,
            amount < 0 ? Palette.NightBad : null, TextAlign.Centre) { IsName = true },
        new Label(caption, Font.Text17).Soft(),
    };

    private static Button Kick(string caption, IconName before, IconName after, Action kick, bool isPossible) =>
        new Button(Phrase.Plain(caption), kick, ButtonStyle.Strong, before, iconAfter: after)
        {
            Enabled = isPossible,
        }.Margin(new Sides(Top: Ui.IsLow ? 8 : 20));

    private static Row Steps(Action<int> change, Func<int, bool> isPossible) => new Row(gap: 12)
    {
        new StepButton("minus", () => change(-1)) { Enabled = isPossible(-1) },
        new StepButton("plus", () => change(1)) { Enabled = isPossible(1) },
    }.Margin(new Sides(Top: Ui.IsLow ? 8 : 20));

    private Card Wages(FinanceController money, PVXUser user)
    {
        var (players, staff, most) = (money.GetTotalPlayerWageBill(includeLoanees: true),
            money._parentClub._staffController.GetTotalStaffWage(),
            money.GetInitialWeeklyWageBudgetWithWageCapMultiplier());
        var left = money.GetWeeklyWageBudget() - players - staff;
        return new Card("UI_WagesAWeekHead", new Text(Money(money.GetWeeklyWageBudget()), Font.Bold17), gap: Ui.IsLow ? 4 : 10)
        {
            new Shares(most, (players, Palette.Ink), (staff, committed), (left, Palette.Good)),
            new Text(Texts.Get("UI_BoardAllowsUpTo", Money(most)), Font.Text12, align: TextAlign.Right).Soft(),
            Facts.Door("UI_TablePlayers", Money(players), Destination.Squad, Palette.Ink),
            Facts.Door("UI_StaffAndYou", Money(staff), Destination.StaffRoom, committed),
            Facts.Line("UI_Left", Money(left), left < 0 ? Palette.Bad : Palette.Good, Palette.Good),
            user.InBoardroom ? new Line() : null,
            user.InBoardroom ? Salary(user) : null,
        };
    }

    /// <summary>A chairman sets it himself in June, when the season's budgets are. A director has his contract.</summary>
    private Row Salary(PVXUser user)
    {
        var (isHisToSet, isJune) = (user.userRole == PVXUser.UserRole.Chairman, DateManager.gameDate.Month == 6);
        var row = new Row(gap: 8, height: 28)
        {
            new Label(isHisToSet && !isJune ? "UI_YourSalaryInJune" : "UI_YourSalary", Font.Text14).Soft().Grow(),
            new Text(Money(user.GetDirectorSalaryAsCash()), Font.Bold15), new Icon("coin", 16, Palette.Warn),
            new Text(Locale.Number(user.GetMonthlyWage()), Font.Bold15),
        };
        if (!isHisToSet || !isJune) return row;
        row.Add(Step(-1, "minus", user.DirectorSalary > leastSalary));
        row.Add(Step(1, "plus", user.DirectorSalary < mostSalary));
        return row;

        Button Step(int way, IconName icon, bool isPossible) =>
            new("", () => OnChangeSalary(way), icon: icon, size: ButtonSize.Small) { Enabled = isPossible };
    }

    /// <summary>A chairman's budget holds nobody back, so he only sees what has been spent.</summary>
    private static Card Transfers(FinanceController money, bool isChairman)
    {
        var spent = money._transferBudget - money.GetRemainingTransferBudget(excludeWitheld: true);
        var (left, beyond) = (new Purse(money._parentClub)[Pocket.Fees], money.GetWagesBeyondBudget());
        var building = money._netDevCosts + money._twDevCosts;
        var whole = isChairman ? spent : money._transferBudget;
        return new Card("UI_TransfersThisSeason", new Text(Money(whole), Font.Bold17), gap: Ui.IsLow ? 4 : 10)
        {
            new Shares(whole, (spent - building, Palette.Ink), (building, committed), (isChairman ? 0 : left, Palette.Good)),
            new Text(Texts.Get("UI_EarnedBySales", Money(money.GetTransferIncome())), Font.Text12, align: TextAlign.Right).Soft(),
            Facts.Door("UI_FeesAndAgents", Money(spent - building), Destination.TransferMarket, Palette.Ink),
            Facts.Door("UI_LedgerBuilding", Money(building), Destination.Stadium, committed),
            isChairman || beyond == 0 ? null : Facts.Line("UI_WagesBeyondBudget", Money(beyond)),
            isChairman ? null : Facts.Line("UI_Left", Money(left), left < 0 ? Palette.Bad : Palette.Good, Palette.Good),
            isChairman || Ui.IsLow ? null : new Line(),
            isChairman || Ui.IsLow ? null : new Text(GetShareOfSales(money), Font.Text14, lines: 2).Soft(),
        };
    }

    /// <summary>What the user may spend again when he has sold somebody.</summary>
    private static string GetShareOfSales(FinanceController money)
    {
        var share = FinanceController.GetFinancialHealthModifier(FinanceController.FinancialHealthMod.TransferReinvest,
            money._parentClub) * 100;
        return share == 0
            ? Texts.Get("UI_FeeIsTheBoards")
            : Texts.Get("BoardAllowPerOfTransferFee", (int)MathF.Round(share), (int)MathF.Round(share * 0.25f),
                Money(3 * money.GetThreshold()));
    }

    /// <summary>The year's money for people and players: paid, promised, and left. What a chairman has left, only his bank knows.</summary>
    private static Card Season(FinanceController money, PVXUser user)
    {
        var wages = money.GetSeasonsWages();
        var spend = wages + money._transferBudget - money.GetRemainingTransferBudget(excludeWitheld: true);
        var isGiven = user.userRole != PVXUser.UserRole.Chairman;
        var whole = isGiven ? money.GetTotalWageBudget() + money._transferBudget : spend;
        var (wagesToCome, left) = (wages - money._netWageCosts, whole - spend);
        var season = money.GetForecast();
        Element?[] figures =
        [
            Figure(spend - wagesToCome, "UI_PaidSoFar", mark: Palette.Ink), Figure(wagesToCome, "UI_WagesToCome", mark: committed),
            isGiven ? Figure(left, "UI_StillLeft", left < 0 ? Palette.Bad : Palette.Good, Palette.Good) : null,
            new Line().Height(44), Figure(money._balance, Purse.NameOf(Pocket.Bank), Sums.Warning(money._balance)),
            season.Shortfall is var (missing, sum) ? Figure(sum, missing, Palette.Bad)
                : Figure(season.ClosingBalance, "UI_AtTheSeasonsEnd"),
        ];
        return new Card(gap: Ui.IsLow ? 8 : 14)
        {
            new Row(gap: 14)
            {
                new Label("UI_TheSeason", Font.Head22),
                new Shares(whole, (spend - wagesToCome, Palette.Ink), (wagesToCome, committed), (left, Palette.Good)).Grow(),
                new Text(Money(whole), Font.Bold17),
            },
            new Row(gap: 16, justify: Justify.Between, wraps: Ui.IsUpright)
            {
                figures,
                new Button("Raise Finance", PanelManager.Show<RaiseFinanceScreenUtil>, icon: "coins").Shown(ClubInvestments.CanRaiseMoney),
            },
        };
    }

    private static Column Figure(int amount, Phrase caption, Color? colour = null, Color? mark = null) => new()
    {
        new Text(Money(amount), Font.Head22.AsWritten, colour) { IsName = true },
        new Row(gap: 6) { mark is { } key ? new Element().Size(10, 10).Fill(key).Corner(2) : null, new Label(caption, Font.Text14).Soft() },
    };

    /// <summary>Whoever owns the club: the board, with two answers ready, or the user himself.</summary>
    private DeskHost Boardroom(Club club, PVXUser user)
    {
        if (user.userRole == PVXUser.UserRole.Chairman) return new(Person.Of(user), [new Text(user.GetFormalName(), Font.Head20)],
            [Say("UI_YourMoney", "UI_YourMoneyText")]);
        var money = club._financeController;
        var chairman = BoardMember.ChairmanOf(club);
        return new(chairman.Person, [new Text(chairman.Name, Font.Head20),
            PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(user.userMoraleData.boardConfidenceInYou), 20)],
            [Say("UI_MoreForWages", WagesOffer(money), OnRequestWageBudgetIncrease),
                Say("UI_MoreOfEverything", EverythingOffer(club), OnRequestAllBudgetIncrease)],
            new Button("UI_MeetTheBoard", OnMeetTheBoard, ButtonStyle.Strong, size: ButtonSize.Large));
    }

    private static Card Say(Phrase heading, Phrase words, Action? ask = null) => new(heading, gap: 4)
    {
        new Row(gap: 16, align: Align.End)
        {
            new Label(words, Font.Text17, lines: 0).Grow(), ask is null ? null : new Button("UI_Ask", ask, ButtonStyle.Strong),
        },
    };

    private static Phrase WagesOffer(FinanceController money) =>
        money.GetNewBudgetsIfWageIncreaseRequestAccepted(out var wages, out _) && wages - money.GetTotalWageBudget() is var more
        ? Phrase.Plain(Texts.Get("UI_WagesOffer", Money(more / weeksInYear), Money(more)))
        : "UI_NoWagesOffer";

    private static Phrase EverythingOffer(Club club)
    {
        var money = club._financeController;
        if (!money.WillDiscussBudgets()) return "UI_NoMoreOfAnything";
        money.GetNewBudgetsIfIncreaseAccepted(out var wages, out var transfers);
        return Phrase.Plain(Texts.Get("UI_EverythingOffer", Money((wages - money._wageBudget) / weeksInYear),
            Money(transfers - money._transferBudget),
            Utils.GetExpectedFinishAsString(club.GetNextHighestExpectedFinish(), club._countryID)));
    }
}
