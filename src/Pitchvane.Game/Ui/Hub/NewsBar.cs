using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The news of the day in one line; when there are more than fit they run past, again and again.</summary>
public sealed class NewsBar : Row
{
    private const float speed = 70;
    private const string gap = "     •     ";

    private readonly Layers window = new(grow: 1, height: 36);

    // The second follows the first, so that the line never ends.
    private readonly Text line = new(Font.Text15), follower = new(Font.Text15);
    private float needed, length, moved;

    public NewsBar() : base(gap: 18, height: 36, fill: Palette.Ink)
    {
        Theme = Theme.On(Palette.Ink);
        Add(new Label("UI_NewsBar", Font.Head17, Palette.Ink, TextAlign.Centre).Padding((0, 14)).Height(36).Fill(Color.Hex(0xF3C13A)));
        window.Add([line, follower]);
        Add(window.Clip());
    }

    public void Show(IReadOnlyCollection<string> news)
    {
        Visible = news.Count > 0;
        var words = string.Join(gap, news);
        if (line.Value == words) return;
        line.Value = words;
        follower.Value = words + gap;
        (needed, length) = (line.PreferredWidth, follower.PreferredWidth);
        moved = 0;
        foreach (var text in (Text[])[line, follower]) text.At(left: 0, top: 0).Size(length, 36);
        PlaceLines();
    }

    public void Move(float seconds)
    {
        if (!Visible || needed <= window.Bounds.Width) return;
        moved = (moved + speed * seconds) % length;
        PlaceLines();
    }

    private void PlaceLines()
    {
        line.Offset = new Vector2(-moved, 0);
        follower.Offset = new Vector2(length - moved, 0);
        follower.Visible = moved > 0;
    }
}
