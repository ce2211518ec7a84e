namespace Pitchvane.Game;

public sealed partial class FirstEvening_Panel
{
    internal const float Margin = 24;

    private const int stepsAtOnce = 2;
    private const float question = 330, usualTable = 496, lowTable = 450, uprightRoom = 300, face = 31;

    private static readonly Color wood = Color.Hex(0x8A5C38), edge = Color.Hex(0xB98654), board = Color.Hex(0x734A2B),
        mug = Color.Hex(0xE9E2D2), darkMug = Color.Hex(0x3B463F), chalk = Color.Hex(0xFBF8F0), softChalk = Color.Hex(0xE9D9C4);

    private static readonly IconName[] styleIcons = ["passing", "play-direct", "long-ball", "counter-attack"];

    private PlaceRibbon ribbon = null!;
    private Element promises = null!, football = null!, money = null!;

    /// <summary>He moves his money whenever he likes, and has nothing to decide about it tonight.</summary>
    private static bool IsOwner => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman };

    /// <summary>A coach plays with the men he is given.</summary>
    private static bool SpendsMoney => DataManager.CurrentUser is { userRole: not PVXUser.UserRole.Coach };

    /// <summary>A coach is told more, and has only one paper beside it. Whoever has borrowed hears of that, too.</summary>
    private static float LastWide(Club club) =>
        !SpendsMoney ? 330 : Ui.IsLow && new Purse(club).Borrowed > 0 ? 300 : Ui.Size.X < 1400 ? 248 : 264;

    protected override Element Layout()
    {
        if (talk is null || MyClub is not { } club) return new Column();
        var today = Locale.FullDate(DateManager.gameDate);
        var band = new TitleBand(talk.Football is null ? "UI_NewSeasonTable" : "UI_FirstEvening", null, today);
        ribbon = new PlaceRibbon(club, target?.StandsFor ?? club.GetExpectedFinishLowerBound());
        promises = Ui.IsUpright ? new Grid([Length.Rest, Length.Rest], gap: 12) : new Row(gap: 12, align: Align.Stretch);
        (football, money) = (new Column(), new Column(gap: 10));
        var shake = new Button("UI_ShakeOnIt", OnShake, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right")
            .Height(Ui.IsLow ? 68 : 84);
        var last = new Column(gap: 10, justify: Justify.End)
        {
            new ScrollArea(gap: 10, grow: 0) // the buttons stay in view
            {
                talk.Wish.Length == 0 && !SpendsMoney ? null
                    : new Text(talk.Wish.Length > 0 ? talk.Wish : Texts.Get("UI_AllSuits"), Font.Text15, chalk, lines: 0),
                talk.Styles.Count > 0 || talk.Football is null ? null : new Text(talk.Football.Text, Font.Text15, chalk, lines: 0),
                Borrowed(new(club)),
            },
            new Spacer(),
            shake,
            talk.Target?.Back is null ? null : new Button("UI_CantPromise", OnRefuse, ButtonStyle.Quiet),
        }.In(Theme.Night);
        List<Element> papers = [];
        if (SpendsMoney) papers.Add(Paper(IsOwner ? "UI_Money" : "UI_WhereTheMoney", default, money));
        if (talk.Football is not null || !SpendsMoney) papers.Add(Paper("UI_HowDoWePlay", "UI_WhereHappiest", football));
        return (Ui.IsUpright ? Upright(club, band, papers, last) : Wide(club, band, papers, last))
            .With(x => (x.TrapsFocus, x.FirstFocus) = (true, shake));
    }

    private Column Wide(Club club, TitleBand band, List<Element> papers, Column last)
    {
        var table = Ui.IsLow ? lowTable : usualTable;
        var top = Ui.Size.Y - TitleBand.Tall - table;
        var room = Room(club, top);
        return new Column(fill: wood)
        {
            band,
            new Layers(grow: 1)
            {
                new Drawing((canvas, box) => PaintTable(canvas, box, top)),
                room,
                new Column(gap: Ui.IsLow ? 14 : 18, padding: new Sides(Margin, Ui.IsLow ? 44 : 74, Margin, 20))
                {
                    ribbon, Promises(club),
                    new Row(gap: 16, align: Align.Stretch, grow: 1)
                    {
                        papers.Select((x, i) => x.With(y => (y.Grow, y.Basis) = (i < papers.Count - 1 ? 0.72f : 1, 0))),
                        last.Width(LastWide(club)),
                    },
                }.At(left: 0, top: top, right: 0, bottom: 0),
                room.People, Words(club, room, top),
            },
        };
    }

    private Column Upright(Club club, TitleBand band, List<Element> papers, Column last)
    {
        var room = Room(club, uprightRoom);
        return new Column(fill: wood)
        {
            band,
            new ScrollArea
            {
                new Layers(height: uprightRoom) { room, room.People }.Clip(),
                new Column(gap: 16, padding: Margin)
                {
                    new Row(gap: 16, align: Align.Stretch) { Speeches(club, isTight: false).Select(x => x.Grow().With(y => y.Basis = 0)) },
                    ribbon, Promises(club), papers, last,
                },
            },
        };
    }

    /// <summary>Who knows the squad, and who speaks for the board.</summary>
    private static EveningRoom Room(Club club, float top)
    {
        var board = (BoardMember.SpokesmanOf(club).Person, PlaceRibbon.MiddleOf(club, club.GetExpectedFinishLowerBound()));
        return TableTalk.FindHelper(club) is { } helper
            ? new(club, top, Ui.Size.X, (Person.Of(helper), PlaceRibbon.MiddleOf(club, club.GetPlaceOfSquad())), board)
            : new(club, top, Ui.Size.X, board);
    }

    /// <summary>Beside whoever says them.</summary>
    private static Layers Words(Club club, EveningRoom room, float top)
    {
        var isTight = top < 190;
        var speeches = Speeches(club, isTight);
        var (words, above) = (new Layers(), isTight ? 8 : 24);
        if (speeches.Count > 1)
            words.Add(speeches[0].At(top: above, right: Ui.Size.X - room.Heads[0] + room.HalfHead + 20).Width(Room(room.Heads[0])));
        words.Add(speeches[^1].At(left: room.Heads[^1] + room.HalfHead + 20, top: above).Width(Room(Ui.Size.X - room.Heads[^1])));
        return words;

        float Room(float beside) => Math.Clamp(beside - room.HalfHead - 40, 120, 316);
    }

    private static List<Bubble> Speeches(Club club, bool isTight)
    {
        var speaker = BoardMember.SpokesmanOf(club);
        var board = Say($"{speaker.Name}, {speaker.Title}", IsOwner ? "UI_EveningAdviser" : "UI_EveningBoard",
            club.GetExpectedFinishLowerBound(), BubbleTip.Left);
        if (TableTalk.FindHelper(club) is not { } helper) return [board];
        var name = $"{helper._name}, {Utils.GetRoleString(helper)}";
        var place = club.GetPlaceOfSquad();
        return [Say(name, place == 1 ? "UI_EveningHelperFirst" : "UI_EveningHelper", place, BubbleTip.Right), board];

        Bubble Say(string who, Phrase words, int place, BubbleTip tip) => new Bubble(Ui.IsUpright ? BubbleTip.Above : tip, at: 0.6f, gap: 0)
        {
            isTight ? null : new Text(who, Font.Text14, lines: 2).Soft(),
            new Text(Texts.Get(words, Club.GetPositionString(place)), isTight ? Font.Text15 : Font.Text17, lines: 0),
        }.Padding((isTight ? 8 : 12, 16));
    }

    private Element Promises(Club club)
    {
        var words = new Column(gap: 4)
        {
            new Label(talk is { Targets.Count: 0 } && !IsOwner ? "UI_WhatTheyAsk" : "UI_WhatDoWePromise", Font.Head28, chalk),
            new Text($"{JobsScreen_Panel.SquadGoodFor(club)} · {JobsScreen_Panel.Enough(club)}", Font.Text15, softChalk) { IsName = true },
        };
        return Ui.IsUpright ? new Column(gap: 12) { words, promises }
            : new Row(gap: 16, align: Align.Stretch, height: 66) { words.Width(question), promises.Grow() };
    }

    /// <summary>Who could spend what the bank lends has to know when it is due.</summary>
    private static Text? Borrowed(Purse purse)
    {
        if (purse.Borrowed == 0) return null;
        var (sum, due) = (Money(purse.Borrowed), Locale.Date(DataManager.CurrentUser!.overdraftExpiryDate));
        return new(Texts.Get("UI_BorrowedUntil", sum, due), Font.Text15, chalk, lines: 0);
    }

    private static Column Paper(Phrase heading, Phrase note, Element content) => new(gap: 8, padding: (12, 18), fill: Palette.Sheet)
    {
        new Row(gap: 12, height: 34)
        {
            new Label(heading, Font.Head28).With(x => x.Shrink = 0),
            new Label(note, Font.Text14, lines: 2) { IsName = true }.Soft().Grow(),
        },
        content.Grow(),
    };

    protected override void Fill()
    {
        if (talk is null || MyClub is not { } club) return;
        promises.Replace(talk.Targets.Count == 0 ? [new Text(talk.Target?.Text ?? "", Font.Text17, chalk, lines: 0) { Grow = 1 }]
            : talk.Targets.OrderBy(x => x.StandsFor).Select(x => (Element)new Promise(club, x, x == target, () => OnPromise(x))));
        football.Replace(talk.Styles.Count > 0 ? talk.Styles.Select(x => Style(club, x.StandsFor, x == style, $"{x.Note}", () => OnPlay(x)))
            : Enumerable.Range(1, styleIcons.Length).Select(x => Style(club, x, CareerChoices.IsPlayed(x), "", null)));
        var note = Explain(club);
        money.Replace([Sums(club, hasPiles: note is null), note, IsOwner ? null : Shift(club)]);
    }

    /// <summary>As it will be once everybody has shaken hands on the promise.</summary>
    private Row Sums(Club club, bool hasPiles)
    {
        return new Row(gap: 16, grow: 1)
        {
            Sum(6 - 2 * shift, After(club, Pocket.Fees), Pocket.Fees), Sum(3 + 2 * shift, After(club, Pocket.Wages), Pocket.Wages),
        };

        Column Sum(int notes, int amount, Pocket pocket) => new(grow: 1, justify: Justify.End)
        {
            hasPiles ? new Drawing((canvas, _) => Banknotes.Paint(canvas, amount > 0 ? notes : 0, club.Colours.First))
                .Size(88, Banknotes.High) : null,
            new Text(Money(amount), Font.Head38.AsWritten, amount < 0 ? Palette.Bad : null) { IsName = true },
            new Label(Purse.NameOf(pocket)).Soft(),
        };
    }

    private int After(Club club, Pocket pocket)
    {
        var (purse, budgets) = (new Purse(club), BudgetsOf(club));
        return purse[pocket] + purse.GetChange(pocket, target?.Budgets ?? default)
            + shift * stepsAtOnce * (pocket == Pocket.Fees ? -budgets.Step : budgets.WeeklyStep);
    }

    /// <summary>Money is moved only after the promise has changed what there is.</summary>
    private BudgetShifts BudgetsOf(Club club) => new(club, target?.Budgets.Wages ?? 0);

    private int GetWagesOverBudget(Club club) => club._financeController.GetWagesBeyondBudget(
        -(target?.Budgets.Wages ?? 0) - shift * stepsAtOnce * BudgetsOf(club).WeeklyStep);

    /// <summary>Or else nobody would see where the money for fees has gone, or what it means to spend it.</summary>
    private Text? Explain(Club club)
    {
        var wages = IsOwner ? 0 : GetWagesOverBudget(club);
        var words = wages > 0 ? Texts.Get("UI_FeesPayWages", Money(wages))
            : new Purse(club).Warn(After(club, Pocket.Fees), After(club, Pocket.Wages));
        return words is null ? null : new(words, Font.Text15, lines: 3) { IsSoft = true };
    }

    private Choice Shift(Club club)
    {
        var budgets = BudgetsOf(club);
        var choice = new Choice(["UI_MoreForPlayers", "UI_AsItIs", "UI_ForWages"], OnShift, shift + 1, ToggleStyle.Segment);
        (((Toggle)choice.Children[0]).Enabled, ((Toggle)choice.Children[2]).Enabled) =
            (budgets.CanMove(-stepsAtOnce), budgets.CanMove(stepsAtOnce));
        return choice;
    }

    /// <summary>Every man stands in the row that he likes. A coach begins with what his club has always played.</summary>
    internal static Tile Style(Club club, int style, bool isChosen, string note, Action? choose)
    {
        var friends = club._squadController._allPlayers.FindAll(x => x._preferredPlaystyle == style);
        var (isPlayed, isOfClub) = (CareerChoices.IsPlayed(style), style == club._playingStyle);
        var paper = Ui.IsUpright ? Ui.Size.X - 40 : SpendsMoney ? Ui.Size.X * 0.43f : Ui.Size.X - LastWide(club) - 92;
        var room = (int)((paper - 290) / (face + 2)) - (isOfClub && !isPlayed ? 2 : 0);
        return new Tile(choose, gap: 10, padding: (0, 8), grow: 1)
        {
            new Icon(styleIcons[style - 1], 22),
            new Text(Utils.GetPlayingStyleString(style), Font.Bold17) { IsName = true, Width = 126, Shrink = 0 },
            new Row(gap: 2, grow: 1)
            {
                friends.Take(room).Select(x => new Portrait(face).Corner(3).Fill(isChosen ? darkMug : mug)
                    .With(y => y.Avatar.Show(Person.Of(x)))),
            },
            new Text(Texts.Get(isPlayed ? "UI_StyleAsNow" : "UI_StyleOfClub"), Font.Text14) { IsName = true, IsSoft = true }
                .Shown(isPlayed || isOfClub),
            new Text($"{friends.Count}", Font.Head22),
        }.Tip(note).Least(height: 36).Corner(4).Fill(isChosen ? Palette.Ink : Palette.Sheet).In(isChosen ? Theme.Night : Theme.Paper);
    }

    private static void PaintTable(Canvas canvas, Rect box, float top)
    {
        canvas.Fill(new(0, top, box.Width, 6), edge);
        for (var y = top + 90; y < box.Height; y += 92) canvas.Fill(new(0, y, box.Width, 2), board);
    }
}
