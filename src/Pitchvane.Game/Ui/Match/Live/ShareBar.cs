namespace Pitchvane.Game;

/// <summary>A figure of each side, and below it how much of the whole each of them has, in the cloth of its shirt.</summary>
public sealed class ShareBar : Column
{
    private const float apart = 4, least = 3;

    private readonly Text home = new(Font.Head20.Counting), away = new(Font.Head20.Counting, align: TextAlign.Right);
    private readonly Drawing bar;
    private (float Home, float Away) shown = (-1, -1);

    public ShareBar(Phrase caption, float thick) : base(gap: 3)
    {
        Add(new Row(gap: 8) { home.Width(64), new Label(caption, Font.Text15, align: TextAlign.Centre).Soft().Grow(), away.Width(64) });
        Add(bar = new Drawing(PaintBar).Height(thick));
    }

    public void Show(float ours, float theirs, bool isPart)
    {
        if (shown == (ours, theirs)) return;
        shown = (ours, theirs);
        (home.Value, away.Value) = isPart ? (Locale.PerCent(ours), Locale.PerCent(theirs)) : ($"{ours}", $"{theirs}");
        bar.Repaint();
    }

    private void PaintBar(Canvas canvas, Rect box)
    {
        if (shown.Home + shown.Away <= 0)
        {
            canvas.Fill(box, Colours.Track, 2);
            return;
        }
        var part = shown.Home / (shown.Home + shown.Away);
        var left = Math.Clamp((box.Width - apart) * part, least, box.Width - apart - least);
        Wear(box with { Width = left }, atHome: true);
        Wear(box with { X = left + apart, Width = box.Width - apart - left }, atHome: false);

        void Wear(Rect place, bool atHome)
        {
            canvas.Save();
            canvas.Clip(place, 2);
            MatchColours.ClothOf(atHome).Draw(canvas, place);
            canvas.Restore();
        }
    }
}
