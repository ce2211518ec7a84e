namespace Pitchvane.Lab;

/// <summary>Badges of clubs and competitions, flags, trophies, sponsors, coaching badges and grounds.</summary>
public static class BadgeSheet
{
    private static readonly (int First, int Second)[] colours =
    [
        (0x8E1B2E, 0xF3C13A), (0x1B3F8B, 0xFFFFFF), (0xFFFFFF, 0x191919), (0x1D6B49, 0xF3C13A), (0x191919, 0xE2561F),
        (0x6FADDE, 0xFFFFFF), (0xF2EDE1, 0xFFFFFF), (0x1B2A4A, 0x14203A),
    ];

    public static Bitmap Paint()
    {
        var sheet = new ContactSheet(1560);
        foreach (var size in new[] { 66, 24 })
        {
            for (var badge = 0; badge < AvatarManager._badgeBackgrounds.Count; badge++)
            {
                var (first, second) = colours[badge % colours.Length];
                AvatarManager.GetClubBadge(badge == 0 ? Club.FREE_AGENT : badge - 1, out var ground, out var front);
                sheet.Add(size, size, (canvas, place) =>
                {
                    canvas.DrawEdged(ground, place, Color.Hex(first));
                    canvas.Draw(front, place, Color.Hex(second));
                });
            }
            sheet.NewRow();
        }
        foreach (var id in new[] { "F", "E_1", "A_1", "B_1", "F_1", "G_1", "I_1", "M_1", "N_1", "P_1", "R_1", "SC1", "S_1", "T_1", "U_1", "W_1", "E_1C", "E_C2", "E_C3", "E_C4", "UEFA_1", "UEFA_2", "COPA_1", "ES" })
        {
            var badge = new CompetitionBadge();
            badge.SetCompetition(id);
            sheet.Add(56, 56, (canvas, place) =>
            {
                if (badge.OnShield) canvas.Draw(Picture.Load("art/competitions/shield.svg"), place, badge.ShieldColor);
                canvas.Draw(AvatarManager.GetCompetitionBadge(badge.Picture)!, place, badge.PictureColor);
            });
        }
        sheet.NewRow();
        foreach (var folder in new[] { "flags", "coaching", "trophies", "sponsors", "grounds" })
        {
            var (width, height) = folder switch { "flags" => (40, 30), "sponsors" => (88, 44), "grounds" => (180, 126), _ => (60, 72) };
            foreach (var file in Directory.GetFiles(Path.Combine(Assets.Root, "art", folder), "*.svg").Order())
                if (!file.Contains("seats-"))
                    sheet.Add(width, height, (canvas, place) =>
                        canvas.Draw(Picture.Load($"art/{folder}/{Path.GetFileName(file)}"), place));
            sheet.NewRow();
        }
        return sheet.Paint();
    }
}
