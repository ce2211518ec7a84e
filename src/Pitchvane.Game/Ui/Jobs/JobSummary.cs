namespace Pitchvane.Game;

/// <summary>A club as an employer: what it asks, what it pays, who works there and how it stands.</summary>
internal sealed class JobSummary : Column
{
    private readonly Club club;

    /// <summary>A club that wouldn't have the user pays him for success only, and sets its budgets accordingly.</summary>
    private readonly bool isAnyClub;

    public JobSummary(Club club, Action seeMore) : base(grow: 1)
    {
        this.club = club;
        isAnyClub = !DataManager.CurrentUser!.CanApplyForJob(club);
        using var budgets = AnyClubBudgets.Simulate(isAnyClub ? club : null);
        Add(new ClubBar(club, height: 136, tab: 136, far: 400, gap: 20)
        {
            new Column(gap: 4, grow: 1)
            {
                new Text(club._clubName, Font.Head38, lines: 2), JobsScreen_Panel.LeagueOf(club, 21, Font.Text17),
            },
            new Column(padding: (10, 14), fill: Palette.Sheet) { new KitColorer(52, withShorts: true) { Kit = Kit.Of(club) } }.Corner(4),
        });
        var content = new Column(gap: Ui.Size.Y < 800 ? 10 : 22, padding: (Ui.Size.Y < 800 ? 10 : 22, 24), grow: 1)
        {
            Aim(), new Line(), Pay(), new Line(), People(), new Line(), Facts(),
        };
        Add(Ui.IsUpright ? content : new ScrollArea { content });
        Add(new Row(padding: (14, 24), fill: Palette.SheetAlt)
        {
            new Column(gap: 4, grow: 1) { new Label("UI_Difficulty", Font.Text14).Soft(), new DifficultyStars(club, 20) },
            new Button("UI_SeeTheClub", seeMore, ButtonStyle.Main, iconAfter: "chevron-right"), new Line().At(0, 0, 0),
        });
    }

    private Row Aim() => new(gap: 12)
    {
        new Column(grow: 1) { new Label("UI_WhatTheyAsk").Soft(), new Text(club.GetExpectedFinishAsString(), Font.Head38, lines: 2) },
        Plate("UI_Squad", club.GetClubRating()), Plate("UI_Staff", (int)club.GetStaffRating()),
    };

    private Column Pay()
    {
        var user = DataManager.CurrentUser!;
        return new(gap: 6)
        {
            new Label("UI_WhatTheyPay").Soft(),
            new Grid([.. Enumerable.Repeat(Length.Rest, 4)], gap: 16)
            {
                Coins("UI_PayAMonth", isAnyClub ? 0 : club.GetMonthlyWageCalc()),
                Coins("UI_PayForAWin", isAnyClub ? 0 : club.GetWinBonusCalc()),
                Coins("UI_PayForTheTarget", club.GetHitTargetBonusCalc(isAnyClub)),
                Coins("UI_PayForSigning",
                    isAnyClub ? 0 : club.GetSigningOnBonusCalc(MyClub, club, MyClub is null ? 0 : user.GetTimeInCurrentJob())),
            },
        };
    }

    private Grid People() => new([Length.Rest, Length.Rest, Length.Rest], gap: 16)
    {
        new[] { StaffType.Manager, StaffType.AssistantManager1, StaffType.HeadCoach }.Select(Person),
    };

    private Row Person(StaffType post)
    {
        var holder = club.GetStaffMember(post) is { IsCaretaker: false } person ? person : null;
        return new(gap: 14)
        {
            StaffDataCard.Face(holder, Ui.Size.Y < 800 ? 60 : 88),
            new Column(grow: 1)
            {
                new Text(Utils.GetRoleString(post), Font.Text14, lines: 2).Soft(),
                holder is null ? new Label("UI_Vacant", Font.Bold17, Palette.Good) : new Text(holder._name, Font.Bold17, lines: 2),
            },
        };
    }

    private Grid Facts()
    {
        var money = club._financeController;
        return new([.. Enumerable.Repeat(Length.Rest, 4)], gap: 16, rowGap: 16)
        {
            Fact("UI_Football", Utils.GetPlayingStyleString(club._playingStyle)), Fact("UI_Board", club.GetBoardStyleString()),
            Fact("UI_Owners", club.GetBoardTypeString()),
            Fact("UI_Finances", money.GetFinancialHealthString(), Palette.Legible(money.GetFinancialHealthStringColour(), Palette.Sheet)),
            Fact(Pocket.Bank), Fact(Pocket.Fees),
            Fact("UI_WagesAWeek", Utils.GetFormattedCurrency(money.GetTotalWageBill(true))),
            Fact("UI_WageBudget", Utils.GetFormattedCurrency(money.GetInitialWeeklyWageBudgetWithWageCapMultiplier())),
        };
    }

    private static Column Plate(Phrase caption, int rating) => new(gap: 4, align: Align.Centre)
    {
        new Label(caption, Font.Text14).Soft(), new RatingColour(rating, Font.Head28, 56, 36),
    };

    private static Column Coins(Phrase caption, int coins) => new()
    {
        new Row(gap: 7) { new Icon("coin", 20, Palette.Warn), new Text(Locale.Number(coins), Font.Head28) },
        new Label(caption, Font.Text14, lines: 2),
    };

    private Column Fact(Pocket pocket) => Fact(Purse.NameOf(pocket), Utils.GetFormattedCurrency(new Purse(club)[pocket]));

    private static Column Fact(Phrase caption, string? value, Color? color = null) => new()
    {
        new Label(caption, Font.Text14).Soft(), new Text(value ?? "", Font.Bold15, color),
    };
}
