namespace Pitchvane.Game;

/// <summary>Codes for new people.</summary>
public partial class Avatar
{
    private const int FirstDarkSkin = 6;

    private static readonly (int UpTo, Look Look)[]
        acp = [(89, Look.Black), (99, Look.Mediterranean)],
        middleEast = [(89, Look.MiddleEastern), (99, Look.Mediterranean)],
        australasia = [(69, Look.White), (74, Look.Black), (99, Look.Mediterranean)],
        africa = [(94, Look.Black), (99, Look.Mediterranean)],
        eastAsia = [(97, Look.AsianWhite), (99, Look.Asian)],
        restOfAsia = [
            (69, Look.Asian), (84, Look.Mediterranean), (89, Look.Black), (94, Look.White), (99, Look.AsianWhite)],
        southAmerica = [(84, Look.Mediterranean), (89, Look.White), (99, Look.Black)],
        northAmerica = [(19, Look.Mediterranean), (74, Look.White), (99, Look.Black)],
        north = [
            (19, Look.White), (22, Look.Black), (91, Look.Nordic), (96, Look.EasternEuropean), (99, Look.Mediterranean)],
        englandAndBelgium = [
            (69, Look.White), (79, Look.Black), (89, Look.Nordic), (94, Look.EasternEuropean), (99, Look.Mediterranean)],
        easternEurope = [(9, Look.White), (11, Look.Black), (94, Look.EasternEuropean), (99, Look.Mediterranean)],
        southernEurope = [(19, Look.White), (29, Look.Black), (99, Look.Mediterranean)],
        franceAndNetherlands = [(59, Look.White), (79, Look.Black), (99, Look.Mediterranean)],
        frenchAmerica = [(4, Look.White), (94, Look.Black), (99, Look.Mediterranean)],
        germany = [
            (34, Look.White), (44, Look.Black), (74, Look.Nordic), (89, Look.EasternEuropean), (99, Look.Mediterranean)],
        restOfEurope = [
            (74, Look.White), (79, Look.Black), (84, Look.Nordic), (89, Look.EasternEuropean), (91, Look.Asian),
            (94, Look.AsianWhite), (99, Look.Mediterranean)];

    /// <summary>The code of a new person; <see cref="StaffType.Max"/> for players and anyone without a role.</summary>
    public static int GetRandomSeed(int country, int age, int staffType)
    {
        var draw = Rng.Next(0, 100);
        var people = PeopleOf(country);
        var i = 0;
        while (draw > people[i].UpTo) i++;
        var code = people[i].Look.Draw(age);
        return staffType == (int)StaffType.Max
            ? code
            : (Appearance.Unpack(code) with { Clothes = GetRandClothes(staffType) }).Pack();
    }

    /// <summary>A woman from the same place.</summary>
    public static Appearance AsWoman(Appearance man) => man with
    {
        Gender = 1,
        Face = man.Face & 7,
        FacialHair = Appearance.None,
        HairStyle = man.SkinColor >= FirstDarkSkin ? GetRandWomensCurls() : GetRandWomensHair(),
    };

    /// <summary>An outfit that suits the role.</summary>
    public static int GetRandClothes(int staffType) => (StaffType)staffType switch
    {
        StaffType.Manager => Rng.Next(3, 11),
        StaffType.AssistantManager1 or StaffType.AssistantManager2 => Rng.Next(0, 2),
        StaffType.Physiotherapist or StaffType.SportsScientist => OneOf([0, 2]),
        StaffType.AcademyManager => OneOf([0, 3, 6]),
        StaffType.CommercialManager => OneOf([4, 7]),
        >= 0 and < StaffType.Max => Rng.Next(0, 3),
        _ => Rng.Next(0, 8),
    };

    private static (int UpTo, Look Look)[] PeopleOf(int country) => (Country)country switch
    {
        >= Country.ACP and < Country.Other => acp,
        >= Country.MiddleEast and < Country.ACP => middleEast,
        >= Country.Australasia and < Country.MiddleEast => australasia,
        >= Country.Africa and < Country.Asia => africa,
        Country.China or Country.EastTimor or Country.Indonesia or Country.Japan or Country.KoreaDPR
            or Country.KoreaRepublic or Country.NorthKorea or Country.SouthKorea or Country.Thailand
            or Country.Vietnam => eastAsia,
        >= Country.Asia and < Country.Australasia => restOfAsia,
        >= Country.SouthAmerica and < Country.NorthAmerica => southAmerica,
        >= Country.NorthAmerica and < Country.EuropeNonEU => northAmerica,
        Country.Iceland or Country.Norway or Country.Denmark or Country.Finland or Country.Sweden => north,
        Country.Belgium or Country.England => englandAndBelgium,
        Country.Bulgaria or Country.Croatia or Country.Czech_Republic or Country.Estonia or Country.Hungary
            or Country.Poland or Country.Romania or Country.Serbia or Country.Slovakia
            or Country.Slovenia => easternEurope,
        Country.Cyprus or Country.Gibraltar or Country.Greece or Country.Italy or Country.Malta or Country.Mayotte
            or Country.Portugal or Country.Spain => southernEurope,
        Country.France or Country.Netherlands => franceAndNetherlands,
        Country.FrenchGuiana or Country.Guadeloupe => frenchAmerica,
        Country.Germany => germany,
        _ => restOfEurope,
    };
}
