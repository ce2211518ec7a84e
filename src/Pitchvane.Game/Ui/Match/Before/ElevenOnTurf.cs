namespace Pitchvane.Game;

/// <summary>
/// The markers of an eleven where it stands, on the real pitch: whoever is farther away stands closer to his neighbours and is
/// smaller. They are as large as the lines of the formation leave them room.
/// </summary>
internal sealed class ElevenOnTurf(float height) : Element
{
    private const float edge = 10, atFarEnd = 0.84f, smallestFace = 36, largestFace = 112;

    /// <summary>A head may reach into the line in front of it.</summary>
    private const float overlap = 10;

    /// <summary>Above a wide attack lie the choices, left and right.</summary>
    private const float choices = 92, wide = 0.26f;

    /// <summary>From one line to the next: as high may be what lies beside the keeper.</summary>
    public float LineHeight { get; private set; }

    public void LineUp(FormationID formation)
    {
        var places = FormationPitch.PlacesOf(formation);
        var isWide = Array.Exists(places, x => x.Y < 0.2f && Math.Abs(x.X - 0.5f) > wide);
        var (top, lines) = (isWide ? choices : edge, FormationPitch.CountLines(formation));
        var room = height - edge - top;
        var face = Math.Clamp(room / lines - PlayerSelectMarker.PlateHeight + overlap, smallestFace, largestFace);
        var first = places.Min(x => x.Y);
        var depth = places.Max(x => x.Y) - first;
        var half = (face + PlayerSelectMarker.PlateHeight) / 2;
        LineHeight = (room - 2 * half) / (lines - 1);
        for (var slot = 0; slot < places.Length && slot < Children.Count; slot++)
        {
            var nearness = (places[slot].Y - first) / depth;
            var across = 0.5f + (places[slot].X - 0.5f) * float.Lerp(atFarEnd, 1, nearness);
            Children[slot].Find<PlayerSelectMarker>()!.FaceSize = face * float.Lerp(0.88f, 1, nearness);
            Children[slot].Centred(Length.Part(across), top + half + nearness * (room - 2 * half));
        }
    }
}
