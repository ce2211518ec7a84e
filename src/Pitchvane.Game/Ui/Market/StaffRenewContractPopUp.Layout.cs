namespace Pitchvane.Game;

public sealed partial class StaffRenewContractPopUp
{
    private const float tableHeight = 76, wordsHeight = 180;

    private static readonly Color wallPaper = Color.Hex(0xE4D8BE), paper = Color.Hex(0xFDFBF5);

    private Speaker speaker = null!;
    private TypedText words = null!;
    private Row mood = null!, costs = null!, costsOfPeople = null!;
    private Text wage = null!, signingFee = null!, term = null!, expiry = null!;
    private TermScale wageScale = null!, feeScale = null!, termScale = null!;
    private Signature mine = null!, his = null!;
    private Button back = null!, accept = null!;
    private readonly List<Button> steppers = [];

    protected override Element Layout()
    {
        if (talks is not { } now) return new Column();
        steppers.Clear();
        back = new Button("No Thanks", OnDecline, size: ButtonSize.Large, width: Ui.IsUpright || Ui.IsLow ? 140 : 200);
        accept = new Button("SUBMIT OFFER", OnAccept, ButtonStyle.Main, size: ButtonSize.Large, grow: 1);
        var answers = new Row(gap: 12) { back, accept }.Least(height: 52); // the sheet stays where it is when they come
        var sheet = new ContractSheet { Head(now), Clauses(now), Sums(), Signatures(now) };
        if (Ui.IsUpright)
            return new Column(fill: DealRoom.Deep)
            {
                Office(now).Height(Length.Part(0.25f)), Said(now, 184), new ScrollArea(padding: new Sides(16, 0, 16, 8)) { sheet },
                new Column(padding: (12, 16)) { answers },
            }.In(Theme.On(DealRoom.Deep)).With(x => x.TrapsFocus = true);
        return new Row(align: Align.Stretch, fill: DealRoom.Deep)
        {
            new Column(width: Length.Part(Ui.IsLow ? 0.46f : 0.48f))
            {
                Office(now).Grow(), Said(now, wordsHeight + tableHeight, Ui.IsLow ? answers : null),
            },
            new Column(gap: 16, padding: Ui.IsLow ? new Sides(8, 14, 20, 14) : new Sides(12, 24, 40, 16), grow: 1)
            {
                new ScrollArea { sheet }, Ui.IsLow ? null : answers,
            },
        }.In(Theme.On(DealRoom.Deep)).With(x => x.TrapsFocus = true);
    }

    /// <summary>Agent and client sit before the window of the user's office.</summary>
    private Element Office(ContractTalks now)
    {
        var client = new StandingFigure { Facing = 14, Top = 54 };
        client.Avatar.Show(now.Client switch
        {
            PlayerClient { Player: var player } => Person.Of(player) with { Outfit = Outfit.As(Trade.Manager, player._pID) },
            StaffClient { Staff: var member } => Person.Of(member),
            _ => Person.OfAgent(0),
        });
        speaker = new Speaker();
        speaker.Show(new(Person.OfAgent(Utils.GetAgent(now.Client.Style)), "", "", Avatar3D.AvatarBackground.None));
        return new Layers
        {
            new Scenery((canvas, box) => DealRoom.PaintWall(canvas, box, wallPaper)),
            new OfficeWindow(now.Client.Club, panes: 2).At(left: 20, top: 16, right: 20, bottom: 60),
            client.At(left: Length.Part(-0.04f), top: 0, bottom: 0).Width(Length.Part(0.6f)),
            speaker.At(left: Length.Part(-0.07f), top: 44, bottom: 0).Width(Length.Part(1.4f)), // as far as his hands reach
        }.Clip();
    }

    private Layers Said(ContractTalks now, float height, Element? answers = null)
    {
        words = new TypedText(timeToNextLetter);
        var agent = Utils.NameWithTitle(Utils.GetAgentName(now.Client.Style, dodgyAgent: false), Texts.Get("Agent"));
        return new Layers(height: height)
        {
            new Drawing((canvas, box) => DealRoom.PaintTable(canvas, box with { Height = tableHeight })),
            new NamePlate(now.Client.Name).Centred(Length.Part(0.24f), 20), new NamePlate(agent).Centred(Length.Part(0.66f), 20),
            new Column(gap: 14, padding: new Sides(Ui.IsUpright ? 20 : 40, tableHeight + 8, 24, 12))
            {
                new Row(gap: 14, align: Align.Start) { (mood = new Row()), words.Grow() }, answers is null ? null : new Spacer(), answers,
            },
        };
    }

    private static Row Head(ContractTalks now)
    {
        var (plate, rating, about) = now.Client switch
        {
            PlayerClient { Player: var player } =>
                (PlayerInfoEntry.PositionPlate(player._position), player.GetRoundedOverallRating(), $"{player.GetAge()}"),
            StaffClient { Staff: var member, Role: var role } =>
                (null, member.GetRating(), $"{Utils.GetRoleString(role)} · {member.GetAge()}"),
            _ => (null, 0, ""),
        };
        if (now.IsRenewal) about += $" · {Texts.Get("ContractExtensionOffer")}";
        if (now.From is { } from) about += $" · {from._clubName}";
        if (now.Fee > 0) about += $" · {Money(now.Fee)}";
        return new Row(gap: 16, height: Ui.IsLow ? 66 : 84)
        {
            new ClubBadge(now.Client.Club, Ui.IsLow ? 46 : 60),
            new Column(gap: 4, grow: 1)
            {
                new Text(now.Client.Name, Ui.IsLow ? Font.Head28 : Font.Head38) { IsName = true },
                new Row(gap: 8) { plate, new RatingColour(rating), new Text(about) { IsName = true, IsSoft = true, Grow = 1 } },
            },
        };
    }

    /// <summary>Nobody tells a chairman what to pay.</summary>
    private static bool IsTheBoard => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman };

    private IEnumerable<Element> Clauses(ContractTalks now) =>
    [
        Clause(1, "UI_ClauseWage", wage = Figure(), x => x.DecreaseWage(), x => x.IncreaseWage(),
            wageScale = new TermScale(Texts.Get(IsTheBoard ? "UI_UsualHere" : "UI_BoardSays", Money(now.SuggestedWage)),
                Asked(Money(now.AskedWage)), part => Change(x => x.OfferWage(FigureAt(part, x.SuggestedWage, x.AskedWage)))())),
        Clause(2, "UI_ClauseSigning", signingFee = Figure(), x => x.DecreaseSigningFee(), x => x.IncreaseSigningFee(),
            feeScale = new TermScale("", Asked(Money(now.AskedSigningOnFee)),
                part => Change(x => x.OfferSigningFee(FigureAt(part, 0, x.AskedSigningOnFee)))())),
        Clause(3, "UI_ClauseTerm", term = Figure(), x => x.DecreaseTerm(), x => x.IncreaseTerm(),
            termScale = new TermScale("", Asked($"{now.AskedTerm}"),
                part => Change(x => x.OfferTerm((int)MathF.Round(part * x.AskedTerm)))()), expiry = new Text("", Font.Text15).Soft()),
    ];

    /// <summary>A sentence with one figure to turn.</summary>
    private Column Clause(int number, Phrase sentence, Text figure, Action<ContractTalks> less, Action<ContractTalks> more,
        TermScale scale, Text? note = null)
    {
        var words = Texts.Get(sentence).Split("{figure}", StringSplitOptions.TrimEntries);
        var rest = words[^1].Length > 1 ? new Text(words[^1], Font.Serif17) { IsName = true } : null; // a full stop alone looks lost
        var turned = new Row(gap: 6) { Step("minus", less), figure, Step("plus", more), rest };
        return new Column(grow: 1, justify: Justify.Centre)
        {
            new Line().At(left: 0, top: 0, right: 0),
            new Row(gap: 20)
            {
                new Column(gap: 4, grow: 1) { new Text($"{number}. {words[0]}", Font.Serif17) { IsName = true }, turned, note }, scale,
            },
        };
    }

    private StepButton Step(IconName icon, Action<ContractTalks> step)
    {
        var button = new StepButton(icon, Change(step));
        steppers.Add(button);
        return button;
    }

    private Column Sums() => new(gap: 8, padding: (8, 0))
    {
        new Line(), (costs = new Row(gap: 16, justify: Justify.Between, wraps: true)),
        (costsOfPeople = new Row(gap: 16, justify: Justify.Between, wraps: true)),
    };

    private Row Signatures(ContractTalks now) => new(gap: 32, align: Align.End)
    {
        Signed(mine = new Signature(Signature.Pen, isOurs: true),
            Locale.Aside($"{DataManager.CurrentUser?.GetFormalName()}", now.Client.Club._clubName)),
        Signed(his = new Signature(Signature.Pen), now.Client.Name),
    };

    private static Column Signed(Element hand, string name) => new(gap: 4, grow: 1)
    {
        hand.Height(44), new Line(color: Palette.Ink), new Text(name, Font.Text14) { IsName = true, IsSoft = true },
    };

    private void ShowTerms(ContractTalks now)
    {
        var confidence = Utils.GetAgentConfidenceInYou(now.Client.Style);
        speaker.Feel(Feelings.Of(confidence));
        mood.Replace([PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(confidence), 32)]);
        (wage.Value, signingFee.Value, term.Value) = (Money(now.OfferedWage), Money(now.SigningOnFee), now.Years);
        expiry.Value = Texts.Get("ContractWillExpire", Locale.Date(now.Expiry));
        var isSigned = now.State == WageOfferState.feeAgreed;
        wageScale.Show(isSigned ? 1 : PartOf(now.OfferedWage, now.SuggestedWage, now.AskedWage));
        feeScale.Show(isSigned ? 1 : PartOf(now.SigningOnFee, 0, now.AskedSigningOnFee));
        termScale.Show(isSigned ? 1 : PartOf(now.Term, 0, now.AskedTerm));
        if (isSigned)
        {
            mine.Show(true);
            his.Sign();
        }
        // Their place is kept free until they are needed.
        steppers.ForEach(x => (x.Visible, x.Alpha) = (now.IsOpen || now.IsIntroduction, now.IsOpen ? 1 : 0));
        (wageScale.Enabled, feeScale.Enabled, termScale.Enabled) = (now.IsOpen, now.IsOpen, now.IsOpen);
        ShowButton(back, now.Back);
        ShowButton(accept, now.Accept);
        accept.Enabled = now.IsOver || now.IsAffordable;
        costs.Replace(
        [
            Sum("UI_WageAYear", now.AnnualWage), Sum("Signing Fee", now.SigningOnFee), Sum("UI_AgentsFee", now.AgentsFee),
            Sum("UI_InTheFirstYear", now.Year1Cost, Font.Head28), Sum("UI_WholeContract", now.TotalContractCost),
        ]);
        costsOfPeople.Replace([.. now.Client.People is { } people ? CostsOf(people, now.Term) : []]);
        costsOfPeople.Visible = costsOfPeople.Children.Any();
        if (now.IsOver || now.IsIntroduction) PurseBelow!.Show();
        else PurseBelow!.Show(now.Costs, Texts.Get(now.IsAffordable ? "UI_IfSigned" : "UI_CannotPayThat"));
    }

    /// <summary>How far from the board's figure to the agent's; where they agree, how much of it.</summary>
    private static float PartOf(float offered, float from, float asked) =>
        offered >= asked ? 1 : Math.Min(0.97f, from < asked ? (offered - from) / (asked - from) : offered / asked);

    /// <summary>What a bead says that was pulled there.</summary>
    private static int FigureAt(float part, float from, float asked) =>
        part >= 1 ? (int)asked : AgentTerms.Rounded(from < asked ? from + part * (asked - from) : part * asked);

    /// <summary>What a manager's own staff costs on top, and those who have to make room for it.</summary>
    private static IEnumerable<Element> CostsOf(ManagersPeople people, int term)
    {
        if (people.Leaving > 0) yield return Sum(Phrase.Plain(Texts.Get("UI_StaffPaidOff", people.Leaving)), people.Severance);
        if (people.Followers.Count == 0) yield break;
        yield return Sum(Phrase.Plain(Texts.Get("UI_StaffBrought", people.Followers.Count)), people.GetFees(term));
        yield return Sum("UI_StaffWages", people.ExtraWage);
    }

    private static void ShowButton(Button button, Phrase caption) => (button.Caption, button.Visible) = (caption, !caption.IsNothing);

    private static Column Sum(Phrase caption, int amount, Font? font = null) => new(justify: Justify.End)
    {
        new Text(Money(amount), (font ?? Font.Head22).AsWritten, amount < 0 ? Palette.Bad : null), new Label(caption, Font.Text14).Soft(),
    };

    private static Text Figure() =>
        new("", Font.Head34.AsWritten, align: TextAlign.Centre) { IsName = true, MinWidth = 128, MaxWidth = 176 };

    private static string Asked(string what) => Texts.Get("UI_Asked", what);

    /// <summary>Under the club's cloth.</summary>
    private sealed class ContractSheet : Column
    {
        public ContractSheet() : base(grow: 1) =>
            (Padding, Theme) = (Ui.IsLow ? new(28, 16, 28, 10) : new(32, 24, 32, 14), Theme.Paper);

        protected override float Bleed => 12;

        protected override void Paint(Canvas canvas, Rect box)
        {
            canvas.Fill(box, paper);
            Cloth.Of(MyClub).Draw(canvas, box with { Height = Ui.IsLow ? 10 : 14 });
        }
    }
}
