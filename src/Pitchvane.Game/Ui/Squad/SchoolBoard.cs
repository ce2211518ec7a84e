namespace Pitchvane.Game;

/// <summary>Reports on young players, pinned to a green board in a wooden frame.</summary>
public class SchoolBoard : Column
{
    private const float leastReport = 268;

    private static readonly Color wood = Color.Hex(0x8A5F38), green = Color.Hex(0x24564A), edge = Color.Hex(0x1B4439);

    protected SchoolBoard() : base(gap: 16) => (Padding, Theme) = (28, Theme.Night);

    protected override bool IsSolid => true;

    /// <param name="players">With a word on how far each of them is, and whether that calls for something.</param>
    protected void Pin(IEnumerable<(Player Player, Phrase State, bool IsUrgent)> players)
    {
        List<PinnedReport> reports = [.. players.Select((x, i) => new PinnedReport(x.Player, x.State, x.IsUrgent, i))];
        if (reports.Count == 0)
        {
            Add(new Label("UI_Nobody", Font.Head28).Soft());
            return;
        }
        var columns = Math.Max(1, (int)((Reception.WallWidth - 56) / leastReport));
        Add(new ScrollArea(grow: 1, padding: (8, 4))
        {
            new Grid([.. Enumerable.Repeat(Length.Rest, columns)], gap: 20, rowGap: 20) { reports },
        });
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, wood, 4);
        canvas.Fill(box.Shrink(12), green);
        canvas.Fill(new(12, 12, box.Width - 24, 8), edge);
    }
}
