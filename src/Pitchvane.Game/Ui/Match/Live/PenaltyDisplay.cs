using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The first five kicks of each side in a shoot-out.</summary>
public sealed class PenaltyDisplay : Element
{
    private const int kicks = 5;
    private const float mark = 26, apart = 34, side = 84;

    private readonly List<bool>[] results = [[], []];

    public PenaltyDisplay() => (Visible, Width, Height) = (false, side + kicks * apart + 20, 2 * apart + 24);

    private static Fixture? Fixture => GameController.Instance?._todaysFixture;

    public void AddResult(bool home, bool goal)
    {
        var kicked = results[home ? 0 : 1];
        if (kicked.Count < kicks) kicked.Add(goal);
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.Night.Fade(0.92f), 4);
        for (var team = 0; team < 2; team++)
        {
            var y = 12 + (team + 0.5f) * apart;
            ClubBadge.Draw(canvas, Rect.Around(new(side / 2, y), mark, mark), team == 0 ? Fixture?._homeTeam : Fixture?._awayTeam);
            for (var i = 0; i < kicks; i++) PaintKick(canvas, new(side + i * apart, y), i < results[team].Count ? results[team][i] : null);
        }
    }

    private void PaintKick(Canvas canvas, Vector2 centre, bool? isIn)
    {
        if (isIn is not { } scored)
        {
            canvas.Ring(centre, mark / 2 - 2, Colours.Track, 2);
            return;
        }
        canvas.Disc(centre, mark / 2, scored ? Palette.NightGood : Palette.NightBad);
        canvas.Draw(Picture.Icon(scored ? "check" : "close"), Rect.Around(centre, mark - 6, mark - 6), Palette.Ink);
    }
}
