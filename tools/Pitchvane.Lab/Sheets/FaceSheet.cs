namespace Pitchvane.Lab;

/// <summary>People of every region, age and role; chairmen and finance directors; every style; every size.</summary>
public static class FaceSheet
{
    private static readonly Country[] regions =
    [
        Country.England, Country.Norway, Country.Poland, Country.Spain, Country.Germany, Country.Brazil,
        Country.US, Country.Nigeria, Country.Japan, Country.India, Country.Iran, Country.Australia,
    ];

    private static readonly int[] ages = [18, 24, 32, 46, 67];

    private static readonly Color[] colours =
    [
        Color.Hex(0x8E1B2E), Color.Hex(0xFFFFFF), Color.Hex(0x1B3F8B), Color.Hex(0xF3C13A),
        Color.Hex(0x1D6B49), Color.Hex(0x191919), Color.Hex(0x6FADDE), Color.Hex(0xE2561F),
    ];

    public static Bitmap Paint()
    {
        Rng.Seed(7);
        var sheet = new ContactSheet(1560);
        for (var row = 0; row < ages.Length; row++)
            for (var i = 0; i < regions.Length; i++)
            {
                var player = ages[row] < 40;
                var role = player ? StaffType.Max : (StaffType)((row * 12 + i) % (int)StaffType.Max);
                var look = Appearance.Unpack(Avatar.GetRandomSeed((int)regions[i], ages[row], (int)role));
                var (first, second) = (colours[(row + i) % 8], colours[(row + i * 3 + 1) % 8]);
                Add(sheet, 120, look, player ? Outfit.Player(2 + (row + i) % 9, first, second) : new Outfit(first, Color.White));
            }
        sheet.NewRow();

        for (var club = 0; club < 15; club++) Add(sheet, 94, Appearance.Unpack(Avatar.GetSeedForBoard(club)), Outfit.Plain);
        for (var club = 0; club < 15; club++)
            Add(sheet, 94, Appearance.Unpack(Avatar.GetSeedForFinance(new Club { _clubID = (short)club })), Outfit.Plain);
        sheet.NewRow();

        for (var hair = 0; hair < 64; hair++) Add(sheet, 64, Styled(0, hair), Outfit.Plain);
        for (var hair = 0; hair < 32; hair++) Add(sheet, 64, Styled(1, hair), Outfit.Plain);
        sheet.NewRow();

        foreach (var expression in new[] { Expression.Calm, Expression.Talking, Expression.Blinking, Expression.Nobody })
        {
            Add(sheet, 150, Styled(0, 1), Outfit.Plain, expression);
            Add(sheet, 150, Styled(1, 23), Outfit.Plain, expression);
        }
        sheet.NewRow();

        foreach (var size in new[] { 24, 32, 44, 64, 96, 200, 400 })
            for (var gender = 0; gender < 2; gender++)
                Add(sheet, size, Styled(gender, 12 + gender), Outfit.Player(3, colours[0], colours[3]));
        return sheet.Paint();
    }

    private static Appearance Styled(int gender, int hair) => new()
    {
        Gender = gender,
        Face = hair % 16,
        HairStyle = hair,
        HairColor = hair * 3 % 8,
        SkinColor = hair / 4 % 8,
        Eyes = hair % 8,
        Clothes = hair % 16,
        FacialHair = Appearance.None,
        Accessory = Appearance.None,
    };

    private static void Add(ContactSheet sheet, int size, Appearance look, Outfit outfit, Expression expression = Expression.Calm) =>
        sheet.Add(size, size, (canvas, place) =>
        {
            canvas.Fill(place, Color.Hex(0xE8E0D0));
            canvas.Draw(FaceCache.Get(look, outfit, expression, size), place);
        });
}
