namespace Pitchvane.Game;

/// <summary>What the numbers of a face code mean in colour. Pictures are multiplied by these.</summary>
public static partial class AvatarManager
{
    private static readonly Color noColour = new(0, 0, 1);

    private static readonly Color[] skins =
    [
        new(1, 1, 1),
        new(0.992157f, 0.807843f, 0.588235f),
        new(0.9339f, 0.8783f, 0.815f),
        new(1, 0.7691f, 0.5047f),
        new(0.915f, 0.6503f, 0.3496f),
        new(0.8113f, 0.5638f, 0.2793f),
        new(0.8207f, 0.5391f, 0.2129f),
        new(0.7075f, 0.4703f, 0.1969f),
        new(0.4716f, 0.295f, 0.2202f),
    ];

    private static readonly Color[] hairs =
    [
        new(0.96f, 0.96f, 0.96f),
        new(0.75f, 0.71f, 0.68f),
        new(0.88f, 0.76f, 0.58f),
        new(0.74f, 0.62f, 0.4f),
        new(0.7f, 0.44f, 0.31f),
        new(0.49f, 0.29f, 0.17f),
        new(0.41f, 0.26f, 0.016f),
        new(0.33f, 0.2f, 0.1f),
        new(0.043137f, 0.031373f, 0.007843f),
    ];

    /// <summary>The figures of the highlights are painted plainly, without a picture underneath.</summary>
    private static readonly Color[] highlightSkins =
    [
        new(0.988235f, 0.827451f, 0.701961f),
        new(0.992157f, 0.807843f, 0.588235f),
        new(0.917647f, 0.733333f, 0.517647f),
        new(0.858824f, 0.647059f, 0.513725f),
        new(0.768627f, 0.521569f, 0.4f),
        new(0.658824f, 0.427451f, 0.309804f),
        new(0.639216f, 0.376471f, 0.262745f),
        new(0.462745f, 0.235294f, 0.141176f),
        new(0.317647f, 0.14902f, 0.090196f),
    ];

    public static Color GetSkinColor(int id) => Row(skins, id);

    public static Color GetHairColor(int id) => Row(hairs, id);

    public static Color GetSkinColorforHL(int id) => Row(highlightSkins, id);

    private static Color Row(Color[] colours, int id) =>
        id % colours.Length is >= 0 and var row ? colours[row] : noColour;
}
