namespace Pitchvane.Lab;

/// <summary>People side by side, to judge them as a crowd.</summary>
internal static class FaceSheets
{
    public static readonly Color[] Colours =
    [
        Color.Hex(0x8E1B2E), Color.Hex(0xFFFFFF), Color.Hex(0x1B3F8B), Color.Hex(0xF3C13A),
        Color.Hex(0x1D6B49), Color.Hex(0x191919), Color.Hex(0x6FADDE), Color.Hex(0xE2561F),
    ];

    private static readonly Color slot = Color.Hex(0xE8E0D0);

    private static readonly Country[] regions =
    [
        Country.England, Country.Norway, Country.Poland, Country.Spain, Country.Germany, Country.Brazil,
        Country.US, Country.Nigeria, Country.Japan, Country.India, Country.Iran, Country.Australia,
    ];

    /// <summary>Every region at five ages, then every chairman and finance director, then one player small and large.</summary>
    public static Element People()
    {
        Rng.Seed(7);
        int[] ages = [18, 24, 32, 46, 67];
        return Sheet(
            ages.SelectMany((age, row) => regions.Select((country, i) => Random(country, age, row * regions.Length + i))),
            Enumerable.Range(0, 30).Select(i => Face(Chairman(i), 84)),
            new[] { 24, 32, 44, 64, 96 }.SelectMany(size => new[] { Player(Styled(0, 12), size, 2), Player(Styled(1, 13), size, 2) }));
    }

    /// <summary>All hair, and every expression.</summary>
    public static Element Styles() => Sheet(
        Enumerable.Range(0, 96).Select(i => Face(Styled(i / 64, i % 64), 62)),
        new[] { 1, 23 }.SelectMany((hair, gender) => Expressions(Styled(gender, hair))),
        Enumerable.Range(0, 2).Select(gender => Player(Styled(gender, 12 + gender), 340, 3)));

    /// <summary>Of a club that has nothing but its number.</summary>
    public static Person Chairman(int club) => BoardMember.Of(new Club { _clubID = (short)club }, BoardMember.Seat.Chairman).Person;

    public static Portrait Player(int code, float size, int kitStyle)
    {
        var face = Face(code, size);
        face.Avatar.SetPlayerClothes(kitStyle + 1, Colours[kitStyle % 8], Colours[(kitStyle * 3 + 1) % 8]);
        return face;
    }

    public static Element Sheet(params IEnumerable<Element>[] rows) => new Column(gap: 10, padding: 16, fill: Palette.Paper)
    {
        rows.Select(row => new Row(gap: 8, wraps: true, align: Align.End) { row }),
    };

    private static IEnumerable<Portrait> Expressions(int code)
    {
        var (calm, speaking, nobody) = (Face(code, 130), Face(code, 130), Face(code, 130));
        speaking.Speak(true);
        nobody.Avatar.SetNullAvatar();
        return [calm, speaking, nobody];
    }

    private static Portrait Random(Country country, int age, int index)
    {
        if (age < 40) return Player(Avatar.GetRandomSeed((int)country, age, (int)StaffType.Max), 100, 1 + index % 9);
        var face = Face(0, 100);
        var club = new Club { _color1 = "8E1B2E 1B3F8B 1D6B49 6FADDE 000000".Split(' ')[index % 5], _color2 = "F3C13A" };
        face.Avatar.SetFromSeedAndClub(Avatar.GetRandomSeed((int)country, age, index % (int)StaffType.Max), club);
        return face;
    }

    private static Portrait Face(int code, float size) => Face(Person.Of(code), size);

    private static Portrait Face(Person who, float size)
    {
        var face = new Portrait(size) { Background = slot };
        face.Avatar.Show(who);
        return face;
    }

    private static int Styled(int gender, int hair) => new Appearance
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
    }.Pack();
}
