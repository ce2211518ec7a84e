namespace Pitchvane.Game;

/// <summary>Asks once how the window should stand.</summary>
public sealed class OrientationSelectPanel : BasePanel
{
    protected override bool AllowBackOnEsc => false;

    protected override Element Layout() => new PopUpSheet("UI_WindowShape", [])
    {
        new Label("UI_WindowShapeText", Font.Text17, lines: 0),
        new Row(gap: 16, align: Align.Stretch) { Shape("UI_Wide", 144, 90, LandScape), Shape("UI_Upright", 72, 128, Portrait) },
    };

    private static void Portrait() => Choose(landscape: false);

    private static void LandScape() => Choose(landscape: true);

    private static Tile Shape(Phrase caption, float width, float height, Action choose) => new Tile(choose, padding: 16, grow: 1)
    {
        new Column(gap: 12, align: Align.Centre, grow: 1)
        {
            new Column(height: 128, justify: Justify.Centre) { new Drawing(PaintWindow).Size(width, height) },
            new Label(caption, Font.Head22),
        },
    }.Frame(Palette.Rule).Corner(4).Fill(Color.White);

    private static void PaintWindow(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.Paper, 4);
        canvas.Fill(box with { Height = 16 }, Palette.Club1, 2);
        canvas.Fill(new(8, 24, box.Width - 16, box.Height * 0.3f), Palette.PitchDeep, 2);
        canvas.Frame(box, Palette.Ink, 2, 4);
    }

    private static void Choose(bool landscape)
    {
        DataManager.SwitchOrientation(landscape);
        PanelManager.Get<OrientationSelectPanel>()?.Dismiss();
    }
}
