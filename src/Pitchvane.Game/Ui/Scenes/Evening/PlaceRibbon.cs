namespace Pitchvane.Game;

/// <summary>
/// All places of a league in a row: those that keep a promise in the club's colour, the badge where its squad belongs, and at the edge
/// those that go up or down.
/// </summary>
internal sealed class PlaceRibbon : Element
{
    public const float High = 50;

    private const float slides = 0.25f;

    private static readonly Color sheet = Color.Hex(0xFBF8F0), beyond = Color.Hex(0x7B7A6C);

    private readonly Club club;
    private readonly int places, squad, up, down;
    private float kept;
    private int promised;

    public PlaceRibbon(Club club, int promised)
    {
        (this.club, this.promised, kept, Height) = (club, promised, promised, High);
        var league = club._currentLeague;
        places = Math.Max(league?.GetTeamCount() ?? 1, 1);
        squad = club.GetPlaceOfSquad();
        (up, down) = (league?.GetPromotionCount(true) ?? 0, league?.GetRelegationCount(false) ?? 0);
    }

    public void Promise(int place)
    {
        var (from, to) = (kept, place);
        promised = place;
        Motion.Start(slides, x =>
        {
            kept = float.Lerp(from, to, x);
            Repaint();
        });
    }

    /// <summary>The middle of a place, as a part of a league's ribbon.</summary>
    public static float MiddleOf(Club club, int place) => (place - 0.5f) / Math.Max(club._currentLeague?.GetTeamCount() ?? 1, 1);

    protected override void Paint(Canvas canvas, Rect box)
    {
        var wide = box.Width / places;
        canvas.Fill(box with { X = 8, Y = 8 }, Color.Hex(0x3B2615).Fade(0.35f));
        canvas.Fill(box, sheet);
        canvas.Fill(box with { Width = kept * wide }, Color.Lerp(sheet, club.Colours.First, 0.42f));
        for (var place = 1; place <= places; place++)
        {
            var cell = new Rect((place - 1) * wide, 0, wide, box.Height);
            if (place > 1) canvas.Fill(new(cell.X, 8, 1, box.Height - 16), Palette.Ink.Fade(0.22f));
            if (place <= up || place > places - down)
                canvas.Fill(new(cell.X + 1, box.Height - 6, wide - 2, 6), place <= up ? Palette.Good : Palette.Bad);
            if (place == squad) continue;
            var font = place == promised ? Font.Head28 : wide < 36 ? Font.Head17 : Font.Head22;
            canvas.Write($"{place}", cell, font.AsWritten with { LineHeight = box.Height }, place > promised ? beyond : Palette.Ink,
                TextAlign.Centre);
        }
        var badge = Math.Min(40, wide + 4);
        ClubBadge.DrawOnCloth(canvas, Rect.Around(new((squad - 0.5f) * wide, box.Height / 2), badge, badge), club);
    }
}
