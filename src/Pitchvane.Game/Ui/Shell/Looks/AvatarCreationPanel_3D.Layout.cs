namespace Pitchvane.Game;

public sealed partial class AvatarCreationPanel_3D
{
    private const float sampleHeight = 128, toolsHeight = 64, gap = 10;

    private static readonly Phrase[] questions =
        ["UI_BarberOnFace", "UI_BarberOnHair", "UI_BarberOnBeard", "UI_BarberOnGlasses", "UI_BarberOnClothes"];

    private readonly List<LookSample> samples = [], dots = [];
    private readonly StandingFigure barber = new() { Units = 493, Facing = 12 };
    private readonly Text question = new("", Ui.IsLow ? Font.Text15 : Font.Text20, lines: 0);
    private TitleBand band = null!;
    private StandingFigure mirrored = null!;
    private Row stations = null!;
    private Choice body = null!;
    private Text chartCount = null!;
    private ScrollArea? chartArea;
    private Grid chartGrid = null!;

    private static int Columns => Ui.IsUpright || Ui.Size.X < 1400 ? 5 : 6;

    protected override Element Layout()
    {
        dots.Clear();
        barber.Avatar.Show(Barber.Person);
        return new Column
        {
            (band = new TitleBand("UI_Looks", OnCancelEdit)),
            Ui.IsUpright
                ? new ScrollArea
                {
                    new Layers(height: 760) { new Scenery(Barber.Wall), Place().Padding(new Sides(24, 20, 24, 0)) },
                    Sheet().Margin(16),
                }
                : new Layers(grow: 1)
                {
                    new Scenery(Barber.Wall),
                    new Row(gap: 24, align: Align.Stretch, padding: new Sides(24, 20, 24, 0))
                    {
                        Place().With(x => (x.Grow, x.Basis) = (616, 0)),
                        Sheet().Margin(new Sides(Bottom: 20)).With(x => (x.Grow, x.Basis) = (752, 0)),
                    },
                },
        };
    }

    /// <summary>The mirror with both of them, the shelf, and below it the colours.</summary>
    private Column Place() => new()
    {
        new Layers(grow: 1)
        {
            new Drawing(Barber.Mirror),
            new Layers
            {
                new Scenery(Barber.Shop),
                barber.At(left: 0, top: Length.Part(Ui.IsLow ? 0.26f : 0.2f), bottom: 0).Width(Length.Part(0.45f)),
                (mirrored = new StandingFigure { Units = 319 }).At(left: Length.Part(0.2f), top: Length.Part(0.215f), right: 0, bottom: 0),
                new Drawing(Barber.Glass),
                new Bubble(BubbleTip.Below, 0.4f) { question }.Padding((10, 14)).At(left: 16, top: 12).Width(Length.Part(0.5f)),
            }.Clip().Corner(4).At(left: Barber.Bulbs, top: 20, right: Barber.Bulbs, bottom: 0),
        },
        new Drawing(Barber.Tools).Height(toolsHeight),
        new Column(gap: 14, padding: new Sides(Top: 26), height: Barber.BelowShelf)
        {
            new Row(gap: 28, align: Align.Start)
            {
                Dots(LookPart.Skin, LookSample.PaintSkin), Dots(LookPart.HairColour, LookSample.PaintHair),
                Dots(LookPart.Eyes, LookSample.PaintEye),
            },
            new Row(gap: 12)
            {
                (body = new Choice(["UI_Man", "UI_Woman"], SetBody, style: ToggleStyle.Segment)).Width(220).Fill(Palette.SheetAlt),
                new Spacer(),
                new Layers(fill: Palette.SheetAlt) { new Button("UI_SurpriseMe", RandomizeAvatar, icon: "random") }.Corner(4),
            },
        },
    };

    private Card Sheet() => new(padding: 0, gap: 0)
    {
        (stations = new Row(height: 64, align: Align.Stretch, fill: Palette.SheetAlt)),
        new Row(padding: new Sides(18, 12, 18, 4)) { (chartCount = new Text("").Soft()) },
        (chartArea = new ScrollArea(padding: (4, 18))
        {
            (chartGrid = new Grid([.. Enumerable.Repeat(Length.Rest, Columns)], gap: gap, rowGap: gap)),
        }).With(x => x.Basis = Ui.IsUpright ? Length.Auto : 0),
        new Row(justify: Justify.Between, padding: (14, 18), fill: Palette.SheetAlt)
        {
            new Button("UI_DiscardLook", OnCancelEdit, size: ButtonSize.Large) { MinWidth = 140 },
            new Button("UI_KeepLook", OnFinishEdit, ButtonStyle.Main, size: ButtonSize.Large, icon: "check") { MinWidth = 260 },
        },
    };

    private Column Dots(LookPart part, Action<Canvas, Rect, int> paint)
    {
        var row = Enumerable.Range(0, part.Count(look)).Select(i => LookSample.Dot(part, i, () => Choose(part, i), paint)).ToArray();
        dots.AddRange(row);
        return new Column(gap: 8, grow: 1)
        {
            new Label(part.Name, Font.Bold15), new Grid([Length.Rest, Length.Rest, Length.Rest, Length.Rest], rowGap: 6) { row },
        }.In(Theme.Night);
    }

    private void ShowSubject()
    {
        band.Note.Value = editPlayer?._playerName ?? editStaff?._name ?? DataManager.CurrentUser?.GetFormalName() ?? "";
        body.Visible = IsOfUser;
    }

    /// <summary>What has been seen to is ticked off.</summary>
    private Tile Station(LookPart part, int number)
    {
        var (isHere, isDone) = (part == chart, seenTo.Contains(part) && part != chart);
        var mark = new Layers(width: 28, height: 28, fill: isDone ? Palette.Good : isHere ? Palette.Ink : Palette.Rule)
        {
            isDone ? new Icon("check", 18, Color.White).Centred(14, 14)
                : new Text($"{number}", Font.Head17, isHere ? Color.White : Palette.InkSoft, TextAlign.Centre).At(0, 4, 0),
        }.Corner(14);
        return new Tile(() => Open(part), gap: 8, grow: 1)
        {
            new Row(gap: 8, justify: Justify.Centre, grow: 1) { mark, new Label(part.Name, isHere ? Font.Bold17 : Font.Text17) },
            isHere ? new Element().Fill(Palette.Ink).At(left: 0, top: 0, right: 0).Height(5) : null,
        }.Fill(isHere ? Palette.Sheet : Color.None).With(x => x.Basis = 0);
    }

    private void ShowChart()
    {
        var count = chart.Count(look);
        chartCount.Value = Texts.Get("UI_LookChoices", count);
        var charts = Charts.ToList();
        stations.Replace(charts.Select((x, i) => Station(x, i + 1)));
        question.Value = Texts.Get(questions[Array.IndexOf(LookPart.Charts, chart)]);
        barber.Avatar.PlayAnimation(Motions.For(question.Value));
        samples.Clear();
        for (var i = 0; i < count; i++)
        {
            var id = i;
            samples.Add(LookSample.Face(chart, id, () => ChooseOnce(chart, id), sampleHeight));
        }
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
