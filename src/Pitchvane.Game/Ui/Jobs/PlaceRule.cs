namespace Pitchvane.Game;

/// <summary>
/// A division from first to last on one line, green as far as a club's board is content. The badge stands where its squad belongs,
/// so that everybody sees how kind a job is before he reads it.
/// </summary>
internal sealed class PlaceRule : Element
{
    private static readonly Color content = Color.Hex(0x2E9058), angry = Color.Hex(0xD9A79B);

    private readonly float thickness, asked;

    public PlaceRule(Club club, float badge, float thickness)
    {
        float clubs = Math.Max(club._currentLeague?.GetTeamCount() ?? 1, 1);
        (this.thickness, asked) = (thickness, club.GetLowestPlaceAsked() / clubs);
        (Flow, Height) = (Flow.Layers, badge + 2);
        Add(new ClubBadge(club, badge).Centred(Length.Part((club.GetPlaceOfSquad() - 0.5f) / clubs), Length.Part(0.5f)));
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var line = new Rect(0, (box.Height - thickness) / 2, box.Width, thickness);
        canvas.Save();
        canvas.Clip(line, thickness / 2);
        canvas.Fill(line with { Width = box.Width * asked - 1 }, content);
        canvas.Fill(line with { X = box.Width * asked + 1, Width = box.Width * (1 - asked) }, angry);
        canvas.Restore();
    }
}
