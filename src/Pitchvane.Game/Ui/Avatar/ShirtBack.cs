namespace Pitchvane.Game;

/// <summary>A shirt from behind, with a name and a number printed on it.</summary>
internal static class ShirtBack
{
    private const float drawnFor = 84;

    /// <param name="club">Its colours; a keeper's shirt is told from them.</param>
    public static void Draw(Canvas canvas, Rect box, (Color First, Color Second) club, Player player)
    {
        var (first, second) = player._position == PlayingPosition.GK ? (MatchKits.OfKeeper(club), Palette.Ink) : club;
        canvas.DrawEdged(Picture.Load("art/kits/back-primary.svg"), box, first);
        canvas.Draw(Picture.Load("art/kits/back-secondary.svg"), box, second);
        var ink = first.Contrast(second) < 2 ? Palette.TextOn(first) : second;
        canvas.Save();
        canvas.Move(box.X, box.Y);
        canvas.Scale(box.Width / drawnFor);
        var name = TextBlock.Fit([new(player.GetSurname())], Font.Head12, drawnFor - 26, 1, isName: true);
        canvas.Write(name, new(13, 16, drawnFor - 26, 14), ink, TextAlign.Centre);
        if (player._shirtNumber > 0)
            canvas.Write($"{player._shirtNumber}", new(20, 28, drawnFor - 40, 38), Font.Head34, ink, TextAlign.Centre);
        canvas.Restore();
    }
}
