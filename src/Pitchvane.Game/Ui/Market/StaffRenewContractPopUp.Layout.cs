namespace Pitchvane.Game;

public sealed partial class StaffRenewContractPopUp
{
    private const float agentWidth = 384, costWidth = 320, headroom = 40;

    private static readonly Color wall = Color.Hex(0xE6DCC5), paper = Color.Hex(0xFFFDF7);

    private Speaker speaker = null!;
    private TypedText words = null!;
    private Row mood = null!;
    private Text wage = null!, signingFee = null!, term = null!, expiry = null!, signature = null!;
    private Column costs = null!;
    private Button back = null!, accept = null!;
    private readonly List<Button> steppers = [];

    protected override Element Layout()
    {
        if (talks is not { } now) return new Column();
        steppers.Clear();
        var isUpright = Ui.IsUpright;
        Length[] columns = isUpright ? [Length.Rest, Length.Rest] : [Length.Rest];
        var contract = new Column(padding: isUpright ? new Sides(24, 20, 24, 16) : new Sides(40, 28, 40, 24), grow: 1, fill: paper)
        {
            Head(now), Clauses(now), Signatures(now),
        };
        costs = new Column(padding: isUpright ? new Sides(24, 20, 24, 20) : 0);
        var answers = new Grid(columns, gap: 12, padding: isUpright ? new Sides(24, 12, 24, 16) : 0)
        {
            (back = new Button("No Thanks", OnDecline, size: ButtonSize.Large)),
            (accept = new Button("SUBMIT OFFER", OnAccept, ButtonStyle.Strong, size: ButtonSize.Large)),
        };
        Element table = isUpright
            ? new Column(width: Length.Part(1), height: Length.Part(1), fill: Palette.SheetAlt)
            {
                Agent(now).Height(Length.Part(0.29f)), new ScrollArea(grow: 1) { contract, costs }, answers,
            }
            : new Row(align: Align.Stretch, width: Length.Part(1), height: Length.Part(1))
            {
                Agent(now).Width(Math.Min(agentWidth, Ui.Size.X * 0.27f)), contract,
                new Column(padding: new Sides(32, 28, 32, 28), width: Math.Min(costWidth, Ui.Size.X * 0.235f), fill: Palette.SheetAlt)
                {
                    costs, new Spacer(), answers,
                },
            };
        return new Column(align: Align.Centre, justify: Justify.Centre, padding: isUpright ? 16 : 24)
        {
            table.Most(1328, isUpright ? 1400 : 780).Corner(4).Clip(),
        }.With(x => x.TrapsFocus = true);
    }

    /// <summary>What he says above him, or beside him where there is no height.</summary>
    private Element Agent(ContractTalks now)
    {
        speaker = new Speaker(headroom);
        speaker.Show(new(Person.OfAgent(Utils.GetAgent(now.Client.Style)), "", "", Avatar3D.AvatarBackground.Office));
        var speech = new Bubble(Ui.IsUpright ? BubbleTip.Left : BubbleTip.Below, at: 0.5f)
        {
            new Row(gap: 12)
            {
                new Column(grow: 1)
                {
                    new Label("Agent", Font.Caption).Soft(),
                    new Text(Utils.GetAgentName(now.Client.Style, dodgyAgent: false), Font.Head28),
                },
                (mood = new Row()),
            },
            (words = new TypedText(timeToNextLetter, Font.Text17)),
        };
        return Ui.IsUpright
            ? new Row(align: Align.Stretch, fill: wall)
            {
                speaker.Width(Length.Part(0.36f)),
                new Column(grow: 1, justify: Justify.Centre, padding: new Sides(28, 16, 20, 16)) { speech },
            }
            : new Layers(fill: wall)
            {
                speaker.At(left: 0, right: 0, bottom: 0).Height(Length.Part(0.52f)), speech.At(left: 20, top: 20, right: 20),
            };
    }

    private static Row Head(ContractTalks now)
    {
        var (face, plate, rating, about) = now.Client switch
        {
            PlayerClient { Player: var player } => (PlayerInfoEntry.Face(player, 96),
                PlayerInfoEntry.PositionPlate(player._position, 40, 24),
                player.GetRoundedOverallRating(), $"{player.GetAge()}"),
            StaffClient { Staff: var member, Role: var role } => (FaceOf(member), null, member.GetRating(),
                $"{Utils.GetRoleString(role)} · {member.GetAge()}"),
            _ => (new Portrait(96), null, 0, ""),
        };
        if (now.From is { } from) about += $" · {from._clubName}";
        if (now.Fee > 0) about += $" · {Money(now.Fee)}";
        return new Row(gap: 16, align: Align.Start)
        {
            new Column(gap: 6, grow: 1)
            {
                new Text($"{Texts.Get(now.IsRenewal ? "ContractExtensionOffer" : "Contract Offer")} · {now.Client.Club._clubName}",
                    Font.Caption).Soft(),
                new Text(now.Client.Name, Font.Head38),
                new Row(gap: 8)
                {
                    plate, new RatingColour(rating, Font.Head17, 32, 24), new Text(about, Font.Text15, lines: 2).Soft().Grow(),
                },
            },
            face.Fill(wall).Corner(4).Clip(),
        };
    }

    private static Portrait FaceOf(Staff member)
    {
        var face = new Portrait(96);
        face.Avatar.SetFromStaff(member);
        return face;
    }

    private IEnumerable<Element> Clauses(ContractTalks now) =>
    [
        Clause(1, "UI_WeeklyWage", wage = Figure(), x => x.DecreaseWage(), x => x.IncreaseWage(),
            Asked(Money(now.AskedWage)), Note(Texts.Get("BoardRecommendedOffer", Money(now.SuggestedWage)))),
        Clause(2, "Signing Fee", signingFee = Figure(), x => x.DecreaseSigningFee(), x => x.IncreaseSigningFee(),
            Asked(Money(now.AskedSigningOnFee)), null),
        Clause(3, "UI_ContractYears", term = Figure(), x => x.DecreaseTerm(), x => x.IncreaseTerm(), Asked($"{now.AskedTerm}"),
            expiry = Note("")),
    ];

    private Column Clause(int number, Phrase caption, Text figure,
        Action<ContractTalks> less, Action<ContractTalks> more, Text asked, Text? note) =>
        new(padding: new Sides(Top: 10), grow: 1)
    {
        new Line(color: Palette.Ink),
        new Column(gap: 8, grow: 1, justify: Justify.Centre)
        {
            new Row(gap: 12) { new Text($"{number}", Font.Head17), new Label(caption, Font.Bold17) },
            new Row(gap: 24)
            {
                new Row(width: Length.Part(0.55f), height: 44) { Step("minus", less), figure.Grow(), Step("plus", more) },
                new Column(gap: 2, grow: 1) { asked, note },
            },
        },
    };

    private StepButton Step(string icon, Action<ContractTalks> step)
    {
        var button = new StepButton(icon, Change(step));
        steppers.Add(button);
        return button;
    }

    private Row Signatures(ContractTalks now) => new(gap: 28, align: Align.End, padding: new Sides(Top: 8))
    {
        Signature(new Text(DataManager.CurrentUser?.GetFormalName() ?? "", Font.Serif22), now.Client.Club._clubName),
        Signature(signature = new Text("", Font.Serif22), now.Client.Name),
    };

    private static Column Signature(Text hand, string name) => new(gap: 4, grow: 1)
    {
        hand.Least(height: 32), new Line(color: Palette.Ink), new Text(name, Font.Text14).Soft(),
    };

    private void ShowTerms(ContractTalks now)
    {
        var confidence = Utils.GetAgentConfidenceInYou(now.Client.Style);
        speaker.Feel(Feelings.Of(confidence));
        mood.Replace([PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(confidence), 32)]);
        (wage.Value, signingFee.Value, term.Value) = (Money(now.OfferedWage), Money(now.SigningOnFee), now.Years);
        expiry.Value = $"{Texts.Get("ContractWillExpire")} {Locale.Date(now.Expiry)}";
        signature.Value = now.State == WageOfferState.feeAgreed ? now.Client.Name : "";
        steppers.ForEach(x => x.Visible = now.IsOpen);
        ShowButton(back, now.Back);
        ShowButton(accept, now.Accept);
        accept.Enabled = now.IsOver || now.IsAffordable;
        costs.Replace(
        [
            new Label("UI_WhatItCosts", Font.Head22).Margin(new Sides(Bottom: 4)),
            Cost("UI_WageAYear", now.AnnualWage), Cost("Signing Fee", now.SigningOnFee), Cost("UI_AgentsFee", now.AgentsFee),
            new Line(color: Palette.Ink).Margin((4, 0)),
            Cost("UI_FirstYear", now.Year1Cost, Font.Head28), Cost("UI_WholeContract", now.TotalContractCost),
            .. now.Client.People is { } people ? CostsOf(people, now.Term) : [],
        ]);
        if (now.IsOver || now.IsIntroduction) PurseBelow!.Show();
        else PurseBelow!.Show(now.Costs, Texts.Get(now.IsAffordable ? "UI_IfSigned" : "UI_CannotPayThat"));
    }

    /// <summary>What a manager's own staff costs on top, and those who have to make room for it.</summary>
    private static IEnumerable<Element> CostsOf(ManagersPeople people, int term)
    {
        if (people.Leaving > 0) yield return Cost(Phrase.Plain(Texts.Get("UI_StaffPaidOff", people.Leaving)), people.Severance);
        if (people.Followers.Count == 0) yield break;
        yield return Cost(Phrase.Plain(Texts.Get("UI_StaffBrought", people.Followers.Count)), people.GetFees(term));
        yield return Cost("UI_StaffWages", people.ExtraWage);
    }

    private static void ShowButton(Button button, Phrase caption) => (button.Caption, button.Visible) = (caption, !caption.IsNothing);

    private static Row Cost(Phrase caption, int amount, Font? font = null) => new(gap: 8, padding: (4, 0))
    {
        new Label(caption, lines: 2).Grow(), new Text(Money(amount), font ?? Font.Bold15, amount < 0 ? Palette.Bad : null),
    };

    private static Text Figure() => new("", Font.Head38.AsWritten, align: TextAlign.Centre);

    private static Text Asked(string what) => Note(Texts.Get("UI_Asked", what));

    private static Text Note(string words) => new(words, Font.Text14, lines: 2);

    private static string Money(long amount) => Utils.GetFormattedCurrency(amount);
}
