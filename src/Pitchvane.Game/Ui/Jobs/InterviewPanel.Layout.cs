namespace Pitchvane.Game;

public sealed partial class InterviewPanel
{
    private const float speechHeight = 196;

    private static readonly Color wood = Color.Hex(0x5C3D25), edge = Color.Hex(0x6E4A2E);

    private Speaker speaker = null!;
    private Layers notes = null!;
    private Text name = null!;
    private TypedText words = null!;
    private Button decline = null!, accept = null!;

    /// <summary>He sits behind his desk; what matters lies on it in writing.</summary>
    protected override Element Layout()
    {
        decline = new Button("Decline", OnDecline, size: ButtonSize.Large);
        accept = new Button("Accept", OnAccept, ButtonStyle.Main, size: ButtonSize.Large);
        var buttons = new Column(gap: 12, justify: Justify.Centre, width: Ui.IsUpright ? Length.Auto : 304) { accept, decline };
        return new Column(fill: wood)
        {
            new Layers(grow: 1)
            {
                (speaker = new Speaker()).At(left: 0, top: 0, right: 0, bottom: 0),
                (notes = Ui.IsUpright ? new Layers(width: 320).At(right: 16, bottom: 16) : new Layers(width: 392).At(top: 48, right: 72)),
            }.Clip(),
            new Element().Height(10).Fill(edge),
            new Column(padding: Ui.IsUpright ? 20 : new Sides(64, 28, 64, 40), align: Align.Centre)
            {
                new Card(padding: (24, 32))
                {
                    Ui.IsUpright ? new Column(gap: 16) { Speech(), buttons } : new Row(gap: 32, align: Align.Stretch) { Speech(), buttons },
                }
                    .Most(1200).Least(height: speechHeight).Width(Length.Part(1)),
            },
        }.With(x => x.TrapsFocus = true);
    }

    private Column Speech() => new(justify: Justify.Centre, grow: 1, gap: 6)
    {
        (name = new Text(Font.Caption).Soft()), (words = new TypedText(timeToNextLetter, Font.Text20)),
    };

    private void Dress(JobInterview about)
    {
        var chairman = BoardMember.ChairmanOf(about.Club ?? Rng.Show.Pick(DataManager.Clubs));
        (name.Value, name.Visible) = ($"{chairman.Name} · {chairman.Title}", about.Club is not null);
        speaker.Show(new(chairman.Person, "", "", Avatar3D.AvatarBackground.StadiumBox, about.Club));
        notes.Replace(about.Club is null ? [] : [Notes(about.Club)]);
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
        speaker.Feel(interview.Mood);
        speaker.Say(line);
        words.Type(line, speaker.Listen);
    }

    private Card Notes(Club club)
    {
        var role = interview!.Type == InterviewType.PurchaseClub ? PVXUser.UserRole.Chairman : JobInterview.GetJobRole(club);
        var isPaid = interview.Type is not (InterviewType.PurchaseClub or InterviewType.AnyClub);
        var ink = Palette.StandOut(club.Colours.First, Palette.Paper);
        var badge = new ClubBadge(club, 48);
        if (interview.Plan is { } plan) badge.SetBadge(plan.badge, plan.kitColor1, plan.kitColor2);
        return new Card(padding: 20, gap: 10)
        {
            new Row(gap: 14)
            {
                badge, new Column(grow: 1)
                {
                    new Text(Renaming.Clean(interview.Plan?.clubName) ?? club._clubName, Font.Head28, lines: 2),
                    JobsScreen_Panel.LeagueOf(club, 18, Font.Text14),
                },
            },
            new Line(color: Palette.Ink),
            Note(ink, "job", "UI_YourJob", Texts.Get(roles[role])),
            Note(ink, "goal", "UI_Football", Utils.GetPlayingStyleString(club._playingStyle)),
            Note(ink, "target", "UI_Target", club.GetExpectedFinishAsString()),
            isPaid ? Note(ink, "wages", "UI_Pay", Texts.Get("UI_CoinsAMonth", Locale.Number(club.GetMonthlyWageCalc()))) : null,
            isPaid ? Note(ink, "calendar", "UI_Contract", Texts.Get("UI_UntilDate", Locale.Date(interview.GetEndOfContract()))) : null,
        };
    }

    private static readonly PhraseFamily<PVXUser.UserRole> roles = new("UI_JobAs{0}", Enum.GetValues<PVXUser.UserRole>());

    private static Row Note(Color ink, string icon, Phrase caption, string value) => new(gap: 10, height: 36)
    {
        new Icon(icon, 18, ink), new Label(caption, Font.Text14).Soft().Width(86), new Text(value, Font.Bold15, lines: 2).Grow(),
    };
}
