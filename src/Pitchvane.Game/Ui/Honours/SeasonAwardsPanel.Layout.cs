namespace Pitchvane.Game;

public sealed partial class SeasonAwardsPanel
{
    private Speaker speaker = null!;
    private TypedText words = null!;
    private Text heading = null!;
    private Image flag = null!;
    private Row cards = null!;

    protected override Element Layout()
    {
        speaker = new Speaker();
        speaker.Show(new(presenter, Outfit.Plain, "", "", Avatar3D.AvatarBackground.None));
        var bubble = new Bubble(BubbleTip.Below)
        {
            new Row(gap: 10) { (flag = new Image(null, 28, 21)), (heading = new Text(Font.Head22)) }, (words = new TypedText(timeToNextLetter, Font.Text17)),
        };
        var buttons = new Row(gap: 12, justify: Justify.End, padding: new Sides(0, 16, 24, 20))
        {
            new Button("UI_SkipCeremony", Dismiss), new Button("UI_Next", OnNext, ButtonStyle.Main, size: ButtonSize.Normal),
        };
        cards = new Row(gap: Ui.Size.X < 1400 ? 10 : 16, align: Align.End, justify: Justify.Centre, grow: 1);
        var stage = new Layers(fill: Palette.Night, grow: 1)
        {
            new Drawing(PaintLights),
            Ui.IsUpright
                ? new Column(padding: 16, gap: 12) { bubble, new ScrollArea(across: true) { cards }, buttons }
                : new Row(align: Align.Stretch)
                {
                    new Column(width: 380, padding: new Sides(24, 80, 0, 0), gap: 16) { bubble, speaker.Grow() }, new Column(grow: 1, padding: new Sides(24, 16, 24, 0)) { cards, buttons },
                },
        };
        return stage.In(Theme.Night).With(x => x.TrapsFocus = true);
    }

    private static void PaintLights(Canvas canvas, Rect box)
    {
        const int lamps = 6;
        canvas.Fill(new(0, box.Height * 0.78f, box.Width, box.Height * 0.22f), Palette.PitchDeep);
        for (var i = 0; i < lamps; i++)
        {
            var x = box.Width * (i + 0.6f) / lamps;
            canvas.FillShape(Shape.Polygon(new(x - 26, 18), new(x + 26, 18), new(x + 118, box.Height * 0.9f), new(x - 118, box.Height * 0.9f)), Color.White.Fade(0.05f));
            canvas.Fill(new(x - 28, 0, 56, 18), Palette.NightRule, 2);
        }
    }

    private void ShowPage(AwardsPage shown)
    {
        var line = shown.Country is not { } country ? Texts.Get("AwardsIntro")
            : shown.IsFirstOfCountry ? Utils.StringFormat(Texts.Get("AwardsCountryIntro"), Utils.GetCountryString(country)) : "";
        heading.Value = shown.Country is { } nation ? Utils.GetCountryString(nation) : Texts.Get("UI_TheWorld");
        flag.Visible = shown.Country is not null;
        if (shown.Country is { } home) AvatarManager.SetCountryBadge((int)home, flag);
        List<SeasonAwardsEntry> entries = [.. shown.Competitions.Select(SeasonAwardsEntry.OfCompetition)];
        if (shown.Country is null && AwardsPage.GetPlayerOfTheYear() is { } best) entries.Add(SeasonAwardsEntry.OfPlayer(best));
        cards.Replace(entries);
        speaker.Say(line);
        words.Type(line, speaker.Listen);
    }
}
