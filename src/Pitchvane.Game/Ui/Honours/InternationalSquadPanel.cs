namespace Pitchvane.Game;

/// <summary>A nation's players on the bus to the next match.</summary>
public sealed class InternationalSquadPanel : BasePanel
{
    private static readonly Color sky = Color.Hex(0xBFDCE8), road = Color.Hex(0x4B5450), body = Color.Hex(0x253A57), glass = Color.Hex(0x9DB8C4), skirt = Color.Hex(0x1B2A40);

    private Country selectedCountry = Country.England;
    private Page page = null!;
    private Row flags = null!;
    private Grid seats = null!;
    private Row side = null!;
    private Label nobody = null!;

    public void SetCountry(Country country) => selectedCountry = country;

    protected override Element Layout() => page = new Page("UI_NationalTeams", GoToLastPanel)
    {
        new Column(gap: 14, grow: 1)
        {
            (flags = new Row(gap: 8, wraps: Ui.IsUpright)),
            new Layers(grow: 1)
            {
                new Drawing(PaintRoad),
                new Column(padding: new Sides(16, 14, 16, 44))
                {
                    new Column(padding: 14, gap: 12, fill: body, grow: 1)
                    {
                        (nobody = new Label("UI_NobodyOnDuty", Font.Head22)),
                        new ScrollArea { (seats = new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 5 : 12)], gap: 8, rowGap: 12, align: Align.End)) },
                        (side = new Row(gap: 20, justify: Justify.Centre, padding: 8, fill: skirt)),
                    }.Corner(14).Clip().In(Theme.Night),
                },
            }.Clip().Corner(4),
        },
    };

    protected override void Fill()
    {
        flags.Replace(CompetitionManager.NationalTeams.Select(x => new CountryTile(() => OnSelectCountry(x), x == selectedCountry, 62, 96, Name(x))));
        var squad = CompetitionManager.GetNationalSquad(selectedCountry);
        var ours = squad.Count(x => MyClub is { } club && x._currentClub == club);
        page.Band.Note.Value = ours == 0 ? "" : Utils.StringFormat(Texts.Get("UI_YoursOnTheBus"), ours);
        AvatarManager.GetInternationalKit((int)selectedCountry, out var style, out var first, out var second);
        nobody.Visible = squad.Count == 0;
        seats.Replace(squad.Select(x => new Column(align: Align.Centre, fill: glass)
        {
            new PlayerBust(x, Ui.Size.Y < 800 ? 66 : 92, 100, (style, first, second)).With(bust => bust.Width = Length.Part(1)),
        }.Corner(3).Clip()));
        side.Replace([new Image(AvatarManager.GetFlag(selectedCountry), 64, 48), new Text(Utils.StringFormat(Texts.Get("{0}Squad"), Utils.GetCountryString(selectedCountry)), Font.Head66)]);
    }

    private void OnSelectCountry(Country country)
    {
        selectedCountry = country;
        Fill();
    }

    private static void PaintRoad(Canvas canvas, Rect box)
    {
        canvas.Fill(box, sky);
        canvas.Fill(new(0, box.Height - 70, box.Width, 70), road);
        for (var x = 0f; x < box.Width; x += 150) canvas.Fill(new(x, box.Height - 14, 90, 6), Palette.Paper);
        foreach (var at in new[] { 0.12f, 0.2f, 0.84f })
        {
            canvas.Disc(new(box.Width * at, box.Height - 44), 36, Palette.Ink);
            canvas.Disc(new(box.Width * at, box.Height - 44), 16, Palette.InkFaint);
        }
    }

    private static Column Name(Country country) => new(gap: 4, align: Align.Centre, justify: Justify.Centre, grow: 1)
    {
        new Image(AvatarManager.GetFlag(country), 32, 24), new Text(Utils.GetCountryString(country), Font.Bold12) { IsName = true },
    };
}
