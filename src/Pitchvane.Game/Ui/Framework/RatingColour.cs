namespace Pitchvane.Game;

/// <summary>A rating on a plate whose colour says how good it is.</summary>
public class RatingColour : RulePlate
{
    private static readonly (int From, Color Color)[] bands =
    [
        (85, Color.Hex(0x006A01)), (70, Color.Hex(0x00BC00)), (55, Color.Hex(0xA99036)), (45, Color.Hex(0xDD7205)),
        (int.MinValue, Color.Hex(0xC61A00)),
    ];

    public RatingColour(int rating = 0, Font? font = null, float width = 32, float height = 24)
        : base("", Color.White, font, width, height) => SetRating(rating);

    /// <summary>For bars, as calm as the plates.</summary>
    public static Color GetRatingColour(int rating) => Calm(ByRule(rating));

    public void SetRating(int newRating)
    {
        Words.Value = newRating.ToString();
        Background = ByRule(newRating);
    }

    /// <summary>Something else in its place, on white.</summary>
    public void SetText(string ratingStr)
    {
        Words.Value = ratingStr;
        Background = Color.White;
    }

    private static Color ByRule(int rating) => bands.First(x => rating >= x.From).Color;
}
