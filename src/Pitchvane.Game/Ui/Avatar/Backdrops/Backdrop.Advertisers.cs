namespace Pitchvane.Game;

internal static partial class Backdrop
{
    private const float tileWidth = 140, tileHeight = 116;

    /// <summary>Who has no advertisers yet shows the town's.</summary>
    private static readonly int[] townsfolk = [9, 7, 3, 4];

    /// <summary>The board for the press: those who pay the club, and its badge, in turns.</summary>
    private static void PaintAdvertisers(Canvas canvas)
    {
        int[] sponsors = [.. MyClub?._financeController._stadiumAdvertisingIds.Where(x => x >= 0).Distinct() ?? []];
        if (sponsors.Length == 0) sponsors = townsfolk;
        for (var row = 0; row < 6; row++)
            for (var column = 0; column < 9; column++)
            {
                var place = new Rect(column * tileWidth - 22, row * tileHeight - 18, tileWidth, tileHeight);
                canvas.Fill(place, Color.Hex((column + row) % 2 == 1 ? 0xF2EBDB : 0xE2D8BF));
                var turn = column + row * 3;
                if (turn % 2 == 0) ClubBadge.Draw(canvas, Rect.Around(place.Centre, 52, 52), MyClub);
                else if (AvatarManager._sponsorLogos[sponsors[turn / 2 % sponsors.Length]] is { } logo) canvas.Draw(logo, place.Shrink(12));
            }
    }
}
