namespace Pitchvane.Game;

/// <summary>The bench behind its glass. An empty seat is a place to fill.</summary>
public sealed class Dugout : Row
{
    private const float seatTop = 4;

    private static readonly Color glass = Color.Hex(0xD3DFD9), post = Color.Hex(0xE6EEEA),
        bench = Color.Hex(0xB4C3BB), shade = Color.Hex(0x94A69C);
    private static readonly (Shape Shape, Color Color)[] seat =
    [
        (Shape.Svg("M10 22Q10 4 28 4h48q18 0 18 18l6 90H4z"), Color.Hex(0x39453F)),
        (Shape.Svg("M76 4q18 0 18 18l6 90H86L80 22Q79 8 68 4z"), Color.Hex(0x2A342F)),
        (Shape.Svg("M28 4h48q12 0 16 8H12Q16 4 28 4z"), PlayerAdvice_Display.Gold),
    ];

    public Dugout() : base(gap: 2, padding: (8, 6), justify: Justify.Centre, wraps: true) { }

    public void Show(List<SquadAdvice.Place> places) => Replace(places.Select(Seat));

    private static Layers Seat(SquadAdvice.Place place) => new(width: PlayerAdvice_Display.Wide, height: PlayerAdvice_Display.High + 22)
    {
        new Drawing(PaintSeat), new PlayerAdvice_Display(place.Player, place.Need, place.Upgrade).At(left: 0, top: 0),
    };

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, glass);
        foreach (var row in Children.Select(x => x.Bounds.Y).Distinct())
        {
            canvas.Fill(new(0, row + PlayerAdvice_Display.High - 8, box.Width, 14), bench);
            canvas.Fill(new(0, row + PlayerAdvice_Display.High + 6, box.Width, 8), shade);
        }
        foreach (var child in Children)
            canvas.Fill(new(child.Bounds.Right - 1, child.Bounds.Y - 10, 4, PlayerAdvice_Display.High + 2), post);
    }

    private static void PaintSeat(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Move((box.Width - 104) / 2, seatTop);
        foreach (var (shape, color) in seat) canvas.FillShape(shape, color);
        canvas.Restore();
    }
}
