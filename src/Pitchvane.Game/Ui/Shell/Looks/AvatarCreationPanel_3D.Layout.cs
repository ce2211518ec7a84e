namespace Pitchvane.Game;

public sealed partial class AvatarCreationPanel_3D
{
    private const float chartHeight = 560;

    private readonly List<LookSample> samples = [], dots = [];
    private TitleBand band = null!;
    private StandingFigure mirrored = null!;
    private Element tools = null!;
    private Choice body = null!;
    private Label chartName = null!;
    private Text chartCount = null!;
    private Grid chartGrid = null!;

    protected override Element Layout()
    {
        dots.Clear();
        return new Column
        {
            (band = new TitleBand("UI_Looks", OnCancelEdit)),
            Ui.IsUpright
                ? new ScrollArea
                {
                    new Layers(height: 760) { new Scenery(Barber.Wall), Place() },
                    Sheet().Margin(16),
                }
                : new Layers(grow: 1)
                {
                    new Scenery(Barber.Wall),
                    new Row(gap: 48, align: Align.Stretch, padding: new Sides(24, 20, 24, 24))
                    {
                        Place().With(x => (x.Grow, x.Basis) = (588, 0)), Sheet().With(x => (x.Grow, x.Basis) = (756, 0)),
                    },
                },
        };
    }

    /// <summary>The mirror, the shelf with what belongs to each part of the face, and the chair below.</summary>
    private Column Place() =>
        new(padding: Ui.IsUpright ? new Sides(24, 20, 24, Barber.BelowShelf - 133) : new Sides(Bottom: Barber.BelowShelf - 133 - 24))
    {
        new Layers(grow: 1)
        {
            new Drawing(Barber.Mirror),
            new Layers
            {
                new Drawing(Barber.Glass), (mirrored = new StandingFigure { Top = 26, Units = 300 }),
            }.Clip().Corner(4).At(left: Barber.Bulbs, top: 20, right: Barber.Bulbs, bottom: 0),
        },
        (tools = new Row(gap: 8, align: Align.End)).Height(158).Margin(new Sides(Top: 8)),
        new Row(gap: 12, padding: new Sides(Top: 32))
        {
            (body = new Choice(["UI_Man", "UI_Woman"], SetBody, style: ToggleStyle.Segment)).Width(240).Fill(Palette.SheetAlt),
            new Spacer(),
            new Layers(fill: Palette.SheetAlt) { new Button("UI_SurpriseMe", RandomizeAvatar, icon: "random") }.Corner(4),
        },
    };

    private Card Sheet() => new(padding: 0, gap: 0)
    {
        new Row(gap: 14, padding: new Sides(28, 14, 28, 8), align: Align.Baseline)
        {
            (chartName = new Label("UI_LookHair", Font.Head28)), (chartCount = new Text("").Soft()),
        },
        new ScrollArea(padding: (0, 16)) { (chartGrid = new Grid([Length.Rest])) }.With(x => x.Basis = Ui.IsUpright ? Length.Auto : 0),
        new Row(gap: 22, padding: (12, 28), wraps: Ui.IsUpright)
        {
            Dots(LookPart.Skin, LookSample.PaintSkin), Dots(LookPart.HairColour, LookSample.PaintHair),
            Dots(LookPart.Eyes, LookSample.PaintEye),
        },
        new Row(justify: Justify.Between, padding: (16, 28), fill: Palette.SheetAlt)
        {
            new Button("UI_DiscardLook", OnCancelEdit, size: ButtonSize.Large) { MinWidth = 160 },
            new Button("UI_KeepLook", OnFinishEdit, ButtonStyle.Main, size: ButtonSize.Large) { MinWidth = 240 },
        },
    };

    private Column Dots(LookPart part, Action<Canvas, Rect, int> paint)
    {
        var row = Enumerable.Range(0, part.Count(look)).Select(i => LookSample.Dot(part, i, () => Choose(part, i), paint)).ToArray();
        dots.AddRange(row);
        return new(gap: 6, grow: 1) { new Label(part.Name, Font.Text14).Soft(), new Row(justify: Justify.Between) { row } };
    }

    private void ShowSubject()
    {
        band.Note.Value = editPlayer?._playerName ?? editStaff?._name ?? DataManager.CurrentUser?.GetFormalName() ?? "";
        body.Visible = IsOfUser;
        tools.Replace(Charts.Select(part => new Tile(() => Open(part), grow: 1)
        {
            new Column(gap: 28, grow: 1)
            {
                new Drawing((canvas, box) => Barber.PaintTool(canvas, box, part)).Height(102),
                new Row(justify: Justify.Centre, height: 28) { new Label(part.Name, Font.Bold15) }.Corner(4),
            },
        }.Corner(4)));
    }

    private void ShowChart()
    {
        var count = chart.Count(look);
        var columns = (int)MathF.Ceiling(MathF.Sqrt(count));
        (chartName.Value, chartCount.Value) = (chart.Name, Texts.Get("UI_LookChoices", count));
        foreach (var (tool, part) in tools.Children.Zip(Charts)) Barber.Mark(tool.Children[0].Children[1], part == chart);
        samples.Clear();
        for (var i = 0; i < count; i++)
        {
            var id = i;
            samples.Add(LookSample.Face(chart, id, () => Choose(chart, id), chartHeight / columns));
        }
        chartGrid.SetColumns([.. Enumerable.Repeat(Length.Rest, columns)]);
        chartGrid.Replace(samples);
    }

    private void ShowLook()
    {
        body.Selected = look.Gender;
        mirrored.Avatar.Show(Seen(look));
        foreach (var sample in samples) sample.Show(look, Seen);
        foreach (var dot in dots) dot.Show(look, Seen);
    }
}
