namespace Pitchvane.Game;

/// <summary>
/// A bar cut from a club's cloth: its badge on the full pattern, beside it what stands in the braces, and at the far end the
/// pattern once more, held back under words.
/// </summary>
public class ClubBar : Element
{
    private readonly float tab;
    private Func<Club?> owner = () => MyClub;
    private Cloth cloth;
    private Theme? colours;

    /// <param name="tab">How wide the piece with the badge is.</param>
    public ClubBar(Length height, float tab, float far, float gap = 0)
    {
        (this.tab, Far) = (tab, far);
        (Flow, Align, Clips, Height, Gap) = (Flow.Row, Align.Centre, true, height, gap);
        MakeRoom(MyClub);
    }

    public ClubBar(Club? club, Length height, float tab, float far, float gap = 0) : this(height, tab, far, gap) => Wear(club);

    public override Theme Colours
    {
        get
        {
            var now = Cloth.Of(owner());
            if (colours is null || now != cloth) (cloth, colours) = (now, now.Colours);
            return colours;
        }
    }

    /// <summary>How much of the far end the pattern takes.</summary>
    protected float Far { get; init; }

    protected override bool IsSolid => true;

    protected override Color TextColor => Colours.Text;

    /// <summary>From now on it is another club's than the user's own; nobody's is of plain ink.</summary>
    public void Wear(Club? club)
    {
        owner = () => club;
        MakeRoom(club);
        RepaintAll();
    }

    private void MakeRoom(Club? club) => Padding = new(Left: club is null || tab == 0 ? 24 : tab + 16, Right: 24);

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (ground, club) = (Colours.Ground, owner());
        canvas.Save();
        canvas.Clip(box, Corner);
        canvas.Fill(box, ground);
        if (Far > 0) cloth.Draw(canvas, new(box.Width - Far, 0, Far, box.Height), isUnderWords: true, lean: box.Height / 2);
        if (club is not null && tab > 0)
        {
            cloth.Draw(canvas, box with { Width = tab });
            ClubBadge.DrawOnCloth(canvas, Rect.Around(new(tab / 2, box.Height / 2), box.Height * 0.58f, box.Height * 0.58f), club);
        }
        if (Palette.NeedsEdge(ground)) canvas.Fill(new(0, box.Height - 1, box.Width, 1), Palette.Ink);
        canvas.Restore();
    }
}
