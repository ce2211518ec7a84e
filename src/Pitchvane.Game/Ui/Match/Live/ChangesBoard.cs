using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The fourth official's board: off in red, on in green, and a dark row for every change that is left.</summary>
internal sealed class ChangesBoard(int rows) : Element
{
    private const float dot = 4.2f, frame = 11;

    private static readonly Color offColour = Color.Hex(0xFF5340), onColour = Color.Hex(0x55E36F), dark = Color.Hex(0x1C2925);

    /// <summary>Seven rows of five lamps for each figure.</summary>
    private static readonly byte[][] figures =
    [
        [14, 17, 17, 17, 17, 17, 14], [4, 12, 4, 4, 4, 4, 14], [14, 17, 1, 2, 4, 8, 31],
        [31, 2, 4, 2, 1, 17, 14], [2, 6, 10, 18, 31, 2, 2], [31, 16, 30, 1, 1, 17, 14],
        [6, 8, 16, 30, 17, 17, 14], [31, 1, 2, 4, 8, 8, 8], [14, 17, 17, 14, 17, 17, 14], [14, 17, 17, 15, 1, 2, 12],
    ];

    private IReadOnlyList<(Player Off, Player On)> shown = [];
    private int free;

    public void Show(IReadOnlyList<(Player Off, Player On)> changes, int left)
    {
        (shown, free) = (changes, left);
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Color.Hex(0xE9EDE6), 12);
        var screen = box.Shrink(frame);
        canvas.Fill(screen, Color.Hex(0x0A1210), 5);
        var count = Math.Max(Math.Min(rows, shown.Count + free), Math.Max(shown.Count, 1));
        var high = Math.Min((screen.Height - 12) / count, 46);
        for (var i = 0; i < count; i++)
        {
            var line = new Rect(screen.X + 14, screen.Y + 8 + i * high, screen.Width - 24, high);
            var (off, on) = i < shown.Count ? shown[i] : (null, null);
            var (half, size) = (line.Width / 2, Math.Min(dot, (high - 6) / 7));
            Half(canvas, line with { Width = half - 14 }, off, offColour, size);
            Half(canvas, new(line.X + half + 14, line.Y, half - 14, high), on, onColour, size);
            canvas.Draw(Picture.Icon("arrow-right"), Rect.Around(new(line.X + half - 4, line.Centre.Y), 20, 20),
                off is null ? dark : Palette.NightSoft);
        }
    }

    private static void Half(Canvas canvas, Rect box, Player? player, Color colour, float size)
    {
        var number = player is not null ? $"{ShirtNumbers.Of(player),2}" : "  ";
        for (var i = 0; i < 2; i++)
            for (var row = 0; row < 7; row++)
                for (var column = 0; column < 5; column++)
                {
                    var isLit = char.IsAsciiDigit(number[^(2 - i)]) && (figures[number[^(2 - i)] - '0'][row] >> (4 - column) & 1) == 1;
                    canvas.Disc(new Vector2(box.X + (i * 6 + column) * size, box.Centre.Y + (row - 3) * size),
                        size * 0.42f, isLit ? colour : dark);
                }
        if (player is not null)
            canvas.Write(player.GetSurname(), new(box.X + 12.5f * size, box.Y, box.Width - 12.5f * size, box.Height),
                Font.Bold15, Palette.NightText);
    }
}
