using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Two clubs in their cloth, which meets on a slant; what lies between them tells the hour or the score.</summary>
public sealed class MatchCard : Element
{
    private static readonly Color middleGround = Color.Hex(0x0B1714);

    private readonly Cloth home, away;
    private readonly float edge;

    /// <param name="middle">The hour, the score, or several things of them.</param>
    /// <param name="edge">How much of the cloth shows at each end.</param>
    public MatchCard(Club hosts, Club visitors, Element middle, float height = 82, Font? font = null, float? edge = null)
    {
        (home, away) = (Cloth.Of(hosts), Cloth.OfVisitors(visitors, hosts));
        this.edge = edge ?? height * 0.7f;
        (Flow, Align, Height, Corner, Clips) = (Flow.Row, Align.Centre, height, 4, true);
        Add(Side(hosts, home, isHome: true));
        Add(new Column(align: Align.Centre, justify: Justify.Centre, width: height * 1.6f) { middle }.In(Theme.On(middleGround)));
        Add(Side(visitors, away, isHome: false));

        Row Side(Club club, Cloth cloth, bool isHome)
        {
            Element[] parts =
            [
                new Text(club._clubName, font ?? Font.Head22, align: isHome ? TextAlign.Right : TextAlign.Left, lines: 2)
                {
                    IsName = true, Grow = 1,
                },
                new ClubBadge(club, height / 2) { IsOnCloth = true },
            ];
            var room = this.edge + 12;
            return new Row(gap: 12, padding: isHome ? new(Left: room, Right: 4) : new(Left: 4, Right: room), grow: 1)
            {
                isHome ? parts : parts.Reverse(),
            }.In(cloth.Colours).With(x => x.Basis = 0);
        }
    }

    protected override bool IsSolid => true;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (middle, half, lean) = (box.Width / 2, box.Height * 0.8f, box.Height * 0.22f);
        canvas.Save();
        canvas.Clip(box, Corner);
        canvas.Fill(box with { Width = middle }, home.Ground);
        canvas.Fill(box with { X = middle, Width = middle }, away.Ground);
        home.Draw(canvas, box with { Width = edge });
        canvas.Save();
        canvas.Mirror(box);
        away.Draw(canvas, box with { Width = edge });
        canvas.Restore();
        var (left, right) = (middle - half, middle + half);
        canvas.FillShape(Shape.Polygon(
            new Vector2(left + 2 * lean, 0), new(right, 0), new(right - 2 * lean, box.Height), new(left, box.Height)), middleGround);
        canvas.Restore();
    }
}
