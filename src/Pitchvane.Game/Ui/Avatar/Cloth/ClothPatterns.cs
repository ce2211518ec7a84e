using System.Numerics;

namespace Pitchvane.Game;

public enum ClothPattern { Plain, Stripes, Hoops, Sleeves, Halves, Checks, Sash, Chevron, Belt, Pins, Points, Cuffs, Diamonds }

/// <summary>The shapes of a club's second colour on a piece of its cloth.</summary>
internal static class ClothPatterns
{
    /// <summary>Lower, and it is a bar that shows how much of something a club has.</summary>
    private const float leastBand = 20;

    /// <summary>As the shirts of the kit styles from 2 on.</summary>
    private static readonly ClothPattern[] ofStyles =
    [
        ClothPattern.Stripes, ClothPattern.Hoops, ClothPattern.Sleeves, ClothPattern.Halves, ClothPattern.Checks, ClothPattern.Sash,
        ClothPattern.Chevron, ClothPattern.Pins,
    ];

    /// <summary>Every second club wears a plain shirt; its number gives it one of these.</summary>
    private static readonly ClothPattern[] ofPlainShirts =
        [ClothPattern.Chevron, ClothPattern.Belt, ClothPattern.Pins, ClothPattern.Points, ClothPattern.Cuffs, ClothPattern.Diamonds];

    /// <summary>By 94 first: so the fewest clubs of one division look the same.</summary>
    public static ClothPattern Of(int style, int number) =>
        style >= 2 && style - 2 < ofStyles.Length ? ofStyles[style - 2] : ofPlainShirts[Math.Abs(number) % 94 % ofPlainShirts.Length];

    /// <summary>A piece hardly wider than high shows the pattern once, a long one repeats it.</summary>
    public static void Cut(ShapeBuilder cloth, ClothPattern pattern, float width, float height)
    {
        var (unit, isShort) = (height / 16, width < 2 * height);
        switch (pattern)
        {
            case ClothPattern.Stripes:
                for (var x = 4 * unit; x < width; x += 8 * unit) Box(x, 0, 4 * unit, height);
                break;
            case ClothPattern.Hoops:
                Box(0, 3.2f * unit, width, 3.2f * unit);
                Box(0, 9.6f * unit, width, 3.2f * unit);
                break;
            case ClothPattern.Sleeves when isShort:
                cloth.Add([Vector2.Zero, new(height * 0.3f, 0), new(height * 0.12f, height), new(0, height)]);
                cloth.Add([new(width, 0), new(width - height * 0.3f, 0), new(width - height * 0.12f, height), new(width, height)]);
                break;
            case ClothPattern.Sleeves:
                cloth.Add([new(width - height * 1.1f, 0), new(width, 0), new(width, height), new(width - height * 0.5f, height)]);
                Slant(width - height * 1.75f, height * 0.35f, -height * 0.6f);
                break;
            case ClothPattern.Halves when height < leastBand: // one beside the other would look like two clubs
                Box(0, height / 2, width, height / 2);
                break;
            case ClothPattern.Halves:
                Box(width / 2, 0, width / 2, height);
                break;
            case ClothPattern.Checks:
                for (var i = 0; i * height / 2 < width; i++) Box(i * height / 2, i % 2 * height / 2, height / 2, height / 2);
                break;
            case ClothPattern.Sash when isShort:
                Slant(width * 0.6f, width * 0.44f, width * 0.64f);
                break;
            case ClothPattern.Sash:
                for (var x = width - height * 1.6f; x > -height * 2; x -= height * 3.6f) Slant(x, height * 0.9f, height);
                break;
            case ClothPattern.Chevron when isShort:
                Arrow((width - height * 0.84f) / 2);
                break;
            case ClothPattern.Chevron:
                for (var i = 0; i < Math.Min(5, width / height - 1); i++) Arrow(width - height * (1.3f + 0.95f * i));
                break;
            case ClothPattern.Belt:
                Box(0, 5.5f * unit, width, 5 * unit);
                break;
            case ClothPattern.Pins:
                for (var x = 3 * unit; x < width; x += 5 * unit) Box(x, 0, 0.9f * unit, height);
                break;
            case ClothPattern.Points:
                for (var x = 0f; x < width; x += height * 0.75f)
                    cloth.Add([new(x, height), new(x + height * 0.375f, height * 0.42f), new(x + height * 0.75f, height)]);
                break;
            case ClothPattern.Cuffs:
                Box(0, 10.4f * unit, width, 1.4f * unit);
                Box(0, 13 * unit, width, 3 * unit);
                break;
            case ClothPattern.Diamonds:
                for (var x = 0f; x < width; x += height * 0.8f)
                    cloth.Add([new(x, height / 2), new(x + height * 0.4f, height * 0.08f), new(x + height * 0.8f, height / 2),
                        new(x + height * 0.4f, height * 0.92f)]);
                break;
        }

        void Box(float x, float y, float wide, float high) =>
            cloth.Add([new(x, y), new(x + wide, y), new(x + wide, y + high), new(x, y + high)]);

        // From the right shoulder down to the left, or with a negative lean the other way.
        void Slant(float x, float wide, float lean) =>
            cloth.Add([new(x, 0), new(x + wide, 0), new(x + wide - lean, height), new(x - lean, height)]);

        void Arrow(float x) => cloth.Add([new(x, 0), new(x + height * 0.42f, 0), new(x + height * 0.84f, height / 2),
            new(x + height * 0.42f, height), new(x, height), new(x + height * 0.42f, height / 2)]);
    }
}
