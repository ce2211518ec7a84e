using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A club's cloth with its badge, hung up by its upper edge.</summary>
public sealed class Pennant : Element
{
    private readonly Club club;
    private readonly Cloth cloth;

    public Pennant(Club club, float width, float height, Cloth? cloth = null)
    {
        (this.club, this.cloth) = (club, cloth ?? Cloth.Of(club));
        (Width, Height) = (width, height);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var tails = box.Height - box.Width * 0.2f;
        canvas.Save();
        canvas.Clip(Shape.Polygon(Vector2.Zero, new(box.Width, 0), new(box.Width, box.Height), new(box.Width / 2, tails),
            new(0, box.Height)));
        cloth.Draw(canvas, box);
        var badge = box.Width * 0.62f;
        ClubBadge.DrawOnCloth(canvas, new((box.Width - badge) / 2, box.Height / 2 - box.Width * 0.46f, badge, badge), club);
        canvas.Restore();
        // Its shadow on the wall shows to the right and below, also on a wall of its own colour.
        canvas.FillShape(Shape.Polygon(new Vector2(box.Width, 0), new(box.Width + 7, 6), new(box.Width + 7, box.Height + 7),
            new(box.Width / 2 + 5, tails + 8), new(5, box.Height + 7), new(0, box.Height), new(box.Width / 2, tails),
            new(box.Width, box.Height)), Color.Black.Fade(0.25f));
    }
}
