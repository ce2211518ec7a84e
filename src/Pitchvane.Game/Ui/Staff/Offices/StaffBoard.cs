namespace Pitchvane.Game;

/// <summary>What somebody of the staff has put on his board.</summary>
internal class StaffBoard : Column
{
    private static readonly Color frame = Color.Hex(0x9FAEA6), board = Color.Hex(0xFBFBF7), shine = Color.Hex(0xF1F3EC);

    public StaffBoard() : base(gap: 16) => (Padding, Theme) = (Ui.IsLow ? 26 : 36, Theme.Paper);

    protected override bool IsSolid => true;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, frame, 4);
        var inside = box.Shrink(10);
        canvas.Fill(inside, board);
        canvas.FillShape(Shape.Polygon(new(inside.Right - inside.Width * 0.25f, inside.Y), new(inside.Right, inside.Y),
            new(inside.Right, inside.Bottom), new(inside.Right - inside.Width * 0.5f, inside.Bottom)), shine);
        canvas.Fill(new(inside.Centre.X - 60, inside.Bottom - 6, 56, 6), Color.Hex(0xB5281E), 3);
        canvas.Fill(new(inside.Centre.X + 4, inside.Bottom - 6, 56, 6), Color.Hex(0x1559B5), 3);
    }
}
