using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

public sealed partial class ClubOverviewPanel
{
    /// <summary>What each kind of board is like to work for.</summary>
    private static readonly Phrase[] boards =
        ["UI_BoardIsLoyal", "UI_BoardIsSupportive", "UI_BoardIsExpectant", "UI_BoardIsImpatient", "UI_BoardIsErratic"];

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

    private TitleBand band = null!;
    private Choice tabs = null!;
    private Button squad = null!, staff = null!, table = null!;
    private Element body = null!;

    /// <summary>The bar of rooms, and the card with what he can do.</summary>
    private const float besidePeople = 456, scrollBar = 12;

    protected override Element Layout()
    {
        tabs = new Choice(["UI_Overview", "UI_Club", "Finances"], _ => Fill());
        squad = new Button("UI_Squad", OnViewSquad);
        staff = new Button("UI_Staff", OnViewStaff);
        table = new Button("UI_LeagueTable", OnViewLeagueTable);
        band = new TitleBand("UI_Club", OnGoToLastPanel, null, Ui.IsUpright ? [squad, staff] : [tabs, table, squad, staff]);
        body = Ui.IsUpright ? new ScrollArea() : new Column(grow: 1);
        return new Column(fill: Palette.Paper) { band, Ui.IsUpright ? tabs.Margin((12, 16)) : null, body };
    }

    private void Show(Club shown)
    {
        band.Title = Phrase.Plain(shown._clubName);
        band.Wear(shown);
        var board = shown._boardStyle is >= 1 and var style && style <= boards.Length ? Texts.Get(boards[style - 1]) : "";
        band.Note.Value = Ui.IsUpright ? "" : $"{CompetitionManager.GetCompetitionName(shown._currentLeague?._compID)} · {board}";
        squad.Visible = staff.Visible = HubScene.IsOpen;
        table.Visible = HubScene.IsOpen && shown._currentLeague is not null;
        if (tabs.Selected == 0) ShowOverview(shown);
        else
        {
            var cards = new Column(gap: 16, grow: 1) { tabs.Selected == 1 ? Facilities(shown) : Accounts(shown) };
            var (first, second) = shown.Colours;
            body.Replace(Ui.IsUpright ? [cards.Padding(16)]
                :
                [
                    new Row(gap: 16, padding: (20, 24), align: Align.Stretch, grow: 1)
                    {
                        Identity(shown, first, second).With(x => (x.Grow, x.Width) = (0, Ui.Size.X < 1400 ? 320 : 400)),
                        new ScrollArea { cards },
                    },
                ]);
        }
    }

    /// <summary>The side before its stand, what the user can do about the club, and four things to know.</summary>
    private void ShowOverview(Club shown)
    {
        var (foot, edge) = Ui.IsLow ? (226, 8) : (264, 16);
        var height = Ui.IsUpright ? 380 : Ui.Size.Y - TitleBand.Tall - foot;
        var photograph = new TeamPhotograph(shown, Boss(shown), height, Ui.Size.X - (Ui.IsUpright ? scrollBar : besidePeople));
        var (lines, gap) = ((IsOurs ? OurClub(shown) : OtherClub(shown)).ToList(), Ui.IsLow ? 6 : 10);
        var offer = new Card(padding: (Ui.IsLow ? 10 : 14, 18), gap: gap)
        {
            new ScrollArea(gap: gap, grow: 0) { lines.Where(x => x is not Button) }, lines.Where(x => x is Button), // these stay in view
        };
        var facts = new[] { SquadFigures(shown), Wealth(shown), Aims(shown), Levels(shown) };
        body.Replace(Ui.IsUpright
            ?
            [
                photograph, offer.Margin(16),
                new Grid([Length.Rest, Length.Rest], gap: 24, padding: 16, align: Align.Stretch) { facts },
            ]
            :
            [
                new Layers(height: height) { photograph, new Column { offer }.At(top: edge, right: 24, bottom: edge).Width(368) },
                new Element().Height(6).Fill(Cloth.Of(shown).Ground),
                new Row(gap: 27, padding: new Sides(24, 14, 24, 10), align: Align.Stretch, grow: 1)
                {
                    facts.SelectMany(x => new[] { new Element().Width(1).Fill(Palette.Rule), x.With(y => (y.Grow, y.Basis) = (1, 0)) })
                        .Skip(1),
                },
            ]);
    }

    /// <summary>Who has the job; where the user could have it, its chair is free, and the offer beside it names who makes way.</summary>
    private (Person, string, string)? Boss(Club shown)
    {
        if (IsOurs) return (Person.Of(User), User.GetFormalName(), Texts.Get(InterviewPanel.NameOf(User.userRole)));
        if (IsOpen(shown)) return null;
        return shown.GetStaffMember(Manager) is { IsCaretaker: false } manager
            ? (Person.Of(manager), manager._name, Utils.GetRoleString(Manager)) : null;
    }

    private static Card Identity(Club shown, Color first, Color second)
    {
        var head = new Layers(fill: first)
        {
            new Drawing((canvas, box) => canvas.FillShape(Shape.Polygon(new(0, box.Height * 0.68f), new(box.Width, box.Height * 0.27f),
                new(box.Width, box.Height * 0.7f), new(box.Width * 0.25f, box.Height), new(0, box.Height)), second.Fade(0.14f))),
            new Column(gap: 12, align: Align.Centre, justify: Justify.Centre, padding: 24)
            {
                new ClubBadge(shown, Ui.IsUpright || Ui.IsLow ? 110 : 176),
                new Text(shown._clubName, Font.Head38, align: TextAlign.Centre, lines: 2),
                new Row(gap: 10)
                {
                    new Image(AvatarManager.GetFlag(shown._countryID), 24, 18),
                    new Text(CompetitionManager.GetCompetitionName(shown._currentLeague?._compID), Font.Text17),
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
        new KitColorer(Ui.IsLow ? 60 : 92, withShorts: true) { Kit = kit }, new Label(name, Font.Text14).Soft(),
    };

    private static Card People(Club shown)
    {
        var people = new Row(align: Align.Stretch, wraps: Ui.IsUpright);
        foreach (var post in backroom)
        {
            var holder = shown.GetStaffMember(post);
            people.Add(new Column(gap: 3, align: Align.Centre, padding: (12, 6), grow: 1)
            {
                StaffDataCard.Face(holder is { IsCaretaker: true } ? null : holder, Ui.IsLow ? 56 : 72),
                holder is null ? new Label("UI_Vacant", Font.Bold15) : holder.IsCaretaker ? new Label("UI_StandIn", Font.Bold15)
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

    /// <summary>A figure that says most, what it means, and a few that explain it.</summary>
    private static Column Fact(string figure, Phrase about, string words, IEnumerable<Element> lines)
    {
        var fact = new Column
        {
            new Row(gap: 10, align: Align.End)
            {
                new Text(figure, (Ui.IsLow ? Font.Head28 : Font.Head38).AsWritten).With(x => x.Shrink = 0),
                new Label(about).Soft().Margin(new Sides(Bottom: 5)),
            },
            new Text(words, lines: 2).Margin(new Sides(Bottom: 4)),
        };
        var height = Ui.IsLow ? 28 : 34;
        foreach (var line in lines) fact.Add(new Column(justify: Justify.Centre, height: height) { line, new Line().At(0, 0, 0) });
        return fact;
    }

    private static Column SquadFigures(Club shown)
    {
        var players = shown._squadController._allPlayers;
        var (lines, ending) = (LineAgainstLeague.Of(shown).ToList(), players.Count(x => x.GetRemainingContractMonths() <= 11));
        var ahead = lines.Count(x => x.Lead > 0);
        var strength = ahead == 0 ? Texts.Get("UI_NoLineAhead") : ahead == lines.Count ? Texts.Get("UI_EveryLineAhead")
            : Texts.Get("UI_LineStandsOut", Texts.Get(lines.MaxBy(x => x.Lead)!.Name));
        return Fact($"{players.Count}", "UI_Players",
            ending == 0 ? strength : Locale.Sentences([strength, Texts.Get("UI_ContractsEndSoon", ending)]), lines);
    }

    private static Column Wealth(Club shown)
    {
        var (money, purse) = (shown._financeController, new Purse(shown));
        var (bank, wages) = (purse[Pocket.Bank], money.GetTotalWageBill(includeLoanees: true));
        return Fact(Money(bank), Purse.NameOf(Pocket.Bank),
            bank < 0 ? Texts.Get("UI_BankWantsItBack") : bank > weeksInYear * (long)wages ? Texts.Get("UI_YearOfWages")
                : Texts.Get("UI_WeeksOfWages", bank / Math.Max(wages, 1)),
            [
                Facts.Line(purse, Pocket.Fees), Amount("UI_WagesAWeek", wages), Amount("UI_WageBudget", money.GetWeeklyWageBudget()),
                .. shown._squadController._allPlayers.OrderByDescending(x => x._wage).Take(1)
                    .Select(x => Amount(Phrase.Plain(Texts.Get("UI_BestPaid", x._playerName)), x._wage)),
            ]);
    }

    private static Column Aims(Club shown) => Fact(Club.GetPositionString(shown.GetLowestPlaceAsked()), "UI_IsAskedFor",
        shown._leagueInfo.played == 0 ? JobsScreen_Panel.SquadGoodFor(shown)
            : Texts.Get("UI_TodayAndOnPaper", shown.GetCurrentPositionString(), Club.GetPositionString(shown.GetPlaceOfSquad())),
        [
            new PlaceRule(shown, badge: 26, thickness: 10),
            .. FixtureManager.GetFixturesForClubFromDate(shown._clubID, DateManager.gameDate, played: false)
                .OrderBy(x => x._matchDate).Take(2).Select(x => NextMatch(x, shown)),
            Facts.Line("UI_Football", Utils.GetPlayingStyleString(shown._playingStyle)),
        ]);

    private static Row NextMatch(Fixture match, Club shown)
    {
        var opponent = match.GetOpponentOf(shown);
        return new Row(gap: 8)
        {
            new Text(Locale.ShortDate(match._matchDate)).Soft().Least(width: 52).With(x => x.Shrink = 0), new ClubBadge(opponent, 22),
            new Text(opponent?._clubName ?? Texts.Get("UI_NotDrawnYet"), Font.Bold15) { IsName = true }.Grow(),
            new Label(match.GetPlaceFor(shown)).Soft(),
        };
    }

    private static Column Levels(Club shown) => Fact(Locale.Number(shown.GetCapacity(false)),
        Phrase.Plain(Texts.Get("UI_SeatsAt", shown.GetGroundName(), shown.GetCapacity(false))),
        Texts.Get("UI_PeopleLoveTheClub", Locale.Number(shown._fanbase)),
        grounds.Take(4).Select(x => new Row(gap: 10)
        {
            new Label(x.Name).Grow(), new SegmentedProgressBar(x.Steps, x.Level(shown), width: x.Steps * 20),
        }));

    private static IEnumerable<Element> Facilities(Club shown)
    {
        yield return People(shown);
        yield return new Card(padding: 0)
        {
            new Row(gap: 4, height: 240, align: Align.Stretch) { GroundViews.OfStadium(shown, isLow: true), GroundViews.OfTraining(shown) },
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

    private static IEnumerable<Element> Accounts(Club shown)
    {
        var money = shown._financeController;
        yield return new Card("UI_Money", new Text(money.GetFinancialHealthString() ?? "", Font.Caption,
            Palette.Legible(money.GetFinancialHealthStringColour(), Palette.Sheet)), gap: 12)
        {
            Facts.Line(new Purse(shown), Pocket.Bank), Amount("UI_ThisSeason", money.GetAnnualNet()),
            Facts.Line(new Purse(shown), Pocket.Fees),
            Amount("UI_ForFeesAndWages", money.GetTotalWageBudget() + money._transferBudget),
            Amount("UI_WageBudget", money.GetWeeklyWageBudget()),
            Amount("UI_WagesAWeek", money.GetTotalWageBill(includeLoanees: true)),
            Facts.Line("UI_Owners", shown.GetBoardTypeString()),
        };
    }

    private static Row Amount(Phrase caption, long amount) => Facts.Line(caption, Money(amount), Sums.Warning(amount));
}
