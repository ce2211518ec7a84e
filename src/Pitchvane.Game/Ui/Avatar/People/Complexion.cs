namespace Pitchvane.Game;

/// <summary>
/// Skin and hair in their colour. Multiplied alone, the darker skins come out orange and some hair olive, so a matrix
/// sets the result right: less yellow, and more distance between light and dark.
/// </summary>
public static class Complexion
{
    // Each row makes one channel of red, green, blue and a constant.
    private static readonly float[]
        skin =
        [
            1.22f, -0.82f, 0.81f, -0.11f,
            0.34f, 0.40f, 0.41f, -0.11f,
            0.23f, 0.12f, 0.70f, -0.08f,
        ],
        hair =
        [
            0.60f, 0.68f, -0.12f, -0.10f,
            -0.45f, 1.66f, -0.12f, -0.03f,
            -0.83f, 1.47f, 0.33f, 0.04f,
        ];

    public static Func<Color, Color> Skin(int id) => Corrected(AvatarManager.GetSkinColor(id), skin);

    public static Func<Color, Color> Hair(int id) => Hair(AvatarManager.GetHairColor(id));

    public static Func<Color, Color> Hair(Color colour) => Corrected(colour, hair);

    private static Func<Color, Color> Corrected(Color tint, float[] matrix) => painted =>
    {
        var (r, g, b) = (painted.R * tint.R, painted.G * tint.G, painted.B * tint.B);
        return new Color(Channel(0), Channel(4), Channel(8), painted.A);

        float Channel(int row) =>
            Math.Clamp(matrix[row] * r + matrix[row + 1] * g + matrix[row + 2] * b + matrix[row + 3], 0, 1);
    };
}
