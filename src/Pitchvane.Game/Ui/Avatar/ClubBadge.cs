namespace Pitchvane.Game;

/// <summary>The badge of a club in its two colours; the neutral one until it is told.</summary>
public sealed class ClubBadge : Element
{
    private int number = Club.FREE_AGENT;
    private Color first = Color.White, second = Color.Grey;

    public ClubBadge(float size = 24) => (Width, Height) = (size, size);

    public ClubBadge(Club? club, float size = 24) : this(size) => SetBadge(club);

    public void SetBadge(Club? club)
    {
        if (club is null) SetBadge(Club.FREE_AGENT, Color.White, Color.Grey);
        else SetBadge(club.GetBadge(), Utils.HexToColor(club._color1), Utils.HexToColor(club._color2));
    }

    public void SetBadge(int badgeNumber, Color colour1, Color colour2)
    {
        (number, first, second) = (badgeNumber, colour1, colour2);
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        Draw(canvas, box, number, first, second, Colours.Ground);
    }

    /// <summary>On something else that is drawn.</summary>
    public static void Draw(Canvas canvas, Rect place, Club? club)
    {
        if (club is null) Draw(canvas, place, Club.FREE_AGENT, Color.White, Color.Grey);
        else Draw(canvas, place, club.GetBadge(), Utils.HexToColor(club._color1), Utils.HexToColor(club._color2));
    }

    private static void Draw(Canvas canvas, Rect place, int number, Color first, Color second, Color? ground = null)
    {
        AvatarManager.GetClubBadge(number, out var background, out var foreground);
        canvas.DrawEdged(background, place, first, ground);
        canvas.Draw(foreground, place, second);
    }
}
