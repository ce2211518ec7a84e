namespace Pitchvane.Game;

public sealed partial class SeasonAwardsPanel
{
    private static readonly Color gold = Color.Hex(0xC7A13A);

    private Speaker speaker = null!;
    private TypedText words = null!;
    private Text heading = null!;
    private Image flag = null!;
    private Row cards = null!;
    private Button next = null!, other = null!;

    protected override Element Layout()
    {
        speaker = new Speaker();
        speaker.Show(new(Person.Of(Appearance.Unpack(presenter), new Outfit(gold, Color.White)), "", "",
            Avatar3D.AvatarBackground.None));
        var bubble = new Bubble(BubbleTip.Below)
        {
            new Row(gap: 10) { (flag = new Image(null, 28, 21)), (heading = new Text(Font.Head22)) },
            (words = new TypedText(timeToNextLetter, Font.Text20)),
        }.In(Theme.Paper);
        next = new Button("UI_Next", OnNext, ButtonStyle.Main, size: ButtonSize.Normal);
        var buttons = new Row(gap: 12, justify: Justify.End, padding: new Sides(0, 16, 24, 20))
        {
            (other = new Button("UI_SkipCeremony", OnOther)), next,
        };
        cards = new Row(gap: Ui.Size.X < 1400 ? 10 : 16, align: Align.Stretch, justify: Justify.Centre, grow: 1);
        var stage = new Layers(fill: Palette.Night, grow: 1)
        {
            new Drawing(PaintStage),
            Ui.IsUpright
                ? new Column(padding: 16, gap: 12) { bubble, new ScrollArea(across: true) { cards }, buttons }
                : new Row(align: Align.Stretch)
                {
                    new Column(width: 380, padding: new Sides(24, 24, 0, 0), gap: 32, justify: Justify.End)
                    {
                        bubble, speaker.Height(Length.Part(0.48f)),
                    },
                    new Column(grow: 1, padding: new Sides(24, 0, 24, 0)) { cards, buttons },
                },
        };
        return stage.In(Theme.Night).With(x => (x.TrapsFocus, x.FirstFocus) = (true, next));
    }

    private static void PaintStage(Canvas canvas, Rect box)
    {
        var back = box.Height * 0.78f;
        canvas.Fill(new(0, back, box.Width, box.Height - back), Palette.PitchDeep);
        canvas.Fill(new(0, back, box.Width, 2), Palette.NightRule);
        if (Ui.IsUpright) return;
        canvas.FillShape(Shape.Polygon(new(160, 18), new(220, 18), new(380, box.Height), new(0, box.Height)), Color.White.Fade(0.05f));
        canvas.Fill(new(156, 0, 68, 18), Palette.NightRule, 2);
    }

    private Phrase Introduction(Country country) => manner.Again((int)country, "AwardsCountryIntro", "AwardsCountryIntro2",
        "AwardsCountryIntro3", "AwardsCountryIntro4", "AwardsCountryIntro5", "AwardsCountryIntro6", "AwardsCountryIntro7",
        "AwardsCountryIntro8", "AwardsCountryIntro9", "AwardsCountryIntro10", "AwardsCountryIntro11", "AwardsCountryIntro12");

    private void ShowPage(AwardsPage shown)
    {
        var line = shown.Ours is { } season ? season.Tell()
            : shown.Country is not { } country ? Texts.Get("AwardsIntro")
            : shown.IsFirstOfCountry ? Texts.Get(Introduction(country), Utils.GetCountryString(country))
            : Texts.Get(shown.IsOfCups ? "AwardsCountryCups" : "AwardsCountryMore");
        heading.Value = shown.Ours?.Club._clubName
            ?? (shown.Country is { } nation ? Utils.GetCountryString(nation) : Texts.Get("UI_TheWorld"));
        flag.Visible = shown.Country is not null;
        if (shown.Country is { } home) AvatarManager.SetCountryBadge((int)home, flag);
        List<SeasonAwardsEntry> entries = shown.Ours is { } ours
            ? [.. SeasonAwardsEntry.OfClub(ours)]
            : [.. shown.Competitions.Select(SeasonAwardsEntry.OfCompetition)];
        if (shown is { Country: null, Ours: null } && AwardsPage.GetPlayerOfTheYear() is { } best)
            entries.Add(SeasonAwardsEntry.OfPlayer(best, entries.Count));
        cards.Replace(entries);
        (other.Caption, next.Caption) = IsHomeDone ? ("UI_Next", "UI_GoHome")
            : IsLast ? ("UI_SkipCeremony", "UI_GoHome") : ("UI_SkipCeremony", "UI_Next");
        other.Visible = !IsLast;
        speaker.Say(line);
        words.Type(line, speaker.Listen);
    }
}
