using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A shirt in every pattern; one of them is chosen.</summary>
public sealed class ShirtRack : Element
{
    private const int Styles = 9;

    private readonly List<(Element Mark, KitColorer Shirt)> shirts = [];
    private readonly bool isHung;

    /// <param name="isHung">On hangers, from a rail.</param>
    public ShirtRack(Action<int> chosen, bool isHung)
    {
        (Flow, this.isHung) = (Flow.Layers, isHung);
        if (isHung) Add(new Drawing((canvas, box) => canvas.Fill(new(0, 6, box.Width, 6), Palette.InkFaint, 3)));
        var row = new Grid([.. Enumerable.Repeat(Length.Rest, Styles)]);
        for (var style = 1; style <= Styles; style++)
        {
            var number = style;
            var shirt = new KitColorer(isHung ? 56 : 44);
            var below = new Element().Size(48, 4).Corner(2).Margin(new Sides(Top: 6));
            var place = new Tile(() => chosen(number))
            {
                new Column(align: Align.Centre, grow: 1, padding: isHung ? 0 : (5, 0))
                {
                    isHung ? new Drawing(PaintHanger).Size(40, 20) : null, shirt, isHung ? below : null,
                },
            }.Corner(4);
            shirts.Add((isHung ? below : place, shirt));
            row.Add(place);
        }
        Add(row);
    }

    public void Show(Kit kit)
    {
        for (var i = 0; i < shirts.Count; i++)
        {
            shirts[i].Shirt.Kit = kit with { Style = i + 1 };
            var mark = kit.Style == i + 1 ? Palette.Ink : Color.None;
            if (isHung) shirts[i].Mark.Background = mark;
            else shirts[i].Mark.Frame(mark, 2);
        }
    }

    private static void PaintHanger(Canvas canvas, Rect box)
    {
        canvas.Ring(new Vector2(box.Width / 2, 4), 4, Palette.Ink, 2);
        canvas.StrokeShape(Shape.Svg("M8 20L20 9L32 20"), Palette.Ink, 2);
    }
}
