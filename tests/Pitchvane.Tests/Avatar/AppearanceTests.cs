namespace Pitchvane.Tests;

public sealed class AppearanceTests
{
    public AppearanceTests() => Rng.Seed(1);

    [Fact]
    public void A_code_keeps_every_field()
    {
        for (var i = 0; i < 1000; i++)
        {
            var code = Rng.Next(0, int.MaxValue);
            Assert.Equal(code, Appearance.Unpack(code).Pack());
            Assert.Equal(Appearance.Unpack(code), Appearance.Unpack(code | int.MinValue));
        }
        var person = new Appearance
        {
            Gender = 1,
            Age = 1,
            Face = 2,
            SkinColor = 3,
            HairStyle = 40,
            FacialHair = 5,
            HairColor = 6,
            Accessory = 7,
            Clothes = 9,
            Eyes = 4,
        };
        Assert.Equal(1 + 2 + 2 * 4 + 3 * 64 + 40 * 512 + 5 * 32768 + 6 * 262144 + 7 * 2097152 + 9 * 16777216 + (4 << 28), person.Pack());
    }

    [Theory]
    [InlineData(nameof(Avatar.GetRandomWhiteSeed), 39, "0-2", "0-7", "6,7", "3-7")]
    [InlineData(nameof(Avatar.GetRandomWhiteSeed), 60, "0-2", "0-7", "2,3,5,6,7", "3-7")]
    [InlineData(nameof(Avatar.GetRandomWhiteSeed), 61, "0-2", "0-7", "0-7", "0,1")]
    [InlineData(nameof(Avatar.GetRandomBlackSeed), 25, "6,7", "0,1,4,5,6", "6,7", "6,7")]
    [InlineData(nameof(Avatar.GetRandomMedSeed), 25, "3-5", "0,1,2,4,5,6,7", "0-7", "4-7")]
    [InlineData(nameof(Avatar.GetRandomMiddleEasternSeed), 70, "3-5", "0,1,4,5,6", "0-3", "0,1")]
    [InlineData(nameof(Avatar.GetRandomAsianSeed), 64, "4-6", "0,1,4,5,6", "2,3,5,6,7", "4-7")]
    [InlineData(nameof(Avatar.GetRandomAsianWhiteSeed), 65, "0-2", "0,1,4,5,6", "6,7", "0,1")]
    [InlineData(nameof(Avatar.GetRandomEasternEuropeanSeed), 25, "0-2", "0,2,3,6,7", "6,7", "3-7")]
    [InlineData(nameof(Avatar.GetRandomNordicSeed), 25, "0-2", "0,2,3,6,7", "2,3,5,6,7", "2-4")]
    public void A_look_draws_from_all_its_choices_and_no_others(
        string look, int age, string skins, string eyes, string beards, string hairColors)
    {
        var draw = typeof(Avatar).GetMethod(look)!.CreateDelegate<Func<int, int>>();
        var people = Enumerable.Range(0, 2000).Select(_ => draw(age)).ToList();
        Assert.All(people, x => Assert.True(x >= 0));
        var looks = people.ConvertAll(Appearance.Unpack);
        Assert.All(looks, x => Assert.Equal((0, age > 39 ? 1 : 0), (x.Gender, x.Age)));
        Assert.Equal(age > 39 ? 8 : 1, looks.Select(x => x.Accessory).Distinct().Count());
        Assert.Equal(Numbers(skins), Drawn(looks, x => x.SkinColor));
        Assert.Equal(Numbers(eyes), Drawn(looks, x => x.Eyes));
        Assert.Equal(Numbers(beards), Drawn(looks, x => x.FacialHair));
        Assert.Equal(Numbers(hairColors), Drawn(looks, x => x.HairColor));
    }

    [Theory]
    [InlineData(Country.Japan, 98)]
    [InlineData(Country.India, 10)]
    [InlineData(Country.Nigeria, 0)]
    [InlineData(Country.Norway, 95)]
    [InlineData(Country.Spain, 20)]
    [InlineData(Country.Wales, 88)]
    [InlineData(Country.Max, 88)]
    public void Skins_follow_the_country(Country country, int fairShare)
    {
        const int people = 5000;
        var fair = 0;
        for (var i = 0; i < people; i++)
            if (Appearance.Unpack(Avatar.GetRandomSeed((int)country, 25, (int)StaffType.Max)).SkinColor < 3) fair++;
        Assert.InRange(fair * 100f / people, fairShare - 2, fairShare + 2);
    }

    [Theory]
    [InlineData((int)StaffType.Manager, "3-10")]
    [InlineData((int)StaffType.AssistantManager2, "0,1")]
    [InlineData((int)StaffType.SportsScientist, "0,2")]
    [InlineData((int)StaffType.AcademyManager, "0,3,6")]
    [InlineData((int)StaffType.CommercialManager, "4,7")]
    [InlineData((int)StaffType.YouthScout, "0-2")]
    [InlineData((int)StaffType.Max, "0-7")]
    [InlineData(-1, "0-7")]
    public void Clothes_suit_the_role(int role, string clothes)
    {
        var looks = Enumerable.Range(0, 1000).Select(_ => Appearance.Unpack(Avatar.GetRandomSeed((int)Country.England, 50, role)));
        Assert.Equal(Numbers(clothes), Drawn(looks, x => x.Clothes));
    }

    private static List<int> Drawn(IEnumerable<Appearance> looks, Func<Appearance, int> field) =>
        [.. looks.Select(field).Distinct().Order()];

    private static List<int> Numbers(string text) =>
        [.. text.Split(',').SelectMany(x => x.Split('-') is [var from, var to]
            ? Enumerable.Range(int.Parse(from), int.Parse(to) - int.Parse(from) + 1)
            : [int.Parse(x)])];

    [Theory]
    [InlineData(18, Appearance.None)]
    [InlineData(19, 3)]
    public void A_beard_shows_from_nineteen_on(int age, int beard)
    {
        var look = new Appearance { Face = 12, FacialHair = 3, Eyes = 5 };
        var player = new Player { _avatarID = look.Pack() };
        player.SetDateOfBirth(DateManager.gameDate.AddYears(-age).AddMonths(-1));
        Assert.Equal(look with { FacialHair = beard }, Appearance.Unpack(player.Look));
    }
}
