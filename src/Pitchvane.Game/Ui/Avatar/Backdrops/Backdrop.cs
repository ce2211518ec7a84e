using System.Numerics;
using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

/// <summary>
/// The places that people speak from, in the colours of a club, mostly the user's. Each is drawn in units of its own, 1216 by 660.
/// </summary>
internal static partial class Backdrop
{
    public const float Wide = 1216, High = 660;

    private static readonly Color gold = Color.Hex(0xD9B04A), darkGold = Color.Hex(0xB98C2C),
        sky = Color.Hex(0xBFDDE8), cloud = Color.Hex(0xE6F1F4),
        grass = Color.Hex(0x2C8A5C), mownGrass = Color.Hex(0x267B52), chalk = Color.Hex(0xF4F6F0);

    /// <summary>What is seen of a place behind somebody who stands close: its upper left corner and its width.</summary>
    private static (float Left, float Top, float Width) View(AvatarBackground place) => place switch
    {
        AvatarBackground.Office => (20, 20, 460),
        AvatarBackground.StadiumBox => (400, 50, 470),
        AvatarBackground.Advertisers => (66, 30, 520),
        AvatarBackground.TreatmentRoom => (10, 10, 420),
        _ => (328, 20, 480),
    };

    /// <summary>Fills the box with as much of the place as is seen behind one person.</summary>
    public static void PaintBehindSpeaker(Canvas canvas, Rect box, AvatarBackground place, Club? host = null)
    {
        var (left, top, width) = View(place);
        // A broad box shows more of the place to both sides, rather than hardly any of its height.
        var whole = box.Height / (High - top);
        var scale = Math.Max(Math.Clamp(box.Width / width, whole, 1.4f * whole), box.Width / Wide);
        left = Math.Clamp(left + (width - box.Width / scale) / 2, 0, Math.Max(0, Wide - box.Width / scale));
        canvas.Save();
        canvas.Scale(scale);
        canvas.Move(-left, -top);
        Paint(canvas, place, host?.Colours ?? (Palette.Club1, Palette.Club2));
        canvas.Restore();
    }

    /// <summary>All of the place, for whoever has company in it. Of its floor a low box shows less.</summary>
    public static void PaintRoom(Canvas canvas, Rect box, AvatarBackground place, Club? host = null)
    {
        canvas.Save();
        canvas.Scale(Math.Max(box.Width / Wide, box.Height / High));
        Paint(canvas, place, host?.Colours ?? (Palette.Club1, Palette.Club2));
        canvas.Restore();
    }

    private static void Paint(Canvas canvas, AvatarBackground place, (Color First, Color Second) colours)
    {
        switch (place)
        {
            case AvatarBackground.Office:
                PaintOffice(canvas);
                break;
            case AvatarBackground.StadiumBox:
                PaintStadiumBox(canvas, colours);
                break;
            case AvatarBackground.LockerRoom:
                PaintLockerRoom(canvas);
                break;
            case AvatarBackground.Advertisers:
                PaintAdvertisers(canvas);
                break;
            case AvatarBackground.TreatmentRoom:
                PaintTreatmentRoom(canvas);
                break;
        }
    }

    /// <summary>Mown stripes that run towards the horizon.</summary>
    private static void PaintStripes(Canvas canvas, int count, Func<int, Vector2[]> corners)
    {
        for (var i = 0; i < count; i++) canvas.FillShape(Shape.Polygon(corners(i)), mownGrass);
    }
}
