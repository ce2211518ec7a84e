namespace Pitchvane.Game;

/// <summary>So many of a few steps are reached, and so many more could be.</summary>
public class SegmentedProgressBar : Element
{
    private static readonly Color possible = Color.Hex(0x9DB83A);

    private int activeCount, potentialCount;

    public SegmentedProgressBar(int segments, int active = 0, int potential = 0, Length width = default, float height = 14)
    {
        (Segments, Width, Height, Gap) = (segments, width, height, 4);
        SetProgress(active, potential);
    }

    public int Segments { get; }

    /// <summary>Potential counts from the start as well.</summary>
    public void SetProgress(int active, int potential)
    {
        if (active > Segments || potential > Segments)
        {
            Log.Error("Segmented Progress bar value out of range");
            return;
        }
        (activeCount, potentialCount) = (active, potential);
        Repaint();
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var width = (box.Width - Gap * (Segments - 1)) / Segments;
        for (var i = 0; i < Segments; i++)
            canvas.Fill(new Rect(i * (width + Gap), 0, width, box.Height), ColorOf(i), 2);
    }

    private Color ColorOf(int segment) =>
        segment < activeCount ? Colours.Strong : segment < potentialCount ? possible : Colours.Track;
}
