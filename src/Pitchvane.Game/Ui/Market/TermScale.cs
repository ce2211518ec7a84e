using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Between the board's figure and what an agent asks, a bead is pulled to the offer. What suits him he ticks.</summary>
internal sealed class TermScale : BeadLine
{
    private const float lineAt = 46, bead = 10;

    private static readonly Shape tick = Shape.Svg("M6 20C12 24 16 30 20 36 28 20 42 8 60 3");

    private readonly string board, asked;
    private readonly Action<float> pulled;
    private float place;

    /// <param name="board">What stands at the near end; nothing where the board has no opinion.</param>
    /// <param name="pulled">To a part of the way; 1 is all that he asks.</param>
    public TermScale(string board, string asked, Action<float> pulled)
    {
        (this.board, this.asked, this.pulled) = (board, asked, pulled);
        (Width, Height) = (218, 88);
    }

    private bool Suits => place >= 1;

    /// <param name="part">1 is all that he asks.</param>
    public void Show(float part) => SetLook(ref place, Math.Clamp(part, 0, 1));

    protected override float Bleed => 5;

    protected override void Dragged(Vector2 point) => pulled(Math.Clamp((point.X - bead) / (Bounds.Width - 2 * bead), 0, 1));

    protected override void Paint(Canvas canvas, Rect box)
    {
        var colour = Suits ? Palette.Good : Palette.Bad;
        canvas.Fill(new(0, lineAt - 2, box.Width, 4), Color.Hex(0xD3C9B2), 2);
        var at = new Vector2(bead + place * (box.Width - 2 * bead), lineAt);
        PaintHold(canvas, at, bead + 5);
        canvas.Disc(at, bead, Suits ? Palette.Good : Color.White);
        canvas.Ring(at, bead - 2, Suits ? Palette.Good : Palette.Ink, 4);
        canvas.Write(board, new(0, 14, box.Width, 18), Font.Text14, Palette.InkSoft);
        canvas.Write(asked, new(0, 62, box.Width, 18), Font.Bold14, colour, TextAlign.Right);
        if (!Suits) return;
        canvas.Move(box.Width - 64, 0);
        canvas.StrokeShape(tick, Signature.Pen, 4);
    }
}
