namespace Pitchvane.Game;

public static partial class Utils
{
    /// <summary>Six or eight hexadecimal digits, alpha last. What is no colour is grey.</summary>
    public static Color HexToColor(string? hex, bool invert = false)
    {
        var text = hex;
        hex = hex?.Replace("0x", "", StringComparison.Ordinal).Replace("#", "", StringComparison.Ordinal);
        if (hex is not { Length: >= 6 } || !Byte(hex, 0, out var red) || !Byte(hex, 2, out var green) || !Byte(hex, 4, out var blue))
            return Nothing();
        var alpha = 255;
        if (hex.Length == 8 && !Byte(hex, 6, out alpha)) return Nothing();
        if (invert) (red, green, blue) = (255 - red, 255 - green, 255 - blue);
        return new Color(red / 255f, green / 255f, blue / 255f, alpha / 255f);

        Color Nothing()
        {
            if (!string.IsNullOrEmpty(text)) Log.WarnOnce($"{text} is no colour");
            return Color.Grey;
        }

        static bool Byte(string text, int start, out int value) => int.TryParse(text.AsSpan(start, 2),
            System.Globalization.NumberStyles.AllowHexSpecifier, System.Globalization.CultureInfo.InvariantCulture, out value);
    }
    public static string ColorToHex(Color color)
    {
        return $"{Byte(color.R):X2}{Byte(color.G):X2}{Byte(color.B):X2}";

        static int Byte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
    }
}
