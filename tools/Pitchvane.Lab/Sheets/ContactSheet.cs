namespace Pitchvane.Lab;

/// <summary>Pictures side by side on paper, in rows, to be looked at together.</summary>
public sealed class ContactSheet(int width)
{
    private const int Gap = 8;

    private readonly List<(Rect Place, Action<Canvas, Rect> Draw)> cells = [];
    private float x = Gap, y = Gap, rowHeight;

    public ContactSheet Add(float cellWidth, float cellHeight, Action<Canvas, Rect> draw)
    {
        if (x + cellWidth + Gap > width) NewRow();
        cells.Add((new Rect(x, y, cellWidth, cellHeight), draw));
        x += cellWidth + Gap;
        rowHeight = Math.Max(rowHeight, cellHeight);
        return this;
    }

    public ContactSheet NewRow()
    {
        if (x > Gap) (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
        return this;
    }

    public Bitmap Paint()
    {
        NewRow();
        return Picture.Paint(width, y, canvas =>
        {
            canvas.Clear(Palette.Paper);
            foreach (var (place, draw) in cells) draw(canvas, place);
        });
    }
}
