namespace Pitchvane.Game;

/// <summary>
/// A plate whose colour the rules give: for a position, a rating, a result or a contract. Theirs are loud, so they are painted up
/// to a third darker, as far as white figures need it.
/// </summary>
public class RulePlate(string text, Color color, Font? font = null, float width = 32, float height = 24)
    : Plate(text, color, font, width, height)
{
    private const float clear = 6, mostInk = 1 / 3f;

    protected override Color? Painted => Background is { } loud && loud != Color.White ? Calm(loud) : Background;

    public static Color Calm(Color loud)
    {
        var calm = loud;
        for (var ink = mostInk / 6; calm.Contrast(Color.White) < clear && ink <= mostInk + 0.01f; ink += mostInk / 6)
            calm = Color.Lerp(loud, Palette.Ink, ink);
        return calm;
    }
}
