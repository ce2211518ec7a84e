using static Pitchvane.Game.PremiumAdvertisingType;
using static Pitchvane.Game.SponsorshipType;

namespace Pitchvane.Game;

/// <summary>Behind a new signing: the club's badge and its sponsors, in turns. A place that nobody bought shows the game.</summary>
internal static class SponsorWall
{
    private const float tileWidth = 180, tileHeight = 120;

    private static readonly SponsorshipType[] sponsors = [SponsorshipType.Kit, ShirtS, Partner1, Partner2, Partner3, NamingRights];
    private static readonly PremiumAdvertisingType[] advertisers = [ScoreboardPartner, DigitalPartner];

    public static void Paint(Canvas canvas, Rect box, Club? club)
    {
        Picture[] logos = club?._financeController is { } money
            ? [.. sponsors.Select(money.GetSponsor).Concat(advertisers.Select(money.GetPremiumStadiumAdvertiser))
                .Select(x => SponsorshipManager.GetSponsorImage(x) ?? AvatarManager.GetLogo())]
            : [AvatarManager.GetLogo()];
        for (var row = 0; row * tileHeight < box.Height; row++)
            for (var column = 0; column * tileWidth < box.Width; column++)
            {
                var tile = new Rect(column * tileWidth, row * tileHeight, tileWidth, tileHeight);
                var isBadge = (column + row) % 2 == 0;
                canvas.Fill(tile, Color.Hex(isBadge ? 0xE2D8BF : 0xF2EBDB));
                if (isBadge) ClubBadge.Draw(canvas, Rect.Around(tile.Centre, 64, 64), club);
                else canvas.Draw(logos[(column / 2 + row * 3) % logos.Length], tile.Shrink(16));
            }
    }
}
