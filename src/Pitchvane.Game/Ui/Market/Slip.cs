namespace Pitchvane.Game;

/// <summary>The user's own paper on a table, with his club's cloth along its edge.</summary>
internal sealed class Slip : Column
{
    private const float edge = 10;

    public Slip(float gap = 8) : base(gap: gap, justify: Justify.Centre, grow: 1) =>
        (Padding, Theme) = (DealRoom.IsTall ? new(20, edge + 16, 20, 16) : new(edge + 24, 16, 24, 16), Theme.Paper);

    protected override bool IsSolid => true;

    protected override float Bleed => 10;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box.Move(6, 8), Color.Hex(0x2A190D).Fade(0.5f));
        canvas.Fill(box, Color.Hex(0xFDFBF5));
        Cloth.Of(MyClub).Draw(canvas, DealRoom.IsTall ? box with { Height = edge } : box with { Width = edge });
    }
}
