namespace Pitchvane.Game;

/// <summary>One wall of the dressing room: a beam with the names of the lines, and below it the places in the braces.</summary>
internal sealed class BenchWall : Element
{
    private static readonly Color wall = Color.Hex(0xD9C6A0), floor = Color.Hex(0xAEB9B2), skirting = Color.Hex(0x98A49D);
    private static readonly Color beam = Color.Hex(0x6E4B2E), shadow = Color.Hex(0x54371F);
    private static readonly Color chalk = Color.Hex(0xF6EBD2);

    private static readonly Phrase[] lines = ["UI_Goalkeepers", "UI_Defenders", "UI_Midfielders", "UI_Forwards"];

    private readonly PlaceSize place;

    public BenchWall(List<Seating.Group> groups, PlaceSize place, float left, float between)
    {
        (this.place, Height, Flow) = (place, place.Height, Flow.Layers);
        foreach (var (i, group) in groups.Index())
            Add(new Row(gap: 12, width: group.Players.Count * place.Width - 8, height: PlaceSize.Beam - 4)
            {
                new Label(lines[(int)group.Role], Font.Head20, chalk) { Shrink = 0 },
                new Aside(SquadNews.Of(group.Players), Font.Text14, chalk),
            }.At(left: left + group.FirstSeat * place.Width + i * between + 4, top: 0));
    }

    /// <summary>Whoever looks at the board also learns what the light means.</summary>
    public void Hang(MagnetBoard board, float right)
    {
        var room = place.Height - PlaceSize.Beam - 14;
        Add(board.Size(MagnetBoard.Wide, room < MagnetBoard.HighWithSkip ? Math.Min(room, place.Floor - PlaceSize.Beam - 20) : room)
            .At(default, PlaceSize.Beam + 10, right));
        Add(new Label("UI_WhoStarts", Font.Text14, chalk, TextAlign.Right).Size(MagnetBoard.Wide, PlaceSize.Beam - 4)
            .At(default, 0, right));
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, wall);
        canvas.Fill(new(0, place.Floor, box.Width, box.Height - place.Floor), place.HasFloor ? floor : shadow);
        if (place.HasFloor) canvas.Fill(new(0, place.Floor, box.Width, 6), skirting);
        canvas.Fill(box with { Height = PlaceSize.Beam - 4 }, beam);
        canvas.Fill(new(0, PlaceSize.Beam - 4, box.Width, 4), shadow);
    }
}
