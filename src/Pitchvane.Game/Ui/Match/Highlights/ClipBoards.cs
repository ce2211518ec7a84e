namespace Pitchvane.Game;

/// <summary>Hoardings around the pitch with the sponsors' names, painted once.</summary>
internal sealed class ClipBoards : IDisposable
{
    public const float Behind = 61.3f, Beside = 41, High = 1.02f;

    private const int acrossPitch = 13;
    private const float length = 2 * Beside / acrossPitch;

    private static readonly Color shade = Color.Bytes(4, 16, 12, 51);

    private readonly Bitmap[] boards;

    public ClipBoards(float scale, GroundPlan plan) => boards = [.. SponsorsAt(plan).Select(x => Make(x, scale))];

    /// <summary>The smaller a stadium is, the fewer want to be read there, and a village has none.</summary>
    public static Sponsor[] SponsorsAt(GroundPlan plan)
    {
        var all = SponsorshipManager.sponsors;
        return [.. Enumerable.Range(0, Math.Min(Math.Min(12, 3 * (plan.Tier - 1)), all.Length))
            .Select(i => all[(plan.Tier * 5 + plan.Seating + i * 7) % all.Length])];
    }

    public void Dispose()
    {
        foreach (var board in boards) board.Dispose();
    }

    public void PaintBehind(Canvas canvas, ClipCamera camera, int end)
    {
        if (boards.Length == 0) return;
        var y = camera.Y(Behind * end);
        if (end > 0) canvas.Fill(new(camera.X(-Beside), y, 2 * Beside * camera.Scale, 0.3f * camera.Scale), shade);
        for (var i = 0; i < acrossPitch; i++)
        {
            var place = new Rect(camera.X(-Beside + i * length), camera.Y(Behind * end, High),
                length * camera.Scale, High * ClipFigure.Up * camera.Scale);
            if (!camera.Sees(place)) continue;
            if (end > 0) canvas.Draw(boards[i % boards.Length], place);
            else canvas.Fill(place, Color.Hex(i % 2 == 0 ? 0x2B463B : 0x253E34)); // their backs
        }
    }

    /// <summary>Along a touchline they are seen from above, and lean back a little.</summary>
    public void PaintBeside(Canvas canvas, ClipCamera camera, int side)
    {
        for (var i = 0; i < 2 * Behind / length && boards.Length > 0; i++)
        {
            var centre = camera.At(new(side * (Beside + 0.4f), Behind - 0.4f - (i + 0.5f) * length));
            var (wide, high) = (length * camera.Scale, High * ClipFigure.Up * camera.Scale);
            if (!camera.Sees(Rect.Around(centre, high, wide))) continue;
            canvas.Save();
            canvas.Turn(-90 * side, centre.X, centre.Y);
            canvas.Draw(boards[(i * 5 + 3) % boards.Length], Rect.Around(centre, wide, high));
            canvas.Restore();
        }
    }

    private static Bitmap Make(Sponsor sponsor, float scale) => Picture.Paint(length * scale, High * ClipFigure.Up * scale, canvas =>
    {
        var (wide, high) = (length * scale, High * ClipFigure.Up * scale);
        var (ground, letters) = (Utils.HexToColor(sponsor.colour1), Utils.HexToColor(sponsor.colour2));
        canvas.Fill(new(0, 0, wide - 2, high), ground);
        canvas.Fill(new(0, 0, wide - 2, 0.08f * scale), Color.Lerp(ground, Color.White, 0.35f));
        canvas.Fill(new(wide - 2 - 0.12f * scale, 0, 0.12f * scale, high), shade);
        canvas.Write(sponsor.name, new(6, 0.05f * scale, wide - 14, high),
            Font.Head17 with { Size = 0.62f * scale, LineHeight = 0.7f * scale }, letters, TextAlign.Centre);
    }, Ui.PixelScale);
}
