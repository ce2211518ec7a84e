using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

public sealed partial class ClubOverviewPanel
{
    private static readonly StaffType[] backroom = [Manager, AssistantManager1, AssistantManager2, HeadCoach, AcademyManager, U23Manager];

    private static readonly (Phrase Name, Func<Club, int> Level, Func<Club, string> Words, int Steps)[] grounds =
    [
        ("UI_Stadium", x => x.GetStadiumTier(), x => x.GetStadiumRatingString(false), 7),
        ("UI_FanFacilities", x => x._facilitiesLevel, x => x.GetStadiumFacilitiesRatingString(false), 6),
        ("UI_TrainingGround", x => x._trainingLevel, x => x.GetTrainingGroundRatingString(false), 6),
        ("UI_Academy", x => x._youthLevel, x => x.GetAcademyRatingString(false), 6),
        ("UI_FitnessCentre", x => x._fitnessLevel, x => x.GetFitnessFacilitiesRatingString(false), 6),
        ("UI_MedicalCentre", x => x._medicalLevel, x => x.GetMedicalFacilitiesRatingString(false), 6),
    ];

    private Page page = null!;
    private Choice tabs = null!;
    private Button squad = null!, staff = null!, table = null!;
    private Column identity = null!, content = null!;

    protected override Element Layout()
    {
        tabs = new Choice(["UI_Overview", "UI_Ground", "Finances"], _ => Fill());
        squad = new Button("UI_Squad", OnViewSquad);
        staff = new Button("UI_Staff", OnViewStaff);
        table = new Button("UI_LeagueTable", OnViewLeagueTable);
        identity = new Column(width: Ui.IsUpright ? Length.Auto : Ui.Size.X < 1400 ? 320 : 400);
        content = new Column(gap: 16, grow: 1);
        return page = new Page("UI_Club", OnGoToLastPanel, actions: Ui.IsUpright ? [squad, staff] : [tabs, table, squad, staff])
        {
            identity, Ui.IsUpright ? tabs : null, Ui.IsUpright ? content : new ScrollArea { content },
        };
    }

    private void Show(Club shown)
    {
        var (first, second) = shown.Colours;
        page.Band.Title = Phrase.Plain(shown._clubName);
        page.Band.Wear(shown);
        page.Band.Note.Value = Ui.IsUpright
            ? ""
            : Texts.Get(IsOurs ? "UI_YourClub" : showClubJobID != none ? "UI_AJobOnOffer" : "UI_AClub");
        squad.Visible = PanelManager.Get<SquadList_Panel>() is not null;
        staff.Visible = PanelManager.Get<Staff_Panel>() is not null;
        table.Visible = PanelManager.Get<CompetitionDisplay_Panel>() is not null && shown._currentLeague is not null;
        identity.Replace([Identity(shown, first, second)]);
        content.Replace(tabs.Selected switch
        {
            1 => Facilities(shown),
            2 => Money(shown),
            _ => Overview(shown),
        });
    }

    private static Card Identity(Club shown, Color first, Color second)
    {
        var head = new Layers(fill: first)
        {
            new Drawing((canvas, box) => canvas.FillShape(Shape.Polygon(new(0, box.Height * 0.68f), new(box.Width, box.Height * 0.27f),
                new(box.Width, box.Height * 0.7f), new(box.Width * 0.25f, box.Height), new(0, box.Height)), second.Fade(0.14f))),
            new Column(gap: 12, align: Align.Centre, justify: Justify.Centre, padding: 24)
            {
                new ClubBadge(shown, Ui.IsUpright || Ui.Size.Y < 800 ? 110 : 176),
                new Text(shown._clubName, Font.Head38, align: TextAlign.Centre, lines: 2),
                new Row(gap: 10)
                {
                    new Image(AvatarManager.GetFlag(shown._countryID), 24, 18),
                    new Text(shown._currentLeague?._displayName ?? "", Font.Text17),
                },
                new Text(Texts.Get("UI_GroundAndSeats", shown.GetGroundName(), Locale.Number(shown.GetCapacity(false))),
                    Font.Text17, align: TextAlign.Centre, lines: 2),
                new Text(Texts.Get("UI_FanCount", Locale.Number(shown._fanbase)), Font.Text17, align: TextAlign.Centre),
            },
        }.In(Theme.On(first));
        return new Card(padding: 0, gap: 0, grow: 1)
        {
            head.Grow(), new Row(justify: Justify.Centre, gap: 40, padding: 16)
            {
                Shirt(Kit.Of(shown), "UI_HomeKit"), Shirt(Kit.AwayOf(shown), "UI_AwayKit"),
            },
        };
    }

    private static Column Shirt(Kit kit, Phrase name) => new(gap: 8, align: Align.Centre)
    {
        new KitColorer(Ui.Size.Y < 800 ? 60 : 92, withShorts: true) { Kit = kit }, new Label(name, Font.Text14).Soft(),
    };

    /// <summary>What the user can do here, and where the club stands against where it wants to be.</summary>
    private Card Standing(Club shown) => new(padding: 0, gap: 0)
    {
        new Column(gap: 14, padding: (18, 28)) { IsOurs ? OurClub(shown) : OtherClub(shown) }, new Line(),
        shown._currentLeague is { } league ? new LeagueLadder(league, shown) : null,
    };

    private IEnumerable<Element?> OurClub(Club own)
    {
        var trust = User.userMoraleData;
        var isChairman = User.userRole == PVXUser.UserRole.Chairman;
        yield return new Row(gap: 12)
        {
            new Label("UI_YourClub", Font.Head38).Grow(), new Button("UI_ClubHealth", PanelManager.Show<HintsAndTipsPanel>, icon: "heart"),
            isChairman ? new Button("UI_SellTheClub", OnSellClub) : new PricedButton("UI_BuyTheClub", own.GetTakoverCost(), OnPurchaseClub,
                size: ButtonSize.Normal, isAsked: true),
        };
        yield return new Row(gap: 28, wraps: true)
        {
            isChairman
                ? [Trust("UI_ManagersTrust", own.GetStaffMember(Manager)?.morale ?? 0), Trust("UI_FansTrust", trust.fansConfidenceInYou)]
                : new[]
                {
                    Trust("UI_BoardsTrust", trust.boardConfidenceInYou), Trust("UI_TrustInManager", trust.boardConfidenceInManager),
                    Trust("UI_TrustInFinances", trust.boardConfidenceInFinances),
                },
        };
    }

    private IEnumerable<Element?> OtherClub(Club other)
    {
        var isOpen = User.CanTakeJobAtThisStageOfSeason(other);
        yield return new Row(gap: 12, wraps: true)
        {
            new Column(grow: 1)
            {
                new Label(isOpen ? "UI_Wanted" : "UI_NoJobNow", Font.Caption).Soft(),
                new Text(RoleAt(other), Font.Head38) { IsName = true },
            },
            CanPersuade(other) ? new PricedButton("UI_HaveManagerRemoved",
                StoreManager.GetPersuadeClubForManagementRoleCost(other), OnPersuade,
                inPoints: true, size: ButtonSize.Normal) : null,
            other.GetPriceFor(User) is { } price
                ? new PricedButton("UI_BuyTheClub", price, OnPurchaseClub, size: ButtonSize.Normal, isAsked: true) : null,
            CanApply(other) ? new Button("UI_ApplyForTheJob", ApplyPressed, ButtonStyle.Strong, size: ButtonSize.Large) : null,
        };
        if (isOpen)
            yield return new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 1 : 2)], gap: 40, rowGap: 14)
            {
                Asked(other), Paid(other),
            };
    }

    private static string RoleAt(Club other) =>
        User.InBoardroom ? Texts.Get("Director of Football")
            : Utils.GetRoleString(other.GetManagerRoleAtClub() == PVXUser.UserRole.Manager ? Manager : HeadCoach);

    /// <summary>A name or a certificate: one of them is enough.</summary>
    private static Column Asked(Club other)
    {
        int tier = other.GetTier(true), licence = Math.Clamp(7 - tier, 1, 6), degree = Math.Clamp(6 - tier, 1, 4);
        var rating = other.GetClubRating() - 5;
        return new(gap: 12)
        {
            new Row(gap: 8, align: Align.End)
            {
                new Label("UI_WhatTheyAsk", Font.Bold17), new Label("UI_EitherWillDo", Font.Text14).Soft(),
            },
            Condition(new RatingColour(rating, Font.Head28, 52, 40),
                User.MaxRatedJobYouCanApplyFor() < other.GetClubRating() && User.IsRatedFor(other) ? Texts.Get("UI_GladOfAnybody")
                : Texts.Get("UI_ARatingOf", rating),
                Texts.Get("UI_YouAreRated", (int)User.GetRating()), User.IsRatedFor(other)),
            User.InBoardroom
                ? Condition(Picture("business", degree), Staff.GetBusinessStringForLevel(degree),
                    Texts.Get("UI_YouHold", User.GetBusinessLevelString()), User.HasBadgeFor(other))
                : Condition(Picture("coaching", licence), Staff.GetCoachingStringForLevel(licence) ?? "",
                    Texts.Get("UI_YouHold", User.GetCoachingLevelString()), User.HasBadgeFor(other)),
        };
    }

    private static Element Picture(string art, int level) => new Image(Engine.Picture.Load($"art/coaching/{art}-{level}.svg"), 52, 52);

    private static Row Condition(Element mark, string asked, string held, bool isMet) => new(gap: 14)
    {
        mark,
        new Column(grow: 1) { new Text(asked), new Text(held, Font.Text14).Soft() },
        new Icon(isMet ? "can-apply" : "cannot-apply", 22, isMet ? Palette.Good : Palette.Bad),
    };

    private Column Paid(Club other) => new(gap: 8)
    {
        new Label("UI_WhatTheyPay", Font.Bold17),
        Coins("UI_PayAMonth", IsAnyClub ? 0 : other.GetMonthlyWageCalc()), Coins("UI_PayForAWin", IsAnyClub ? 0 : other.GetWinBonusCalc()),
        Coins("UI_PayForTheTarget", other.GetHitTargetBonusCalc(IsAnyClub)),
        Coins("UI_PayForSigning",
            IsAnyClub ? 0 : other.GetSigningOnBonusCalc(MyClub, other, MyClub is null ? 0 : User.GetTimeInCurrentJob())),
    };

    private static Row Coins(Phrase caption, int coins) => new() { new Label(caption).Grow(), Facts.Coins(coins, coin: 17) };

    private static Column Trust(Phrase caption, float value) => Facts.Gauge(caption, value, gap: 6).Width(200);

    private static Card People(Club shown)
    {
        var people = new Row(align: Align.Stretch, wraps: Ui.IsUpright);
        foreach (var post in backroom)
        {
            var holder = shown.GetStaffMember(post);
            people.Add(new Column(gap: 3, align: Align.Centre, padding: (12, 6), grow: 1)
            {
                StaffDataCard.Face(holder is { IsCaretaker: true } ? null : holder, Ui.Size.Y < 800 ? 56 : 72),
                holder is null ? new Label("UI_Vacant", Font.Bold15) : holder.IsCaretaker ? new Label("Caretaker", Font.Bold15)
                    : new Text(holder._name, Font.Bold15) { IsName = true },
                new Text(Utils.GetRoleString(post), Font.Text12, align: TextAlign.Centre).Soft(),
            }.With(x => x.Basis = Ui.IsUpright ? 180 : 0));
        }
        people.Add(new Column(gap: 6, align: Align.Centre, justify: Justify.Centre, padding: 16, fill: Palette.SheetAlt)
        {
            new RatingColour(shown.GetStaffRating(), Font.Head28, 56, 40), new Label("UI_Staff", Font.Text14).Soft(),
        });
        return new Card(padding: 0) { people };
    }

    private static Card SquadFigures(Club shown)
    {
        var (players, money) = (shown._squadController._allPlayers, shown._financeController);
        var best = players.MaxBy(x => x._wage);
        return new Card("UI_Squad", new RatingColour(shown.GetClubRating()), gap: 7)
        {
            Sums.Line("UI_Players", $"{players.Count}"), Sums.Line("UI_Under23", $"{shown._squadController.GetU23Squad()?.Count ?? 0}"),
            Sums.Line("UI_ContractsEnding", $"{players.Count(x => x.GetRemainingContractMonths() <= 11)}"),
            Sums.Line("UI_PlayersWages", Utils.GetFormattedCurrency(money.GetTotalPlayerWageBill(includeLoanees: true))),
            Sums.Line("UI_OnAverage", Utils.GetFormattedCurrency(money.GetAveragePlayerWageBill())),
            best is null ? null
                : Sums.Line(Phrase.Plain(Texts.Get("UI_EarnsMost", best._playerName)),
                    PlayerInfo_Panel.Known(best, Utils.GetFormattedCurrency(best._wage), 2)),
        };
    }

    private static Card Levels(Club shown) => new("UI_Ground", gap: 7)
    {
        grounds.Select(x => new Row(gap: 10)
        {
            new Label(x.Name).Grow(), new SegmentedProgressBar(x.Steps, x.Level(shown), width: x.Steps * 20),
        }),
    };

    private static Card House(Club shown)
    {
        var money = shown._financeController;
        return new("UI_Club", gap: 7)
        {
            Sums.Line("UI_Owners", shown.GetBoardTypeString()), Sums.Line("UI_Board", shown.GetBoardStyleString()),
            Sums.Line("UI_Football", Utils.GetPlayingStyleString(shown._playingStyle)),
            Sums.Line("UI_Money", money.GetFinancialHealthString(), Palette.Legible(money.GetFinancialHealthStringColour(), Palette.Sheet)),
            Sums.Line(new Purse(shown), Pocket.Fees),
            Sums.Line("UI_Standing", $"{(int)shown.GetClubAttractiveness()}"),
        };
    }

    private IEnumerable<Element> Overview(Club shown)
    {
        yield return Standing(shown);
        yield return People(shown);
        yield return new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 1 : 3)], gap: 16, align: Align.Stretch)
        {
            SquadFigures(shown), Levels(shown), House(shown),
        };
    }

    private static IEnumerable<Element> Facilities(Club shown)
    {
        yield return new Card
        {
            new Row(gap: 24, height: 240, align: Align.Stretch) { new StadiumView(shown).Grow(), new TrainingGroundDisplay(shown).Grow() },
        };
        foreach (var ground in grounds)
            yield return new Card(padding: (16, 24))
            {
                new Row(gap: 24)
                {
                    new Label(ground.Name, Font.Head22).Width(220),
                    new SegmentedProgressBar(ground.Steps, ground.Level(shown), width: ground.Steps * 20),
                    new Spacer(),
                    new Text(ground.Words(shown)).Soft(),
                },
            };
    }

    private static IEnumerable<Element> Money(Club shown)
    {
        var money = shown._financeController;
        yield return new Card("UI_Money", new Text(money.GetFinancialHealthString() ?? "", Font.Caption,
            Palette.Legible(money.GetFinancialHealthStringColour(), Palette.Sheet)), gap: 12)
        {
            Sums.Line(new Purse(shown), Pocket.Bank), Amount("UI_ThisSeason", money.GetAnnualNet()),
            Sums.Line(new Purse(shown), Pocket.Fees),
            Amount("UI_ForFeesAndWages", money.GetTotalWageBudget() + money._transferBudget),
            Amount("UI_WageBudget", money.GetInitialWeeklyWageBudgetWithWageCapMultiplier()),
            Amount("UI_WagesAWeek", money.GetTotalWageBill(includeLoanees: true)),
        };
    }

    private static Row Amount(Phrase caption, long amount) => Sums.Line(caption, Sums.Money(amount), Sums.Warning(amount));
}
