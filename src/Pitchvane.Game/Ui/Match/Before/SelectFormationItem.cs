namespace Pitchvane.Game;

/// <summary>A formation to choose: its name, and its eleven places on a small pitch, attack at the top.</summary>
internal sealed class SelectFormationItem : Tile
{
    private static readonly Color grass = Color.Hex(0x0E2A20), dot = Color.Hex(0x9CC3B0), idle = Color.Hex(0x183C2F);

    private bool isOn;

    public SelectFormationItem(FormationID formation, Action<FormationID> selected) : base(() => selected(formation))
    {
        (Corner, Clips) = (3, true);
        Formation = formation;
        Add(new Column(gap: 2, grow: 1, padding: new Sides(6, 3, 6, 6), align: Align.Stretch)
        {
            new Text(Utils.GetFormationString(formation), Font.Head15.AsWritten), new Drawing(PaintPlaces).Grow(),
        }.Align(Align.Stretch));
    }

    public FormationID Formation { get; }

    public void SetIsOn(bool on)
    {
        isOn = on;
        (Theme, Background) = on ? (Theme.Paper, Palette.Sheet) : (null, idle);
    }

    private void PaintPlaces(Canvas canvas, Rect box)
    {
        canvas.Fill(box, isOn ? Palette.Pitch : grass, 2);
        canvas.Fill(new(0, box.Height / 2, box.Width, 1), Color.White.Fade(0.25f));
        foreach (var place in FormationPitch.PlacesOf(Formation))
            canvas.Disc(new(place.X * box.Width, place.Y * box.Height), box.Height < 36 ? 2 : 2.8f, isOn ? Color.White : dot);
    }
}
