namespace Pitchvane.Game;

/// <summary>A sheet of notes on its board.</summary>
internal sealed class Clipboard : Column
{
    private const float rim = 14, clipWidth = 150, clipHeight = 34;

    private static readonly Color board = Color.Hex(0x6B4A2E), metal = Color.Hex(0xB9C4BE), shine = Color.Hex(0xDCE3DF);

    public Clipboard() : base(padding: new Sides(44, 48, 44, 36)) => Theme = Theme.Paper;

    protected override float Bleed => 20;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Shadow(box, corner: 10, blur: 28, opacity: 0.45f);
        canvas.Fill(box, board, 10);
        canvas.Fill(box.Shrink(rim), Palette.Sheet);
        var clip = new Rect((box.Width - clipWidth) / 2, -8, clipWidth, clipHeight);
        canvas.Fill(clip, metal, 6);
        canvas.Fill(clip with { Height = 10 }, shine, 5);
        canvas.Disc(clip.Centre + new System.Numerics.Vector2(0, 4), 6, board);
    }
}
