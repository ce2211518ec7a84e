namespace Pitchvane.Game;

/// <summary>The badge of a club in its two colours; the neutral one until it is told.</summary>
public sealed class ClubBadge : Element
{
    private int number = Club.FREE_AGENT;
    private Color first = Color.White, second = Color.Grey;

    /// <summary>Its own colours lie around it, so it gets a rim of paper.</summary>
    public bool IsOnCloth { get; init; }

    public ClubBadge(float size = 24) => (Width, Height) = (size, size);

    public ClubBadge(Club? club, float size = 24) : this(size) => SetBadge(club);

    public void SetBadge(Club? club)
    {
        var (colour1, colour2) = ColoursOf(club);
        SetBadge(club?.GetBadge() ?? Club.FREE_AGENT, colour1, colour2);
    }

    public void SetBadge(int badgeNumber, Color colour1, Color colour2)
    {
        (number, first, second) = (badgeNumber, colour1, colour2);
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        if (IsOnCloth) DrawOnCloth(canvas, box, number, first, second);
        else Draw(canvas, box, number, first, second, Colours.Ground);
    }

    /// <summary>On something else that is drawn.</summary>
    public static void Draw(Canvas canvas, Rect place, Club? club)
    {
        var (colour1, colour2) = ColoursOf(club);
        Draw(canvas, place, club?.GetBadge() ?? Club.FREE_AGENT, colour1, colour2);
    }

    /// <summary>On something cut from the club's own cloth.</summary>
    public static void DrawOnCloth(Canvas canvas, Rect place, Club club)
    {
        var (colour1, colour2) = ColoursOf(club);
        DrawOnCloth(canvas, place, club.GetBadge(), colour1, colour2);
    }

    private static void DrawOnCloth(Canvas canvas, Rect place, int number, Color first, Color second)
    {
        AvatarManager.GetClubBadge(number, out var background, out var foreground);
        canvas.DrawRim(background, place, Palette.Sheet, place.Width * 0.035f);
        canvas.Draw(background, place, first);
        canvas.Draw(foreground, place, second);
    }

    private static (Color First, Color Second) ColoursOf(Club? club) => club?.Colours ?? (Color.White, Color.Grey);

    private static void Draw(Canvas canvas, Rect place, int number, Color first, Color second, Color? ground = null)
    {
        AvatarManager.GetClubBadge(number, out var background, out var foreground);
        canvas.DrawEdged(background, place, first, ground);
        canvas.Draw(foreground, place, second);
    }
}
