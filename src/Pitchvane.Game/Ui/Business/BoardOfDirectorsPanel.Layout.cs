namespace Pitchvane.Game;

public sealed partial class BoardOfDirectorsPanel
{
    private static readonly Color wall = Color.Hex(0x22463A), table = Color.Hex(0x6E4628),
        edge = Color.Hex(0x9A6B45), joint = Color.Hex(0x613C21),
        gold = Color.Hex(0xE3B54A), paper = Color.Hex(0xFFFDF7), notYet = Color.Hex(0x8C8573);

    private static readonly float[] turns = [-1, 0.7f, -0.5f, 1.1f, -0.8f];

    private readonly RatingColour standing = new();
    private TitleBand band = null!;
    private Element content = null!;
    private Button meet = null!, campaign = null!;

    private static float PaperHeight => Ui.IsLow ? 168 : 212;

    private static float CardHeight => Ui.IsLow ? 88 : 100;

    /// <summary>Where the table begins, from below.</summary>
    private static float TableHeight => PaperHeight + 56 + CardHeight * 0.66f;

    protected override Element Layout()
    {
        band = new TitleBand("UI_TheBoard", GoToLastPanel, actions: [new Label("UI_HealthAtrractiveness").Soft(), standing,
            campaign = TitleBand.Room("newspaper", "PurchasePRCampaignName",
                () => PurchasePopup.Show(StoreManager.PurchaseID.PRCampaign)),
            meet = new Button("UI_MeetTheBoard", MeetTheBoard, ButtonStyle.Strong)]);
        content = Ui.IsUpright ? new ScrollArea() : new Column(grow: 1);
        return new Column(fill: Ui.IsUpright ? table : wall) { band, content };
    }

    protected override void Fill()
    {
        meet.Visible = MyClub is not null && DataManager.CurrentUser is { userRole: not PVXUser.UserRole.Chairman };
        campaign.Visible = meet.Visible
            && DataManager.UserMoraleData() is { boardConfidenceInYou: < 100 } or { fansConfidenceInYou: < 100 };
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user)
        {
            content.Replace([new Column(padding: 24, grow: 1) { EmptyNote.WithoutClub("UI_NoBoardWithoutClub") }]);
            return;
        }
        standing.SetRating((int)club.GetClubAttractiveness());
        var ladder = club._currentLeague is { } league ? new SeasonLadder(club, league).Height(Ui.IsLow ? 84 : 96) : null;
        var people = new[] { Fans(club, user), Head(club, user), Manager(club) };
        content.Replace([Ui.IsUpright ? Upright(club, user, ladder, people) : Wide(club, user, ladder, people)]);
    }

    private static Layers Wide(Club club, PVXUser user, Element? ladder, Element[] people) => new Layers
    {
        new Scenery(PaintRoom),
        new Column(gap: 16, padding: new Sides(24, 16, 24, 24))
        {
            ladder,
            new Layers(grow: 1)
            {
                new Row(gap: 12, justify: Justify.Centre, height: 104)
                {
                    Facts(club).Take(2), new Element().Width(Ui.IsLow ? 180 : 244), Facts(club).Skip(2),
                }.At(0, 16, 0),
                new Grid([Length.Rest, Length.Share(1.36f), Length.Rest], [Length.Rest], gap: Ui.IsLow ? 40 : 72,
                    padding: (0, Ui.IsLow ? 12 : 40)) { people },
            },
            Papers([.. Targets(user)]).Margin(new Sides(Top: 8)),
        },
    }.Grow();

    private static Column Upright(Club club, PVXUser user, Element? ladder, Element[] people) => new(gap: 16, padding: 16, fill: table)
    {
        ladder, new Row(gap: 12, justify: Justify.Centre) { Facts(club) }, people[1].Height(380),
        new Grid([Length.Rest, Length.Rest], [320], gap: 16) { people[0], people[2] },
        new Grid([Length.Rest, Length.Rest], gap: 16) { Targets(user).Select(x => x.Height(PaperHeight)) },
    };

    private static void PaintRoom(Canvas canvas, Rect box)
    {
        canvas.Fill(box, wall);
        var top = box.Height - TableHeight;
        BoardroomWall.PaintPanels(canvas, new(0, 0, box.Width, top), top - 190);
        canvas.Fill(new(0, top, box.Width, TableHeight), table);
        canvas.Fill(new(0, top, box.Width, 8), edge);
        for (var i = 1; i < 5; i++) canvas.Fill(new(0, top + i * i * 20 + 20, box.Width, 2), joint);
    }

    /// <summary>Pictures on the wall say what kind of club it is.</summary>
    private static Column[] Facts(Club club) =>
    [
        Picture("ownership", club.GetBoardTypeString() ?? "", "UI_ClubSmall"),
        Picture("board", club.GetBoardStyleString() ?? "", "UI_BoardSmall"),
        Picture("tactics", Utils.GetPlayingStyleString(club._playingStyle), "UI_FootballSmall"),
        Picture("coins", club._financeController.GetFinancialHealthString() ?? "", "UI_FinancesSmall"),
    ];

    private static Column Picture(IconName icon, string words, Phrase caption) =>
        new Column(gap: 3, padding: (8, 8), align: Align.Centre, justify: Justify.Centre, width: 112, height: 104, fill: Palette.Sheet)
    {
        new Icon(icon, 24), new Text(words, Font.Bold14, align: TextAlign.Centre, lines: 2),
        new Label(caption, Font.Text12, align: TextAlign.Centre).Soft(),
    }.Frame(gold, 5);

    private static Layers Fans(Club club, PVXUser user)
    {
        var trust = user.userMoraleData;
        var face = new Portrait();
        face.Avatar.Show(Person.OfFans(club));
        return Seat(face, new Row { new Label("UI_TheFans", Font.Head22) }, HomeCards.Trust("UI_TrustInYou", trust.fansConfidenceInYou),
            user.InBoardroom ? HomeCards.Trust("UI_InTheManager", trust.fansConfidenceInManager) : null);
    }

    /// <summary>A chairman sits there himself, and counts on others.</summary>
    private static Layers Head(Club club, PVXUser user)
    {
        var trust = user.userMoraleData;
        var face = new Portrait();
        if (user.userRole == PVXUser.UserRole.Chairman)
        {
            face.Avatar.Show(Person.Of(user));
            return Seat(face, new Row { new Text(user.GetFormalName(), Font.Head22) { IsName = true } },
                HomeCards.Trust("UI_BoardOnMoney", trust.boardConfidenceInFinances),
                HomeCards.Trust("UI_ManagersMood", club.GetStaffMember(StaffType.Manager)?.morale ?? 0));
        }
        face.Avatar.Show(BoardMember.ChairmanOf(club).Person);
        var heading = new Row(gap: 8)
        {
            new Label("The Board", Font.Head22).Grow(), PlayerInfoEntry.Trend(trust.BoardMoraleChange, 14),
            PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(trust.boardConfidenceInYou), 20),
            new Text(Utils.GetMoraleString(trust.boardConfidenceInYou), Font.Bold15),
        };
        return Seat(face, heading, HomeCards.Trust("UI_TrustInYou", trust.boardConfidenceInYou),
            user.InBoardroom ? HomeCards.Trust("UI_InTheManager", trust.boardConfidenceInManager) : null,
            HomeCards.Trust("UI_InOurMoney", club._financeController.GetFinancialConfidence()));
    }

    private static Layers Manager(Club club)
    {
        var manager = club.GetStaffMember(StaffType.Manager);
        var face = new Portrait();
        if (manager is null) face.Avatar.SetNullAvatar();
        else face.Avatar.SetFromStaff(manager);
        var card = new Tile(OnClickManager, gap: 12, grow: 1)
        {
            new Column(grow: 1)
            {
                new Text(manager?._name ?? Texts.Get("UI_NoManager"), Font.Head22) { IsName = true },
                new Text(manager is null ? Utils.GetRoleString(StaffType.Manager)
                    : manager is { IsYourself: true } or { IsCaretaker: true } ? Utils.GetRoleString(manager)
                    : Texts.Get("UI_ManagerUntil", StaffDataCard.LastMonthOf(manager))).Soft(),
            },
            manager is null ? null : new RatingColour(manager.GetRating()), new Icon("chevron-right", 22),
        };
        return Seat(face, card);
    }

    /// <summary>Somebody at the table, and the card in front of him.</summary>
    private static Layers Seat(Portrait face, Element heading, params Element?[] gauges)
    {
        var shown = gauges.OfType<Element>().ToList();
        var card = new Column(gap: 10, padding: (12, 16), height: CardHeight, fill: paper)
        {
            heading, shown.Count == 0 ? null : new Grid([.. shown.Select(_ => Length.Rest)], gap: 18) { shown },
        }.Corner(3);
        return new Layers
        {
            face.At(0, 0, 0, CardHeight - 8).With(x => (x.Width, x.Height) = (default, default)), card.At(0, default, 0, 0),
        };
    }

    /// <summary>Whoever comes late in a season finds nothing in writing.</summary>
    private static Element Papers(Element[] targets) => targets.Length > 0
        ? new Grid([.. targets.Select(_ => Length.Rest)], gap: 16, height: PaperHeight) { targets }
        : new Row(justify: Justify.Centre, height: PaperHeight)
        {
            new Column(gap: 8, padding: 24, width: 420, fill: paper)
            {
                new Label("UI_NoTargets", Font.Head22), new Label("UI_NoTargetsText", Font.Text17, lines: 0).Soft(),
            }.With(x => x.Turn = turns[0]),
        };

    private static IEnumerable<Element> Targets(PVXUser user)
    {
        for (var slot = 0; slot < TargetsController.maxSlots; slot++)
        {
            user.targets.GetTargetInfo(slot, out var title, out var expectation, out var current, out var complete);
            if (title.Length == 0) continue;
            if (user.targets.GetTarget(slot) == TargetsController.TargetType.LeagueTarget && MyClub is { _leagueInfo.played: 0 })
                (current, complete) = ("", false); // until then it is last season's place
            else if (current is "") current = TargetsController.GetContinentalStage(user.targets.GetTarget(slot));
            var stamp = complete ? Stamp("UI_OnTarget", Palette.Good)
                : user.targets.IsMissed(slot) ? Stamp("UI_Missed", Palette.Bad) : Stamp("UI_NotYet", notYet);
            yield return Target(title, expectation, current, stamp).With(x => x.Turn = turns[slot]);
        }
    }

    private static Row Stamp(Phrase verdict, Color colour) =>
        new Row(padding: (2, 12)) { new Label(verdict, Ui.IsLow ? Font.Head22 : Font.Head28, colour) }.Frame(colour, 3).Corner(5);

    private static Column Target(string title, string expectation, string? current, Element stamp) =>
        new(gap: 4, padding: (16, 20), fill: paper)
        {
            new Text(title, Font.Head22) { IsName = true }, new Text(expectation, Font.Text15, lines: 2).Soft(),
            current is null ? new Icon("fans", Ui.IsLow ? 40 : 64, notYet)
                : new Text(current.Length == 0 ? "–" : current, (Ui.IsLow ? Font.Head38 : Font.Head66).AsWritten) { IsName = true },
            new Spacer(), new Row(justify: Justify.End) { stamp.With(x => x.Turn = -7) },
        };
}
