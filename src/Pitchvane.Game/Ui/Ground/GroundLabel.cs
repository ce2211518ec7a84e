using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The name of a building, pinned over it. A press on it leads there.</summary>
internal sealed class GroundLabel : Tile
{
    private const float tip = 8;

    private readonly bool isBuilding;

    /// <param name="work">How long somebody builds there; null for nobody.</param>
    public GroundLabel(IconName icon, Phrase name, string? work, Action go)
        : base(go, gap: 8, padding: (0, 12), height: work is null ? 36 : 52)
    {
        (Corner, isBuilding) = (4, work is not null);
        Add(new Icon(icon, 20));
        Add(new Column { new Label(name, Font.Bold14), work is null ? null : new Text(work, Font.Text14).Soft() });
    }

    protected override float Bleed => tip + 2;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Colours.Sheet, Corner);
        var (middle, foot) = (box.Width / 2, box.Height);
        canvas.FillShape(Shape.Polygon(new Vector2(middle - tip, foot - 1), new(middle + tip, foot - 1), new(middle, foot + tip)),
            Colours.Sheet);
        if (isBuilding) canvas.Fill(new Rect(0, 0, box.Width, 4), Palette.Warn, 2);
        base.Paint(canvas, box);
    }

    /// <summary>Its tip points here.</summary>
    public void PointTo(Vector2 place) => Place = new(MathF.Round(place.X), MathF.Round(place.Y) - tip, default, default, 0.5f, 1);
}
