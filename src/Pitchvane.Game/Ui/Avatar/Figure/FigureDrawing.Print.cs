using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Letters and badges lie on a shirt as its cloth does.</summary>
public sealed partial class FigureDrawing
{
    /// <summary>Who sits with his hands folded covers the rest of his chest.</summary>
    private const float betweenArms = 108, numberTall = 50;

    /// <summary>What is below isn't seen. A number that would be cut in half there is left out.</summary>
    public float SeenTo { get; set; } = float.MaxValue;

    private Color Ink => outfit.First.Contrast(outfit.Second) < 2 ? Palette.TextOn(outfit.First) : outfit.Second;

    /// <param name="on">Where a point of the flat shirt is seen; null when it isn't.</param>
    private void PrintChest(Canvas canvas, Func<Vector2, Vector2?> on)
    {
        if (outfit.Print is not { } print) return;
        LayOn(canvas, on, new(170, 286), () => ClubBadge.DrawOnCloth(canvas, Rect.Around(default, 36, 36), print.Club));
        if (print.Sponsor is { } sponsor) LayOn(canvas, on, new(Middle, 348), () => Write(canvas, sponsor, 38, betweenArms));
        var below = new Vector2(Middle, print.Sponsor is null ? 352 : 412);
        if (print.Number > 0 && below.Y + numberTall / 2 < SeenTo)
            LayOn(canvas, on, below, () => Write(canvas, $"{print.Number}", numberTall, 60));
    }

    private void PrintBack(Canvas canvas, Func<Vector2, Vector2?> on)
    {
        if (outfit.Print is not { } print) return;
        LayOn(canvas, on, new(Middle, 262), () => Write(canvas, print.Name, 34, 150));
        if (print.Number > 0) LayOn(canvas, on, new(Middle, 352), () => Write(canvas, $"{print.Number}", 150, 130));
    }

    private static void LayOn(Canvas canvas, Func<Vector2, Vector2?> on, Vector2 place, Action draw)
    {
        Vector2 right = new(10, 0), down = new(0, 12);
        if (on(place) is not { } at || on(place - right) is not { } left || on(place + right) is not { } farther
            || on(place - down) is not { } above || on(place + down) is not { } below) return;
        var (across, along) = ((farther - left) / 20, (below - above) / 24);
        canvas.Save();
        canvas.LayOn(new(across.X, across.Y, along.X, along.Y, at.X, at.Y));
        draw();
        canvas.Restore();
    }

    /// <summary>Around the origin; a long name is printed narrower, and on halves or stripes it has a patch of its own.</summary>
    private void Write(Canvas canvas, string words, float size, float room)
    {
        var font = Font.Head66 with { Size = size, LineHeight = size };
        var text = TextBlock.Fit([new(words)], font, 900, 1, isName: true);
        if (text.Width > room) canvas.Scale(room / text.Width, 1);
        if (pattern.Shapes.Length > 0) canvas.Fill(Rect.Around(default, text.Width + 8, size * 0.9f), coat.Color, corner: 4);
        canvas.Write(text, Rect.Around(default, Math.Max(text.Width, 1), size), Ink, TextAlign.Centre);
    }
}
