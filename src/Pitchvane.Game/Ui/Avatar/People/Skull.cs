using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// The shape of a head. Hair, beards, glasses and faces are drawn for the first one; on another, every point goes where that
/// one is wider or narrower, so whatever fits the first fits all.
/// </summary>
internal sealed class Skull
{
    private const float Middle = BodyShape.Middle, Temples = 60, Ears = 104, Reach = 40, JustAboveChin = 7;

    private static readonly Dictionary<(bool IsWoman, int Shape), Skull> measured = [];

    /// <summary>Half the width at each height.</summary>
    private readonly float[] halfWidths;

    private readonly float chin;

    private Skull(Vector2[][] outline)
    {
        halfWidths = [.. Enumerable.Range(0, 200).Select(y =>
            Silhouette.Crossings(outline, y + 0.01f).Select(x => Math.Abs(x.X - Middle)).DefaultIfEmpty().Max())];
        chin = outline.Max(x => x.Max(p => p.Y));
    }

    public static Skull Of(bool isWoman, int shape)
    {
        if (measured.TryGetValue((isWoman, shape), out var known)) return known;
        var head = new Wardrobe(isWoman).Get(AvatarManager.GetHead(isWoman ? 1 : 0, shape), x => x);
        return measured[(isWoman, shape)] = new(head.First(x => x.Name == "skull").Lines);
    }

    /// <summary>Where the points of this skull are on another one.</summary>
    /// <param name="share">How much of the difference counts.</param>
    /// <param name="hangs">Hair doesn't give way to a jaw that is wider: it would come off the neck.</param>
    public Func<Vector2, Vector2> Onto(Skull other, float share, bool hangs = false)
    {
        if (other == this || share <= 0) return x => x;
        var deeper = other.chin - chin;
        return point =>
        {
            var height = Math.Clamp(point.Y, Temples, chin - JustAboveChin);
            var from = HalfWidth(height);
            var wider = other.HalfWidth(height + Lower(height)) - from;
            if (hangs && wider > 0) wider *= 1 - Math.Clamp((point.Y - 130) / 40, 0, 1);
            var to = from + wider * share;
            var aside = point.X - Middle;
            var outside = Math.Abs(aside) - from;
            return new(
                Middle + (outside <= 0 ? aside * to / from : aside + MathF.Sign(aside) * (to - from) * Math.Max(0, 1 - outside / Reach)),
                point.Y + Lower(point.Y) * share);
        };

        // The chin sits lower or higher, the ears stay.
        float Lower(float y)
        {
            var down = Math.Clamp((y - Ears) / (chin - Ears), 0, 1);
            return deeper * down * down * (3 - 2 * down);
        }
    }

    private float HalfWidth(float y)
    {
        y = Math.Clamp(y, 0, halfWidths.Length - 1.1f);
        return float.Lerp(halfWidths[(int)y], halfWidths[(int)y + 1], y - (int)y);
    }
}
