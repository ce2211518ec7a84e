using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Europe as flat shapes, with the land in the middle that a scout is sent to.</summary>
internal sealed class EuropeMap : Element
{
    private const float size = 2.05f;

    private static readonly Color sea = Palette.Paper, land = Color.Hex(0xE8DFCA), chosen = Color.Hex(0xF4E3AE);
    private static readonly Vector2 middle = new(470, 330), ocean = new(40, 520);

    private readonly Scenery picture;
    private string name = "";

    public static Outline[] Lands => Picture.Load("art/desk/europe.svg").Outlines;

    public EuropeMap() => Add((picture = new Scenery(PaintLands)).At(left: 0, top: 0, right: 0, bottom: 0));

    public void Show(Country country)
    {
        var there = NameOf(country);
        if (there == name) return;
        name = there;
        picture.PaintAnew();
    }

    private void PaintLands(Canvas canvas, Rect box)
    {
        var lands = Lands;
        var centre = Array.Find(lands, x => x.Name == name) is { } there ? MiddleOf(there) : middle;
        canvas.Fill(box, sea);
        canvas.Move(box.Width * 0.62f - centre.X * size, box.Height / 2 - centre.Y * size);
        canvas.Scale(size);
        foreach (var (shape, isChosen) in lands.SelectMany(x => x.Lines.Select(line => (Shape.Polygon(line), x.Name == name))))
        {
            canvas.FillShape(shape, isChosen ? chosen : land);
            canvas.StrokeShape(shape, sea, 1.4f);
        }
    }

    public static string NameOf(Country country) => country is Country.England or Country.Scotland ? "UK" : $"{country}";

    /// <summary>In the map's own measures; who is not on it is beyond the ocean.</summary>
    public static Vector2 MiddleOf(Country country) =>
        Array.Find(Lands, x => x.Name == NameOf(country)) is { } land ? MiddleOf(land) : ocean;

    /// <summary>Of its largest part; islands don't count.</summary>
    private static Vector2 MiddleOf(Outline land)
    {
        var mainland = land.Lines.MaxBy(x => x.Length)!;
        return new((mainland.Min(x => x.X) + mainland.Max(x => x.X)) / 2, (mainland.Min(x => x.Y) + mainland.Max(x => x.Y)) / 2);
    }
}
