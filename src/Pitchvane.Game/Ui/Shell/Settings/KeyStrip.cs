/*
 * Builds a strip that lists each use from Keys.All with its key caps and meaning, and moves the
 * caps while their keys are held. The constructor lays everything out once, choosing sizes by the
 * window's orientation at that moment. After that the owner has to call KeyStrip.Follow again and
 * again; it passes the call on to each KeyCap, which reads the input and shifts its face.
 */
namespace Pitchvane.Game;

/// <summary>The keys that the game knows, as caps that sink when the player presses them.</summary>
internal sealed class KeyStrip : Row
{
    public KeyStrip()
        : base(gap: Ui.IsUpright ? 20 : 8, padding: (8, Ui.IsUpright ? 16 : 28), wraps: Ui.IsUpright, fill: Palette.Ink)
    {
        (Theme, Justify) = (Theme.On(Palette.Ink), Ui.IsUpright ? Justify.Centre : Justify.Between);
        foreach (var use in Keys.All)
        {
            var caps = new Row(gap: 5, justify: Justify.Centre);
            foreach (var way in use.Ways)
            {
                // The word goes between two ways, so the first gets none.
                if (way != use.Ways[0]) caps.Add(new Label("UI_KeyOr", Font.Text14).Soft());
                caps.Add(way.Select(x => new KeyCap(x)));
            }
            Add(new Column(gap: 6) { caps, new Label(use.Meaning, Font.Text15, align: TextAlign.Centre) });
        }
        if (!Ui.IsUpright) Height = 96;
    }

    /// <summary>
    /// Answering false keeps the search from stopping at the first cap, so all of them are updated.
    /// </summary>
    public void Follow() => Find<KeyCap>(x =>
    {
        x.Follow();
        return false;
    });
}

internal sealed class KeyCap : Layers
{
    private const float depth = 5;

    private readonly Key key;
    private readonly Row face;

    public KeyCap(Key key) : base(height: 42, fill: Color.Hex(0xB9AE97))
    {
        this.key = key;
        Width = key switch
        {
            Key.Space => Ui.Size.X < 1300 ? 130 : 196,
            Key.Enter => 84,
            Key.Tab => 70,
            Key.Escape or Key.F11 or Key.LeftAlt => 56,
            _ => 42,
        };
        Corner = 5;
        // The face ends 5 above the bottom, which leaves the base showing as the cap's lower edge.
        Add(face = new Row(justify: Justify.Centre, fill: Palette.Sheet) { Name() }.At(left: 0, top: 0, right: 0, bottom: depth).Corner(5));
        face.Theme = Theme.On(Palette.Sheet);
    }

    /// <summary>
    /// A held key lowers the face by 4 of those 5, so a thin edge stays visible.
    /// </summary>
    public void Follow() => face.Offset = new(0, Input.IsHeld(key) ? depth - 1 : 0);

    private Element Name() => key switch
    {
        Key.Left => new Icon("arrow-left", 20),
        Key.Right => new Icon("arrow-right", 20),
        Key.Up => new Icon("arrow-up", 20),
        Key.Down => new Icon("arrow-down", 20),
        Key.Space => new Label("UI_KeySpace", Font.Bold15),
        Key.Escape => new Text("Esc", Font.Bold15),
        Key.LeftAlt => new Text("Alt", Font.Bold15),
        _ => new Text($"{key}", Font.Bold15),
    };
}
