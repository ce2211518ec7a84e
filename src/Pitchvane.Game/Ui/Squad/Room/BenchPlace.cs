namespace Pitchvane.Game;

/// <summary>A player's place on the bench, with his name and how he is. Whoever starts sits in the light.</summary>
internal sealed class BenchPlace : Tile
{
    private static readonly Color lit = Color.Hex(0xF0E4C8), dark = Color.Hex(0xCDB88F), lamp = Color.Hex(0xFFFBE6);
    private static readonly Color post = Color.Hex(0x9A7346), leg = Color.Hex(0x6E4B2E);
    private static readonly (Color Top, Color Front) wood = (Color.Hex(0xA8774A), Color.Hex(0x7F5530));

    private readonly SeatedPlayer.Look look;
    private readonly bool starts;
    private readonly Text name;
    private readonly Color club;
    private bool isDressed;

    public BenchPlace(Player player, PlaceSize place, bool starts, Element note, Action<Player> pressed) : base(() => pressed(player))
    {
        (Player, this.starts, look) = (player, starts, SeatedPlayer.Look.Of(player, place));
        (Width, Height, isDressed) = (place.Width, place.Height, SeatedPlayer.IsPainted(look));
        club = Cloth.Of(player.KitClub).Ground;
        Add(new Column(height: PlaceSize.Plate, fill: Palette.Sheet)
        {
            (name = new Text(player.GetSurname(), Font.Bold14, align: TextAlign.Centre) { IsName = true, Padding = new(3, 2, 3, 1) }),
            new Row(padding: new Sides(5, 0, 5, 2), grow: 1) { note.Grow() },
        }.Corner(3).Clip().At(2, default, 2, PlaceSize.Below));
    }

    public Player Player { get; }

    protected override float Bleed => SeatedPlayer.Reach + 2;

    /// <summary>He is the one who is shown large.</summary>
    public void Choose(bool isChosen)
    {
        Selected = isChosen;
        name.Background = isChosen ? club : null;
        name.Color = isChosen ? Palette.TextOn(club) : null;
    }

    /// <summary>Until then his place is empty.</summary>
    public void Dress()
    {
        if (isDressed) return;
        SeatedPlayer.Get(look);
        isDressed = true;
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var (place, seat) = (look.Place, look.Place.Seat);
        var wall = new Rect(2, PlaceSize.Beam, box.Width - 4, place.Floor - PlaceSize.Beam);
        canvas.Fill(wall, Selected ? Palette.StandOut(look.Cloth.Second, dark) : starts ? lit : dark);
        if (starts && !Selected) canvas.Fill(new(box.Width / 2 - 13, PlaceSize.Beam, 26, 4), lamp);
        canvas.Fill(new(-2, PlaceSize.Beam, 4, wall.Height), post);
        canvas.Fill(new(-2, seat, box.Width + 4, 11), wood.Top);
        canvas.Fill(new(-2, seat + 11, box.Width + 4, 9), wood.Front);
        if (place.HasFloor) canvas.Fill(new(4, seat + 20, 8, place.Floor - seat - 8), leg);
        if (!isDressed) return;
        canvas.Draw(SeatedPlayer.Get(look), box with { X = -SeatedPlayer.Reach, Width = box.Width + 2 * SeatedPlayer.Reach });
    }
}
