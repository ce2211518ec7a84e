namespace Pitchvane.Game;

/// <summary>A shirt from behind, with a name and a number printed on it.</summary>
internal static class ShirtBack
{
    private const float drawnFor = 84;

    public static void Draw(Canvas canvas, Rect box, (Color First, Color Second) colours, string name, int number)
    {
        var (first, second) = colours;
        canvas.DrawEdged(Picture.Load("art/kits/back-primary.svg"), box, first);
        canvas.Draw(Picture.Load("art/kits/back-secondary.svg"), box, second);
        var ink = first.Contrast(second) < 2 ? Palette.TextOn(first) : second;
        canvas.Save();
        canvas.Move(box.X, box.Y);
        canvas.Scale(box.Width / drawnFor);
        canvas.Write(TextBlock.Fit([new(name)], Font.Head12, drawnFor - 26, 1, isName: true), new(13, 16, drawnFor - 26, 14), ink,
            TextAlign.Centre);
        if (number > 0) canvas.Write($"{number}", new(20, 28, drawnFor - 40, 38), Font.Head34, ink, TextAlign.Centre);
        canvas.Restore();
    }
}
