namespace Pitchvane.Game;

public sealed partial class KitEditor
{
    private static readonly Color wall = Color.Hex(0xB8A886), canvasCloth = Color.Hex(0xEDE6D6), floor = Color.Hex(0x6E4A2E);

    private InkMixer[] inks = [];
    private ShirtRack rack = null!;
    private ClubBadge badge = null!;
    private StandingFigure model = null!;

    protected override Element Layout()
    {
        inks = [new("UI_Shirt", MixColours, isWide: true), new("UI_Pattern", MixColours, isWide: true),
            new("UI_Shorts", MixColours, isWide: true)];
        model = new StandingFigure { Units = 1000, Top = 78 };
        var studio = new Layers(height: Ui.IsUpright ? 500 : Length.Auto)
        {
            new Drawing(PaintStudio), model.Margin(new Sides(Bottom: 24)),
        }.Clip();
        var wear = new Button("UI_WearIt", Apply, ButtonStyle.Strong, size: ButtonSize.Large);
        var choices = new Column
        {
            new ScrollArea(gap: Ui.IsLow ? 16 : 28, padding: (Ui.IsLow ? 16 : 24, 32))
            {
                new Row(gap: 18)
                {
                    (badge = new ClubBadge(60)), new Column(grow: 1)
                    {
                        new Text(editClub?._clubName ?? "").Soft(), new Label(homeKit ? "UI_HomeKitTitle" : "UI_AwayKitTitle", Font.Head38),
                    },
                },
                (rack = new ShirtRack(SetKitStyle, isHung: true)), inks,
            },
            new Line(),
            new Row(gap: 14, padding: (16, 32), fill: Palette.SheetAlt)
            {
                new KitColorer(32, withShorts: true) { Kit = worn }, new Label("UI_WornUntilNow").Soft().Grow(),
                new Button("Back", Dismiss, size: ButtonSize.Large),
                wear,
            },
        };
        return new Column(align: Align.Centre, justify: Justify.Centre, padding: 24)
        {
            new Card(padding: 0, gap: 0)
            {
                Ui.IsUpright
                    ? new Column(grow: 1) { studio, choices.Grow() }
                    : new Row(align: Align.Stretch, grow: 1)
                    {
                        studio.With(x => (x.Grow, x.Basis) = (524, 0)), choices.With(x => (x.Grow, x.Basis) = (692, 0)),
                    },
            }.Width(Length.Part(1)).Height(Length.Part(1)).Most(1216, Ui.IsUpright ? 1240 : 788),
        }.With(x => (x.TrapsFocus, x.FirstFocus) = (true, wear));
    }

    private void ShowKit()
    {
        rack.Show(kit);
        badge.SetBadge(editClub?.GetBadge() ?? Club.FREE_AGENT, homeKit ? kit.First : Utils.HexToColor(editClub?._color1),
            homeKit ? kit.Second : Utils.HexToColor(editClub?._color2));
        var player = editClub?._squadController._allPlayers.Find(x => x._position != PlayingPosition.GK);
        var person = player is null ? Person.Of(0) : Person.Of(player);
        model.Avatar.Show(person with { Outfit = Outfit.Player(kit.Style + 1, kit.First, kit.Second) with { Shorts = kit.Shorts } });
    }

    /// <summary>A roll of cloth hangs from its stand and runs out under his feet.</summary>
    private static void PaintStudio(Canvas canvas, Rect box)
    {
        var ground = box.Height * 0.82f;
        canvas.Fill(box, wall);
        canvas.Fill(new(0, ground, box.Width, box.Height - ground), floor);
        foreach (var x in new[] { box.Width * 0.125f, box.Width * 0.875f }) canvas.Fill(new(x - 4, 36, 8, ground), Color.Hex(0x3A443F));
        canvas.Fill(new(box.Width * 0.16f, 44, box.Width * 0.68f, ground - 44), canvasCloth);
        canvas.FillShape(Shape.Polygon(new(box.Width * 0.16f, ground), new(box.Width * 0.84f, ground), new(box.Width * 0.92f, box.Height),
            new(box.Width * 0.08f, box.Height)), Color.Hex(0xDDD2BA));
        canvas.Fill(new(box.Width * 0.1f, 34, box.Width * 0.8f, 20), Palette.Ink, 10);
        canvas.Ellipse(new(box.Width * 0.2f, box.Height - 54, box.Width * 0.6f, 30), Color.Hex(0xB8A886));
    }
}
