using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Whose seats are sold. The best of them, at the halfway line, go first; the visitors have a block of their own. On match day
/// somebody sits on each.
/// </summary>
/// <param name="home">The share of the seats that the club's own fans have bought.</param>
/// <param name="away">The same of the visitors' block.</param>
internal sealed class SeatHolders(float home, float away, (Color First, Color Second) hosts, (Color First, Color Second) visitors,
    bool isThere)
{
    private const float seatWidth = 1.5f, taken = 0.86f;

    private static readonly Color free = Color.Hex(0xD9D2C2);
    private static readonly Color[] coats =
        [GroundColours.Ink, GroundColours.Cream, GroundColours.Slate, GroundColours.Blue, GroundColours.Iron, GroundColours.Brick];
    private static readonly Color[] skins =
        [Color.Hex(0xE0B896), Color.Hex(0xC99A74), Color.Hex(0x8A5A3C), Color.Hex(0x5E3B26), Color.Hex(0xE0B896)];

    private readonly List<float> all = [];

    /// <summary>They have come: there is a match.</summary>
    public bool AreThere => isThere;

    /// <summary>How good the worst seat is that still found somebody; unknown until all have been counted.</summary>
    private float? limit;

    /// <summary>All seats of the stadium have been offered once.</summary>
    public void Settle()
    {
        all.Sort();
        limit = home >= 1 || all.Count == 0 ? float.PositiveInfinity : all[Math.Min(all.Count - 1, (int)(all.Count * home))];
    }

    /// <summary>One row, from its left to its right end; its seats look outwards from there.</summary>
    public void Fill(GroundModel model, Vector3 left, Vector3 right, Vector3 outward)
    {
        var count = Math.Max(1, (int)MathF.Round(Vector3.Distance(left, right) / seatWidth));
        var back = Vector3.Normalize(outward) * 0.55f;
        for (var i = 0; i < count; i++)
        {
            var (a, b) = (Vector3.Lerp(left, right, (float)i / count), Vector3.Lerp(left, right, (i + taken) / count));
            var middle = (a + b) / 2;
            var (isVisitors, chance) = (middle.X > 50 && middle.Z is > -26 and < 8, Chance(middle, 0));
            var goodness = chance * 0.5f + MathF.Min(1, new Vector2(middle.X / 70, middle.Z / 90).Length() * 0.9f) * 0.5f;
            if (limit is null)
            {
                if (!isVisitors) all.Add(goodness);
                continue;
            }
            var isSold = isVisitors ? chance < away : goodness < limit;
            var colours = isVisitors ? visitors : hosts;
            var color = isSold ? colours.First : free;
            var up = new Vector3(0, 0.8f, 0);
            model.Face(color, -outward, a, b, b + up, a + up);
            model.Face(color, Vector3.UnitY, a + up, b + up, b + up + back, a + up + back);
            if (isSold && isThere) Sit(model, a + up, b + up, outward, colours, Chance(middle, 3));
        }
    }

    /// <summary>A coat and a head; some stand.</summary>
    private static void Sit(GroundModel model, Vector3 left, Vector3 right, Vector3 outward, (Color First, Color Second) colours, float who)
    {
        var shoulders = 0.85f + (who * 7 % 1 < 0.3f ? 0.5f : 0);
        var coat = who < 0.5f ? colours.First : who < 0.72f ? colours.Second : coats[(int)(who * 97) % coats.Length];
        Pane(coat, 0.12f, 0, shoulders);
        Pane(skins[(int)(who * 53) % skins.Length], 0.3f, shoulders, shoulders + 0.6f);

        void Pane(Color color, float cut, float foot, float top)
        {
            var (a, b) = (Vector3.Lerp(left, right, cut), Vector3.Lerp(right, left, cut));
            if (model.IsForClip)
            {
                var (middle, half) = ((left + right) / 2, new Vector3(0, 0, 0.5f - cut));
                (a, b, outward) = (middle - half, middle + half, Vector3.UnitX);
            }
            model.Face(color, -outward,
                a with { Y = a.Y + foot }, b with { Y = b.Y + foot }, b with { Y = b.Y + top }, a with { Y = a.Y + top });
        }
    }

    /// <summary>From 0 to below 1, always the same for the same seat.</summary>
    private static float Chance(Vector3 seat, float salt)
    {
        var value = MathF.Sin(MathF.Round(seat.X * 1.4f) * 12.9898f + salt * 78.233f + MathF.Round(seat.Z * 1.4f) * 37.719f) * 43758.547f;
        return value - MathF.Floor(value);
    }
}
