namespace Pitchvane.Game;

/// <summary>
/// What lies around the pitch on the day of the match, from the stands to the sheep: pictures of the ground's own model, taken just
/// as a clip looks at it.
/// </summary>
/// <param name="ends">Whether anything is seen of the land behind the upper and the lower goal; a stand would hide it.</param>
internal sealed class ClipLand(GroundDay match, (bool Upper, bool Lower) ends)
{
    /// <summary>A yard of a clip in the metres of the ground, and how much shorter the ground looks from there.</summary>
    private const float metres = 52 / ClipGround.Length, depth = 0.7809f;

    private readonly GroundDay day = match with { IsOpen = true, IsForClip = true };

    /// <summary>Left, foot, width and depth in yards: along the pitch, and behind the goals.</summary>
    private readonly Rect[] parts =
    [
        new(-54.4f, -62, 13.2f, 124), new(41.2f, -62, 13.2f, 124),
        .. ends.Upper ? (Rect[])[new(-54.4f, 61.2f, 108.8f, 9.2f)] : [], .. ends.Lower ? (Rect[])[new(-54.4f, -70.4f, 108.8f, 9.2f)] : [],
    ];

    /// <summary>Orders them before the first clip.</summary>
    /// <param name="largest">Points to the yard with the camera as near as it comes.</param>
    public void Prepare(float largest)
    {
        foreach (var part in parts) Find(part, largest, isUrgent: false);
    }

    public void Paint(Canvas canvas, ClipCamera camera, float largest)
    {
        foreach (var part in parts)
        {
            var (left, foot, width, high) = part;
            var place = camera.Area(left, foot, left + width, foot + high);
            if (!camera.Sees(place) || Find(part, largest, isUrgent: true) is not { } picture) continue;
            canvas.Save();
            canvas.Move(place.X, place.Y);
            canvas.Scale(place.Width / picture.Width, place.Height / picture.Height);
            canvas.Draw(picture);
            canvas.Restore();
        }
    }

    private Bitmap? Find(Rect part, float largest, bool isUrgent)
    {
        var (left, foot, width, high) = part;
        var fineness = largest * ClipEye.Fineness * Ui.PixelScale * (high > width ? 0.75f : 1);
        var view = GroundCamera.FromAfar((foot + high / 2) * metres, (left + width / 2) * metres, width * metres, ClipFigure.Up);
        return GroundAlbum.Find(day, view, (int)(width * fineness), (int)(high * fineness * depth), () => { }, isUrgent)?.Picture;
    }
}
