namespace Pitchvane.Game;

/// <summary>An open envelope: what they do best and worst is blacked out until it is paid for.</summary>
internal sealed class ScoutsEnvelope : Element
{
    private const float wide = 400, high = 368;

    private static readonly (Shape Shape, Color Color)[]
        behind = [(Shape.Svg("M0 108L180 10q20-12 40 0l180 98v256a4 4 0 01-4 4H4a4 4 0 01-4-4z"), Color.Hex(0xB98F52)),
            (Shape.Svg("M24 24h352v220H24z"), Color.White)],
        front =
        [
            (Shape.Svg("M0 128l182 118q18 12 36 0L400 128v236a4 4 0 01-4 4H4a4 4 0 01-4-4z"), Color.Hex(0xE3C48E)),
            (Shape.Svg("M0 364L184 242q16-12 32 0l184 122a4 4 0 01-4 4H4a4 4 0 01-4-4z"), Color.Hex(0xD6B277)),
        ];

    public ScoutsEnvelope(OpponentReport report, Action purchase)
    {
        MinHeight = 200;
        Add(new Drawing((canvas, box) => Paint(canvas, box, behind)).At(0, 0, 0, 0));
        Add(new Column(gap: 4, align: Align.Centre)
        {
            Secret("UI_Strength", report.Strength), Secret("UI_Weakness", report.Weakness),
        }.At(60, Length.Part(0.1f), 60));
        Add(new Drawing((canvas, box) => Paint(canvas, box, front)).At(0, 0, 0, 0));
        if (report.IsForSale)
            Add(new PricedButton("UI_FullReport", report.GetFullScoutReportCost(), purchase, style: ButtonStyle.Main,
                size: ButtonSize.Normal).At(70, default, 70, 24));
    }

    private static Row Secret(Phrase caption, DiarySession? session) => new(gap: 10, height: 30)
    {
        new Label(caption).Soft(),
        session is { } known
            ? new Text(DiaryManager.GetDiarySessionDetails(known), Font.Bold17)
            : new Element().Fill(Palette.Ink).Size(130, 20),
    };

    private static void Paint(Canvas canvas, Rect box, (Shape Shape, Color Color)[] layers)
    {
        canvas.Save();
        canvas.Scale(box.Width / wide, box.Height / high);
        foreach (var (shape, color) in layers) canvas.FillShape(shape, color);
        canvas.Restore();
    }
}
