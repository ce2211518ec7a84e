namespace Pitchvane.Game;

public sealed partial class InterviewPanel
{
    private const float upright = 430, letterTurn = 2;

    private static readonly Color wood = Color.Hex(0x4A2F1C), edge = Color.Hex(0x3A2414), chalk = Color.Hex(0xFBF8F0);

    private ChairmansOffice office = null!;
    private Element letter = null!;
    private TypedText words = null!;
    private Button decline = null!, accept = null!;

    /// <summary>He sits behind his desk; his letter says in writing what matters.</summary>
    protected override Element Layout()
    {
        var isLow = Ui.IsLow;
        var isSquare = Ui.IsUpright && Ui.Size.Y < 1100;
        var height = Ui.IsUpright ? upright : MathF.Round(Ui.Size.Y * 0.76f);
        decline = new Button("Decline", OnDecline, size: ButtonSize.Large);
        accept = new Button("Accept", OnAccept, ButtonStyle.Main, size: ButtonSize.Large);
        office = new ChairmansOffice(height);
        words = new TypedText(timeToNextLetter, Ui.IsUpright ? Font.Text20 : new Font(Face.Medium, isLow ? 22 : 28, isLow ? 30 : 38))
        {
            Color = chalk,
        };
        var buttons = new Column(gap: 12, justify: Justify.Centre)
        {
            // The letter and OK stay where they are while there is nothing to answer or to decline.
            new Column(height: isLow ? 52 : 68) { accept.Grow() }, new Column(height: 52) { decline },
        }.In(Theme.Night);
        letter = new Column();
        if (isSquare)
            return new Column(fill: wood)
            {
                new Layers { office.At(left: 0, top: 0, right: 0).Height(height) }.Height(Length.Part(0.34f)).Clip(),
                new Column(gap: 16, padding: new Sides(20, 14, 20, 20), grow: 1)
                {
                    new ScrollArea(gap: 16, grow: 1) { words, letter }, buttons,
                },
            }.With(x => x.TrapsFocus = true);
        if (Ui.IsUpright)
            return new Column(fill: wood)
            {
                office.Height(height), new Column(gap: 20, padding: 20, grow: 1) { words.Grow(), letter, buttons },
            }.With(x => x.TrapsFocus = true);
        return new Layers(fill: wood)
        {
            new Column
            {
                office.Height(height), new Element().Height(6).Fill(edge),
                new Row(gap: 48, padding: (0, 40), grow: 1)
                {
                    words.Grow(), buttons.Width(isLow ? 360 : 414),
                },
            },
            letter.Width(isLow ? 360 : 414).At(top: isLow ? 18 : 30, right: 40),
        }.With(x => x.TrapsFocus = true);
    }

    private void Dress(JobInterview about)
    {
        var chairman = BoardMember.ChairmanOf(about.Club ?? Rng.Show.Pick(DataManager.Clubs));
        office.Show(about.Club, chairman.Name);
        office.Chairman.Show(chairman.Person);
        letter.Replace(about.Club is null ? [] : [Letter(about.Club, chairman)]);
        words.Silence();
        accept.Visible = decline.Visible = false;
    }

    private void ShowLine()
    {
        if (interview is null || !IsShown) return;
        (accept.Caption, accept.Visible) = (interview.AcceptCaption, true);
        decline.Visible = interview.DeclineCaption is not null;
        if (interview.DeclineCaption is { } caption) decline.Caption = caption;
        var line = interview.GetLine();
        office.Chairman.Feel(interview.Mood);
        office.Chairman.PlayAnimation(Motions.For(line));
        words.Type(line, () => office.Chairman.PlayAnimation(Avatar3D.AvatarAnimation.Idle));
    }

    private Element Letter(Club club, BoardMember chairman)
    {
        var role = interview!.Type == InterviewType.PurchaseClub ? PVXUser.UserRole.Chairman : JobInterview.GetJobRole(club);
        var manager = club.GetStaffMember(StaffType.Manager);
        var isPaid = interview.Type is not (InterviewType.PurchaseClub or InterviewType.AnyClub);
        var (cloth, first, badge) = (Cloth.Of(club), club.Colours.First, new ClubBadge(club, 48));
        if (interview.Plan is { } plan)
        {
            first = plan.kitColor1;
            cloth = Cloth.Of(new Kit(plan.kitStyle, first, plan.kitColor2, plan.kitColor3), club._clubID);
            badge.SetBadge(plan.badge, first, plan.kitColor2);
        }
        var ink = Palette.StandOut(first, Palette.Paper);
        return new Card(padding: new Sides(28, 38, 28, 24), gap: 10)
        {
            new Drawing((canvas, box) => cloth.Draw(canvas, box)).At(left: 0, top: 0, right: 0).Height(18),
            new Row(gap: 14)
            {
                badge, new Column(grow: 1)
                {
                    new Text(Renaming.Clean(interview.Plan?.clubName) ?? club._clubName, Font.Head28, lines: 2),
                    JobsScreen_Panel.LeagueOf(club, 18, Font.Text14),
                },
            },
            new Line(color: Palette.Ink),
            Note(ink, "job", "UI_YourJob", Texts.Get(NameOf(role))),
            Note(ink, "goal", "UI_Football", Utils.GetPlayingStyleString(club._playingStyle)),
            Note(ink, "target", "UI_Target", club.GetExpectedFinishAsString()),
            Note(ink, "squad", "UI_OnPaper", Club.GetPositionString(club.GetPlaceOfSquad())),
            role == PVXUser.UserRole.Director
                ? Note(ink, "staff", "Manager", Staff.IsReal(manager) ? manager._name : Texts.Get("UI_Vacant")) : null,
            isPaid ? Note(ink, "wages", "UI_Pay", Texts.Get("UI_CoinsAMonth", Locale.Number(club.GetMonthlyWageCalc()))) : null,
            isPaid ? Note(ink, "calendar", "UI_Contract", Texts.Get("UI_UntilDate", Locale.Date(interview.GetEndOfContract()))) : null,
            new Signature(Signature.Pen).Show(true).Size(200, Ui.IsLow ? 40 : 64).Margin(new Sides(Top: Ui.IsLow ? 4 : 24)),
            new Text(Utils.NameWithTitle(chairman.Name, $"{chairman.Title}"), Font.Text14).Soft(),
        }.With(x => x.Turn = Ui.IsUpright ? 0 : letterTurn);
    }

    private static readonly PhraseFamily<PVXUser.UserRole> roles = new("UI_JobAs{0}", Enum.GetValues<PVXUser.UserRole>());

    internal static Phrase NameOf(PVXUser.UserRole role) => roles[role];

    private static Row Note(Color ink, IconName icon, Phrase caption, string value) => new(gap: 10, height: Ui.IsLow ? 26 : 32)
    {
        new Icon(icon, 18, ink), new Label(caption, Font.Text14).Soft().Width(86), new Text(value, Font.Bold15, lines: 2).Grow(),
    };
}
