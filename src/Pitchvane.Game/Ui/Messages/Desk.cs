namespace Pitchvane.Game;

/// <summary>The user's desk, seen from above: where the phone rings and the pay packets lie. 900 high, as wide as the window.</summary>
internal static class Desk
{
    public const float Height = 900;

    private const float board = 124;

    private static readonly Color wood = Color.Hex(0x6A4529), gap = Color.Hex(0x583720);

    /// <summary>How large the desk is in this window. What lies on it may need some width.</summary>
    public static float ScaleFor(float width) => Math.Min(Ui.Size.Y / Height, Ui.Size.X / width);

    /// <summary>Fills the window; the things find the middle of the desk at 0, 0.</summary>
    public static Scenery Around(float width, Action<Canvas> things) => new((canvas, box) =>
    {
        canvas.Fill(box, wood);
        var scale = ScaleFor(width);
        canvas.Move(box.Width / 2, box.Height / 2);
        canvas.Scale(scale);
        var (right, bottom) = (box.Width / 2 / scale, box.Height / 2 / scale);
        for (var row = -8; row < 9; row++)
        {
            canvas.Fill(new(-right, row * board + 20, 2 * right, 3), gap);
            for (var x = -right + (row * 383 + 3_000) % 1_100; x < right; x += 1_100) canvas.Fill(new(x, row * board + 20, 3, board), gap);
        }
        things(canvas);
    });

    public static void Put(Canvas canvas, string thing, float x, float y, float turn = 0, float scale = 1)
    {
        canvas.Save();
        canvas.Move(x, y);
        canvas.Turn(turn);
        canvas.Scale(scale);
        canvas.Draw(Picture.Load($"art/desk/{thing}.svg"));
        canvas.Restore();
    }
}
