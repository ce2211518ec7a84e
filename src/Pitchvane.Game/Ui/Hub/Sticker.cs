namespace Pitchvane.Game;

/// <summary>An achievement as a sticker in its place, or the place that waits for it.</summary>
internal sealed class Sticker(AchievementManager.Achievement achievement, Sticker.State state) : Element
{
    /// <summary>To be won, won but still in its packet, or stuck in.</summary>
    public enum State { ToCome, Waiting, Stuck }

    private static readonly Color ghost = Color.Hex(0xC9BFA6), ghostGround = Color.Hex(0xEFE7D5), ghostRay = Color.Hex(0xE9DFC9),
        waitingGround = Color.Hex(0xE4EFB9), waitingRay = Color.Hex(0xD5E58F),
        waitingEdge = Color.Hex(0x8FAE1E), number = Color.Hex(0x7C7359);

    private static readonly (Color Ground, Color Ray)[] papers =
    [
        (Color.Hex(0x1D6B49), Color.Hex(0x26805A)), (Color.Hex(0x1F4E8C), Color.Hex(0x2A62AB)), (Color.Hex(0x8E1B2E), Color.Hex(0xA52A3E)),
        (Color.Hex(0xE8B32B), Color.Hex(0xF3C13A)), (Color.Hex(0x1E7A7A), Color.Hex(0x2A9090)), (Color.Hex(0xB4552D), Color.Hex(0xC9683D)),
        (Color.Hex(0x4F97CF), Color.Hex(0x6FAEDD)),
    ];

    private readonly StickerMotif motif = StickerMotif.Of(achievement);

    protected override float Bleed => 6;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var isStuck = state == State.Stuck;
        var edge = isStuck ? MathF.Max(5, box.Width * 0.04f) : 0;
        if (isStuck)
        {
            canvas.Fill(box with { X = 3, Y = 4 }, Palette.Ink.Fade(0.16f));
            canvas.Fill(box, Color.White);
        }
        canvas.Save();
        canvas.Clip(box.Shrink(edge), isStuck ? 0 : 3);
        var (ground, ray) = isStuck ? papers[(int)achievement % papers.Length]
            : state == State.Waiting ? (waitingGround, waitingRay) : (ghostGround, ghostRay);
        canvas.Fill(box, ground);
        Sunburst.Paint(canvas, box, ray);
        PaintMotif(canvas, box, isStuck ? Palette.TextOn(ground) : ghost);
        canvas.Restore();
        if (isStuck) return;
        if (state == State.Waiting) canvas.Frame(box, waitingEdge, 4, 3);
        else
        {
            var (right, foot) = (box.Width - 1, box.Height - 1);
            canvas.Dash(Shape.Polygon(new(1, 1), new(right, 1), new(right, foot), new(1, foot)), ghost, 1.5f, 6, 5);
        }
        canvas.Write($"{(int)achievement + 1}", new(9, 6, 60, 20), Font.Head17, number);
    }

    private void PaintMotif(Canvas canvas, Rect box, Color ink)
    {
        if (motif.Trophy is { } trophy)
        {
            var height = box.Height * 0.78f;
            var place = new Rect((box.Width - height / 1.2f) / 2, box.Height * 0.94f - height, height / 1.2f, height);
            if (state == State.Stuck) canvas.Draw(trophy, place);
            else canvas.Draw(trophy, place, ink);
        }
        else if (motif.Figure.Length > 0)
        {
            var size = box.Height * (motif.Figure.Length > 2 ? 0.5f : 0.76f);
            var line = new Rect(0, box.Height * 0.52f - size / 2, box.Width, size);
            canvas.Write(motif.Figure, line, new Font(Face.Condensed, size, size), ink, TextAlign.Centre);
        }
        else
        {
            var size = box.Height * 0.56f;
            canvas.Draw(Picture.Icon(motif.Sign), Rect.Around(new(box.Width / 2, box.Height * 0.55f), size, size), ink);
        }
    }
}
