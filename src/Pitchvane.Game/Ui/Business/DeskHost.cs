namespace Pitchvane.Game;

/// <summary>Somebody at his table, with his name on a plate. What he has to say stands above him, what one can do about it below.</summary>
internal sealed class DeskHost : Layers
{
    public DeskHost(Person host, IEnumerable<Element?> name, IEnumerable<Element?> said, Element? below = null)
    {
        var face = new Portrait();
        face.Avatar.Show(host);
        (Corner, Clips) = (4, true);
        Add(new Scenery(BoardroomWall.Paint));
        Add(new Column(padding: 20, gap: 12)
        {
            said, new Layers(grow: 1) { face.With(x => (x.Width, x.Height) = (default, default)) }.Margin(new Sides(Bottom: -24)),
            new Row(gap: 10, justify: Justify.Centre, height: 44, fill: Color.Hex(0xD9B04A)) { name }.Frame(Palette.Ink, 5), below,
        });
    }
}
