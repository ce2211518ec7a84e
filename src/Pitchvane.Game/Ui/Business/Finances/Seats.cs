namespace Pitchvane.Game;

/// <summary>Who wants into the ground and how many fit, as a stand seen from the pitch: a block for each share of the seats.</summary>
internal sealed class Seats : Element
{
    private const float seat = 13, gap = 3;

    private static readonly Color empty = Color.Hex(0xC9C0AC);

    private readonly float seasonTickets, tickets;

    /// <param name="height">As high as there is room for, unless it is given.</param>
    public Seats(int capacity, int seasonTickets, int demand, Length height = default)
    {
        (Height, Grow, MinHeight) = (height, height.IsAuto ? 1 : 0, seat);
        float whole = Math.Max(1, capacity);
        (this.seasonTickets, tickets) = (Math.Min(1, seasonTickets / whole), Math.Clamp((seasonTickets + demand) / whole, 0, 1));
    }

    public static Color SeasonTicket => Palette.ClubOnPaper;

    /// <summary>The club's other colour, if both can be told apart.</summary>
    public static Color Ticket => !Palette.NeedsEdge(Palette.Club2) && Palette.Club2.Contrast(SeasonTicket) >= 1.5f ? Palette.Club2
        : SeasonTicket.Contrast(Palette.InkSoft) >= 1.5f ? Palette.InkSoft : Palette.Ink;

    public static Color Empty => empty;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (columns, rows) = (Math.Max(1, (int)((box.Width + gap) / (seat + gap))), Math.Max(1, (int)((box.Height + gap) / (seat + gap))));
        var width = (box.Width + gap) / columns - gap;
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
            {
                var place = (column * rows + row + 0.5f) / (columns * rows);
                canvas.Fill(new(column * (width + gap), row * (seat + gap), width, seat),
                    place < seasonTickets ? SeasonTicket : place < tickets ? Ticket : empty, 3);
            }
    }
}
