namespace Pitchvane.Game;

/// <summary>What a country gives to a club that is founded there. The ratings are those of its first players.</summary>
public sealed record FoundingGift(Country Country, int Fanbase, int StadiumTier, int Seating, sbyte Facilities, sbyte Training, sbyte Youth,
    sbyte Fitness, sbyte Medical, int LowestRating, int HighestRating)
{
    public static readonly IReadOnlyList<FoundingGift> All =
    [
        new(Country.England, 60_000, 1, 2, 1, 1, 1, 1, 1, 50, 54),
        new(Country.France, 150_000, 2, 3, 2, 1, 1, 2, 2, 55, 62),
        new(Country.Germany, 150_000, 2, 3, 2, 2, 1, 2, 2, 55, 62),
        new(Country.Italy, 150_000, 2, 3, 2, 2, 2, 2, 2, 60, 66),
        new(Country.Spain, 150_000, 2, 3, 2, 2, 2, 2, 2, 62, 68),
        new(Country.Portugal, 75_000, 2, 3, 2, 2, 1, 2, 2, 60, 65),
        new(Country.Netherlands, 200_000, 2, 3, 2, 2, 1, 2, 2, 61, 66),
        new(Country.Turkey, 150_000, 2, 3, 2, 2, 1, 1, 1, 58, 62),
        new(Country.Russia, 150_000, 2, 3, 2, 2, 1, 3, 3, 60, 64),
        new(Country.Scotland, 60_000, 1, 2, 1, 1, 1, 2, 2, 49, 53),
        new(Country.Brazil, 100_000, 2, 3, 2, 2, 1, 2, 2, 64, 69),
        new(Country.Argentina, 200_000, 3, 4, 3, 2, 2, 3, 3, 67, 72),
        new(Country.Mexico, 100_000, 2, 3, 2, 1, 1, 2, 2, 62, 69),
        new(Country.US, 400_000, 2, 3, 2, 2, 1, 3, 3, 64, 69),
    ];

    public static FoundingGift Of(Country country) => All.First(x => x.Country == country);
}
